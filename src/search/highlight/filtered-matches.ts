import type { WebSearchFilters } from '../engine/options.ts';
import {
  isIntelligent,
  matchWeights,
  parseSearchQuery,
  type SearchTerm,
  type SecondTry,
  sequenceStartsAt,
  termWordMatcher,
} from '../engine/query-language.ts';
import { type SearchToken, tokenizeSearchText } from '../words/tokens.ts';
import { type HighlightSegment, markSpans, type Span } from './segments.ts';

/** Marks what the filtered search found; `completeLast` when it completed the last word. */
export function highlightFilteredMatches(
  text: string,
  query: string,
  filters: WebSearchFilters,
  completeLast = false,
): HighlightSegment[] {
  const parsed = parseSearchQuery(query, filters);
  const intelligent = isIntelligent(parsed, filters);
  const tokens = tokenizeSearchText(text, filters.umlauts);
  const terms = parsed.groups.flat();
  const spans = terms.flatMap((term, place): Span[] => {
    if (term.phrase) return phraseSpans(tokens, term);
    const mark = (secondTry?: SecondTry) => {
      const weigh = termWordMatcher(term, filters, intelligent, secondTry);
      const found = tokens.map((token) => ({ ...token, weight: weigh(token.word) }));
      // Beside "Licht" itself, "nicht" is no spelling of it.
      const certain = found.filter(({ weight }) => weight > matchWeights.near);
      return certain.length > 0 ? certain : found.filter(({ weight }) => weight > 0);
    };
    const marked = mark(completeLast && place === terms.length - 1 ? 'last word' : undefined);
    return marked.length === 0 && intelligent ? mark('other words') : marked;
  });
  return markSpans(text, spans);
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
