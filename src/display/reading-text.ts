import { isNativeReader } from '../core/native-reader.ts';
import { rememberFor } from '../core/remember.ts';
import type { Verse } from '../core/text-pack.ts';
import { mapUnits, type UnitEdits } from '../review/text-edits.ts';
import { removeLiteralMarkers, splitLiteralMarkers, type TextSegment } from './literal-hints.ts';
import { convertQuotationMarks } from './quotation-marks.ts';
import { plainVerseText, readVerse } from './verse-reading.ts';

export { convertQuotationMarks, plainVerseText, splitLiteralMarkers, type TextSegment };

/** The verse as one line of text, without literal hints: what search looks through. */
export const readingText = rememberFor((verse: Verse): string => {
  const { text, edits } = readVerse(verse);
  return removeLiteralMarkers(render(text, 0, verse, edits));
});

/** The verse as one line for lists, copying and sharing: `readingText` in the app's own wording. */
export function displayVerseText(verse: Verse): string {
  if (!isNativeReader()) return readingText(verse);
  const { text, screenEdits } = readVerse(verse);
  return removeLiteralMarkers(render(text, 0, verse, screenEdits));
}

/** The displayed form of a piece of the verse's reading that starts at `offset`. */
export function renderSegmentText(segment: string, offset: number, verse: Verse): string {
  return render(segment, offset, verse, readVerse(verse).edits);
}

/** `renderSegmentText` in the app's own wording. */
export function displaySegmentText(segment: string, offset: number, verse: Verse): string {
  const { edits, screenEdits } = readVerse(verse);
  return render(segment, offset, verse, isNativeReader() ? screenEdits : edits);
}

/** The whole verse with its reviewed wording, literal hints included, or null without any. */
export function patchedReadingText(verse: Verse): string | null {
  const { text, edits } = readVerse(verse);
  return edits.size > 0 ? render(text, 0, verse, edits) : null;
}

function render(segment: string, offset: number, verse: Verse, edits: UnitEdits): string {
  const convert = (text: string) => convertQuotationMarks(text, verse.id);
  const standsThere = readVerse(verse).text.startsWith(segment, offset);
  return edits.size > 0 && standsThere
    ? mapUnits(segment, offset, edits, convert)
    : convert(segment);
}
