import { useMemo } from 'react';
import type { TextPack, Verse } from '../core/text-pack.ts';
import { Q1ComparisonNotice } from './Q1ComparisonNotice.tsx';
import { Q1TargetVerses } from './Q1TargetVerses.tsx';
import { findRange, formatMissingVerses } from './range-list.ts';
import { formatReferenceRange, type ReferenceRange } from './ranges.ts';

interface Q1PassageBlockProps {
  origin: Verse;
  range: ReferenceRange;
  pack: TextPack;
  onGo: (target: Verse) => void;
  showHeading?: boolean;
}

/** A passage that a verse refers to, to read among other study material. */
export function Q1PassageBlock(props: Q1PassageBlockProps) {
  const { origin, range, pack, onGo, showHeading = true } = props;
  const comparison = useMemo(() => ({ origin, ...findRange(range, pack) }), [origin, range, pack]);
  const { targets, missing } = comparison;
  const [first] = targets;
  const name = formatReferenceRange(range);
  return (
    <section className="overview-passage" aria-label={name}>
      <h3 hidden={!showHeading} data-export-keep>
        {name}
      </h3>
      {missing.length > 0 && (
        <p className="q1-preview-missing" role="status" data-export-keep>
          Nicht verfügbar: {formatMissingVerses(missing)}. Der Bereich ist unvollständig.
        </p>
      )}
      <Q1TargetVerses {...{ comparison, pack }} />
      <Q1ComparisonNotice key={`${origin.id} ${name}`} {...{ comparison, pack }} />
      {first && (
        <button type="button" className="button" onClick={() => onGo(first)}>
          Zur Vergleichsstelle im Haupttext
        </button>
      )}
    </section>
  );
}
