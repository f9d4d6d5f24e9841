import { startTransition, useEffect, useState } from 'react';
import type { ChapterView, SectionView } from './chapter-view.ts';

/** In characters: more than any chapter of Scripture has, and no more than a phone draws at once. */
const stepLength = 60_000;

/**
 * The sections to draw. A chapter opened at its beginning shows the first screenful at once and grows to
 * its full length right after: nobody waits for verses below the window. Where a foreign pack puts
 * whole books into a chapter, the rest comes as the reader scrolls, and the app stays at hand.
 */
export function useChapterGrowth(view: ChapterView, atBeginning: boolean, size: number) {
  // By its id: a chapter that is replaced by a newer copy of itself stays as long as it is.
  const { id } = view.chapter;
  const [grown, setGrown] = useState({ id, steps: 0 });
  const steps = Math.max(grown.id === id ? grown.steps : 0, atBeginning ? 0 : 1);
  if (grown.id !== id || grown.steps !== steps) setGrown({ id, steps });
  const shown = beginning(view.sections, steps ? steps * stepLength : screenLength(size));
  const isWhole = shown === view.sections;

  useEffect(() => {
    const grow = () => startTransition(() => setGrown({ id, steps: steps + 1 }));
    if (steps === 0) return grow();
    if (isWhole) return;
    const growNearEnd = ({ target }: Event) => {
      const area = target instanceof Element ? target : document.documentElement;
      if (area.scrollHeight - area.scrollTop < 3 * area.clientHeight) grow();
    };
    // The page scrolls, or the part of it beside an open search.
    addEventListener('scroll', growNearEnd, { capture: true, passive: true });
    return () => removeEventListener('scroll', growNearEnd, { capture: true });
  }, [id, steps, isWhole]);

  return shown;
}

/** A generous guess: letters are half as wide as high, and lines one and a half times as high. */
function screenLength(size: number): number {
  const width = Math.min(window.innerWidth, 700);
  return (width * window.innerHeight) / (0.5 * size * 1.5 * size);
}

/** The verses that begin within the given length; the very same list when these are all. */
function beginning(sections: SectionView[], length: number): SectionView[] {
  let room = length;
  const shown: SectionView[] = [];
  for (const { section, verses } of sections) {
    if (room <= 0) return shown;
    const end = verses.findIndex(({ source }) => {
      room -= source.length;
      return room <= 0;
    });
    if (end >= 0 && end < verses.length - 1) {
      shown.push({ section, verses: verses.slice(0, end + 1) });
      return shown;
    }
    shown.push({ section, verses });
  }
  return sections;
}
