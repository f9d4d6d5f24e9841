import type { ReactNode } from 'react';
import type { Verse } from '../../core/text-pack.ts';
import { displaySegmentText } from '../../display/reading-text.ts';
import type { NoteColorId, WordNote } from '../../store/personal-data.ts';
import { tokenizeWords } from '../../ui/text/words.ts';
import type { TextRun } from './verse-text.ts';

/** The words of a run, or a part of them, with the reader's colours. */
export function runWords(
  run: TextRun,
  verse: Verse,
  notes: readonly WordNote[],
  { from = 0, to = run.shown.length, endsVerse = false } = {},
): ReactNode {
  const { shown } = run;
  const colored = notes.length > 0 ? coloredWords(run, verse, notes) : [];
  const words = (from: number, to: number) =>
    colored.length > 0 ? withColors(shown, from, to, colored) : shown.slice(from, to);
  if (!endsVerse) return words(from, to);
  const last = lastWords(shown);
  return (
    <>
      {words(from, last)}
      <span className="verse-end">{words(last, to)}</span>
    </>
  );
}

/**
 * A phrase holds on to its marker with its last word. Only a word that would leave half a line empty is
 * divided for that: screen readers may read its two pieces as two words.
 */
export function heldByMarker(phrase: string): number {
  const word = startOfLastWord(phrase);
  return phrase.length - word < 14 ? word : phrase.length - 4;
}

/**
 * The last word, or the last two when both are short, so that no few letters stand alone in a line. A very
 * long one may be broken: "sechshundertsechsundsechzig" is wider than a phone.
 */
function lastWords(text: string): number {
  const last = startOfLastWord(text);
  if (text.length - last > 16) return text.length;
  const before = startOfLastWord(text.slice(0, last - 1));
  return text.length - before <= 12 ? before : last;
}

function startOfLastWord(text: string): number {
  return Math.max(text.lastIndexOf(' '), text.lastIndexOf('\n')) + 1;
}

/** Words with a note of their own, by their place in what is shown. */
interface ColoredWord {
  from: number;
  to: number;
  color: NoteColorId;
}

function coloredWords(
  { source, start: runStart }: TextRun,
  verse: Verse,
  notes: readonly WordNote[],
): ColoredWord[] {
  const shownLength = (start: number, end: number) =>
    displaySegmentText(source.slice(start - runStart, end - runStart), start, verse).length;
  return tokenizeWords(source, runStart).flatMap(({ start, end }) => {
    const note = notes.find((word) => word.start === start && word.end === end);
    if (!note) return [];
    const from = shownLength(runStart, start);
    return { from, to: from + shownLength(start, end), color: note.color };
  });
}

function withColors(
  text: string,
  from: number,
  to: number,
  words: readonly ColoredWord[],
): ReactNode {
  const nodes: ReactNode[] = [];
  let position = from;
  for (const word of words) {
    const start = Math.max(word.from, from);
    const end = Math.min(word.to, to);
    if (start >= end) continue;
    nodes.push(
      text.slice(position, start),
      <mark key={start} data-note-color={word.color}>
        {text.slice(start, end)}
      </mark>,
    );
    position = end;
  }
  return [...nodes, text.slice(position, to)];
}
