import { bookName } from '../../core/books.ts';
import { formatChapterReference } from '../../core/references.ts';
import type { StudyKind } from '../../core/study-kinds.ts';
import type { Chapter } from '../../core/text-pack.ts';
import { StepNavigation } from '../../ui/StepNavigation.tsx';
import type { OverviewScope } from './entries.ts';
import { studyMaterial } from './study-material.tsx';
import type { OverviewListState } from './use-overview-list.ts';
import './study-overview.css';
import '../../ui/choice-list.css';

const scopes: readonly { scope: OverviewScope; name: string }[] = [
  { scope: 'chapter', name: 'Aktuelles Kapitel' },
  { scope: 'book', name: 'Aktuelles Buch' },
  { scope: 'all', name: 'Alle Bücher' },
];

/** Which places are listed, how many there are, and the way to the list's other pages. */
export function OverviewChoices<Kind extends StudyKind>(props: { list: OverviewListState<Kind> }) {
  const { kind, current, scope, setScope, choice, setChoice, found, entries, place } = props.list;
  const { filter } = studyMaterial[kind];
  return (
    <>
      <div className="overview-choices">
        <label className="overview-choice">
          Anzeigen in
          <select
            className="field"
            value={scope}
            onChange={(event) => setScope(event.target.value as OverviewScope)}
          >
            {scopes.map(({ scope, name }) => (
              <option key={scope} value={scope}>
                {name}
              </option>
            ))}
          </select>
        </label>
        {filter && (
          // biome-ignore lint/a11y/useSemanticElements: a group of buttons, not of form fields
          <div className="segments" role="group" aria-label={filter.label}>
            {filter.choices.map(({ name }, index) => (
              <button
                key={name}
                type="button"
                aria-pressed={index === choice}
                onClick={() => setChoice(index)}
              >
                {name}
              </button>
            ))}
          </div>
        )}
      </div>
      <p className="overview-status" role="status">
        {found
          ? `${entries.length} ${entries.length === 1 ? 'Stelle' : 'Stellen'} · ${scopeName(scope, current)}`
          : 'Stellen werden zusammengestellt …'}
      </p>
      {place.pages > 1 && <PageNavigation place={place} />}
    </>
  );
}

type Pages = Pick<OverviewListState<StudyKind>['place'], 'page' | 'pages' | 'step'>;

function PageNavigation({ place: { page, pages, step } }: { place: Pages }) {
  return (
    <StepNavigation
      className="overview-steps"
      label="Seiten der Stellenliste"
      previous={{ label: 'Vorherige Listenseite', end: 'Erste Seite' }}
      next={{ label: 'Nächste Listenseite', end: 'Letzte Seite' }}
      placeAt={(by) => (page + by >= 0 && page + by < pages ? page + by : null)}
      nameOf={(there) => `Seite ${there + 1}`}
      onStep={step}
    >
      <p role="status">
        Seite {page + 1} von {pages}
      </p>
    </StepNavigation>
  );
}

function scopeName(scope: OverviewScope, chapter: Chapter): string {
  if (scope === 'all') return 'Gesamter Textbestand';
  return scope === 'book' ? bookName(chapter.bookId) : formatChapterReference(chapter);
}
