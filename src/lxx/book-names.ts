import { type LxxBookRow, lxxBookList, lxxBookNameTable, lxxBookWords } from './book-tables.ts';
import { compressLxxAddressList } from './lxx-references.ts';

/** What a book of the Septuagint is called. */
export interface LxxBookName {
  id: string;
  /** Its own name, shown first. */
  lxx: string;
  /** Empty when it is the same name. */
  german: string;
  /** Names that mean this book and no other. */
  aliases: string[];
}

/** The form in which book names are compared. */
export function normalizeLxxBookName(name: string): string {
  return name
    .toLocaleLowerCase('de')
    .replaceAll('ä', 'ae')
    .replaceAll('ö', 'oe')
    .replaceAll('ü', 'ue')
    .replaceAll('ß', 'ss')
    .normalize('NFD')
    .replace(/\p{M}+/gu, '')
    .replace(/[^\p{L}\p{N}]+/gu, '');
}

export function findLxxBook(name: string): LxxBookName | null {
  return aliasIndex.get(normalizeLxxBookName(name)) ?? null;
}

/** A reference as titles: "Psalmoi 13,1–3" above "Psalmen". */
export function lxxBookDisplayParts(reference: string): { primary: string; secondary: string }[] {
  return compressLxxAddressList(reference)
    .split(/\s*;\s*/)
    .map((part) => {
      const [, name, address] = /^(.+?)\s+(\d+(?:[, :].*)?)$/.exec(part) ?? [];
      const book = findLxxBook(name ?? part);
      if (!book) return { primary: part, secondary: '' };
      return { primary: address ? `${book.lxx} ${address}` : book.lxx, secondary: book.german };
    });
}

/** Rows of `lxxBookList` that hold the query; an empty query gives all. */
export function filterLxxBooks(query: string): LxxBookRow[] {
  return filterRows(lxxBookList, query, (text) => text);
}

/** The same over all books; "Ioel" finds "Iōēl". */
export function filterLxxBookNameRows(query: string): LxxBookRow[] {
  return filterRows(lxxBookNameTable, query, removeMarks);
}

function filterRows(
  rows: readonly LxxBookRow[],
  query: string,
  fold: (text: string) => string,
): LxxBookRow[] {
  const key = (text: string) =>
    fold(text)
      .toLocaleLowerCase('de')
      .replace(/[.\s]+/g, '');
  const wanted = key(query);
  return rows.filter((row) => key(row.join(' ')).includes(wanted));
}

function removeMarks(text: string): string {
  return text.normalize('NFD').replace(/\p{M}+/gu, '');
}

/** Books whose own name is a number and a word. */
const numberedBooks: Readonly<Record<string, string>> = {
  Kgt: 'Königtümer',
  Par: 'Paralipomenon',
  Esdr: 'Esdras',
  Makk: 'Makkabäer',
};

const germanNames: Readonly<Record<string, string>> = {
  '1Esdr': 'Griechischer Esra',
  '2Esdr': 'Esra und Nehemia',
  Ez: 'Hesekiel',
};

/** In the order of `lxxBookNameTable`. */
export const lxxBookNameRecords: readonly LxxBookName[] = dropAmbiguousAliases(
  lxxBookNameTable.map(nameBook),
);

const aliasIndex = new Map(
  lxxBookNameRecords.flatMap((book) =>
    book.aliases.map((alias) => [normalizeLxxBookName(alias), book] as const),
  ),
);

function nameBook([abbreviations, description]: LxxBookRow): LxxBookName {
  const ids = abbreviations.split(' / ');
  const [id = ''] = ids;
  const [ownNames = '', germanPart = ''] = description.split(' · ');
  const [, number, series = ''] = /^(\d)(.+)$/.exec(id) ?? [];
  const lxx = number
    ? `${number}. ${numberedBooks[series]}`
    : removeMarks(ownNames.split(' (')[0]?.split(' / ')[0] ?? '');

  const listed = germanPart.split(';')[0]?.split(' = ').at(-1)?.split(',')[0] ?? '';
  const germanAlternatives = id.endsWith('Esdr') ? [] : listed.split(' / ');
  const german = germanNames[id] ?? germanAlternatives[0] ?? '';
  const aliases = [
    ...ids,
    lxx,
    ...ownNames.replace(/[()]/g, ' / ').split(' / '),
    ...lxxBookWords.filter(([, bookId]) => bookId === id).map(([word]) => word),
    german,
    ...germanAlternatives,
  ].map((alias) => alias.trim());
  return {
    id,
    lxx,
    german: normalizeLxxBookName(lxx) === normalizeLxxBookName(german) ? '' : german,
    aliases: [...new Set(aliases)].filter(Boolean),
  };
}

function dropAmbiguousAliases(books: LxxBookName[]): LxxBookName[] {
  const owners = new Map<string, Set<LxxBookName>>();
  for (const book of books) {
    for (const alias of book.aliases) {
      const key = normalizeLxxBookName(alias);
      owners.set(key, (owners.get(key) ?? new Set()).add(book));
    }
  }
  const isOwn = (alias: string) => owners.get(normalizeLxxBookName(alias))?.size === 1;
  return books.map((book) => ({ ...book, aliases: book.aliases.filter(isOwn) }));
}
