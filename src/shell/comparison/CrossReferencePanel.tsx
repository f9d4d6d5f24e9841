import { formatVerseReference } from '../../core/references.ts';
import { CrossReferenceSheet } from '../../xref/CrossReferenceSheet.tsx';
import { Q1ComparisonNotice } from '../../xref/Q1ComparisonNotice.tsx';
import { Q1RangeNavigator } from '../../xref/Q1RangeNavigator.tsx';
import { Q1TargetVerses } from '../../xref/Q1TargetVerses.tsx';
import {
  buildQ1RangeList,
  findAdjacentQ1Range,
  type Q1Comparison,
  type Q1RangeEntry,
} from '../../xref/range-list.ts';
import { useReader } from '../reader-context.ts';

/** The passages that a verse refers to, one at a time beside the chapter. */
export function CrossReferencePanel({ comparison }: { comparison: Q1Comparison }) {
  const { crossReferences, place } = useReader();
  const { origin, range } = comparison;
  const { pack } = place;
  const entries = buildQ1RangeList(origin, pack);
  const position = entries.findIndex((entry) => entry.range === range);
  const reference = formatVerseReference(origin);

  const choose = (entry: Q1RangeEntry) => crossReferences.open({ origin, ...entry });
  function turn(step: 1 | -1) {
    const entry = findAdjacentQ1Range(entries, position, step);
    if (entry) choose(entry);
  }

  return (
    <CrossReferenceSheet
      label={`Querverweis zu ${reference}`}
      heading={<h2>Q1 · Zu {reference}</h2>}
      onClose={crossReferences.close}
      onSwipe={entries.length > 1 ? turn : undefined}
    >
      <Q1RangeNavigator {...{ entries, range }} onSelect={choose} />
      <Q1ComparisonNotice key={`${origin.id} ${position}`} {...{ comparison, pack }} />
      <div className="q1-preview-verses">
        <Q1TargetVerses
          {...{ comparison, pack }}
          onOpen={(target) => crossReferences.follow(origin, target)}
        />
      </div>
    </CrossReferenceSheet>
  );
}
