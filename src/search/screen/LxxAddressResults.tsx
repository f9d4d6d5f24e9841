/*
 * Answers a typed query with Septuagint passages, drawing nothing when the query does not parse as
 * an address.
 */
import type { TextPack, Verse } from '../../core/text-pack.ts';
import { parseLxxAddress } from '../../lxx/address.ts';
import { laterView } from '../../ui/later-view.tsx';

const LxxSearchResults = laterView(
  () => import('../../lxx/LxxSearchResults.tsx'),
  <p role="status">LXX-Stelle wird geladen …</p>,
);

interface LxxAddressResultsProps {
  query: string;
  pack: TextPack;
  openVerse: (verse: Verse) => void;
}

/** The Septuagint texts that a query names; nothing when it names none. */
export function LxxAddressResults({ query, pack, openVerse }: LxxAddressResultsProps) {
  const address = parseLxxAddress(query);
  if (!address) return null;
  // Keying by query makes React mount a fresh list when the text changes, so no state carries
  // over.
  return <LxxSearchResults key={query} address={address} pack={pack} openVerse={openVerse} />;
}
