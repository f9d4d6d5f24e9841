import { classicForm } from '../words/folds.ts';
import { isPrefixableWord, termPattern, wholeWordPattern } from '../words/patterns.ts';
import { searchLengthLimit, type VerseSearchOptions } from './options.ts';

export type ClassicMatchOptions = Pick<
  VerseSearchOptions,
  'allTerms' | 'prefixTerms' | 'lastWordPreview'
>;

/** Decides whether a text holds the query's words as whole words. */
export function buildClassicMatcher(
  query: string,
  options: ClassicMatchOptions = {},
): (text: string) => boolean {
  const matches = buildFoldedMatcher(query, options);
  return (text) => matches(classicForm(text));
}

/** The same for texts that are already in classic form. */
export function buildFoldedMatcher(
  query: string,
  options: ClassicMatchOptions = {},
): (text: string) => boolean {
  const terms = classicTerms(query, options.allTerms);
  const patterns = classicPatterns(query, options);
  if (patterns.length === 0) return () => false;
  // Most texts lack a term altogether; finding that out is much cheaper than a pattern.
  return (text) =>
    terms.every((term) => text.includes(term)) && patterns.every((pattern) => pattern.test(text));
}

/** What a match must hold, or nothing when the query can't match at all. */
export function classicPatterns(
  query: string,
  { allTerms, prefixTerms, lastWordPreview }: ClassicMatchOptions,
  global = false,
): RegExp[] {
  if (lastWordPreview) return buildLastWordPreviewPatterns(query, allTerms, global) ?? [];
  return classicTerms(query, allTerms).map((term) => wholeWordPattern(term, prefixTerms, global));
}

/** The patterns that complete the last word, or null when it can't be completed yet. */
export function buildLastWordPreviewPatterns(
  query: string,
  allTerms = false,
  global = false,
): RegExp[] | null {
  const folded = classicForm(query.trim());
  const words = folded.split(/\s+/);
  const last = words.at(-1) ?? '';
  if (folded.length > searchLengthLimit || !isPrefixableWord(last)) return null;
  if (!allTerms) return [termPattern(folded, true, global)];
  return words.map((word, index) => termPattern(word, index === words.length - 1, global));
}

function classicTerms(query: string, allTerms = false): string[] {
  const folded = classicForm(query.trim());
  if (folded === '' || folded.length > searchLengthLimit) return [];
  return allTerms ? [...new Set(folded.split(/\s+/))] : [folded];
}
