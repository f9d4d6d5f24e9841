import { plainVerseText, type TextPack } from '../../core/text-pack.ts';
import { buildFilteredSearchIndex } from './filtered-index.ts';
import { searchWithFilters } from './filtered-search.ts';
import type { SearchIdsResult, VerseSearchOptions } from './options.ts';

/** The search over a corpus whose verses already hold their displayed text. */
export function executeFilteredSearch(
  corpus: TextPack,
  query: string,
  { webFilters }: VerseSearchOptions,
): SearchIdsResult {
  if (!webFilters) throw new Error('Suchfilter fehlen.');
  return searchWithFilters(corpus, query, webFilters, plainVerseText);
}

/** Indexes the corpus for searches that don't tell umlauts apart, which are nearly all. */
export function prepareFilteredSearch(corpus: TextPack): void {
  const { text, beside } = buildFilteredSearchIndex(corpus, false, plainVerseText);
  text.prepare();
  beside.prepare();
}
