import { useLayoutEffect, useState } from 'react';
import type { PersonalData } from '../../store/personal-data.ts';
import { readingPlace } from '../../ui/place/reading-place.ts';
import { useStableActions } from '../stable-actions.ts';
import type { ReaderBase } from '../use-reader-app.ts';

export type DisplaySettings = Pick<
  PersonalData,
  'size' | 'lineHeight' | 'versePerLine' | 'font' | 'theme'
>;

/**
 * The look of the Bible text. A choice shows at once and is saved meanwhile; the reader keeps looking at
 * the same word.
 */
export function useDisplay({ store, save }: ReaderBase) {
  const [chosen, setChosen] = useState<Partial<DisplaySettings>>({});
  const { size, lineHeight, versePerLine, font, theme } = { ...store.state, ...chosen };

  const { change } = useStableActions({
    async change(choice: Partial<DisplaySettings>) {
      readingPlace.capture();
      const next = { ...chosen, ...choice };
      setChosen(next);
      const saved = await save(({ state }) => ({ state: { ...state, ...choice } }));
      // A choice made meanwhile is still being saved.
      setChosen((now) => (now === next ? {} : now));
      return saved;
    },
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them moves the text
  useLayoutEffect(() => readingPlace.settle(), [size, lineHeight, versePerLine, font]);

  return { change, size, lineHeight, versePerLine, font, theme };
}
