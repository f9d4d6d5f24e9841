import type { Verse } from '../core/text-pack.ts';
import { describeComparison, referenceCaption } from './captions.ts';
import type { Q1Comparison } from './range-list.ts';

interface Q1ComparisonNoticeProps {
  comparison: Q1Comparison;
  /** The pack's verses by `verseKey`. */
  verses: ReadonlyMap<string, Verse>;
}

/** Says on demand what both passages have in common. Give it a key of its own for each comparison. */
export function Q1ComparisonNotice({ comparison, verses }: Q1ComparisonNoticeProps) {
  const { origin, range, targets } = comparison;
  const caption = referenceCaption(origin, range, verses);
  if (!caption) return null;
  return (
    <details className="q1-textual-note q1-comparison-notice">
      <summary>Hinweis zum Vergleich</summary>
      <p>{describeComparison(caption, origin, targets)}</p>
    </details>
  );
}
