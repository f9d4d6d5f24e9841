import { stickyChromeHeight } from '../../ui/place/reading-anchor.ts';
import { findVerseElement } from './arrival.ts';

/** The verse in the middle of the window, once the saved one is out of sight; else null. */
export function verseReadSince(saved: string | undefined): string | null {
  if (saved && isInSight(findVerseElement(saved))) return null;
  const middle = [...document.querySelectorAll('.reader-card .verse')].findLast(
    (verse) => verse.getBoundingClientRect().top <= window.innerHeight / 2,
  );
  return middle && middle.id !== saved ? middle.id : null;
}

function isInSight(verse: Element | null): boolean {
  if (!verse) return false;
  const { top, bottom } = verse.getBoundingClientRect();
  return bottom > stickyChromeHeight() && top < window.innerHeight;
}
