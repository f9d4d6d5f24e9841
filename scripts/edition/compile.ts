import { join } from 'node:path';
import { ntBooks } from '../../src/core/books.ts';
import { editionInfo } from '../../src/core/edition-info.ts';
import type { TextPack } from '../../src/core/text-pack.ts';
import type { LxxCatalogueRecord } from '../../src/lxx/catalogue.ts';
import type { LxxTranslation } from '../../src/lxx/translations.ts';
import type { EditionRows } from '../../src/review/edition-rows.ts';
import type { RememberedWords } from '../../src/search/engine/remembered-words.ts';
import type { BackgroundCards } from '../../src/study/background-cards.ts';
import { compileCards } from './cards.ts';
import { readComparisons, type SourceComparison } from './comparisons-source.ts';
import { compileBook } from './compile-book.ts';
import { buildEditionRows } from './edition-rows.ts';
import type { Fault } from './faults.ts';
import { checkFixedPoints } from './fixed-points.ts';
import { parseFixedReferences } from './fixed-references.ts';
import { compilePictures, type Pictures } from './pictures.ts';
import { checkRevision, releaseFile } from './released.ts';
import { parseRemembered } from './remembered-source.ts';
import { listSeptuagintVerses, listTranslations } from './septuagint-catalogue.ts';
import { Sources } from './sources.ts';
import { checkVerseSentences } from './terms.ts';
import { readVerseRows } from './verse-rows.ts';

export const editionFolder = join(import.meta.dirname, '../../edition');

export interface Compilation {
  pack: TextPack;
  /** What stands beside the verses and has no place in the pack. */
  rows: EditionRows;
  /** Every Septuagint verse held, for the library and the search. */
  septuagint: LxxCatalogueRecord[];
  /** What the edition says about its German of some of them. */
  translations: LxxTranslation[];
  /** Early writings that are compared with verses. */
  comparisons: SourceComparison[];
  /** Words by which readers remember verses, for the search. */
  remembered: RememberedWords;
  /** Ids of verses that hurt whom they meet unasked. */
  painful: string[];
  pictures: Pictures;
  cards: BackgroundCards;
  faults: Fault[];
}

/** Turns the edition's sources into one text pack and names every fault it meets. */
export function compileEdition(
  folder = editionFolder,
  bookIds: readonly string[] = ntBooks.map(([id]) => id),
): Compilation {
  const sources = new Sources(folder, bookIds);
  const fixedReferences = sources.read('fixed-references.txt', parseFixedReferences);
  const books = bookIds.map((bookId) => compileBook(bookId, sources, fixedReferences));
  const pack: TextPack = {
    schemaVersion: 1,
    ...editionInfo,
    title: 'Brevanto NT',
    language: 'de',
    status: 'owner-provided',
    source: {
      name: 'Brevanto NT',
      attribution:
        'Eigene Arbeitsübersetzung aus dem Griechischen, mit maschineller Hilfe entstanden und noch nicht redaktionell durchgesehen.',
      license: 'Eigener Text von Brevanto NT, Bestandteil der App.',
    },
    chapters: books.flatMap((book) => book.chapters),
  };
  checkVerseSentences(sources.terms, pack, sources.reportIn('terms.txt'));
  sources.read('fixed-points.txt', (source, report) => checkFixedPoints(source, pack, report));
  if (bookIds.length === ntBooks.length) {
    sources.septuagint.checkUse();
    sources.read(releaseFile, (released, report) => checkRevision(released, pack, report));
  }
  const comparisons = readComparisons(sources);
  return {
    pack,
    rows: buildEditionRows(pack, books, comparisons, sources.septuagint.find),
    septuagint: listSeptuagintVerses(sources.septuagint),
    translations: listTranslations(sources.septuagint),
    comparisons,
    remembered: sources.read('remembered.txt', (source, report) =>
      parseRemembered(source, pack, report),
    ),
    painful: sources.read('painful.txt', (source, report) => [
      ...readVerseRows(source, pack, report).keys(),
    ]),
    pictures: compilePictures(sources, bookIds),
    cards: compileCards(sources, bookIds, pack),
    faults: sources.faults,
  };
}
