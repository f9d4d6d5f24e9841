/*
 * Numbers the footnote markers of a chapter in one count that starts at 1 and runs on across
 * verses. Within a display part the literal hints come first, then the alternative of the part.
 */
import type { Chapter } from '../core/text-pack.ts';
import { splitLiteralMarkers } from './literal-hints.ts';
import { buildDisplayParts } from './parts.ts';

/** The numbers of the markers in a chapter's text: one count over literal hints and alternatives. */
export interface FootnoteNumbers {
  /** By part id. */
  alternatives: Map<string, number>;
  /** By `literalKey`. */
  literals: Map<string, number>;
}

export function literalKey(verseId: string, start: number): string {
  return `${verseId}:${start}`;
}

export function footnoteNumbers(chapter: Chapter): FootnoteNumbers {
  const numbers: FootnoteNumbers = { alternatives: new Map(), literals: new Map() };
  let count = 0;
  for (const verse of chapter.verses) {
    // Counts within one verse, which is why literalKey adds the verse id.
    let position = 0;
    for (const part of buildDisplayParts(verse)) {
      const text = typeof part === 'string' ? part : part.text;
      for (const segment of splitLiteralMarkers(text, position, verse)) {
        if (segment.kind !== 'literal') continue;
        count += 1;
        numbers.literals.set(literalKey(verse.id, segment.start), count);
      }
      // Moved on after the segments, whose starts build on where this part begins.
      position += text.length;
      if (typeof part !== 'string' && part.alternative) {
        count += 1;
        numbers.alternatives.set(part.id, count);
      }
    }
  }
  return numbers;
}
