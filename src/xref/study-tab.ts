import type { Verse } from '../core/text-pack.ts';
import type { StudyWorkspace } from '../ui/workspace/workspace.ts';
import { formatReferenceRange, type ReferenceRange, referenceRangeKey } from './ranges.ts';

/** Shows a passage that a verse refers to in the study workspace. */
export function openQ1StudyTab(
  workspace: StudyWorkspace,
  origin: Verse,
  range: ReferenceRange,
): void {
  workspace.open({
    id: `q1:${origin.id}:${referenceRangeKey(range)}`,
    title: `Q1 · ${formatReferenceRange(range)}`,
    descriptor: { type: 'q1', originId: origin.id, range },
  });
}
