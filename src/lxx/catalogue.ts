/** A Septuagint text with its translation, in one version. */
export interface LxxCatalogueRecord {
  id: string;
  reference: string;
  /** The Greek text's version, such as "Haupttext" or "TH". */
  version: string;
  numbering: string;
  greek: string;
  german: string;
  source: string;
}

/** All Septuagint texts that the app holds; none until the library is built. */
export const lxxCatalogue: readonly LxxCatalogueRecord[] = [];
