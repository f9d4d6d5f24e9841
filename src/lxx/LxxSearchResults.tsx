import type { TextPack, Verse } from '../core/text-pack.ts';
import type { LxxAddress } from './address.ts';

export interface LxxSearchResultsProps {
  address: LxxAddress;
  pack?: TextPack;
  openVerse?: (verse: Verse) => void;
}

/** The Septuagint texts of an address; it says that there are none until the library is built. */
export default function LxxSearchResults({ address }: LxxSearchResultsProps) {
  return (
    <section className="lxx-search-results" aria-label="LXX-Suchergebnisse">
      <h2>LXX · {describeAddress(address)}</h2>
      <p>Für diese Stelle sind keine LXX-Auszüge im Katalog enthalten.</p>
    </section>
  );
}

/** "Weish 2,18–20" */
function describeAddress({ book, chapter, verse, endVerse, suffix = '' }: LxxAddress): string {
  if (chapter === undefined) return book;
  if (verse === undefined) return `${book} ${chapter}`;
  const end = endVerse === undefined || endVerse === verse ? '' : `–${endVerse}`;
  return `${book} ${chapter},${verse}${suffix}${end}`;
}
