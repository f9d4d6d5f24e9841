import type { StudyTab } from '../ui/workspace/tab.ts';
import type { LxxEntry } from './entries.ts';
import { compressLxxAddressList, isPsalmsOfSolomonReference } from './lxx-references.ts';

/** One of the passages, with the way to the others, as a tab of the study workspace. */
export function lxxStudyTab(
  entries: readonly LxxEntry[],
  index: number,
  scope = entries[index]?.scope,
): StudyTab {
  const { reference, verseId } = entries[index] as LxxEntry;
  const tradition = isPsalmsOfSolomonReference(reference) ? 'Historisch' : 'LXX';
  return {
    id: `lxx:${verseId || scope || ''}:${reference}`,
    title: `${tradition} · ${compressLxxAddressList(reference)}`,
    descriptor: {
      type: 'lxx',
      refs: entries.map(({ reference, verseId }) => ({ reference, verseId })),
      index,
      ...(scope && { scope }),
    },
  };
}
