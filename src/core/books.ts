/** The 27 books of the New Testament in canonical order, each with its id and German name. */
export const ntBooks: readonly (readonly [id: string, name: string])[] = [
  ['mat', 'Matthäus'],
  ['mrk', 'Markus'],
  ['luk', 'Lukas'],
  ['jhn', 'Johannes'],
  ['act', 'Apostelgeschichte'],
  ['rom', 'Römer'],
  ['1co', '1. Korinther'],
  ['2co', '2. Korinther'],
  ['gal', 'Galater'],
  ['eph', 'Epheser'],
  ['php', 'Philipper'],
  ['col', 'Kolosser'],
  ['1th', '1. Thessalonicher'],
  ['2th', '2. Thessalonicher'],
  ['1ti', '1. Timotheus'],
  ['2ti', '2. Timotheus'],
  ['tit', 'Titus'],
  ['phm', 'Philemon'],
  ['heb', 'Hebräer'],
  ['jas', 'Jakobus'],
  ['1pe', '1. Petrus'],
  ['2pe', '2. Petrus'],
  ['1jn', '1. Johannes'],
  ['2jn', '2. Johannes'],
  ['3jn', '3. Johannes'],
  ['jud', 'Judas'],
  ['rev', 'Offenbarung'],
];

/** Abbreviations and long forms that readers type; the first one is the book's short label. */
const bookAbbreviations: Readonly<Record<string, readonly string[]>> = {
  mat: ['Mt', 'Matt', 'Matth', 'Matthäus-Evangelium', 'Evangelium nach Matthäus'],
  mrk: ['Mk', 'Mar', 'Mark', 'Markus-Evangelium', 'Evangelium nach Markus'],
  luk: ['Lk', 'Luk', 'Lukas-Evangelium', 'Evangelium nach Lukas'],
  jhn: ['Joh', 'Johannes-Evangelium', 'Evangelium nach Johannes'],
  act: ['Apg', 'Apostelg'],
  rom: ['Röm', 'Roem', 'Rom'],
  '1co': ['1 Kor', '1 Korinther'],
  '2co': ['2 Kor', '2 Korinther'],
  gal: ['Gal'],
  eph: ['Eph'],
  php: ['Phil', 'Philipper'],
  col: ['Kol', 'Kolosser'],
  '1th': ['1 Thess', '1 Thes', '1 Th'],
  '2th': ['2 Thess', '2 Thes', '2 Th'],
  '1ti': ['1 Tim', '1 Timotheus'],
  '2ti': ['2 Tim', '2 Timotheus'],
  tit: ['Tit'],
  phm: ['Phlm', 'Phm', 'Philemon'],
  heb: ['Hebr', 'Heb'],
  jas: ['Jak', 'Jakobus'],
  '1pe': ['1 Petr', '1 Pet', '1 Pt'],
  '2pe': ['2 Petr', '2 Pet', '2 Pt'],
  '1jn': ['1 Joh', '1 Jn'],
  '2jn': ['2 Joh', '2 Jn'],
  '3jn': ['3 Joh', '3 Jn'],
  jud: ['Jud', 'Judas'],
  rev: ['Offb', 'Off', 'Apokalypse'],
};

export const oneChapterBooks: ReadonlySet<string> = new Set(['phm', '2jn', '3jn', 'jud']);

const names = new Map(ntBooks);
const positions = new Map(ntBooks.map(([id], position) => [id, position]));

/** German name of a book; an unknown id comes back as it is. */
export function bookName(bookId: string): string {
  return names.get(bookId) ?? bookId;
}

/** The short form on buttons and in lists: "Mt", "1 Kor". */
export function bookShortLabel(bookId: string): string {
  return names.has(bookId) ? (bookAbbreviations[bookId]?.[0] ?? bookName(bookId)) : bookId;
}

/** Place of a book in the canon, from 0; -1 for an unknown id. */
export function bookPosition(bookId: string): number {
  return positions.get(bookId) ?? -1;
}

/** The book that a typed name, abbreviation or id means, or null. */
export function findBook(text: string): string | null {
  return bookKeyIndex.get(normalizeBookKey(text)) ?? null;
}

/** "1. Kor." and "1 Kor" have one key, so have "Röm" and "Roem". */
function normalizeBookKey(text: string): string {
  return text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLocaleLowerCase('de')
    .replace(/ß/g, 'ss')
    .replace(/[^a-z0-9]/g, '')
    .replace(/ae/g, 'a')
    .replace(/oe/g, 'o')
    .replace(/ue/g, 'u');
}

const bookKeyIndex = new Map(
  ntBooks.flatMap(([id, name]) =>
    [id, name, ...(bookAbbreviations[id] ?? [])].map((text) => [normalizeBookKey(text), id]),
  ),
);
