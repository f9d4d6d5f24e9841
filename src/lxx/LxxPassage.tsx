import type { LxxEntry } from './entries.ts';
import { LxxLegendDialog } from './LxxLegendDialog.tsx';
import { LxxParallelCard } from './LxxParallelCard.tsx';

/** All there is to read about a passage. */
export function LxxPassage({ entry }: { entry: LxxEntry }) {
  return (
    <section className="lxx-dialog-body" aria-label="LXX-Text und Anmerkungen">
      <LxxParallelCard key={entry.reference} entry={entry} />
      <LxxLegendDialog />
    </section>
  );
}
