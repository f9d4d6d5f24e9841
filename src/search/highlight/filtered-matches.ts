import type { WebSearchFilters } from '../engine/options.ts';
import {
  parseSearchQuery,
  type SearchTerm,
  sequenceStartsAt,
  termWordMatcher,
} from '../engine/query-language.ts';
import { type SearchToken, tokenizeSearchText } from '../words/tokens.ts';
import { type HighlightSegment, markSpans, type Span } from './segments.ts';

/**
 * Marks what the filtered search found: the `words` that its answer names, else the words as they
 * were typed; with `completeLast` the last one may go on.
 */
export function highlightFilteredMatches(
  text: string,
  query: string,
  filters: WebSearchFilters,
  completeLast = false,
  words?: ReadonlySet<string>,
): HighlightSegment[] {
  const tokens = tokenizeSearchText(text, filters.umlauts);
  const terms = parseSearchQuery(query, filters).groups.flat();
  const spans = terms.flatMap((term, place): Span[] => {
    if (term.phrase) return phraseSpans(tokens, term);
    if (words) return [];
    const isMatch = termWordMatcher(term, filters, completeLast && place === terms.length - 1);
    return tokens.filter((token) => isMatch(token.word));
  });
  return markSpans(text, [...spans, ...tokens.filter(({ word }) => words?.has(word))]);
}

function phraseSpans(tokens: readonly SearchToken[], { words, prefix }: SearchTerm): Span[] {
  const compared = tokens.map((token) => token.word);
  return tokens.flatMap(({ start }, position) => {
    const last = tokens[position + words.length - 1];
    return last && sequenceStartsAt(compared, position, words, prefix)
      ? { start, end: last.end }
      : [];
  });
}
