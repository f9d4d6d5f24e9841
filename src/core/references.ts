import { bookName, bookPosition, findBook, oneChapterBooks } from './books.ts';
import { rememberFor } from './remember.ts';
import type { Chapter, TextPack, Verse, VerseReference } from './text-pack.ts';

export interface VerseRangeReference extends VerseReference {
  endVerse: number;
}

export interface ChapterReference {
  bookId: string;
  chapter: number;
}

const separator = String.raw`(?:\s*[,.:]\s*|\s+)`;
const rangeSign = '(?:[-‑–—−]|bis)';
const versePattern = new RegExp(String.raw`^(.+?)(\d{1,3})${separator}(\d{1,3})\.?$`);
const rangePattern = new RegExp(
  String.raw`^(.+?)(\d{1,3})${separator}(\d{1,3})\s*${rangeSign}\s*(\d{1,3})\.?$`,
  'i',
);

/** A book's name of one word, its own number before it, and a number or a range. */
const shortPlacePattern = new RegExp(
  String.raw`^((?:[23]\.?\s?)?[a-z]+)\.?\s?(\d{1,3})(\s?${rangeSign}\s?\d{1,3})?\.?$`,
  'i',
);

/** "Joh 3,16" and its many spellings; null when the text is anything else. */
export function parseVerseReference(text: string): VerseReference | null {
  const [, book = '', chapter, verse] = versePattern.exec(withOnlyChapter(text)) ?? [];
  return verseReference(book, Number(chapter), Number(verse));
}

/** "Joh 3,16–18" or "Joh 3,16 bis 18". */
export function parseVerseRange(text: string): VerseRangeReference | null {
  const [, book = '', chapter, verse, end] = rangePattern.exec(withOnlyChapter(text)) ?? [];
  const start = verseReference(book, Number(chapter), Number(verse));
  const endVerse = Number(end);
  return start && endVerse >= start.verse ? { ...start, endVerse } : null;
}

/** "Joh 3"; with `bookOnly` also "Joh", which means its first chapter. */
export function parseChapterReference(text: string, bookOnly = false): ChapterReference | null {
  const trimmed = text.trim();
  if (trimmed.length > 200 || !/^[\p{L}\p{M}\d.\s]+$/u.test(trimmed)) return null;
  // Here a number after a book is always a chapter, in books of one chapter too.
  const [, book, number] = /^(.+?)\s*(\d{1,3})\.?$/.exec(trimmed) ?? [];
  const bookId = findBook(book ?? trimmed);
  if (!bookId) return null;
  if (!number) return bookOnly ? { bookId, chapter: 1 } : null;
  const chapter = Number(number);
  return chapter > 0 ? { bookId, chapter } : null;
}

/** A test for the references of verses at "Joh 3", "Joh 3,16" or "Joh 3,16–18"; null for any other text. */
export function parsePlace(text: string): ((reference: string) => boolean) | null {
  const range = parseVerseRange(text);
  const verse = parseVerseReference(text);
  const place = range ?? verse ?? parseChapterReference(text);
  if (!place) return null;
  const first = range?.verse ?? verse?.verse ?? 0;
  const last = range?.endVerse ?? verse?.verse ?? Number.POSITIVE_INFINITY;
  return (reference) => {
    const found = parseVerseReference(reference);
    return (
      found?.bookId === place.bookId &&
      found.chapter === place.chapter &&
      found.verse >= first &&
      found.verse <= last
    );
  };
}

/** The verse named by a deep link, such as `jhn.3.16`. */
export function parseVerseAddress(text: string | null | undefined): VerseReference | null {
  const match = /^([a-z0-9]{3})\.(\d{1,3})\.(\d{1,3})$/.exec(text ?? '');
  if (!match?.[1] || bookPosition(match[1]) < 0) return null;
  const [chapter, verse] = [Number(match[2]), Number(match[3])];
  const possible = chapter >= 1 && chapter <= 200 && verse >= 1 && verse <= 500;
  return possible ? { bookId: match[1], chapter, verse } : null;
}

/** "Johannes 3,16" */
export function formatVerseReference(place: VerseReference | Verse): string {
  const verse = 'verse' in place ? place.verse : place.number;
  return `${bookName(place.bookId)} ${place.chapter},${verse}`;
}

/** "Johannes 3" */
export function formatChapterReference(chapter: Pick<Chapter, 'bookId' | 'number'>): string {
  return `${bookName(chapter.bookId)} ${chapter.number}`;
}

/** Names a verse by its place, `jhn.3.16`; verse ids can have any form. */
export function verseKey(place: VerseReference | Verse): string {
  return `${place.bookId}.${place.chapter}.${'verse' in place ? place.verse : place.number}`;
}

export function allVerses(pack: Pick<TextPack, 'chapters'>): Verse[] {
  return pack.chapters.flatMap((chapter) => chapter.verses);
}

/** The verse at a place, if the pack has it. */
export function verseAt(pack: TextPack, place: VerseReference): Verse | undefined {
  return versesByKey(pack).get(verseKey(place));
}

const versesByKey = rememberFor(
  (pack: TextPack) => new Map(allVerses(pack).map((verse) => [verseKey(verse), verse])),
);

/** In a book of one chapter, a number that is no chapter is a verse: "Judas 3" is "Judas 1,3". */
function withOnlyChapter(text: string): string {
  const place = text.trim();
  const [, book = '', number, end = ''] = shortPlacePattern.exec(place) ?? [];
  const isVerse = number !== '1' || end !== '';
  return isVerse && oneChapterBooks.has(findBook(book) ?? '') ? `${book} 1,${number}${end}` : place;
}

function verseReference(book: string, chapter: number, verse: number): VerseReference | null {
  const bookId = findBook(book);
  return bookId && chapter > 0 && verse > 0 ? { bookId, chapter, verse } : null;
}
