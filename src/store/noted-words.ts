import type { Verse } from '../core/text-pack.ts';
import { removeLiteralMarkers } from '../display/literal-hints.ts';
import {
  convertQuotationMarks,
  displaySegmentText,
  displayVerseText,
} from '../display/reading-text.ts';
import { renderCitationsAsParentheses } from '../lxx/citations.ts';
import type { PersonalNote, WordRange } from './personal-data.ts';

/**
 * The verse of a note as the chapter shows it. A note keeps the stored text, which marked words are
 * counted in; readers see that only where the pack lacks the verse, and then without its hints.
 */
export function notedVerse({ quote, verseId }: PersonalNote, verse: Verse | undefined): string {
  return renderCitationsAsParentheses(
    verse ? displayVerseText(verse) : convertQuotationMarks(removeLiteralMarkers(quote), verseId),
  );
}

/** A marked word as the chapter shows it. */
export function notedWord(
  { quote }: PersonalNote,
  { start, end }: WordRange,
  verse: Verse | undefined,
): string {
  const word = quote.slice(start, end);
  return verse ? displaySegmentText(word, start, verse) : word;
}
