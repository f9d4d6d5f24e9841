import { useEffect, useState } from 'react';
import { rememberFor } from '../core/remember.ts';
import { inSlices } from '../core/slices.ts';
import type { TextPack, Verse } from '../core/text-pack.ts';
import { lxxEntriesOfVerse } from './entries.ts';
import { expandLxxReference } from './lxx-references.ts';

/** Which verses of a pack take up a Septuagint verse, by its address. */
export type CitingVerses = ReadonlyMap<string, readonly Verse[]>;

/** A view of the next address has them at once. */
let newest: { pack: TextPack; verses: CitingVerses } | null = null;

/** Null while it is being worked out. */
export function useCitingVerses(pack: TextPack | undefined): CitingVerses | null {
  const [found, setFound] = useState(newest);
  useEffect(() => {
    if (!pack) return;
    let isWanted = true;
    lxxCitingVerseIndex(pack).then((verses) => {
      newest = { pack, verses };
      if (isWanted) setFound(newest);
    });
    return () => {
      isWanted = false;
    };
  }, [pack]);
  return found && found.pack === pack ? found.verses : null;
}

/** Also verses that leave it to a neighbour to show the passage they share. */
export const lxxCitingVerseIndex = rememberFor(
  async ({ chapters }: TextPack): Promise<CitingVerses> => {
    const citing = new Map<string, Verse[]>();
    await inSlices(chapters, ({ verses }) => {
      for (const verse of verses) {
        const keys = lxxEntriesOfVerse(verse).flatMap(
          (entry) => expandLxxReference(entry.reference) ?? [],
        );
        for (const key of new Set(keys)) {
          const known = citing.get(key);
          if (known) known.push(verse);
          else citing.set(key, [verse]);
        }
      }
    });
    return citing;
  },
);
