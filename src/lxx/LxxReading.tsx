import { useState } from 'react';
import type { LxxEntry } from './entries.ts';
import { LxxBookTitle } from './LxxBookTitle.tsx';
import { LxxEntryNavigation } from './LxxEntryNavigation.tsx';
import { LxxEntryOptions } from './LxxEntryOptions.tsx';
import { LxxParallelCard } from './LxxParallelCard.tsx';

/** The Septuagint passages of a verse among other study material: a choice, then the one chosen. */
export function LxxReading({ entries }: { entries: readonly LxxEntry[] }) {
  const [shown, setShown] = useState<number | null>(null);
  if (entries.length === 1) return <LxxPassages entries={entries} />;
  const entry = shown === null ? null : entries[shown];
  if (shown === null || !entry) return <LxxEntryOptions entries={entries} onChoose={setShown} />;
  return (
    <>
      <button type="button" className="button button-quiet" onClick={() => setShown(null)}>
        Zur LXX-Auswahl
      </button>
      <LxxEntryNavigation entries={entries} index={shown} onSelect={setShown} />
      <section className="overview-lxx">
        <LxxParallelCard key={entry.reference} entry={entry} />
      </section>
    </>
  );
}

/** All passages below each other, where there is room to read on. */
export function LxxPassages({ entries }: { entries: readonly LxxEntry[] }) {
  return entries.map((entry) => (
    <section key={entry.reference} className="overview-lxx">
      <h3>
        <LxxBookTitle reference={entry.reference} />
      </h3>
      <LxxParallelCard entry={entry} />
    </section>
  ));
}
