import { type RefObject, useCallback, useDeferredValue, useMemo, useRef } from 'react';
import { isAndroidEdgeStudySheets } from '../../core/native-reader.ts';
import type { TextPack, Verse } from '../../core/text-pack.ts';
import { resolveSearchPassage } from '../../display/passages.ts';
import { isLxxQuery } from '../../lxx/address.ts';
import type { PersonalData, PersonalNote } from '../../store/personal-data.ts';
import { versesByEntryKey } from '../../store/personal-entries.ts';
import type { SearchMode, SearchScope, VerseSearchOptions } from '../engine/options.ts';
import { isReferenceQuery } from '../engine/place-search.ts';
import { asReference } from '../engine/typed-places.ts';
import { searchPersonalNotes } from '../personal-notes.ts';
import { useVerseSearch, type VerseSearchState } from '../use-verse-search.ts';
import { useAvailableBooks } from './available-books.ts';
import { type SearchMemory, useSearchMemory } from './search-memory.ts';

interface SearchPanelSettings {
  excludedBooks: readonly string[];
  searchMode: SearchMode;
  exactPhrase: boolean;
  contentScope: SearchScope;
  /** The reader's own notes are searched, too. */
  personal: boolean;
  /** Number of verses shown. */
  limit: number;
  /** Number of own notes shown. */
  personalLimit: number;
  optionsOpen: boolean;
  helpOpen: boolean;
}

export type SearchPanelMemory = SearchMemory<SearchPanelSettings>;

export const defaultFilters = {
  excludedBooks: [],
  searchMode: 'classic',
  exactPhrase: false,
  contentScope: 'text',
  personal: false,
} satisfies Partial<SearchPanelSettings>;

const defaultLimits = { limit: 50, personalLimit: 25 };

export interface SearchPanelProps {
  pack: TextPack;
  /** The pack holds only a piece of the text until the whole is there. */
  isLoading?: boolean;
  state: PersonalData;
  query: string;
  setQuery: (query: string) => void;
  openVerse: (verse: Verse) => void;
  compareVerse?: (verse: Verse) => void;
  comparePassage?: (verses: Verse[]) => void;
  session?: RefObject<SearchPanelMemory | null>;
  /** Inside another screen, which has the heading. */
  embedded?: boolean;
  /** The large search page of the web workspace. */
  web?: boolean;
  /** Study notes and own notes come first. */
  notesOnly?: boolean;
  onBack?: () => void;
  onWebSubmit?: (text: string) => void;
}

/** An own note that was found, with its verse if the text pack has it. */
export interface NoteHit {
  key: string;
  note: PersonalNote;
  verse: Verse | undefined;
}

export type SearchPanelState = ReturnType<typeof useSearchPanel>;

/** Everything the search panel knows: its settings, the search they make, and what was found. */
export function useSearchPanel(props: SearchPanelProps) {
  const { pack, state, query, setQuery, notesOnly = false, web = false } = props;
  const memory = useSearchMemory<SearchPanelSettings>(props.session, pack, query, {
    ...defaultFilters,
    ...defaultLimits,
    ...(notesOnly && { contentScope: 'text-studies', personal: true }),
    optionsOpen: false,
    helpOpen: false,
  });
  const { settings } = memory;
  const { searchMode: mode, exactPhrase, contentScope, excludedBooks } = settings;

  // Results follow the typed text when there is time; the field never waits for them.
  const searched = useDeferredValue(query);
  const isMeaning = mode === 'meaning';
  const isLxx = isLxxQuery(searched);
  const isReference = isLxx || isReferenceQuery(searched, { bookOnlyReference: true });

  const availableBooks = useAvailableBooks(pack);
  const books = availableBooks.filter((book) => !excludedBooks.includes(book));
  const allBooks = books.length === availableBooks.length;

  const isEdgeNotesSearch = notesOnly && !web && isAndroidEdgeStudySheets();
  const wordStarts = isEdgeNotesSearch && !exactPhrase;
  const options: VerseSearchOptions = {
    bookIds: allBooks ? undefined : books,
    prefixTerms: wordStarts,
    content: isMeaning ? 'text' : contentScope,
    allTerms: !exactPhrase,
    mode,
    bookOnlyReference: true,
    previewIncomplete: true,
  };
  const search = useVerseSearch(pack, searched, options, props.isLoading);
  const passage = useMemo(
    () => resolveSearchPassage(asReference(pack, searched), search.found, pack),
    [searched, search.found, pack],
  );

  const searchesNotes = settings.personal && !isMeaning;
  const noteHits = useMemo<NoteHit[]>(() => {
    if (!searchesNotes || !searched.trim()) return [];
    const noteOptions = { mode, exactPhrase, prefixTerms: wordStarts };
    return searchPersonalNotes(state.notes, searched, noteOptions).map(([key, note]) => ({
      key,
      note,
      verse: versesByEntryKey(pack).get(key),
    }));
  }, [searchesNotes, searched, mode, exactPhrase, wordStarts, state.notes, pack]);

  /** Every change of what is searched starts with the first hits again. */
  const change = useCallback(
    (part: Partial<SearchPanelSettings>) => memory.change({ ...defaultLimits, ...part }),
    [memory.change],
  );
  const root = useRef<HTMLDivElement>(null);
  const isSettled = searched === query && !search.pending;
  return {
    props,
    pack,
    settings,
    /** Changes what is shown, not what is searched. */
    show: memory.change,
    change,
    onHitsShown: memory.onHitsShown,
    isRestoring: memory.isRestoring,
    root,
    ask(text: string) {
      change({});
      setQuery(text);
    },
    /** The text that the results belong to. */
    searched,
    isMeaning,
    isLxx,
    isReference,
    availableBooks,
    books,
    allBooks,
    /** On phones the notes are found by word starts. */
    isEdgeNotesSearch,
    wordStarts,
    searchesNotes,
    search,
    passage,
    noteHits: allBooks
      ? noteHits
      : noteHits.filter(({ verse }) => verse && books.includes(verse.bookId)),
    isSettled,
  };
}

/** Whether a finished search has brought nothing. */
export function foundNothing(panel: {
  isSettled: boolean;
  search: VerseSearchState;
  noteHits: readonly NoteHit[];
}): boolean {
  const { isSettled, search, noteHits } = panel;
  return isSettled && !search.error && search.found.length === 0 && noteHits.length === 0;
}
