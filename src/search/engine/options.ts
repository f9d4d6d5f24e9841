/**
 * What a search is asked and what it answers. Both the screens and the workers know these types,
 * so nothing is imported here.
 */

/** Longer texts are never searched for. */
export const searchLengthLimit = 200;

export type SearchMode = 'classic' | 'intelligent' | 'meaning';

/** What is searched of a verse. */
export type SearchScope = 'text' | 'text-studies' | 'SN1' | 'SN2' | 'alternatives';

export interface VerseSearchOptions {
  /** Default: "text". */
  content?: SearchScope;
  /** Default: "classic". */
  mode?: SearchMode;
  bookIds?: readonly string[];
  /** A bare book name means its first chapter. */
  bookOnlyReference?: boolean;
  /** What may name a place or be meant as words, such as "Korinther 13", is searched for its words. */
  asWords?: boolean;
  /** For the text search, which knows the query language; the other searches take no notice. */
  webFilters?: WebSearchFilters;
  /** In both word modes: also find longer words that start with a word of the query. */
  prefixTerms?: boolean;
  /** Classic mode: every word for itself, in any order, instead of the exact phrase. */
  allTerms?: boolean;
  /** Classic mode: the last word is still being typed. */
  lastWordPreview?: boolean;
  /** Try again with `lastWordPreview` when nothing is found. */
  previewIncomplete?: boolean;
}

export interface WebSearchFilters {
  /** "intelligent" adds word families, near spellings, word starts and topics. */
  mode: 'classic' | 'intelligent';
  /** What counts more in intelligent mode, the words or the topic. */
  priority: 'words' | 'balanced' | 'meaning';
  /** Every word may be a word start. */
  partial: boolean;
  /** Section headings are searched too. */
  headings: boolean;
  /** The words must follow each other exactly. */
  exact: boolean;
  /** "ä" differs from "a" and "ae". */
  umlauts: boolean;
  /** null: all books. */
  books: readonly string[] | null;
}

export function defaultSearchFilters(): WebSearchFilters {
  return {
    mode: 'intelligent',
    priority: 'balanced',
    partial: false,
    headings: false,
    exact: false,
    umlauts: false,
    books: null,
  };
}

export interface SearchIdsResult {
  /** Verse ids in the order of the result. */
  ids: string[];
  /** Present when the last word was completed to find anything at all. */
  completionPreview?: true;
  /** The words of the texts that answer the query, where these aren't simply the typed ones. */
  words?: string[];
  /** Hits whose whole section is one hit: its verses have the words only together. */
  stories?: string[];
  /** The words whose topics were searched, too. */
  topicWords?: string;
}
