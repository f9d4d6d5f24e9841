import { useEffect, useState } from 'react';
import { rememberFor } from '../../core/remember.ts';
import { inSlices } from '../../core/slices.ts';
import type { StudyKind } from '../../core/study-kinds.ts';
import type { Chapter, Verse } from '../../core/text-pack.ts';
import { type Material, studyMaterial } from './study-material.tsx';

/** A verse with study material of the kind that is listed. */
export interface StudyOverviewEntry<Kind extends StudyKind = StudyKind> {
  chapter: Chapter;
  verse: Verse;
  items: readonly Material[Kind][];
}

type Entries<Kind extends StudyKind> = readonly StudyOverviewEntry<Kind>[];

export type OverviewScope = 'chapter' | 'book' | 'all';

/** The same list each time, so that a jump inside a book leaves the overview as it is. */
export function chaptersInScope(
  chapters: readonly Chapter[],
  current: Chapter,
  scope: OverviewScope,
): readonly Chapter[] {
  if (scope === 'all') return chapters;
  return scope === 'book' ? (booksOf(chapters).get(current.bookId) ?? []) : alone(current);
}

const alone = rememberFor((chapter: Chapter): readonly Chapter[] => [chapter]);

const booksOf = rememberFor((chapters: readonly Chapter[]) => {
  const books = new Map<string, Chapter[]>();
  for (const chapter of chapters) {
    const book = books.get(chapter.bookId);
    if (book) book.push(chapter);
    else books.set(chapter.bookId, [chapter]);
  }
  return books;
});

export function collectOverviewEntries<Kind extends StudyKind>(
  chapter: Chapter,
  kind: Kind,
): StudyOverviewEntry<Kind>[] {
  return chapter.verses
    .map((verse) => ({ chapter, verse, items: studyMaterial[kind].itemsOf(verse, chapter) }))
    .filter(({ items }) => items.length > 0);
}

/** Lists that are complete. They go with the chapters they are of. */
const collected = rememberFor(
  (_chapters: readonly Chapter[]) => new Map<StudyKind, Entries<StudyKind>>(),
);

/** Null while the list is being put together; the page answers meanwhile. */
export function useOverviewEntries<Kind extends StudyKind>(
  chapters: readonly Chapter[],
  kind: Kind,
): Entries<Kind> | null {
  const lists = collected(chapters);
  const [, showList] = useState<Entries<Kind>>();
  const list = lists.get(kind) as Entries<Kind> | undefined;

  useEffect(() => {
    if (lists.has(kind)) return;
    const stop = new AbortController();
    const entries: StudyOverviewEntry<Kind>[] = [];
    inSlices(
      chapters,
      (chapter) => entries.push(...collectOverviewEntries(chapter, kind)),
      stop,
    ).then(() => {
      if (stop.signal.aborted) return;
      lists.set(kind, entries);
      showList(entries);
    });
    return () => stop.abort();
  }, [chapters, kind, lists]);

  return list ?? null;
}
