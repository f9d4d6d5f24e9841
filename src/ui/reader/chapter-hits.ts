import type { TextPack, Verse } from '../../core/text-pack.ts';

/**
 * The search hits to mark in the chapter that `verse` opens, in the chapter's order. None when the
 * verse is not a hit itself: then the reader came for something else.
 */
export function chapterHitIds(pack: TextPack, verse: Verse, hits: readonly Verse[] = []): string[] {
  const chapter = pack.chapters.find(
    ({ bookId, number }) => bookId === verse.bookId && number === verse.chapter,
  );
  const hitIds = new Set(hits.map(({ id }) => id));
  if (!hitIds.has(verse.id) || !chapter?.verses.some(({ id }) => id === verse.id)) return [];
  return chapter.verses.map(({ id }) => id).filter((id) => hitIds.has(id));
}
