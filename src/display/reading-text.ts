import type { Verse } from '../core/text-pack.ts';
import { removeLiteralMarkers } from './literal-markers.ts';
import { buildDisplayParts } from './parts.ts';
import { convertQuotationMarks } from './quotation-marks.ts';

export { splitLiteralMarkers, type TextSegment } from './literal-markers.ts';
export { convertQuotationMarks };

/** The verse as stored: its parts without any correction. */
export function plainVerseText(verse: Pick<Verse, 'parts'>): string {
  return verse.parts.map((part) => (typeof part === 'string' ? part : part.text)).join('');
}

/** The verse as one line of text for search, lists and sharing, without literal hints. */
export function readingText(verse: Verse): string {
  const text = plainVerseText({ parts: buildDisplayParts(verse) });
  return convertQuotationMarks(removeLiteralMarkers(text), verse.id);
}

/** `readingText` in the wording of the app's own screens. */
export function displayVerseText(verse: Verse): string {
  return readingText(verse);
}

/** The displayed form of a piece of the verse that starts at `offset` of its displayed parts. */
export function renderSegmentText(segment: string, _offset: number, verse: Verse): string {
  return convertQuotationMarks(segment, verse.id);
}

/** `renderSegmentText` in the wording of the app's own screens. */
export function displaySegmentText(segment: string, offset: number, verse: Verse): string {
  return renderSegmentText(segment, offset, verse);
}
