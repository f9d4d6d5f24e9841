import { useEffect } from 'react';
import { stickyChromeHeight } from '../../ui/place/reading-anchor.ts';
import { useStableActions } from '../stable-actions.ts';
import type { Reader } from '../use-reader-app.ts';
import { findVerseElement } from './arrival.ts';

/**
 * Whoever reads without tapping comes back to the place, too: when the app leaves the screen and the
 * saved verse is out of sight, the one in the middle takes its place: there the next start shows it.
 */
export function useScrolledPlace({ store, place, view, navigation }: Reader): void {
  const { saveSight } = useStableActions({
    saveSight() {
      if (document.visibilityState !== 'hidden' || !store.ready || view.screen !== 'Bibel') return;
      const saved = place.position?.verseId;
      if (saved && isInSight(findVerseElement(saved))) return;
      const middle = [...document.querySelectorAll('.reader-card .verse')].findLast(
        (verse) => verse.getBoundingClientRect().top <= window.innerHeight / 2,
      );
      if (middle) navigation.savePlace(middle.id);
    },
  });
  useEffect(() => {
    document.addEventListener('visibilitychange', saveSight);
    return () => document.removeEventListener('visibilitychange', saveSight);
  }, [saveSight]);
}

function isInSight(verse: Element | null): boolean {
  if (!verse) return false;
  const { top, bottom } = verse.getBoundingClientRect();
  return bottom > stickyChromeHeight(document) && top < window.innerHeight;
}
