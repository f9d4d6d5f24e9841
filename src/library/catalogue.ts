import documents from './catalogue.json' with { type: 'json' };
import type { BundledDocument } from './document-meta.ts';

/** What `npm run library` writes of a document that it has set. */
export interface CatalogueEntry {
  /** Name of the source in `edition/library`. */
  writing: string;
  /** Digest of the sources, so that a test can tell when the document is out of date. */
  madeFrom: string;
  id: string;
  title: string;
  shortTitle: string;
  category: string;
  /** Its shelf among the early writings; empty for a paper of ours. */
  collection: string;
  source: string;
  rights: string;
  revision: string;
  pages: number;
  bytes: number;
  asset: string;
  pageTexts: PageTextIndexAsset;
  /** On which page the verses begin that are quoted beside the Bible text. */
  pagesOfVerses: Record<string, number | undefined>;
}

export type Catalogue = CatalogueEntry[];

/** A shipped file with the words of each page. */
export interface PageTextIndexAsset {
  asset: string;
  sha256: string;
}

const catalogue: Catalogue = documents;

/** Early writings; the other shipped documents are our own papers. */
export const historicalWritings = catalogue
  .filter(({ collection }) => collection)
  .map(({ category, shortTitle, collection, source }) => ({
    id: category,
    title: shortTitle,
    collection,
    source,
  }));

/** What the reader's own documents may belong to, too. */
export const shippedCategories = catalogue.map(({ category, title }) => ({ id: category, title }));

const shipped = catalogue.map(
  ({ id, title, category, source, rights, revision, pages, bytes, asset }): BundledDocument => ({
    id,
    title,
    category,
    source,
    rights,
    status: 'ready',
    revision,
    pages,
    bytes,
    asset,
  }),
);

export const isHistorical = ({ category }: { category: string }) =>
  historicalWritings.some(({ id }) => id === category);

export const bundledDocuments = shipped.filter((document) => !isHistorical(document));
export const bundledHistoricalDocuments = shipped.filter(isHistorical);

/** By document id. */
export const pageTextIndexes: ReadonlyMap<string, PageTextIndexAsset> = new Map(
  catalogue.map(({ id, pageTexts }) => [id, pageTexts]),
);

/** The shipped edition of a writing, and the page on which its verse "15,8" begins. */
export function findVerseInLibrary(writing: string, place: string) {
  const entry = catalogue.find((document) => document.writing === writing);
  const document = shipped.find(({ id }) => id === entry?.id);
  return document ? { document, page: entry?.pagesOfVerses[place] ?? 1 } : null;
}
