import { rememberFor } from '../core/remember.ts';
import { plainVerseText, type Verse } from '../core/text-pack.ts';
import { applyEdits, type ShownUnits } from '../review/text-edits.ts';
import { patchVerse } from '../review/verse-patches.ts';
import { shownMarks } from './quotation-marks.ts';

/** The joined text of a verse's displayed parts. Every offset in a verse counts in it. */
export interface VerseReading {
  text: string;
  /** What stands in place of single code units. */
  shown: ShownUnits;
}

export const readVerse = rememberFor((verse: Verse): VerseReading => {
  const { parts, edits, singleMarks } = patchVerse(verse);
  const text = plainVerseText({ parts });
  return { text, shown: applyEdits(text, edits, shownMarks(text, verse.id, singleMarks)) };
});
