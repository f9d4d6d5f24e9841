import {
  parseChapterReference,
  parseVerseRange,
  parseVerseReference,
} from '../../core/references.ts';
import type { TextPack, Verse } from '../../core/text-pack.ts';
import { classicForm } from '../words/folds.ts';
import { findClassicMatches } from './classic.ts';
import { rankIntelligentMatches } from './intelligent.ts';
import { searchLengthLimit, type VerseSearchOptions } from './options.ts';
import { type SearchScopes, searchScopes } from './scopes.ts';
import { rankVersesByTopics } from './topics.ts';
import { asReference, readTypedPlace } from './typed-places.ts';

/** The verses that a query means: a passage, or the hits of a mode. */
export function searchVerses(
  pack: TextPack,
  query: string,
  options: VerseSearchOptions = {},
): Verse[] {
  const folded = classicForm(query.trim());
  if (folded === '' || folded.length > searchLengthLimit) return [];
  return (
    versesOfReference(pack, asReference(pack, query), options) ?? versesOfMode(pack, query, options)
  );
}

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
function versesOfReference(
  pack: TextPack,
  query: string,
  options: VerseSearchOptions,
): Verse[] | null {
  const range = parseVerseRange(query);
  const verse = parseVerseReference(query);
  const place = range ?? verse ?? parseChapterReference(query, options.bookOnlyReference);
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

function versesOfMode(pack: TextPack, query: string, options: VerseSearchOptions): Verse[] {
  const scopes = searchScopes(pack);
  // All verses are ranked, so that a choice of books doesn't change their order.
  return positionsOfMode(scopes, query, options)
    .flatMap((position) => scopes.verses[position] ?? [])
    .filter((verse) => isBookSearched(verse.bookId, options));
}

function positionsOfMode(
  scopes: SearchScopes,
  query: string,
  options: VerseSearchOptions,
): number[] {
  const scope = options.content ?? 'text';
  const texts = () => scopes.texts(scope);
  switch (options.mode) {
    case 'meaning': {
      const hasText = (position: number) => texts()[position]?.trim() !== '';
      return scope === 'text' ? rankVersesByTopics(scopes.verses, query, hasText) : [];
    }
    case 'intelligent': {
      const wordStarts = options.prefixTerms ?? false;
      const remembered = () => scopes.rememberedTexts(scope);
      return rankIntelligentMatches(scopes, scope, remembered, query, { wordStarts });
    }
    default:
      return findClassicMatches(texts(), scopes.words(scope), query, options);
  }
}

function isBookSearched(bookId: string, { bookIds }: VerseSearchOptions): boolean {
  return !bookIds || bookIds.includes(bookId);
}
