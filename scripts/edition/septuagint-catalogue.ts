import { lxxBookList } from '../../src/lxx/book-tables.ts';
import type { LxxCatalogueRecord } from '../../src/lxx/catalogue.ts';
import type { LxxTranslation } from '../../src/lxx/translations.ts';
import type { Septuagint } from './septuagint.ts';

/** Every verse that has a text, in the order of the books; the versions of a verse follow each other. */
export function listSeptuagintVerses(septuagint: Septuagint): LxxCatalogueRecord[] {
  return readVerses(septuagint).map(({ reference, version, source, verse }) => ({
    reference,
    ...(version && { version }),
    greek: verse.greek,
    german: verse.german,
    source,
  }));
}

/** What stands below the German of a verse wherever it is shown. */
export function listTranslations(septuagint: Septuagint): LxxTranslation[] {
  return readVerses(septuagint)
    .filter(({ verse }) => verse.secondGerman || verse.notes.length > 0)
    .map(({ reference, version, verse }) => ({
      reference,
      greek: verse.greek,
      ...(version && { version }),
      ...(verse.secondGerman && { secondGerman: verse.secondGerman }),
      notes: verse.notes,
    }));
}

function readVerses(septuagint: Septuagint) {
  return lxxBookList.flatMap(([abbreviations]) => {
    const [book = ''] = abbreviations.split(' / ');
    return septuagint
      .versionsOf(book)
      .flatMap(({ version, source, verses }) =>
        [...verses]
          .filter(([, { greek, german }]) => greek && german)
          .map(([place, verse]) => ({
            reference: `${book} ${place}`,
            version,
            source: verse.source ?? source,
            verse,
          })),
      )
      .sort((a, b) => a.reference.localeCompare(b.reference, 'de', { numeric: true }));
  });
}
