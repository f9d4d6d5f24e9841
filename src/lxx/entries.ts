import type { Chapter, LxxParallel, Verse } from '../core/text-pack.ts';

/** A Septuagint passage as a verse shows it. */
export interface LxxEntry {
  reference: string;
  /** Missing for a cited passage without a text. */
  parallel?: LxxParallel;
  /** The New Testament verse the entry belongs to. */
  verseId: string;
  /** The entries merged into this one. */
  members?: LxxEntry[];
}

/** The Septuagint passages shown after a verse; none until their comparison is built. */
export function lxxEntriesForVerse(_verse: Verse, _chapter: Chapter): LxxEntry[] {
  return [];
}
