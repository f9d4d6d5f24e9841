import { startTransition, useEffect, useState } from 'react';
import type { ChapterView, SectionView } from './chapter-view.ts';

/**
 * The sections to draw. A chapter opened at its beginning shows the first screenful at once and grows to
 * its full length right after: nobody waits for verses below the window.
 */
export function useChapterGrowth(view: ChapterView, atBeginning: boolean, size: number) {
  // By its id: a chapter that is replaced by a newer copy of itself stays as long as it is.
  const { id } = view.chapter;
  const [grown, setGrown] = useState<string | null>(null);
  if (!atBeginning && grown !== id) setGrown(id);
  const isWhole = grown === id || !atBeginning;

  useEffect(() => {
    if (!isWhole) startTransition(() => setGrown(id));
  }, [isWhole, id]);

  return isWhole ? view.sections : firstScreenful(view.sections, size);
}

/** A generous guess: letters are half as wide as high, and lines one and a half times as high. */
function firstScreenful(sections: SectionView[], size: number): SectionView[] {
  const width = Math.min(window.innerWidth, 700);
  let room = (width * window.innerHeight) / (0.5 * size * 1.5 * size);
  const shown: SectionView[] = [];
  for (const { section, verses } of sections) {
    if (room <= 0) break;
    const end = verses.findIndex(({ source }) => {
      room -= source.length;
      return room <= 0;
    });
    shown.push({ section, verses: end < 0 ? verses : verses.slice(0, end + 1) });
  }
  return shown;
}
