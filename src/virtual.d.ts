/** Addresses of the files that hold most of the compiled edition. */
declare module 'virtual:edition' {
  /** First what all books share, then a file for each book. */
  export const text: string[];
  /** What its verses and the passages they refer to have in common, and what only its notes name. */
  export const laterRows: string;
  /** What lies behind some passages; only loaded where the cards are switched on. */
  export const cards: string;
}

/** The edition as a bare JSON value, with its first chapter only. */
declare module 'virtual:edition/opening' {
  const edition: unknown;
  export default edition;
}

/** How the same edition's verses take up Septuagint passages. */
declare module 'virtual:edition/passages' {
  const passages: import('./review/edition-rows.ts').EditionRows['passages'];
  export default passages;
}

/** Where long notes have a first paragraph of their own on Android's edge sheets. */
declare module 'virtual:edition/edge-paragraphs' {
  const paragraphs: import('./review/edition-rows.ts').EditionRows['edgeParagraphs'];
  export default paragraphs;
}

/** Every Septuagint verse that the edition holds. */
declare module 'virtual:edition/septuagint' {
  const records: import('./lxx/catalogue.ts').LxxCatalogueRecord[];
  export default records;
}

/** What it says about the translation of some of them. */
declare module 'virtual:edition/translations' {
  const translations: import('./lxx/translations.ts').LxxTranslation[];
  export default translations;
}

/** Which of its verses are compared with early writings. */
declare module 'virtual:edition/comparisons' {
  const comparisons: import('./review/edition-rows.ts').EditionRows['comparisons'];
  export default comparisons;
}

/** What the markers of these comparisons open. */
declare module 'virtual:edition/comparison-texts' {
  const comparisons: import('./review/edition-rows.ts').HistoricalComparison[];
  export default comparisons;
}

/** All that the edition's compiler has found, for tests. */
declare module 'virtual:edition/compilation' {
  const compilation: import('../scripts/edition/compile.ts').Compilation;
  export default compilation;
}

/** Words by which readers remember its verses, for the search. */
declare module 'virtual:edition/remembered' {
  const words: import('./search/engine/remembered-words.ts').RememberedWords;
  export default words;
}

/** Ids of verses that hurt whom they meet unasked, for the search. */
declare module 'virtual:edition/painful' {
  const verseIds: string[];
  export default verseIds;
}

/** The places with study pictures. */
declare module 'virtual:edition/pictures' {
  const images: import('./images/study-images.ts').StudyImage[];
  export default images;
}

/** What they show. */
declare module 'virtual:edition/picture-contents' {
  const contents: import('./images/study-images.ts').StudyImageContent[];
  export default contents;
}
