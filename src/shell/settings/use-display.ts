import type { PersonalData } from '../../store/personal-data.ts';
import { readingPlace } from '../../ui/place/reading-place.ts';
import { useStableActions } from '../stable-actions.ts';
import type { ReaderBase } from '../use-reader-app.ts';

export type DisplaySetting = Pick<
  PersonalData,
  'size' | 'lineHeight' | 'versePerLine' | 'font' | 'theme'
>;

/** The look of the Bible text. The reader keeps looking at the same word while it changes. */
export function useDisplay({ save }: ReaderBase) {
  return useStableActions({
    async change(setting: Partial<DisplaySetting>) {
      readingPlace.capture();
      const saved = await save(({ state }) => ({ state: { ...state, ...setting } }));
      readingPlace.settle();
      return saved;
    },
  });
}
