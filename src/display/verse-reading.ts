import { rememberFor } from '../core/remember.ts';
import { plainVerseText, type Verse } from '../core/text-pack.ts';
import { locateEdits, type UnitEdits } from '../review/text-edits.ts';
import { textEdits } from '../review/verse-patches.ts';
import { buildDisplayParts } from './parts.ts';

/** The joined text of a verse's displayed parts. Every offset in a verse counts in it. */
export interface VerseReading {
  text: string;
  /** What stands in place of single code units. */
  edits: UnitEdits;
}

export const readVerse = rememberFor((verse: Verse): VerseReading => {
  const text = plainVerseText({ parts: buildDisplayParts(verse) });
  const edits = textEdits.apply(verse.id, text, (changes) => locateEdits(text, changes));
  return { text, edits: edits ?? new Map() };
});
