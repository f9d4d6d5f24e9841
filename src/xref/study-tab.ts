import type { Verse } from '../core/text-pack.ts';
import type { StudyTab } from '../ui/workspace/tab.ts';
import { formatReferenceRange, type ReferenceRange, referenceRangeKey } from './ranges.ts';

/** A passage that a verse refers to, as a tab of the study workspace. */
export function q1StudyTab({ id }: Verse, range: ReferenceRange): StudyTab {
  return {
    id: `q1:${id}:${referenceRangeKey(range)}`,
    title: `Q1 · ${formatReferenceRange(range)}`,
    descriptor: { type: 'q1', originId: id, range },
  };
}
