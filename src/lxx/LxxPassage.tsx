import type { Ref } from 'react';
import type { LxxEntry } from './entries.ts';
import { LxxLegendDialog } from './LxxLegendDialog.tsx';
import { LxxParallelCard } from './LxxParallelCard.tsx';

interface LxxPassageProps {
  entry: LxxEntry;
  ref?: Ref<HTMLElement>;
}

/** All there is to read about a passage. */
export function LxxPassage({ entry, ref }: LxxPassageProps) {
  return (
    <section ref={ref} className="lxx-dialog-body" aria-label="LXX-Text und Anmerkungen">
      <LxxParallelCard key={entry.reference} entry={entry} />
      <LxxLegendDialog />
    </section>
  );
}
