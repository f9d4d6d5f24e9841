import type { WebSearchCorpus } from './corpus.ts';
import { searchWithFilters } from './filtered-search.ts';
import { defaultSearchFilters, type SearchIdsResult, type VerseSearchOptions } from './options.ts';

/** One search of a screen in the displayed texts. */
export function executeFilteredSearch(
  corpus: WebSearchCorpus,
  query: string,
  { webFilters }: VerseSearchOptions,
): SearchIdsResult {
  if (!webFilters) throw new Error('Suchfilter fehlen.');
  return searchWithFilters(corpus, query, webFilters);
}

/** A first search builds all that later ones share; a misspelt one needs the most of it. */
export function prepareFilteredSearch(corpus: WebSearchCorpus): void {
  executeFilteredSearch(corpus, 'Libe Gottes', { webFilters: defaultSearchFilters() });
}
