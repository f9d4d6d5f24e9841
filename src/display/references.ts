import { rememberFor } from '../core/remember.ts';
import type { Verse, VerseReference } from '../core/text-pack.ts';
import { references } from '../review/verse-patches.ts';
import { neutralizeWording } from '../review/wording.ts';

/** The cross-references that a verse shows. */
export function displayedReferences(verse: Verse): readonly VerseReference[] {
  return reviewed(verse).references;
}

/** The line in which they are printed, or null. */
export function displayedReferenceText(verse: Verse): string | null {
  const text = reviewed(verse).referenceText;
  return text === null ? null : neutralizeWording(text);
}

/** The list and its printed line are reviewed together. */
const reviewed = rememberFor((verse: Verse) => {
  const stored = { references: verse.references, referenceText: verse.referenceText ?? null };
  const met = { ...stored, parts: verse.parts };
  return references.apply(verse.id, met, (change) => ({ ...stored, ...change })) ?? stored;
});
