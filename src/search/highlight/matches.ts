import { classicPatterns } from '../engine/classic.ts';
import { rankIntelligentMatches } from '../engine/intelligent.ts';
import { searchLengthLimit, type VerseSearchOptions } from '../engine/options.ts';
import { classicForm } from '../words/folds.ts';
import { wordRuns } from '../words/tokens.ts';
import { highlightFilteredMatches } from './filtered-matches.ts';
import { type HighlightSegment, markSpans, type Span } from './segments.ts';

/** The options of the search that found the text. */
export interface HighlightOptions
  extends Pick<
    VerseSearchOptions,
    'webFilters' | 'mode' | 'prefixTerms' | 'allTerms' | 'lastWordPreview'
  > {
  /** The words by which the filtered search found its verses, when it names them. */
  words?: ReadonlySet<string>;
  /** Decides for each word as it is written, in place of all the rest. */
  isFound?: (word: string) => boolean;
}

/** Marks the query in a text by the rules of the search that found it. */
export function highlightSegments(
  text: string,
  query: string,
  options: HighlightOptions = {},
): HighlightSegment[] {
  const { webFilters, mode, lastWordPreview, words, isFound } = options;
  if (isFound)
    return markSpans(
      text,
      wordRuns(text).filter((run) => isFound(run.text)),
    );
  if (webFilters) return highlightFilteredMatches(text, query, webFilters, lastWordPreview, words);
  if (mode === 'meaning' || !query.trim() || query.length > searchLengthLimit) {
    return markSpans(text, []);
  }
  const find = mode === 'intelligent' ? intelligentSpans : classicSpans;
  return markSpans(text, find(text, query, options));
}

function intelligentSpans(text: string, query: string, options: HighlightOptions): Span[] {
  const runs = wordRuns(text);
  const words = runs.map((run) => run.text);
  const wordStarts = options.prefixTerms ?? false;
  const owner = {};
  return wordRuns(query).flatMap((wanted) =>
    rankIntelligentMatches(owner, 'highlight', () => words, wanted.text, { wordStarts }).flatMap(
      (position) => runs[position] ?? [],
    ),
  );
}

function classicSpans(text: string, query: string, options: HighlightOptions): Span[] {
  const { folded, places } = foldWithPlaces(text);
  const allTerms = options.allTerms !== false;
  return classicPatterns(query, { ...options, allTerms }, true).flatMap((pattern) =>
    Array.from(folded.matchAll(pattern), ({ 0: match, index }) => ({
      start: places[index]?.start ?? 0,
      end: places[index + match.length - 1]?.end ?? 0,
    })),
  );
}

/** The text in classic form, and for each of its units the letter of the text that it comes from. */
function foldWithPlaces(text: string): { folded: string; places: Span[] } {
  let folded = '';
  const places: Span[] = [];
  // A letter and the marks that follow it belong together.
  for (const { 0: letter, index } of text.matchAll(/\P{M}\p{M}*|\p{M}+/gu)) {
    const form = classicForm(letter);
    const place = { start: index, end: index + letter.length };
    for (let unit = 0; unit < form.length; unit += 1) places.push(place);
    folded += form;
  }
  return { folded, places };
}
