import { declensions } from '../words/declension.ts';
import { ownWordsFor } from '../words/familiar-words.ts';
import { cachedWordFamilyKey } from '../words/families.ts';
import { isNearSpelling } from '../words/similarity.ts';
import { tokenizeSearchText } from '../words/tokens.ts';
import { searchLengthLimit, type WebSearchFilters } from './options.ts';

/**
 * The language of the search field:
 *
 *   Jesus Brot          both words        Jesus, Christus      one of the words
 *   Jesus -Christus     without a word    tauf*                a word start
 *   "Brot des Lebens"   the exact words
 */
export interface ParsedSearchQuery {
  /** Alternatives; a verse must satisfy the terms of one group. */
  groups: SearchTerm[][];
  exclude: SearchTerm[];
  /** Some term stood in quotation marks. */
  quoted: boolean;
}

export interface SearchTerm {
  /** In the form in which words are compared. More than one word is a phrase. */
  words: string[];
  prefix: boolean;
  phrase: boolean;
}

/** A comma, or an optional minus with a quoted part or a run of other characters. */
const queryItem = /,|(-?)(?:"([^"]*)"?|([^\s,]+))/g;

export function parseSearchQuery(query: string, filters: WebSearchFilters): ParsedSearchQuery {
  const parsed: ParsedSearchQuery = { groups: [], exclude: [], quoted: false };
  if (query.length > searchLengthLimit) return parsed;
  let group: SearchTerm[] = [];
  const groups = [group];
  for (const [item, minus, quotedText, bareText = ''] of query
    .replace(/[„“”]/g, '"')
    .matchAll(queryItem)) {
    if (item === ',') {
      group = [];
      groups.push(group);
      continue;
    }
    const quoted = quotedText !== undefined;
    const text = quotedText ?? bareText;
    const words = tokenizeSearchText(text, filters.umlauts).map((token) => token.word);
    if (words.length === 0) continue;
    parsed.quoted ||= quoted;
    (minus ? parsed.exclude : group).push({
      words,
      prefix: !quoted && text.endsWith('*'),
      phrase: quoted || words.length > 1,
    });
  }
  const filled = groups.filter((terms) => terms.length > 0);
  parsed.groups = filters.exact ? filled.map((terms) => [exactPhrase(terms)]) : filled;
  return parsed;
}

/** The words searched for, without those to exclude. */
export function normalizedQueryWords(query: string, filters: WebSearchFilters): string {
  return parseSearchQuery(query, filters)
    .groups.flatMap((terms) => terms.flatMap((term) => term.words))
    .join(' ');
}

/** Other forms, near spellings and topics count, unless the reader insists on the wording. */
export function isIntelligent(query: ParsedSearchQuery, filters: WebSearchFilters): boolean {
  return filters.mode === 'intelligent' && !query.quoted && !filters.exact;
}

/** Whether the term's words follow each other somewhere in `words`. */
export function matchesTermSequence(
  words: readonly string[],
  term: SearchTerm,
  partial = false,
): boolean {
  const open = term.prefix || (partial && !term.phrase);
  const last = words.length - term.words.length;
  for (let start = 0; start <= last; start += 1) {
    if (sequenceStartsAt(words, start, term.words, open)) return true;
  }
  return false;
}

export function sequenceStartsAt(
  words: readonly string[],
  start: number,
  sequence: readonly string[],
  open: boolean,
): boolean {
  return sequence.every((wanted, offset) => {
    const word = words[start + offset];
    return word === wanted || (open && word?.startsWith(wanted) === true);
  });
}

/** How a word may answer a term, from the best way to the weakest. */
export const matchWeights = {
  same: 1,
  /** What our edition has for a word of other translations. */
  familiar: 0.95,
  start: 0.88,
  family: 0.82,
  near: 0.55,
} as const;

/**
 * What a search tries when the words as they were typed bring nothing: the last one is a word
 * start, or a verse says it otherwise: "der gute Hirte" for "guter Hirte", "Versammlung" for
 * "Gemeinde".
 */
export type SecondTry = 'last word' | 'other words';

/** Which words besides the very same one answer a term. */
export interface TermReach {
  /** Longer words that start with it. */
  starts: boolean;
  /** Words of its family and near spellings. */
  forms: boolean;
  /** The word with other endings, and what our edition has for a word of other translations. */
  others: boolean;
}

export function termReach(
  term: SearchTerm,
  filters: WebSearchFilters,
  intelligent: boolean,
  secondTry?: SecondTry,
): TermReach {
  if (term.phrase) return { starts: false, forms: false, others: false };
  const longEnough = intelligent && (term.words[0] ?? '').length >= 4;
  return {
    starts: term.prefix || filters.partial || secondTry === 'last word' || longEnough,
    forms: intelligent,
    others: secondTry === 'other words',
  };
}

/** Gives each word its weight for the term, 0 when it doesn't answer it. */
export function termWordMatcher(
  term: SearchTerm,
  filters: WebSearchFilters,
  intelligent: boolean,
  secondTry?: SecondTry,
): (word: string) => number {
  const [wanted = ''] = term.words;
  const reach = termReach(term, filters, intelligent, secondTry);
  const endings = reach.others ? declensions(wanted) : [];
  const ownWords = reach.others ? ownWordsFor(wanted) : [];
  const family = cachedWordFamilyKey(wanted);
  return (word) => {
    if (word === wanted) return matchWeights.same;
    if (ownWords.some((own) => word.startsWith(own))) return matchWeights.familiar;
    if (reach.starts && word.startsWith(wanted)) return matchWeights.start;
    if (reach.forms && cachedWordFamilyKey(word) === family) return matchWeights.family;
    if (endings.includes(word)) return matchWeights.family;
    if (reach.forms && isNearSpelling(wanted, word)) return matchWeights.near;
    return 0;
  };
}

/** All words of the terms, one after the other. */
export function exactPhrase(terms: readonly SearchTerm[]): SearchTerm {
  return { words: terms.flatMap((term) => term.words), prefix: false, phrase: true };
}
