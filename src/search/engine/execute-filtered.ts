import { plainVerseText, type TextPack } from '../../core/text-pack.ts';
import { searchWithFilters } from './filtered-search.ts';
import { defaultSearchFilters, type SearchIdsResult, type VerseSearchOptions } from './options.ts';

/** The search over a corpus whose verses already hold their displayed text. */
export function executeFilteredSearch(
  corpus: TextPack,
  query: string,
  { webFilters }: VerseSearchOptions,
): SearchIdsResult {
  if (!webFilters) throw new Error('Suchfilter fehlen.');
  return searchWithFilters(corpus, query, webFilters, plainVerseText);
}

/** A first search builds all that later ones share; a misspelt one needs the most of it. */
export function prepareFilteredSearch(corpus: TextPack): void {
  executeFilteredSearch(corpus, 'Libe Gottes', { webFilters: defaultSearchFilters() });
}
