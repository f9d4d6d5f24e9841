import { useLayoutEffect, useRef } from 'react';
import { stickyChromeHeight } from '../../ui/place/reading-anchor.ts';
import { readingPlace } from '../../ui/place/reading-place.ts';
import { focusText } from '../../ui/tab-order.ts';
import type { ReaderBase } from '../reader-base.ts';
import type { Arrival } from '../reader-view.ts';

/**
 * Takes the page to the verse that was asked for, in the same moment in which its chapter is drawn, so
 * that nobody sees the chapter jump. A verse that isn't on the page yet is tried again with the next
 * change; a request for another place than the one shown is dropped.
 */
export function useArrival({ view, show, place }: ReaderBase): void {
  const { arrival, screen } = view;
  const { pack, chapter } = place;
  /** Coming from another screen, the text gets its width only with the next change. */
  const again = useRef<Arrival | null>(null);

  useLayoutEffect(() => {
    if (!arrival) {
      if (again.current) arrive(again.current);
      again.current = null;
      return;
    }
    const isHere =
      arrival.packId === pack.id && arrival.chapterId === chapter.id && screen === 'Bibel';
    if (isHere && !arrive(arrival)) return;
    again.current = isHere ? arrival : null;
    show((now) => (now.arrival === arrival ? { arrival: null } : {}));
  });
}

function arrive({ verseId, scrollTop = 0, word, align, focus }: Arrival): boolean {
  if (verseId === null) {
    window.scrollTo({ top: scrollTop, behavior: 'instant' });
    // A page at its very top stays there, with its heading.
    if (word && scrollTop > 0) {
      readingPlace.capture(word);
      readingPlace.settle();
    }
    if (focus) focusHeading();
    return true;
  }
  const verse = findVerseElement(verseId);
  if (!verse) return false;
  // The start may still hold the line read before, in the same chapter.
  readingPlace.reset();
  if (align === 'middle') verse.scrollIntoView({ block: 'center', behavior: 'instant' });
  // In the middle, a long verse would begin behind the bars or above the window.
  const isCovered = verse.getBoundingClientRect().top < stickyChromeHeight();
  if (align === 'top' || isCovered) scrollBelowSearchBar(verse);
  if (focus && !verse.closest(behindDialog)) focusVerse(verse);
  return true;
}

/** Ids of imported packs may contain anything, and the page has other elements with ids. */
export function findVerseElement(verseId: string): HTMLElement | null {
  return document.querySelector(`.reader-card #${CSS.escape(verseId)}`);
}

/** The keyboard goes on from the verse's text, or from the marker that stands for a verse without one. */
export function focusVerse(verse: HTMLElement): void {
  const target =
    verse.querySelector<HTMLElement>('.reading-verse-text') ??
    verse.querySelector<HTMLElement>('.verse-number') ??
    verse.querySelector<HTMLElement>('button') ??
    // Several verses may share a marker.
    verse.parentElement?.querySelector<HTMLElement>('button');
  target?.focus({ preventScroll: true });
}

const behindDialog = '[inert], [aria-hidden="true"]';

export function isScreenBehindDialog(): boolean {
  return document.querySelector('main')?.closest(behindDialog) != null;
}

/** The keyboard goes on at the number of hits, or else at the screen's heading. */
export function focusHeading(): void {
  const screen = document.querySelector('main');
  if (isScreenBehindDialog()) return;
  const hits = screen?.querySelector<HTMLElement>('[data-searching="true"] .search-status');
  focusText(hits ?? screen?.querySelector('h1'));
}

const margin = 12;
const endSpace = '--search-end-space';

/** Even a chapter's last verse reaches the top: the page grows at its end as far as that needs. */
function scrollBelowSearchBar(verse: HTMLElement): void {
  const card = verse.closest<HTMLElement>('.reader-card');
  card?.style.removeProperty(endSpace);
  const top = Math.max(
    0,
    window.scrollY + verse.getBoundingClientRect().top - stickyChromeHeight() - margin,
  );
  const furthest = document.documentElement.scrollHeight - window.innerHeight;
  if (top > furthest) card?.style.setProperty(endSpace, `${Math.ceil(top - furthest)}px`);
  window.scrollTo({ top, behavior: 'instant' });
}
