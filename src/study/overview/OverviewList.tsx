import { formatChapterReference, formatVerseReference } from '../../core/references.ts';
import { StudyRow } from '../StudyRow.tsx';
import type { StudyOverviewEntry } from './entries.ts';
import { type StudyKind, studyKinds } from './study-kinds.tsx';

interface OverviewListProps<Kind extends StudyKind> {
  kind: Kind;
  /** One page of the list. */
  rows: readonly StudyOverviewEntry<Kind>[];
  /** The row that the reader comes back from; the keyboard goes on there. */
  left: StudyOverviewEntry<Kind> | null;
  onOpen: (entry: StudyOverviewEntry<Kind>) => void;
}

export function OverviewList<Kind extends StudyKind>(props: OverviewListProps<Kind>) {
  const { kind, rows, left, onOpen } = props;
  const chapters = new Set(rows.map(({ chapter }) => chapter));
  return [...chapters].map((chapter) => (
    <section key={chapter.id}>
      <h3 className="overview-chapter">{formatChapterReference(chapter)}</h3>
      <ul className="overview-list">
        {rows
          .filter((row) => row.chapter === chapter)
          .map((row) => {
            const reference = formatVerseReference(row.verse);
            return (
              <li key={row.verse.id}>
                <button
                  ref={row === left ? focusQuietly : undefined}
                  type="button"
                  className="study-row-button"
                  aria-label={`${reference} · ${kind} ansehen`}
                  onClick={() => onOpen(row)}
                >
                  <StudyRow heading={reference} {...studyKinds[kind].summarize(row.items)} />
                </button>
              </li>
            );
          })}
      </ul>
    </section>
  ));
}

function focusQuietly(row: HTMLElement | null): void {
  row?.focus({ preventScroll: true });
}
