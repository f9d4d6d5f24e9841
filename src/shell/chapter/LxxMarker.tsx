import type { Verse } from '../../core/text-pack.ts';
import type { LxxEntry } from '../../lxx/entries.ts';
import { MarkerPopup } from '../../ui/MarkerPopup.tsx';

/** After a verse: the Septuagint passages it goes back to. */
export function LxxMarker({ verse, entries }: { verse: Verse; entries: readonly LxxEntry[] }) {
  return (
    <MarkerPopup
      className="study-marker lxx-marker"
      marker="AT · LXX"
      label={`AT · LXX: Bezüge zu Vers ${verse.number}`}
      title="AT · LXX"
      study
      popup={{ className: 'study-popup lxx-study-picker-popup', 'data-study-kind': 'LXX' }}
    >
      {entries.map(({ reference, parallel }) => (
        <section key={reference} className="lxx-verse-pair">
          <h3>{reference}</h3>
          {parallel?.greek && <blockquote lang="grc">{parallel.greek}</blockquote>}
          {parallel?.german && <blockquote>{parallel.german}</blockquote>}
        </section>
      ))}
    </MarkerPopup>
  );
}
