import type { Verse } from '../core/text-pack.ts';

/** A stretch of plain text, or a literal hint such as "[w. werde geöffnet]". */
export type TextSegment =
  | { kind: 'text'; text: string; start: number }
  | { kind: 'literal'; literal: string; start: number };

const literalMarker = /\[w\.\s*([^\]]+)\]/g;

/** Splits a text at its literal hints; `offset` is where the text stands in the verse. */
export function splitLiteralMarkers(text: string, offset = 0, _verse?: Verse): TextSegment[] {
  const segments: TextSegment[] = [];
  let position = 0;
  for (const match of text.matchAll(literalMarker)) {
    if (match.index > position) {
      segments.push({
        kind: 'text',
        text: text.slice(position, match.index),
        start: offset + position,
      });
    }
    segments.push({
      kind: 'literal',
      literal: (match[1] ?? '').trim(),
      start: offset + match.index,
    });
    position = match.index + match[0].length;
  }
  if (position < text.length || segments.length === 0) {
    segments.push({ kind: 'text', text: text.slice(position), start: offset + position });
  }
  return segments;
}

/** A hint goes together with the white space before it. */
export function removeLiteralMarkers(text: string): string {
  return text.replace(/\s*\[w\.\s*[^\]]+\]/g, '');
}
