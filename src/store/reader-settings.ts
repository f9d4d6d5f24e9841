/** The reading aids below this layer share the vocabulary, so it lives in `core`. */
export * from '../core/reader-settings.ts';
