import { createContext, useContext } from 'react';
import type { Verse } from '../core/text-pack.ts';

/** The verse being read, beside which a hit is put to compare them. */
export const ReadingVerse = createContext<Verse | null>(null);

/** A verse isn't compared with itself. */
export function useIsComparable(verse: Verse | undefined): boolean {
  const reading = useContext(ReadingVerse);
  return verse !== undefined && verse.id !== reading?.id;
}
