import type { Verse } from '../../core/text-pack.ts';
import { useReader } from '../reader-context.ts';
import { currentVerse } from './open-chapter.ts';

/** Opens a verse that a panel has found; the way back leads to where the chapter was. */
export function useWayFromPanel() {
  const { place, view, navigation } = useReader();
  const origin = currentVerse(place, view.activeVerseId);
  return async (verse: Verse, targets?: Verse[]) => {
    if ((await navigation.goToVerse(verse, { targets })) && origin) {
      navigation.rememberOrigin(origin);
    }
  };
}
