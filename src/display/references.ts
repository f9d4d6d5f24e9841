import type { Verse, VerseReference } from '../core/text-pack.ts';
import { neutralizeWording } from '../review/wording.ts';

/** The cross-references that a verse shows. */
export function displayedReferences(verse: Verse): readonly VerseReference[] {
  return verse.references;
}

/** The line in which a pack prints them, or null. */
export function displayedReferenceText(verse: Verse): string | null {
  return verse.referenceText === undefined ? null : neutralizeWording(verse.referenceText);
}
