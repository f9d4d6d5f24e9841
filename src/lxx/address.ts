import { showsLxxBookNames } from '../core/native-reader.ts';
import { findLxxBook, normalizeLxxBookName } from './book-names.ts';
import { lxxBookWords } from './book-tables.ts';

/** A place in the Septuagint: a book, a chapter of it, or verses. */
export interface LxxAddress {
  /** The book's id, such as "Weish". */
  book: string;
  chapter?: number;
  verse?: number;
  /** The same as `verse` for a single verse. */
  endVerse?: number;
  /** "a" in "Ps 13,3a" */
  suffix?: string;
}

const versesPattern =
  /^(.+?)\s*(\d{1,3})(?:\s*[,.:]\s*|\s+)(\d{1,3})([a-z])?(?:\s*(?:[-–—‑−]|bis)\s*(\d{1,3}))?\.?$/i;
const lxxMark = /^LXX\s*:?|\(LXX\)$/i;

/** "Weis 2,18", "Ps 22" or "Sirach", also with "LXX:" in front or "(LXX)" behind; else null. */
export function parseLxxAddress(text: string): LxxAddress | null {
  const place = text.trim().replace(lxxMark, '').trim();
  const verses = versesPattern.exec(place);
  if (verses) {
    const [, name = '', chapter, verse, suffix, end] = verses;
    return verseAddress(findBookId(name), Number(chapter), Number(verse), suffix, end);
  }
  const [, name = place, number] = /^(.+?)\s*(\d{1,3})$/.exec(place) ?? [];
  const book = findBookId(name);
  if (!book || !number) return book ? { book } : null;
  return Number(number) > 0 ? { book, chapter: Number(number) } : null;
}

/**
 * Whether a query can only mean the Septuagint. "Weisheit", "Richter" and even "am" name books as
 * well, but whoever types them looks for the word; a chapter, the number of the book or "LXX" makes
 * the difference.
 */
export function isLxxQuery(query: string): boolean {
  const address = parseLxxAddress(query);
  if (!address) return false;
  return address.chapter !== undefined || /^\s*\d/.test(query) || lxxMark.test(query.trim());
}

/** The records of an address in their order, and the verses asked for that have none. */
export function filterLxxRecordsByAddress<Record extends { reference: string }>(
  records: readonly Record[],
  address: LxxAddress,
): { records: Record[]; missing: string[] } {
  const { book, chapter, verse, endVerse = verse, suffix = '' } = address;
  const found = records
    .map((record) => ({ record, place: parseLxxAddress(record.reference) }))
    .filter(({ place }) => place && covers(address, place))
    .sort(
      (a, b) =>
        (a.place?.chapter ?? 0) - (b.place?.chapter ?? 0) ||
        (a.place?.verse ?? 0) - (b.place?.verse ?? 0),
    );
  const missing: string[] = [];
  if (verse !== undefined && endVerse !== undefined) {
    const known = new Set(records.map((record) => record.reference));
    for (let number = verse; number <= endVerse; number += 1) {
      const reference = `${book} ${chapter}:${number}${suffix}`;
      if (!known.has(reference)) missing.push(reference);
    }
  }
  return { records: found.map(({ record }) => record), missing };
}

function covers(address: LxxAddress, place: LxxAddress): boolean {
  const { book, chapter, verse, endVerse = verse, suffix } = address;
  if (place.book !== book) return false;
  if (chapter !== undefined && place.chapter !== chapter) return false;
  if (suffix !== undefined && place.suffix !== suffix) return false;
  if (verse === undefined || endVerse === undefined) return true;
  return place.verse !== undefined && place.verse >= verse && place.verse <= endVerse;
}

function verseAddress(
  book: string | null,
  chapter: number,
  verse: number,
  suffix: string | undefined,
  end: string | undefined,
): LxxAddress | null {
  const endVerse = end === undefined ? verse : Number(end);
  if (!book || chapter < 1 || verse < 1 || endVerse < verse || endVerse - verse > 200) return null;
  if (suffix && endVerse !== verse) return null;
  return { book, chapter, verse, endVerse, ...(suffix && { suffix: suffix.toLowerCase() }) };
}

/** Names that readers use besides those of the book list. */
const aliases: Readonly<Record<string, string>> = {
  Gen: '1 Mose, 1 Mos, Genesis',
  Ex: '2 Mose, 2 Mos, Exod',
  Lev: '3 Mose, 3 Mos, Leviticus',
  Num: '4 Mose, 4 Mos',
  Dtn: '5 Mose, 5 Mos, Deut',
  '1Kgt': '1 Sam, 1 Samuel',
  '2Kgt': '2 Sam, 2 Samuel',
  '3Kgt': '1 Kön, 1 Könige',
  '4Kgt': '2 Kön, 2 Könige',
  '1Par': '1 Chr, 1 Chronik',
  '2Par': '2 Chr, 2 Chronik',
  Ps: 'Psalm, Psalmen',
  Spr: 'Sprueche, Sprw',
  Ekk: 'Koh, Kohelet, Pred, Prediger',
  Weish:
    'Weis, Weish, Weisheit, Weisheiten, Weisheit Salomos, Weisheiten Salomos, Weisheit Salomons',
  Sir: 'Sirach, Jesus Sirach',
  Ez: 'Hes, Hesekiel, Hesek',
  Dan: 'Daniel',
  Soph: 'Zef, Zefanja',
  Thr: 'Klgl, Klagelieder',
};

const bookIds = new Map([
  ...lxxBookWords.map(([name, id]) => [normalizeLxxBookName(name), id] as const),
  ...Object.entries(aliases).flatMap(([id, names]) =>
    names.split(', ').map((name) => [normalizeLxxBookName(name), id] as const),
  ),
]);

function findBookId(name: string): string | null {
  const id = bookIds.get(normalizeLxxBookName(name));
  if (id) return id;
  return showsLxxBookNames() ? (findLxxBook(name)?.id ?? null) : null;
}
