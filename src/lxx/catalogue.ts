import records from 'virtual:edition/septuagint';

/** A Septuagint verse in one Greek version, with its German. */
export interface LxxCatalogueRecord {
  reference: string;
  /** The name of the Greek version, where there are several. */
  version?: string;
  greek: string;
  german: string;
  /** Whose text the Greek follows, as a sentence. */
  source: string;
}

/** All that the app holds. Import this module on demand only; it is large. */
export const lxxSourceCatalogue: readonly LxxCatalogueRecord[] = records;
