import {
  parseChapterReference,
  parseVerseRange,
  parseVerseReference,
} from '../../core/references.ts';
import type { TextPack, Verse } from '../../core/text-pack.ts';
import type { VerseSearchOptions } from './options.ts';
import { asReference, readTypedPlace } from './typed-places.ts';

/*
 * Finds the verses of a place that a query names. Every screen with a field needs this from the start, and
 * so it stands apart from the search for words, which comes later with all that it knows.
 */

/** Whether a query names a place in the New Testament instead of words. */
export function isReferenceQuery(query: string, options: VerseSearchOptions = {}): boolean {
  const place =
    parseVerseReference(query) ??
    parseVerseRange(query) ??
    parseChapterReference(query, options.bookOnlyReference);
  if (place) return true;
  const typed = readTypedPlace(query);
  return typed !== null && !(typed.isGuess && options.asWords);
}

/** null when the query is no reference. A place that the pack lacks in part is not cut short. */
export function versesOfReference(
  pack: TextPack,
  query: string,
  options: VerseSearchOptions = {},
): Verse[] | null {
  const reference = asReference(pack, query);
  const range = parseVerseRange(reference);
  const verse = parseVerseReference(reference);
  const place = range ?? verse ?? parseChapterReference(reference, options.bookOnlyReference);
  if (!place) return null;
  if (!isBookSearched(place.bookId, options)) return [];
  const verses = chapterVerses(pack, place.bookId, place.chapter);
  if (range) return versesFromTo(verses, range.verse, range.endVerse);
  if (verse) return versesFromTo(verses, verse.verse, verse.verse);
  return verses;
}

export function chapterVerses(pack: TextPack, bookId: string, number: number): Verse[] {
  return (
    pack.chapters.find((chapter) => chapter.bookId === bookId && chapter.number === number)
      ?.verses ?? []
  );
}

function versesFromTo(verses: readonly Verse[], first: number, last: number): Verse[] {
  const numbers = new Set(verses.map((verse) => verse.number));
  if (!numbers.has(first) || !numbers.has(last)) return [];
  return verses.filter((verse) => verse.number >= first && verse.number <= last);
}

export function isBookSearched(bookId: string, { bookIds }: VerseSearchOptions): boolean {
  return !bookIds || bookIds.includes(bookId);
}
