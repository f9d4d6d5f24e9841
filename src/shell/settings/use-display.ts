import { useLayoutEffect, useState } from 'react';
import { type DisplaySettings, displaySettingsOf } from '../../store/display-settings.ts';
import { type SizeAction, stepReaderFontSize } from '../../ui/gestures/reader-pinch.ts';
import { readingPlace } from '../../ui/place/reading-place.ts';
import type { ReaderBase } from '../reader-base.ts';
import { useStableActions } from '../stable-actions.ts';

/**
 * The look of the Bible text. A choice shows at once and is saved meanwhile; the reader keeps looking at
 * the same word.
 */
export function useDisplay({ store, save }: ReaderBase) {
  const [chosen, setChosen] = useState<Partial<DisplaySettings>>({});
  const settings = displaySettingsOf({ ...store.state, ...chosen });

  const { change } = useStableActions({
    async change(choice: Partial<DisplaySettings>) {
      readingPlace.capture();
      const next = { ...chosen, ...choice };
      setChosen(next);
      const saved = await save(
        ({ state }) => ({ state: { ...state, ...choice } }),
        `choose ${Object.keys(choice)}`,
      );
      // A choice made meanwhile is still being saved.
      setChosen((now) => (now === next ? {} : now));
      return saved;
    },
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: nearly all of them move the text
  useLayoutEffect(() => readingPlace.settle(), Object.values(settings));

  const changeSize = (action: SizeAction) =>
    change({ size: stepReaderFontSize(settings.size, action) });

  return { change, changeSize, ...settings };
}
