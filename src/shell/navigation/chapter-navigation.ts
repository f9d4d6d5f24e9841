import type { Chapter, TextPack } from '../../core/text-pack.ts';

interface ChapterNavigation {
  current: Chapter;
  /** Places of the neighbours in the pack, across books; null at its ends. */
  previous: number | null;
  next: number | null;
}

export function chapterNavigation(pack: TextPack, index: number): ChapterNavigation | null {
  const current = pack.chapters[index];
  if (!current) return null;
  return {
    current,
    previous: index > 0 ? index - 1 : null,
    next: index + 1 < pack.chapters.length ? index + 1 : null,
  };
}
