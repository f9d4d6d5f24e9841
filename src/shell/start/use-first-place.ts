import { useEffect, useRef } from 'react';
import type { Reader } from '../use-reader-app.ts';

/** Once the stored data are here: back to the place last read, or to the one the address names. */
export function useFirstPlace({ store, place, show, navigation }: Reader): void {
  const done = useRef(false);
  useEffect(() => {
    if (!store.ready || done.current) return;
    done.current = true;
    const { pack, chapter, position } = place;
    if (position?.verseId) {
      const { verseId } = position;
      show({
        arrival: { packId: pack.id, chapterId: chapter.id, verseId, align: 'middle', focus: false },
      });
    }
    navigation.openDeepLink(new URLSearchParams(location.search).get('verse'));
  });
}
