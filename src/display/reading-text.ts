import { rememberFor } from '../core/remember.ts';
import type { Verse } from '../core/text-pack.ts';
import { showPiece } from '../review/text-edits.ts';
import { removeLiteralMarkers } from './literal-hints.ts';
import { isWithoutText, positionMarkers } from './omitted-verses.ts';
import { shownMarks } from './quotation-marks.ts';
import { readVerse } from './verse-reading.ts';

/** The verse as one line: for lists, search hits, copying and sharing. Without literal hints. */
export const displayVerseText = rememberFor((verse: Verse): string =>
  removeLiteralMarkers(verseTextWithHints(verse)),
);

/** The same for a verse that stands by itself, as a hit does: a lone "—" would explain nothing. */
export function listedVerseText(verse: Verse): string {
  return isWithoutText(verse) ? 'Siehe textkritische Notiz.' : displayVerseText(verse);
}

/** The same for a search, which finds no words of a marker. */
export function searchedVerseText(verse: Verse): string {
  return isWithoutText(verse) ? positionMarkers.dash : displayVerseText(verse);
}

/** The same with its literal hints, so that a search finds their words too. */
export function verseTextWithHints(verse: Verse): string {
  return displaySegmentText(readVerse(verse).text, 0, verse);
}

/** The displayed form of a piece of the verse's reading that starts at `offset`. */
export function displaySegmentText(segment: string, offset: number, verse: Verse): string {
  const { text, shown } = readVerse(verse);
  const isPiece = text.startsWith(segment, offset);
  return isPiece ? showPiece(segment, offset, shown) : convertQuotationMarks(segment, verse.id);
}

/**
 * A slice of the verse without its last blank, where the main text leaves out the Septuagint
 * citation that follows and a punctuation mark would stand alone. Null everywhere else.
 */
export function trimMainReaderSpace(slice: string, offset: number, verse: Verse): string | null {
  const { text } = readVerse(verse);
  const end = offset + slice.length;
  if (!slice.endsWith(' ') || text[end] !== '[') return null;
  const close = text.indexOf(']', end);
  const isCitation = close > 0 && text.slice(end, close).includes('LXX');
  return isCitation && /[.,;:!?]/.test(text.charAt(close + 1)) ? slice.slice(0, -1) : null;
}

/** A text with its quotation marks as the screen shows them. */
export function convertQuotationMarks(text: string, verseId = ''): string {
  return showPiece(text, 0, shownMarks(text, verseId));
}
