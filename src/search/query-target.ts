import type { KeyboardEvent } from 'react';
import { bookName } from '../core/books.ts';
import { parseChapterReference, parseVerseRange } from '../core/references.ts';
import type { TextPack, Verse } from '../core/text-pack.ts';
import { focusText } from '../ui/tab-order.ts';
import { chapterVerses, isReferenceQuery, versesOfReference } from './engine/place-search.ts';
import { asReference, readTypedPlace } from './engine/typed-places.ts';

/** What a submitted text shall do: decide by itself, open the book it names, or search its words. */
export type SubmitMode = 'auto' | 'book' | 'keyword';

/** The verse that a submitted text opens, or null when it is to be searched for. */
export function findReferenceTarget(
  pack: TextPack,
  query: string,
  mode: SubmitMode = 'auto',
): Verse | null {
  if (mode === 'keyword') return null;
  if (mode === 'book') return findBookStart(pack, query);
  return versesOfReference(pack, query)?.[0] ?? null;
}

/** The first verse of the book that a bare book name such as "Heb" means. */
export function findBookStart(pack: TextPack, query: string): Verse | null {
  const book = isReferenceQuery(query) ? null : parseChapterReference(query, true);
  return book && (chapterVerses(pack, book.bookId, book.chapter)[0] ?? null);
}

/** Where a text leads that may be meant as words, too. */
interface OfferedPlace {
  verse: Verse;
  /** "Hebräer", or "1. Korinther 13" */
  name: string;
  isBook: boolean;
}

/** What "Heb", "Korinther 13" or "Apg 2 Pfingsten" may mean besides their words. */
export function findOfferedPlace(pack: TextPack, query: string): OfferedPlace | null {
  const start = findBookStart(pack, query);
  if (start) return { verse: start, name: bookName(start.bookId), isBook: true };
  const verse = readTypedPlace(query)?.isGuess ? findReferenceTarget(pack, query) : null;
  return verse && { verse, name: asReference(pack, query), isBook: false };
}

/** The verses of an exact range; none when the pack lacks one of them. */
export function versesOfRange(pack: TextPack, query: string): Verse[] {
  const range = parseVerseRange(asReference(pack, query));
  if (!range) return [];
  const verses = chapterVerses(pack, range.bookId, range.chapter).filter(
    ({ number }) => number >= range.verse && number <= range.endVerse,
  );
  return verses.length === range.endVerse - range.verse + 1 ? verses : [];
}

/** Enter goes on to the hits instead of submitting the form around the field. */
export function goToHitsOnEnter(event: KeyboardEvent<HTMLElement>): void {
  if (event.key !== 'Enter' || event.nativeEvent.isComposing) return;
  event.preventDefault();
  goToHits(event.currentTarget);
}

/** From the field to the number of hits, which also closes a phone's keyboard. */
export function goToHits(field: HTMLElement): void {
  field.blur();
  requestAnimationFrame(() => {
    if (document.activeElement !== document.body) return;
    focusText(field.closest(':has(.search-status)')?.querySelector('.search-status'));
  });
}
