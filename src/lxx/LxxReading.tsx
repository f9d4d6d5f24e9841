import { useState } from 'react';
import type { LxxEntry } from './entries.ts';
import { LxxBookTitle } from './LxxBookTitle.tsx';
import { LxxEntryNavigation } from './LxxEntryNavigation.tsx';
import { LxxEntryOptions } from './LxxEntryOptions.tsx';
import { LxxParallelCard } from './LxxParallelCard.tsx';

/** The Septuagint passages of a verse among other study material: a choice, then the one chosen. */
export function LxxReading({ entries }: { entries: readonly LxxEntry[] }) {
  const isSingle = entries.length === 1;
  const [shown, setShown] = useState(isSingle ? 0 : null);
  const entry = shown === null ? null : entries[shown];
  if (shown === null || !entry) return <LxxEntryOptions entries={entries} onChoose={setShown} />;
  return (
    <>
      {!isSingle && (
        <button type="button" className="button button-quiet" onClick={() => setShown(null)}>
          Zur LXX-Auswahl
        </button>
      )}
      <LxxEntryNavigation entries={entries} index={shown} onSelect={setShown} />
      <section className="overview-lxx">
        {isSingle && (
          <h3>
            <LxxBookTitle reference={entry.reference} />
          </h3>
        )}
        <LxxParallelCard key={entry.reference} entry={entry} />
      </section>
    </>
  );
}
