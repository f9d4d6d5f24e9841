import { useEffect } from 'react';
import type { Navigation } from './use-navigation.ts';

/** When the app leaves the screen, the place being read is saved: there the next start shows it. */
export function useScrolledPlace({ savePlaceInSight }: Navigation): void {
  useEffect(() => {
    const save = () => document.visibilityState === 'hidden' && savePlaceInSight();
    document.addEventListener('visibilitychange', save);
    return () => document.removeEventListener('visibilitychange', save);
  }, [savePlaceInSight]);
}
