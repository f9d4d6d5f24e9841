import type { Verse, VerseReference } from '../core/text-pack.ts';

/** The cross-references that a verse shows. */
export function displayedReferences(verse: Verse): VerseReference[] {
  return verse.references;
}

/** The line in which they are printed, or null. */
export function displayedReferenceText(verse: Verse): string | null {
  return verse.referenceText ?? null;
}
