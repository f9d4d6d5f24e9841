import { bookName } from '../core/books.ts';
import {
  formatVerseReference,
  parseChapterReference,
  parseVerseRange,
} from '../core/references.ts';
import type { TextPack, Verse } from '../core/text-pack.ts';
import { listedVerseText } from './reading-text.ts';

/** Consecutive verses of one chapter that are shown as one block. */
export interface Passage {
  reference: string;
  first: Verse;
  rows: PassageVerse[];
  /** The rows as text, numbered when there are several. */
  text: string;
}

export interface PassageVerse {
  id: string;
  number: number;
  text: string;
}

/** Null unless all verses stand in one chapter and their numbers rise. */
export function buildPassage(verses: readonly Verse[]): Passage | null {
  const [first] = verses;
  const last = verses.at(-1);
  if (!first || !last || !isRun(verses)) return null;
  const rows = verses.map((verse) => ({
    id: verse.id,
    number: verse.number,
    text: listedVerseText(verse),
  }));
  const several = rows.length > 1;
  return {
    reference: formatVerseReference(first) + (several ? `–${last.number}` : ''),
    first,
    rows,
    text: rows.map((row) => (several ? `${row.number} ${row.text}` : row.text)).join('\n'),
  };
}

/** The passage that a query such as "Joh 3,16–18" asked for, when these verses are exactly it. */
export function matchPassageRange(query: string, verses: readonly Verse[]): Passage | null {
  const range = parseVerseRange(query);
  const [first] = verses;
  if (!range || !first || verses.length < 2) return null;
  const matches =
    first.bookId === range.bookId &&
    first.chapter === range.chapter &&
    first.number === range.verse &&
    verses.at(-1)?.number === range.endVerse;
  return matches ? buildPassage(verses) : null;
}

/** As `matchPassageRange`, and for a whole chapter: "Markus 1" or only "Markus". */
export function resolveSearchPassage(
  query: string,
  verses: readonly Verse[],
  pack: TextPack,
): Passage | null {
  const range = matchPassageRange(query, verses);
  if (range) return range;
  const place = parseVerseRange(query) ? null : parseChapterReference(query, true);
  const chapter = pack.chapters.find(
    ({ bookId, number }) => bookId === place?.bookId && number === place.chapter,
  );
  if (!place || chapter?.verses.length !== verses.length) return null;
  if (!chapter.verses.every((verse, index) => verse.id === verses[index]?.id)) return null;
  const passage = buildPassage(verses);
  return passage && { ...passage, reference: `${bookName(place.bookId)} ${place.chapter}` };
}

function isRun(verses: readonly Verse[]): boolean {
  return verses.every((verse, index) => {
    const before = verses[index - 1];
    return (
      !before ||
      (verse.bookId === before.bookId &&
        verse.chapter === before.chapter &&
        verse.number > before.number)
    );
  });
}
