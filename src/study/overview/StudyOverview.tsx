import { ArrowLeft } from 'lucide-react';
import { useEffect, useMemo, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { bookName } from '../../core/books.ts';
import { formatChapterReference, formatVerseReference } from '../../core/references.ts';
import type { Chapter, TextPack, Verse } from '../../core/text-pack.ts';
import { classes } from '../../ui/classes.ts';
import { StudyDockBoundary, useStudyDockRect } from '../../ui/dock/study-dock.tsx';
import { useSwipe } from '../../ui/gestures/swipe.ts';
import { useReadingPanel } from '../../ui/reading-panel.tsx';
import { StepNavigation } from '../../ui/StepNavigation.tsx';
import { StudyResizeHandle, StudySheetContent } from '../../ui/StudySheet.tsx';
import { chooseSheetHeight } from '../../ui/sheet/layout.ts';
import {
  chaptersInScope,
  type OverviewScope,
  type StudyOverviewEntry,
  useOverviewEntries,
} from './entries.ts';
import { OverviewList } from './OverviewList.tsx';
import { useOverviewPlace } from './place.ts';
import { type StudyKind, studyKinds } from './study-kinds.tsx';
import './study-overview.css';

interface StudyOverviewProps<Kind extends StudyKind> {
  kind: Kind;
  pack: TextPack;
  /** The pack's verses by `verseKey`. */
  verses: ReadonlyMap<string, Verse>;
  /** The chapter being read. */
  chapter: Chapter;
  onClose: () => void;
  /** Opens a verse in the main text. */
  onGo: (verse: Verse) => void;
}

const scopes: readonly { scope: OverviewScope; name: string }[] = [
  { scope: 'chapter', name: 'Aktuelles Kapitel' },
  { scope: 'book', name: 'Aktuelles Buch' },
  { scope: 'all', name: 'Alle Bücher' },
];

/**
 * Every place with study material of one kind, as a list beside the chapter. A place opens in the
 * panel; the chapter stays where it is until the reader asks for another one.
 */
export default function StudyOverview<Kind extends StudyKind>(props: StudyOverviewProps<Kind>) {
  const { kind, pack, verses, chapter, onClose } = props;
  const { title, filter, Detail, isLarge } = studyKinds[kind];
  const { panel, textTools, maximised, setMaximised, properties, controls } = useReadingPanel({
    label: 'Stellenübersicht',
    contentSelector: '.overview-body',
    textButtonSelector: '.study-row-button',
    onClose,
  });

  const [scope, setScope] = useState<OverviewScope>('book');
  const [choice, setChoice] = useState(0);
  const found = useOverviewEntries(chaptersInScope(pack.chapters, chapter, scope), kind);
  const keep = filter?.choices[choice]?.keep;
  const entries = useMemo(() => narrowDown(found ?? [], keep), [found, keep]);
  const place = useOverviewPlace(entries, panel);
  const { open } = place;
  /** The place that the reader has looked up in the chapter, which therefore has to be in sight. */
  const [followed, setFollowed] = useState(open);
  const body = useRef<HTMLElement>(null);
  const swipe = useSwipe(place.step, !found, { allowSelector: '.study-row-button' });

  /** The keyboard goes on where there is something new to read. */
  const focusBody = () => body.current?.focus({ preventScroll: true });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another kind is another list
  useEffect(focusBody, [kind]);

  function show(entry: StudyOverviewEntry<Kind>) {
    flushSync(() => place.show(entry));
    focusBody();
  }

  function go(verse: Verse) {
    // The chapter has to be back beside the panel before the reader moves in it.
    if (maximised) flushSync(() => setMaximised(false));
    if (panel.current) chooseSheetHeight(panel.current, null);
    setFollowed(open);
    props.onGo(verse);
  }

  // Beside the chapter the panel has its column to itself.
  const hasColumn = useStudyDockRect() !== null;
  const fillsWindow = isLarge && open !== null && open !== followed;
  const steps = <PlaceNavigation {...{ place, entries }} />;
  const heading = kind === 'LXX' && open ? 'LXX-Vergleich' : 'Stellenübersicht';
  return (
    <StudyDockBoundary disabled={maximised}>
      <aside
        {...swipe}
        {...properties}
        className={classes(
          'study-overview comparison-text-zoom',
          textTools && 'overview-text-tools-open',
          maximised && 'study-overview-maximized',
        )}
        data-study-resizable="overview"
        data-study-kind={kind}
        data-study-initial-size={hasColumn || fillsWindow ? 'full' : undefined}
        aria-label={heading}
      >
        <StudyResizeHandle label="Stellenübersicht" onDismiss={onClose} />
        <StudySheetContent>
          <header className="overview-header">
            <div>
              <small>
                {kind} · {title}
              </small>
              <h2>{heading}</h2>
            </div>
            {controls}
          </header>

          {open ? (
            steps
          ) : (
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
                  ? `${entries.length} ${entries.length === 1 ? 'Stelle' : 'Stellen'} · ${scopeName(scope, chapter)}`
                  : 'Stellen werden zusammengestellt …'}
              </p>
              {place.pages > 1 && <PageNavigation place={place} />}
            </>
          )}

          <section
            ref={body}
            className="overview-body"
            tabIndex={-1}
            aria-label="Stellen und Erklärungen lesen"
          >
            {open ? (
              <>
                <button type="button" className="button button-quiet" onClick={place.showList}>
                  <ArrowLeft aria-hidden size={18} /> Zur Stellenliste
                </button>
                <Detail
                  key={kind === 'B1' ? kind : open.verse.id}
                  {...{ pack, verses }}
                  {...open}
                  onGo={go}
                  places={{ navigation: steps, onStep: place.step }}
                />
                <button
                  type="button"
                  className="button outline-button"
                  onClick={() => go(open.verse)}
                >
                  Zur Bibelstelle im Haupttext
                </button>
              </>
            ) : (
              <OverviewList kind={kind} rows={place.rows} left={place.left} onOpen={show} />
            )}
            {found && entries.length === 0 && (
              <p>
                Hier sind keine {title} hinterlegt. Wähle einen größeren Bereich oder ein anderes
                Kürzel.
              </p>
            )}
          </section>
          <p className="overview-hint">
            Ansehen lässt deinen Leseplatz stehen. Nur „Zur Bibelstelle“ wechselt den Haupttext.
          </p>
        </StudySheetContent>
      </aside>
    </StudyDockBoundary>
  );
}

type Place = Pick<ReturnType<typeof useOverviewPlace>, 'page' | 'pages' | 'index' | 'step'>;

function PlaceNavigation({
  place,
  entries,
}: {
  place: Place;
  entries: readonly { verse: Verse }[];
}) {
  const { index, step } = place;
  const adjacent = (direction: 1 | -1, label: string, end: string) => {
    const entry = entries[index + direction];
    return {
      label,
      title: entry ? formatVerseReference(entry.verse) : end,
      go: entry ? () => step(direction) : null,
    };
  };
  return (
    <StepNavigation
      className="overview-steps"
      label="Zwischen Stellen wechseln"
      previous={adjacent(-1, 'Vorherige Stelle', 'Erste Stelle')}
      next={adjacent(1, 'Nächste Stelle', 'Letzte Stelle')}
    >
      <p role="status">
        <strong>{entries[index] && formatVerseReference(entries[index].verse)}</strong>{' '}
        <small>
          {index + 1} von {entries.length}
        </small>
      </p>
    </StepNavigation>
  );
}

function PageNavigation({ place: { page, pages, step } }: { place: Place }) {
  return (
    <StepNavigation
      className="overview-steps"
      label="Seiten der Stellenliste"
      previous={{
        label: 'Vorherige Listenseite',
        title: page > 0 ? `Seite ${page}` : 'Erste Seite',
        go: page > 0 ? () => step(-1) : null,
      }}
      next={{
        label: 'Nächste Listenseite',
        title: page < pages - 1 ? `Seite ${page + 2}` : 'Letzte Seite',
        go: page < pages - 1 ? () => step(1) : null,
      }}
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

function narrowDown<Entry extends { items: readonly unknown[] }>(
  entries: readonly Entry[],
  keep: ((items: Entry['items']) => Entry['items']) | undefined,
): readonly Entry[] {
  if (!keep) return entries;
  return entries
    .map((entry) => ({ ...entry, items: keep(entry.items) }))
    .filter(({ items }) => items.length > 0);
}
