import { rememberFor } from '../core/remember.ts';
import type { Verse } from '../core/text-pack.ts';
import { locateEdits, type TextEdits, type UnitEdits } from '../review/text-edits.ts';
import { screenTextEdits, textEdits } from '../review/verse-patches.ts';
import { buildDisplayParts } from './parts.ts';

/** The joined text of a verse's displayed parts. Every offset in a verse counts in it. */
export interface VerseReading {
  text: string;
  /** What stands in place of single code units. */
  edits: UnitEdits;
  /** The same with what only the app's own screens show. */
  screenEdits: UnitEdits;
}

export const readVerse = rememberFor((verse: Verse): VerseReading => {
  const text = plainVerseText({ parts: buildDisplayParts(verse) });
  const locate = (edits: TextEdits) => locateEdits(text, edits);
  const edits = textEdits.apply(verse.id, text, locate) ?? new Map();
  const more = screenTextEdits.apply(verse.id, text, locate);
  return { text, edits, screenEdits: more ? new Map([...edits, ...more]) : edits };
});

/** The parts joined as they are, without any correction. */
export function plainVerseText(verse: {
  readonly parts: readonly Verse['parts'][number][];
}): string {
  return verse.parts.map((part) => (typeof part === 'string' ? part : part.text)).join('');
}
