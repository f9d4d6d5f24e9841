import { formatChapterReference, formatVerseReference } from '../../core/references.ts';
import type { StudyKind } from '../../core/study-kinds.ts';
import { StudyRow } from '../StudyRow.tsx';
import type { StudyOverviewEntry } from './entries.ts';
import { studyMaterial } from './study-material.tsx';
import type { OverviewListState } from './use-overview-list.ts';

interface OverviewListProps<Kind extends StudyKind> {
  list: OverviewListState<Kind>;
  onOpen: (entry: StudyOverviewEntry<Kind>) => void;
  /** The list can be taken along as a document. */
  exported?: boolean;
}

/** One page of the list. The keyboard goes on at the row that the reader comes back from. */
export function OverviewList<Kind extends StudyKind>(props: OverviewListProps<Kind>) {
  const { list, onOpen, exported } = props;
  const { kind, found, entries } = list;
  const { title, titleOfNone = title, summarize, OnPaper } = studyMaterial[kind];
  const { rows, left } = list.place;
  if (found && entries.length === 0) {
    return (
      <p>
        Hier sind keine {titleOfNone} hinterlegt. Wähle einen größeren Bereich oder ein anderes
        Kürzel.
      </p>
    );
  }
  const chapters = new Set(rows.map(({ chapter }) => chapter));
  return [...chapters].map((chapter) => (
    <section key={chapter.id}>
      <h3 className="overview-chapter" data-chapter={chapter.id}>
        {formatChapterReference(chapter)}
      </h3>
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
                  aria-description={`${kind} ansehen`}
                  onClick={() => onOpen(row)}
                >
                  <StudyRow heading={reference} {...summarize(row.items)} />
                </button>
                {exported && OnPaper && (
                  <div hidden data-export-keep>
                    <OnPaper items={row.items} />
                  </div>
                )}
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
