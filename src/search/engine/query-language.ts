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
export function normalizedQueryWords({ groups }: ParsedSearchQuery): string {
  return groups.flatMap((terms) => terms.flatMap((term) => term.words)).join(' ');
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

/** Whether a word answers a term of one word as it was typed. */
export function termWordMatcher(
  { words: [wanted = ''], prefix }: SearchTerm,
  { partial }: WebSearchFilters,
  completeLast = false,
): (word: string) => boolean {
  const isOpen = prefix || partial || completeLast;
  return (word) => word === wanted || (isOpen && word.startsWith(wanted));
}

/** All words of the terms, one after the other. */
export function exactPhrase(terms: readonly SearchTerm[]): SearchTerm {
  return { words: terms.flatMap((term) => term.words), prefix: false, phrase: true };
}
