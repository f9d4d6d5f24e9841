import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { digestHex } from '../../src/core/digest.ts';
import type { Catalogue, CatalogueEntry } from '../../src/library/catalogue.ts';
import { compileEdition } from '../edition/compile.ts';
import { digestOfSources, publicFolder, readBook, writings } from './documents.ts';
import { createTypesetter } from './typesetter.ts';

/**
 * `npm run library` sets the library's documents whose sources have changed since, and writes what the
 * app must know of them.
 */
const catalogueFile = join(import.meta.dirname, '../../src/library/catalogue.json');
const before: Catalogue = JSON.parse(readFileSync(catalogueFile, 'utf8'));
const compilation = compileEdition();
const typeset = createTypesetter();

async function setDocument(writing: string): Promise<CatalogueEntry> {
  const book = readBook(writing, compilation);
  const madeFrom = digestOfSources(book);
  const quoted = compilation.comparisons
    .filter((comparison) => comparison.writing === writing)
    .flatMap(({ quotation }) => quotation.map(({ place }) => place));
  const known = before.find((entry) => entry.writing === writing);
  const isCurrent =
    known?.madeFrom === madeFrom && quoted.every((place) => known.pagesOfVerses[place]);
  if (isCurrent) return known;

  const { pdf, pageTexts, pages } = await typeset(book);
  const category = book.id || writing;
  const revision = digestHex(pdf);
  const index = JSON.stringify({ schema: 1, pdfRevision: revision, pages: pageTexts });
  const asset = `/library/${category}/document.pdf`;
  const indexAsset = `/library/${category}/document.search.json`;
  mkdirSync(dirname(join(publicFolder, asset)), { recursive: true });
  writeFileSync(join(publicFolder, asset), pdf);
  writeFileSync(join(publicFolder, indexAsset), index);
  console.log(`${book.title}: ${pageTexts.length} Seiten, ${Math.round(pdf.length / 1024)} KB`);

  return {
    writing,
    madeFrom,
    id: `pdf-${category}`,
    title: book.title,
    shortTitle: book.shortTitle,
    category,
    collection: book.collection,
    source: book.source,
    rights: book.rights,
    revision,
    pages: pageTexts.length,
    bytes: pdf.length,
    asset,
    pageTexts: { asset: indexAsset, sha256: digestHex(index) },
    pagesOfVerses: Object.fromEntries(quoted.map((place) => [place, pages.get(place) ?? 1])),
  };
}

// The shelves follow the catalogue: a new document stands last until somebody moves it there.
const known = before.map(({ writing }) => writing).filter((writing) => writings.includes(writing));
const catalogue: Catalogue = [];
for (const writing of new Set([...known, ...writings])) catalogue.push(await setDocument(writing));
writeFileSync(catalogueFile, `${JSON.stringify(catalogue, null, 2)}\n`);
