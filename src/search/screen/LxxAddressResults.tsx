import { lazy, Suspense } from 'react';
import type { TextPack, Verse } from '../../core/text-pack.ts';
import { filterLxxRecordsByAddress, isLxxQuery, parseLxxAddress } from '../../lxx/address.ts';
import { lxxCatalogue } from '../../lxx/catalogue.ts';

const LxxSearchResults = lazy(() => import('../../lxx/LxxSearchResults.tsx'));

interface LxxAddressResultsProps {
  query: string;
  pack: TextPack;
  openVerse: (verse: Verse) => void;
}

/** The Septuagint texts that a query names; nothing when it names none. */
export function LxxAddressResults({ query, pack, openVerse }: LxxAddressResultsProps) {
  const address = parseLxxAddress(query);
  if (!address) return null;
  // A word that happens to name a book as well is not answered with an empty list.
  const hasTexts = () => filterLxxRecordsByAddress(lxxCatalogue, address).records.length > 0;
  if (!isLxxQuery(query) && !hasTexts()) return null;
  return (
    <Suspense fallback={<p role="status">LXX-Stelle wird geladen …</p>}>
      <LxxSearchResults key={query} address={address} pack={pack} openVerse={openVerse} />
    </Suspense>
  );
}
