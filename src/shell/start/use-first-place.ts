import { useLayoutEffect, useRef } from 'react';
import type { Reader } from '../use-reader-app.ts';

/** Back to the verse last read, and once all is loaded to the one that the address names. */
export function useFirstPlace({ store, place, show, navigation }: Reader): void {
  const shownVerse = useRef<string>(undefined);
  const done = useRef(false);
  useLayoutEffect(() => {
    if (done.current) return;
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
