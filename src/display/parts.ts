import type { Verse, VersePart } from '../core/text-pack.ts';
import { patchVerse } from '../review/verse-patches.ts';

/** What a verse shows: its parts after all reviewed corrections. */
export function buildDisplayParts(verse: Verse): readonly VersePart[] {
  return patchVerse(verse).parts;
}
