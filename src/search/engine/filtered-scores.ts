import { declensions } from '../words/declension.ts';
import { ownWordsFor } from '../words/familiar-words.ts';
import { cachedWordFamilyKey } from '../words/families.ts';
import type { WordIndex } from '../words/word-index.ts';
import type { FilteredSearchDoc, FilteredSearchIndex } from './filtered-index.ts';
import type { WebSearchFilters } from './options.ts';
import {
  matchesTermSequence,
  matchWeights,
  type ParsedSearchQuery,
  type SearchTerm,
  type SecondTry,
  type TermReach,
  termReach,
} from './query-language.ts';

/** Everything that decides how a doc answers a query. */
export interface DocQuery {
  index: FilteredSearchIndex;
  parsed: ParsedSearchQuery;
  filters: WebSearchFilters;
  intelligent: boolean;
}

interface DocScores {
  /** Each doc's score in its best group of terms, 0 for a doc that satisfies none. */
  scores: Float64Array;
  /** Some doc holds enough of the words in forms that need no guessing. */
  isCertain: boolean;
}

export function scoreDocs(docQuery: DocQuery, secondTry?: SecondTry): DocScores {
  const { index, parsed, filters, intelligent } = docQuery;
  const isAllowed = docFilter(parsed, filters);
  const scores = new Float64Array(index.docs.length);
  let isCertain = false;
  for (const terms of parsed.groups) {
    const hits = terms.map((term, place) => {
      const isMeant = secondTry !== 'last word' || place === terms.length - 1;
      return weighTerm(docQuery, term, isMeant ? secondTry : undefined);
    });
    const needed = intelligent ? Math.max(1, Math.ceil(0.67 * terms.length)) : terms.length;
    for (let number = 0; number < scores.length; number += 1) {
      let matched = 0;
      let certain = 0;
      let relevance = 0;
      for (const { weights, rarity } of hits) {
        const weight = weights[number] ?? 0;
        if (weight > 0) matched += 1;
        if (weight > matchWeights.near) certain += 1;
        relevance += weight * rarity;
      }
      const doc = matched < needed ? undefined : index.docs[number];
      if (!doc || !isAllowed(doc)) continue;
      const completeness = (10 * matched) / terms.length + (matched === terms.length ? 10 : 0);
      scores[number] = Math.max(scores[number] ?? 0, relevance + completeness);
      isCertain ||= certain >= needed;
    }
  }
  return { scores, isCertain };
}

/** Whether a doc stands in one of the chosen books and holds nothing excluded. */
export function docFilter(
  { exclude }: ParsedSearchQuery,
  filters: WebSearchFilters,
): (doc: FilteredSearchDoc) => boolean {
  const books = filters.books && new Set(filters.books);
  return (doc) =>
    (!books || books.has(doc.verse.bookId)) &&
    !exclude.some((term) => holdsTerm(doc, term, filters));
}

interface TermHits {
  /** How well each doc answers the term, 0 for not at all. */
  weights: Float64Array;
  /** The fewer docs answer a term, the more it says. */
  rarity: number;
}

function weighTerm(
  { index, parsed, filters, intelligent }: DocQuery,
  term: SearchTerm,
  secondTry?: SecondTry,
): TermHits {
  const weights = new Float64Array(index.docs.length);
  let count = 0;
  const weigh = (docs: readonly number[], weight: number) => {
    for (const doc of docs) {
      const known = weights[doc] ?? 0;
      if (known === 0) count += 1;
      if (known < weight) weights[doc] = weight;
    }
  };
  const reach = termReach(term, filters, intelligent, secondTry);
  // Who looks for Marta and Maria hasn't misspelt one of them.
  const typed = new Set(parsed.groups.flat().flatMap(({ words }) => words));
  for (const words of filters.headings ? [index.text, index.headings] : [index.text]) {
    if (term.phrase) {
      const candidates = words.textsWith(term.words[0] ?? '');
      const holders = candidates.filter((doc) => holdsTerm(index.docs[doc], term, filters));
      weigh(holders, matchWeights.same);
    } else {
      for (const [forms, weight] of answeringWords(words, term.words[0] ?? '', reach)) {
        for (const form of forms) {
          if (weight !== matchWeights.near || !typed.has(form))
            weigh(words.textsWith(form), weight);
        }
      }
    }
  }
  return { weights, rarity: Math.log(1 + index.docs.length / (1 + count)) };
}

/** The indexed words to which `termWordMatcher` gives a weight; a word may come more than once. */
function answeringWords(
  words: WordIndex,
  wanted: string,
  { starts, forms, others }: TermReach,
): [words: readonly string[], weight: number][] {
  return [
    [[wanted], matchWeights.same],
    [
      others ? ownWordsFor(wanted).flatMap((own) => words.wordsStartingWith(own)) : [],
      matchWeights.familiar,
    ],
    [starts ? words.wordsStartingWith(wanted) : [], matchWeights.start],
    [forms ? words.wordsOfFamily(cachedWordFamilyKey(wanted)) : [], matchWeights.family],
    [others ? declensions(wanted) : [], matchWeights.family],
    [forms ? words.wordsNear(wanted) : [], matchWeights.near],
  ];
}

/** Whether the doc's text or, if it is searched, its heading holds the term's words in a row. */
export function holdsTerm(
  doc: FilteredSearchDoc | undefined,
  term: SearchTerm,
  { headings, partial }: WebSearchFilters,
): boolean {
  if (!doc) return false;
  return (
    matchesTermSequence(doc.words, term, partial) ||
    (headings && matchesTermSequence(doc.headingWords, term, partial))
  );
}
