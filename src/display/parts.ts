import { rememberFor } from '../core/remember.ts';
import type { Verse, VersePart } from '../core/text-pack.ts';
import { changeParts, changeWordHelp } from '../review/part-changes.ts';
import { explanations, partChanges, reviewedParts, wordHelp } from '../review/verse-patches.ts';

/** What a verse shows: its parts after all reviewed corrections. */
export const buildDisplayParts = rememberFor((verse: Verse): readonly VersePart[] => {
  const parts = partsBeforeRewording(verse);
  return explanations.apply(verse.id, parts, (changes) => changeWordHelp(parts, changes)) ?? parts;
});

/** As displayed, but with the explanations by which equal terms are recognised. */
export const partsBeforeRewording = rememberFor((verse: Verse): readonly VersePart[] => {
  const { id, parts: stored } = verse;
  const reviewed =
    wordHelp.apply(id, stored, (changes) => changeWordHelp(stored, changes)) ??
    reviewedParts.apply(id, stored, (parts) => parts) ??
    stored;
  return partChanges.apply(id, reviewed, (changes) => changeParts(reviewed, changes)) ?? reviewed;
});
