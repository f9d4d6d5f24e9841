import type { WordIndex } from '../words/word-index.ts';
import type { FilteredSearchDoc, FilteredSearchIndex } from './filtered-index.ts';
import type { WebSearchFilters } from './options.ts';
import { matchesTermSequence, type SearchTerm } from './query-language.ts';

/** The docs that hold all terms of a group as they were typed, in reading order. */
export function findDocs(
  index: FilteredSearchIndex,
  groups: readonly (readonly SearchTerm[])[],
  filters: WebSearchFilters,
  /** The last word of a group may go on. */
  completeLast = false,
): number[] {
  const found = groups.flatMap((terms) => {
    const holders = terms.map((term, place) => {
      const isOpen = completeLast && place === terms.length - 1;
      return docsWithTerm(index, isOpen ? { ...term, prefix: true } : term, filters);
    });
    const [first = new Set<number>(), ...others] = holders;
    return [...first].filter((doc) => others.every((docs) => docs.has(doc)));
  });
  return [...new Set(found)].sort((a, b) => a - b);
}

function docsWithTerm(
  index: FilteredSearchIndex,
  term: SearchTerm,
  filters: WebSearchFilters,
): Set<number> {
  const [word = ''] = term.words;
  const isOpen = !term.phrase && (term.prefix || filters.partial);
  const docsWith = (text: WordIndex) =>
    (isOpen ? text.wordsStartingWith(word) : [word]).flatMap((form) => text.textsWith(form));
  const docs = new Set([
    ...docsWith(index.text),
    ...(filters.headings ? docsWith(index.headings) : []),
  ]);
  if (!term.phrase) return docs;
  return new Set([...docs].filter((doc) => holdsTerm(index.docs[doc], term, filters)));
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
