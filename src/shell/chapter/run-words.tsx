import type { ReactNode } from 'react';
import type { Verse } from '../../core/text-pack.ts';
import { displaySegmentText } from '../../display/reading-text.ts';
import type { NoteColorId, WordNote } from '../../store/personal-data.ts';
import { tokenizeWords } from '../../ui/text/words.ts';
import { longestEnd, type TextRun } from './verse-text.ts';

/** What follows a run of words and must not be parted from the last one. */
export type RunEnd = 'marker' | 'end of verse' | null;

/** The words of a run, with the reader's colours, and with lines that end where they may. */
export function runWords(
  run: TextRun,
  verse: Verse,
  notes: readonly WordNote[],
  end: RunEnd,
): ReactNode {
  const { shown } = run;
  const colored = notes.length > 0 ? coloredWords(run, verse, notes) : [];
  const words = (from: number, to = shown.length) =>
    colored.length > 0 ? withColors(shown, from, to, colored) : shown.slice(from, to);
  const lastWord = Math.max(shown.lastIndexOf(' '), shown.lastIndexOf('\n')) + 1;

  // A marked phrase stays on one line with its marker as far as it has to: only its last word does.
  if (end === 'marker' && lastWord > 0) {
    return (
      <>
        <span className="breakable">{words(0, lastWord)}</span>
        {words(lastWord)}
      </>
    );
  }
  // Hyphenated, half a word would stand alone in the last line.
  if (end === 'end of verse' && shown.length - lastWord <= longestEnd) {
    return (
      <>
        {words(0, lastWord)}
        <span className="unbroken">{words(lastWord)}</span>
      </>
    );
  }
  return words(0);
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
