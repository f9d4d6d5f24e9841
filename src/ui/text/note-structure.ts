import { sentenceStarts } from './sentences.ts';

/** A stretch of a note's text. Nothing in the text itself is ever changed. */
export interface NoteRange {
  start: number;
  end: number;
}

type NoteBlock =
  (NoteRange & { kind: 'paragraph' }) | (NoteRange & { kind: 'list'; items: NoteRange[] });

/** Paragraphs up to this length stay whole; longer ones are cut near the length that reads well. */
const longestParagraph = 300;
const pleasantLength = 220;
const mostSentences = 3;

const listMarker = /^[ \t]*(?:[-*+•]|\d{1,3}[.)])[ \t]+\S/;

/** "1. Korinther" and "3. Jahrhundert" begin a sentence, not a list. */
const ordinal =
  /^[ \t]*\d{1,3}\.[ \t]+(?:(?:Jhs?|Jhd|Kor|Thess?|Tim|Petr?|Joh|Sam|Kön|Chr|Makk?)\.?|Jahrhundert\S*|Jahrtausend\S*|Jahr\S*|Auflage\S*|Person\S*|Hälfte|Hand|Hände|Mose|Korinther|Thessalonicher|Timotheus|Petrus|Johannes|Samuel|Könige|Königtümer|Chronik|Makkabäer|Esra|Januar|Februar|März|April|Mai|Juni|Juli|August|September|Oktober|November|Dezember)(?=\s|$)/i;

/** A plain note as paragraphs and lists that cover its whole text. */
export function structureNoteText(text: string): NoteBlock[] {
  const blocks: NoteBlock[] = [];
  let open: NoteBlock | null = null;

  function finish() {
    if (open?.kind === 'paragraph') blocks.push(...splitNoteParagraph(text, open.start, open.end));
    else if (open) blocks.push(open);
    open = null;
  }

  for (const { 0: line, index: start } of text.matchAll(/[^\r\n]*(?:\r\n|\r|\n)|[^\r\n]+$/g)) {
    const end = start + line.length;
    if (!line.trim()) {
      const last = blocks.at(-1);
      if (open) {
        extend(open, end);
        finish();
      } else if (last) extend(last, end);
      else open = { kind: 'paragraph', start, end };
    } else if (listMarker.test(line) && !ordinal.test(line)) {
      let itemStart = start;
      if (open?.kind === 'paragraph') {
        // Blank lines before a list belong to its first item.
        if (text.slice(open.start, open.end).trim()) finish();
        else {
          itemStart = open.start;
          open = null;
        }
      }
      const item = { start: itemStart, end };
      if (open?.kind === 'list') {
        open.items.push(item);
        open.end = end;
      } else open = { kind: 'list', ...item, items: [item] };
    } else {
      const continuesItem = open?.kind === 'list' && /^(?: {2}|\t)/.test(line);
      if (open?.kind === 'list' && !continuesItem) finish();
      if (open) extend(open, end);
      else open = { kind: 'paragraph', start, end };
    }
  }
  finish();
  return blocks;
}

/** Cuts a long paragraph at sentence ends into pieces of a pleasant length. */
function splitNoteParagraph(text: string, start: number, end: number): NoteBlock[] {
  const whole: NoteBlock = { kind: 'paragraph', start, end };
  if (text.slice(start, end).trim().length <= longestParagraph) return [whole];
  const points = [start, ...sentenceStarts(text, start, end)];
  if (points.length < 3) return [whole];

  // For each point the cheapest way to have cut the text before it.
  const ways: { cost: number; from: number }[] = [{ cost: 0, from: 0 }];
  for (let to = 1; to < points.length; to++) {
    let best = { cost: Number.POSITIVE_INFINITY, from: 0 };
    for (let from = Math.max(0, to - mostSentences); from < to; from++) {
      const length = text.slice(points[from], points[to]).trim().length;
      const cost = (ways[from]?.cost ?? 0) + pieceCost(length);
      if (cost < best.cost) best = { cost, from };
    }
    ways.push(best);
  }

  const pieces: NoteBlock[] = [];
  for (let to = points.length - 1; to > 0; to = ways[to]?.from ?? 0) {
    const from = ways[to]?.from ?? 0;
    pieces.unshift({ kind: 'paragraph', start: points[from] ?? start, end: points[to] ?? end });
  }
  return pieces;
}

function pieceCost(length: number): number {
  const shortness = Math.max(0, 100 - length) * 20;
  return (length - pleasantLength) ** 2 + 9000 + shortness;
}

function extend(block: NoteBlock, end: number): void {
  block.end = end;
  const lastItem = block.kind === 'list' ? block.items.at(-1) : undefined;
  if (lastItem) lastItem.end = end;
}
