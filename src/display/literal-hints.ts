import type { Verse } from '../core/text-pack.ts';
import { readVerse } from './verse-reading.ts';

/** A stretch of plain text, or a literal hint such as "[w. werde geöffnet]". */
type TextSegment =
  | { kind: 'text'; text: string; start: number }
  | { kind: 'literal'; literal: string; start: number };

/**
 * Splits a text at its literal hints; `offset` is where the text stands in the verse's reading.
 * With a verse, a hint whose wording the displayed text has taken over is left out.
 */
export function splitLiteralMarkers(text: string, offset = 0, verse?: Verse): TextSegment[] {
  const segments: TextSegment[] = [];
  let position = 0;
  for (const { start: index, end, literal } of findHints(text)) {
    if (index > position) {
      segments.push({ kind: 'text', text: text.slice(position, index), start: offset + position });
    }
    const start = offset + index;
    const isTakenOver = verse && readVerse(verse).shown.get(start) === '';
    if (!isTakenOver) segments.push({ kind: 'literal', literal, start });
    position = end;
  }
  if (position < text.length || segments.length === 0) {
    segments.push({ kind: 'text', text: text.slice(position), start: offset + position });
  }
  return segments;
}

/** Takes the white space before a hint away with it. */
export function removeLiteralMarkers(text: string): string {
  let kept = '';
  let position = 0;
  for (const { start, end } of findHints(text)) {
    kept += text.slice(position, start).trimEnd();
    position = end;
  }
  return kept + text.slice(position);
}

/**
 * The hints of a text, from bracket to bracket. One pattern for all of it would try every run of
 * blanks in a foreign text over and over.
 */
function findHints(text: string): { start: number; end: number; literal: string }[] {
  const hints = [];
  let start = text.indexOf('[w.');
  while (start >= 0) {
    const close = text.indexOf(']', start);
    if (close < 0) break;
    const inside = text.slice(start + 3, close);
    if (inside) hints.push({ start, end: close + 1, literal: inside.trim() });
    start = text.indexOf('[w.', close);
  }
  return hints;
}
