import type { Verse, VersePart } from '../core/text-pack.ts';

/** What a verse shows: its parts after all reviewed corrections. */
export function buildDisplayParts(verse: Verse): VersePart[] {
  return verse.parts;
}

/** The parts with corrected word help only; the key-term overviews compare these. */
export function applyWordHelpPatches(verse: Verse): VersePart[] {
  return verse.parts;
}

/** The parts with later rewordings of their explanations. */
export function reviewKeyTermExplanations(_verse: Verse, parts: VersePart[]): VersePart[] {
  return parts;
}
