import { useLayoutEffect, useRef, useState } from 'react';
import { keptValue } from '../../ui/restart.ts';
import type { Reader } from '../use-reader-app.ts';

/**
 * Back to the verse last read, and once all is loaded to the one that the address names. After a restart
 * by the app itself, the page is as it was.
 */
export function useFirstPlace({ store, place, show, navigation }: Reader): void {
  const shownVerse = useRef<string>(undefined);
  const [restarted] = useState(() => keptValue('page') !== null);
  const done = useRef(false);
  useLayoutEffect(() => {
    if (done.current) return;
    if (restarted) {
      done.current = true;
      return navigation.returnToPage();
    }
    const { pack, chapter, position } = place;
    const verseId = position?.verseId;
    if (verseId && verseId !== shownVerse.current) {
      shownVerse.current = verseId;
      show({
        arrival: { packId: pack.id, chapterId: chapter.id, verseId, align: 'middle', focus: false },
      });
    }
    if (!store.ready) return;
    done.current = true;
    navigation.openDeepLink(new URLSearchParams(location.search).get('verse'));
  });
}
