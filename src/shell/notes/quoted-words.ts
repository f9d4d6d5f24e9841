import type { Verse } from '../../core/text-pack.ts';
import { splitLiteralMarkers } from '../../display/literal-hints.ts';
import { convertQuotationMarks, displaySegmentText } from '../../display/reading-text.ts';
import { isOnVerse } from '../../store/note-on-verse.ts';
import type { PersonalNote, WordRange } from '../../store/personal-data.ts';
import { tokenizeWords } from '../../ui/text/words.ts';
import { verseRuns } from '../chapter/verse-text.ts';

/** A word of a note's verse, or the marks beside it, as the reader sees them. */
export interface QuotedWord extends WordRange {
  shown: string;
  word: boolean;
}

/**
 * The verse that a note belongs to, cut at its blanks: each word with the marks around it. As long as the
 * verse reads as it did when the note was made, these are the words on the page.
 */
export function quotedWords(note: PersonalNote, verse: Verse | undefined): QuotedWord[][] {
  const current = verse && isOnVerse(note, verse) ? verse : null;
  const runs = current ? verseRuns(current) : runsOfQuote(note);
  const pieces: QuotedWord[][] = [[]];
  for (const token of runs.flatMap(({ source, start }) => tokenizeWords(source, start))) {
    let { start } = token;
    for (const text of token.text.split(/(?<=\s)(?=\S)/)) {
      const shown = current
        ? displaySegmentText(text, start, current)
        : convertQuotationMarks(text, note.verseId);
      const end = start + text.length;
      if (shown.trim()) pieces.at(-1)?.push({ shown: shown.trim(), start, end, word: token.word });
      if (/\s$/.test(shown)) pieces.push([]);
      start = end;
    }
  }
  return pieces.filter((piece) => piece.length > 0);
}

/** Without its literal hints; the offsets stay. */
function runsOfQuote({ quote }: PersonalNote): { source: string; start: number }[] {
  return splitLiteralMarkers(quote).flatMap((segment) =>
    segment.kind === 'text' ? { source: segment.text, start: segment.start } : [],
  );
}
