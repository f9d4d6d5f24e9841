import type { StudyWorkspace } from '../ui/workspace/workspace.ts';
import type { LxxEntry } from './entries.ts';
import { compressLxxAddressList, isPsalmsOfSolomonReference } from './references.ts';

/** Shows one of the passages in the study workspace; a place outside the list opens nothing. */
export function openLxxStudyTab(
  workspace: StudyWorkspace,
  entries: readonly LxxEntry[],
  index: number,
  scope = entries[index]?.scope,
): void {
  const entry = entries[index];
  if (!entry) return;
  const tradition = isPsalmsOfSolomonReference(entry.reference) ? 'Historisch' : 'LXX';
  workspace.open({
    id: `lxx:${entry.verseId}:${entry.reference}`,
    title: `${tradition} · ${compressLxxAddressList(entry.reference)}`,
    descriptor: {
      type: 'lxx',
      refs: entries.map(({ reference, verseId }) => ({ reference, verseId })),
      index,
      ...(scope && { scope }),
    },
  });
}
