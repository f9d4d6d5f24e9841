import type { Verse } from '../core/text-pack.ts';
import { readVerse } from './verse-reading.ts';

/** A stretch of plain text, or a literal hint such as "[w. werde geöffnet]". */
export type TextSegment =
  | { kind: 'text'; text: string; start: number }
  | { kind: 'literal'; literal: string; start: number };

/**
 * Splits a text at its literal hints; `offset` is where the text stands in the verse's reading.
 * With a verse, a hint whose wording the displayed text has taken over is left out.
 */
export function splitLiteralMarkers(text: string, offset = 0, verse?: Verse): TextSegment[] {
  const segments: TextSegment[] = [];
  let position = 0;
  for (const { index, 0: marker, 1: literal = '' } of text.matchAll(/\[w\.\s*([^\]]+)\]/g)) {
    if (index > position) {
      segments.push({ kind: 'text', text: text.slice(position, index), start: offset + position });
    }
    const start = offset + index;
    const isTakenOver = verse && readVerse(verse).edits.get(start) === '';
    if (!isTakenOver) segments.push({ kind: 'literal', literal: literal.trim(), start });
    position = index + marker.length;
  }
  if (position < text.length || segments.length === 0) {
    segments.push({ kind: 'text', text: text.slice(position), start: offset + position });
  }
  return segments;
}

/** Takes the white space before a hint away with it. */
export function removeLiteralMarkers(text: string): string {
  return text.replace(/\s*\[w\.\s*[^\]]+\]/g, '');
}
