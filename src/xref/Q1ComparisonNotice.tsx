import type { TextPack } from '../core/text-pack.ts';
import { describeComparison, referenceCaption } from './captions.ts';
import type { Q1Comparison } from './range-list.ts';

interface Q1ComparisonNoticeProps {
  comparison: Q1Comparison;
  pack: TextPack;
}

/** Says on demand what both passages have in common. Give it a key of its own for each comparison. */
export function Q1ComparisonNotice({ comparison, pack }: Q1ComparisonNoticeProps) {
  const { origin, range, targets } = comparison;
  const caption = referenceCaption(origin, range, pack);
  if (!caption) return null;
  return (
    <details className="q1-textual-note q1-comparison-notice">
      <summary>Hinweis zum Vergleich</summary>
      <p>{describeComparison(caption, origin, targets)}</p>
    </details>
  );
}
