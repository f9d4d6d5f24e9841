import { useEffect } from 'react';
import { createTeardown } from '../../ui/listeners.ts';
import type { Navigation } from './use-navigation.ts';

/** How long the page stands still before its place counts. */
const restTime = 1000;

/**
 * Saves the place being read: there the next start shows it. A page that is closed has no time to save,
 * and a phone may just go out, so it is saved whenever the page has come to rest.
 */
export function useScrolledPlace({ savePlaceInSight }: Navigation): void {
  useEffect(() => {
    const { listen, add, end } = createTeardown();
    let rest: ReturnType<typeof setTimeout>;
    const move = () => {
      clearTimeout(rest);
      rest = setTimeout(() => savePlaceInSight({ isLeaving: false }), restTime);
    };
    const leave = () => document.visibilityState === 'hidden' && savePlaceInSight();
    listen(window, 'scroll', move, { passive: true });
    listen(document, 'visibilitychange', leave);
    add(() => clearTimeout(rest));
    return end;
  }, [savePlaceInSight]);
}
