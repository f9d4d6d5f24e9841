import type { KeyTerm, MarkedPart, Verse, VersePart } from '../../core/text-pack.ts';
import { type FootnoteNumbers, literalKey } from '../../display/footnotes.ts';
import { keyTermOccurrenceId } from '../../display/key-terms.ts';
import { alternativeLabel, trimMainReaderSpace } from '../../display/labels.ts';
import { displaySegmentText, splitLiteralMarkers } from '../../display/reading-text.ts';
import { splitLxxCitations } from '../../lxx/citations.ts';
import { leadingPunctuation } from '../../ui/text/words.ts';

/** Words of the verse that can be selected. */
export interface TextRun {
  kind: 'run';
  /** Where the words stand in the joined text of the verse's displayed parts. */
  start: number;
  /** As in the verse's parts; personal word notes count in it. */
  source: string;
  shown: string;
}

export interface LiteralHint {
  kind: 'literal';
  start: number;
  number: number;
  literal: string;
}

export interface Alternative {
  kind: 'alternative';
  start: number;
  number: number;
  /** The words that the alternative stands for. */
  label: string;
  alternative: string;
}

export interface TermHint {
  kind: 'term';
  start: number;
  occurrenceId: string;
  term: KeyTerm;
}

export type TextPiece = TextRun | LiteralHint | Alternative | TermHint;

/** Pieces that no line break parts: a marked word, its markers and the punctuation after them. */
export interface MarkedWords {
  kind: 'marked';
  start: number;
  pieces: TextPiece[];
}

/** A verse as runs of text and markers, in reading order. */
export function verseText(
  verse: Verse,
  parts: readonly VersePart[],
  numbers: FootnoteNumbers,
): (TextPiece | MarkedWords)[] {
  const pieces: (TextPiece | MarkedWords)[] = [];
  let start = 0;
  parts.forEach((part, index) => {
    const before = parts[index - 1];
    if (typeof part === 'string') {
      const moved = typeof before === 'object' ? leadingPunctuation(part).length : 0;
      pieces.push(...runs(verse, part.slice(moved), start + moved, numbers));
      start += part.length;
    } else {
      const marked = markedWords(verse, part, index, start, numbers);
      start += part.text.length;
      // The punctuation after the words stays on their line, behind the markers.
      const punctuation = leadingPunctuation(parts[index + 1]);
      if (punctuation) marked.push(...runs(verse, punctuation, start, numbers));
      pieces.push({ kind: 'marked', start: start - part.text.length, pieces: marked });
    }
  });
  return pieces;
}

function markedWords(
  verse: Verse,
  part: MarkedPart,
  index: number,
  start: number,
  numbers: FootnoteNumbers,
): TextPiece[] {
  const pieces: TextPiece[] = [];
  let done = 0;
  (part.keyTerms ?? []).forEach(({ offset, ...term }, order) => {
    pieces.push(...runs(verse, part.text.slice(done, offset), start + done, numbers));
    const occurrenceId = keyTermOccurrenceId(verse.id, index, order);
    pieces.push({ kind: 'term', start: start + offset, occurrenceId, term });
    done = offset;
  });
  const end = start + part.text.length;
  pieces.push(...runs(verse, part.text.slice(done), start + done, numbers));
  if (part.keyTerm) {
    const occurrenceId = keyTermOccurrenceId(verse.id, index);
    pieces.push({ kind: 'term', start: end, occurrenceId, term: part.keyTerm });
  }
  const number = numbers.alternatives.get(part.id);
  if (part.alternative && number) {
    const label = alternativeLabel(verse, part) ?? part.text;
    pieces.push({ kind: 'alternative', start: end, number, label, alternative: part.alternative });
  }
  return pieces;
}

function runs(verse: Verse, text: string, start: number, numbers: FootnoteNumbers): TextPiece[] {
  return splitLiteralMarkers(text, start, verse).flatMap((segment): TextPiece[] => {
    if (segment.kind === 'literal') {
      const number = numbers.literals.get(literalKey(verse.id, segment.start)) ?? 0;
      return [{ kind: 'literal', start: segment.start, number, literal: segment.literal }];
    }
    return splitLxxCitations(segment.text, segment.start).flatMap(({ kind, text, start }) => {
      // Cited Septuagint passages stand after the verse, with their text.
      if (kind === 'citation' && !text.startsWith('(LXX:')) return [];
      const source = trimMainReaderSpace(text, start, verse) ?? text;
      if (!source) return [];
      return [{ kind: 'run', start, source, shown: displaySegmentText(source, start, verse) }];
    });
  });
}
