import { rememberFor } from '../core/remember.ts';
import { filterLxxRecordsByAddress, parseLxxAddress } from './address.ts';
import { lxxBookNameRecords, normalizeLxxBookName } from './book-names.ts';
import type { LxxCatalogueRecord } from './catalogue.ts';
import { normalizeLxxNameForms } from './vocabulary.ts';

/** A book of the library with the addresses found in it, each with its Greek versions. */
export interface LxxCatalogueBook {
  id: string;
  verses: { reference: string; records: LxxCatalogueRecord[] }[];
}

/**
 * An address gives its verses. Anything else gives the books that are called so and the verses that
 * hold it; nothing gives all.
 */
export function searchLxxCatalogue(
  records: readonly LxxCatalogueRecord[],
  query: string,
): readonly LxxCatalogueRecord[] {
  const address = parseLxxAddress(query);
  if (address) return filterLxxRecordsByAddress(records, address).records;
  const words = foldText(query.trim());
  const books = booksCalled(query);
  return records.filter(
    (record) => searchText(record).includes(words) || books.has(bookOf(record)),
  );
}

/** The records stand in the order of their books and addresses. */
export function lxxCatalogueBookGroups(records: readonly LxxCatalogueRecord[]): LxxCatalogueBook[] {
  const books: LxxCatalogueBook[] = [];
  for (const record of records) {
    const { reference } = record;
    const id = bookOf(record);
    if (books.at(-1)?.id !== id) books.push({ id, verses: [] });
    const verses = books.at(-1)?.verses ?? [];
    if (verses.at(-1)?.reference !== reference) verses.push({ reference, records: [] });
    verses.at(-1)?.records.push(record);
  }
  return books;
}

/** What a search looks into. It is worked out once for each record. */
export const searchText = rememberFor((record: LxxCatalogueRecord) =>
  foldText([record.reference, record.version, record.greek, record.german].join(' ')),
);

/** Without regard to case, accents and the several forms of a name. */
function foldText(text: string): string {
  return normalizeLxxNameForms(text)
    .toLocaleLowerCase('de')
    .normalize('NFD')
    .replace(/\p{M}+/gu, '');
}

function booksCalled(query: string): Set<string> {
  const name = normalizeLxxBookName(query);
  const called = lxxBookNameRecords.filter(
    ({ aliases }) => name && aliases.some((alias) => normalizeLxxBookName(alias).includes(name)),
  );
  return new Set(called.map(({ id }) => id));
}

function bookOf({ reference }: LxxCatalogueRecord): string {
  return reference.slice(0, reference.indexOf(' '));
}
