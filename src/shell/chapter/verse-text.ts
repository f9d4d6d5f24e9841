import type { KeyTerm, Verse, VersePart } from '../../core/text-pack.ts';
import { type FootnoteNumbers, literalKey } from '../../display/footnotes.ts';
import { keyTermOccurrenceId } from '../../display/key-terms.ts';
import { resolveDisplayLabel } from '../../display/labels.ts';
import { splitLiteralMarkers } from '../../display/literal-hints.ts';
import { buildDisplayParts } from '../../display/parts.ts';
import { displaySegmentText, trimMainReaderSpace } from '../../display/reading-text.ts';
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

interface LiteralHint {
  kind: 'literal';
  start: number;
  number: number;
  literal: string;
}

interface Alternative {
  kind: 'alternative';
  start: number;
  number: number;
  /** The words that the alternative stands for. */
  label: string;
  alternative: string;
}

interface TermHint {
  kind: 'term';
  start: number;
  occurrenceId: string;
  term: KeyTerm;
}

export type TextPiece = TextRun | LiteralHint | Alternative | TermHint;

/** Words, their markers and the punctuation after them: no line ends between these. */
export interface MarkedWords {
  kind: 'marked';
  start: number;
  pieces: [TextRun, ...TextPiece[]];
}

/** A verse as runs of text and markers, in reading order. */
export function verseText(
  verse: Verse,
  parts: readonly VersePart[],
  numbers: FootnoteNumbers,
): (TextPiece | MarkedWords)[] {
  const run = (source: string, start: number): TextRun => ({
    kind: 'run',
    start,
    source,
    // No line begins with a dash.
    shown: displaySegmentText(source, start, verse).replaceAll(' –', '\u00a0–'),
  });
  const pieces = textPieces(verse, parts, numbers, run);
  const text: (TextPiece | MarkedWords)[] = [];
  for (let index = 0; index < pieces.length; index++) {
    const words = pieces[index] as TextPiece;
    if (words.kind !== 'run' || !isMarker(pieces[index + 1])) {
      text.push(words);
      continue;
    }
    const together: MarkedWords['pieces'] = [words];
    while (isMarker(pieces[index + 1])) together.push(pieces[++index] as TextPiece);
    const next = pieces[index + 1];
    const punctuation = next?.kind === 'run' ? leadingPunctuation(next.source) : '';
    if (next?.kind === 'run' && punctuation) {
      together.push(run(punctuation, next.start));
      const rest = next.source.slice(punctuation.length);
      if (rest) pieces[index + 1] = run(rest, next.start + punctuation.length);
      else index += 1;
    }
    text.push({ kind: 'marked', start: words.start, pieces: together });
  }
  return text;
}

/** The words of a verse as the reader shows them, without the markers between them. */
export function verseRuns(verse: Verse): TextRun[] {
  const unnumbered = { alternatives: new Map(), literals: new Map() };
  return runsOf(verseText(verse, buildDisplayParts(verse), unnumbered));
}

function runsOf(text: readonly (TextPiece | MarkedWords)[]): TextRun[] {
  return text
    .flatMap((entry) => (entry.kind === 'marked' ? entry.pieces : entry))
    .filter((piece) => piece.kind === 'run');
}

function isMarker(piece: TextPiece | undefined): boolean {
  return piece !== undefined && piece.kind !== 'run';
}

function textPieces(
  verse: Verse,
  parts: readonly VersePart[],
  numbers: FootnoteNumbers,
  run: (source: string, start: number) => TextRun,
): TextPiece[] {
  const pieces: TextPiece[] = [];
  let start = 0;

  function addText(text: string) {
    const segments = splitLiteralMarkers(text, start, verse);
    segments.forEach((segment, index) => {
      if (segment.kind === 'literal') {
        const number = numbers.literals.get(literalKey(verse.id, segment.start)) ?? 0;
        pieces.push({ kind: 'literal', start: segment.start, number, literal: segment.literal });
        return;
      }
      // The blank before a hint belongs to it.
      const isHinted = segments[index + 1]?.kind === 'literal';
      const shown = isHinted ? segment.text.trimEnd() : segment.text;
      for (const { kind, text, start } of splitLxxCitations(shown, segment.start)) {
        // Cited Septuagint passages stand after the verse, with their text.
        if (kind === 'citation' && !text.startsWith('(LXX:')) continue;
        const source = trimMainReaderSpace(text, start, verse) ?? text;
        const words = run(source, start);
        // A correction can leave nothing of a piece.
        if (words.shown) pieces.push(words);
      }
    });
    start += text.length;
  }

  parts.forEach((part, index) => {
    if (typeof part === 'string') {
      addText(part);
      return;
    }
    let done = 0;
    (part.keyTerms ?? []).forEach(({ offset, ...term }, order) => {
      addText(part.text.slice(done, offset));
      done = offset;
      const occurrenceId = keyTermOccurrenceId(verse.id, index, order);
      pieces.push({ kind: 'term', start, occurrenceId, term });
    });
    addText(part.text.slice(done));
    if (part.keyTerm) {
      const occurrenceId = keyTermOccurrenceId(verse.id, index);
      pieces.push({ kind: 'term', start, occurrenceId, term: part.keyTerm });
    }
    const number = numbers.alternatives.get(part.id);
    if (part.alternative && number) {
      const label = resolveDisplayLabel(verse, part);
      pieces.push({ kind: 'alternative', start, number, label, alternative: part.alternative });
    }
  });
  return pieces;
}
