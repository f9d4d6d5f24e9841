import type { StudyNote } from '../core/text-pack.ts';
import type { NoteRange } from '../ui/text/note-structure.ts';
import { sentenceStarts } from '../ui/text/sentences.ts';

/** Notes are read page by page, so that a window needs no long scrolling. Joined, the pages give the text. */
export function notePages(
  text: string,
  format: StudyNote['format'],
  whole: readonly NoteRange[] = [],
): string[] {
  if (format === 'essay') return paginateEssayNote(text);
  return format === 'markdown' ? paginateMarkdownNote(text) : paginatePlainNote(text, 600, whole);
}

/**
 * Pages that end with a paragraph, else with a sentence, else between two words, and never inside one
 * of the stretches that have to stay whole.
 */
export function paginatePlainNote(
  text: string,
  size = 600,
  whole: readonly NoteRange[] = [],
): string[] {
  if (text.length <= size) return [text];
  const stretches = joinOverlapping(whole);
  const paragraphEnds = [...text.matchAll(/\n\s*\n/g)].map((gap) => gap.index + gap[0].length);
  const sentenceEnds = sentenceStarts(text, 0, text.length);
  const pages: string[] = [];
  let start = 0;
  while (text.length - start > size) {
    const first = start + Math.floor(0.4 * size);
    const inWindow = (end: number) => end >= first && end <= start + size;
    const wanted =
      paragraphEnds.findLast(inWindow) ??
      sentenceEnds.findLast(inWindow) ??
      // All of it is quoted: one of the quotation's own sentences, seen from inside.
      sentenceStarts(text, first, start + size).at(-2) ??
      wordEnd(text, start, start + size);
    const inside = stretches.find((stretch) => stretch.start < wanted && wanted < stretch.end);
    const end = inside ? (inside.start > start ? inside.start : inside.end) : wanted;
    pages.push(text.slice(start, end));
    start = end;
  }
  if (start < text.length) pages.push(text.slice(start));
  return pages;
}

/** Whole lines; a heading stays with the line after it. */
export function paginateEssayNote(text: string, size = 1300): string[] {
  const lines = text.match(/[^\n]*\n|[^\n]+$/g) ?? [''];
  const blocks: string[] = [];
  for (let index = 0; index < lines.length; index++) {
    const line = lines[index] ?? '';
    const isHeading = index === 0 || /^(?:\d+\. |Fazit für die Studiennotiz)/.test(line);
    blocks.push(isHeading ? line + (lines[++index] ?? '') : line);
  }
  return pack(blocks, size);
}

/** Whole blocks; bold headings stay with the block after them. */
export function paginateMarkdownNote(text: string, size = 1100): string[] {
  const parts = text.match(/[\s\S]*?\r?\n\s*\r?\n|[\s\S]+$/g) ?? [''];
  const blocks: string[] = [];
  let headings = '';
  for (const part of parts) {
    headings += part;
    if (/^\*\*[^*]+\*\*$/.test(part.trim())) continue;
    blocks.push(headings);
    headings = '';
  }
  if (headings) blocks.push(headings);
  return pack(blocks, size);
}

function pack(blocks: string[], size: number): string[] {
  const pages: string[] = [];
  for (const block of blocks) {
    const last = pages.at(-1);
    if (last !== undefined && last.length + block.length <= size) {
      pages[pages.length - 1] = last + block;
    } else pages.push(block);
  }
  return pages;
}

function joinOverlapping(ranges: readonly NoteRange[]): NoteRange[] {
  const joined: NoteRange[] = [];
  for (const { start, end } of ranges.toSorted((a, b) => a.start - b.start || a.end - b.end)) {
    const last = joined.at(-1);
    if (last && start < last.end) last.end = Math.max(last.end, end);
    else joined.push({ start, end });
  }
  return joined;
}

/** After the last blank up to `limit`, or after the first one beyond it. */
function wordEnd(text: string, start: number, limit: number): number {
  const gaps = [...text.slice(start, limit + 1).matchAll(/\s+/g)];
  const last = gaps.at(-1);
  if (last) return start + last.index + last[0].length;
  const next = /\s+/.exec(text.slice(limit));
  return next ? limit + next.index + next[0].length : text.length;
}
