import { startTransition, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { allVerses } from '../core/references.ts';
import { rememberFor } from '../core/remember.ts';
import type { TextPack, Verse } from '../core/text-pack.ts';
import { isLxxQuery } from '../lxx/address.ts';
import { searchLengthLimit, type VerseSearchOptions } from './engine/options.ts';
import { isReferenceQuery } from './engine/place-search.ts';
import { searchVerses } from './engine/verse-search.ts';
import type { SearchClient, SearchOutcome } from './worker/client.ts';
import { prepareWebSearchCorpus } from './worker/corpus-preparation.ts';
import type { SearchLease } from './worker/pool.ts';
import { localSearchClientPool, webSearchClientPool } from './worker/pools.ts';

export interface VerseSearchState {
  /** In the order of the result; empty while the search is pending. */
  found: Verse[];
  /** The last word was completed to find anything at all. */
  completionPreview: boolean;
  /** The words of the texts that answer the query, where these aren't simply the typed ones. */
  words?: string[];
  /** Hits whose whole section is one hit. */
  stories?: string[];
  /** The words whose topics were searched, too. */
  topicWords?: string;
  pending: boolean;
  error: string | null;
  /** Who answered; "direct" for passages, which need no search. */
  engine: 'direct' | 'pending' | 'worker' | 'fallback';
}

/** A search starts when nothing was typed for this long. */
const typingPause = 100;

const versesById = rememberFor(
  (pack: TextPack) => new Map(allVerses(pack).map((verse) => [verse.id, verse])),
);

/**
 * Runs a screen's search while the reader types. While the text is still loading, `pack` holds only
 * a piece of it: the search waits and answers as soon as the whole is there.
 */
export function useVerseSearch(
  pack: TextPack,
  query: string,
  options: VerseSearchOptions = {},
  isLoading = false,
): VerseSearchState {
  // Screens make new options on every render; only a change of their content counts.
  const optionsKey = JSON.stringify(options);
  const request = useMemo<SearchRequest>(
    () => ({ pack, query, options: JSON.parse(optionsKey) }),
    [pack, query, optionsKey],
  );
  const waits = isLoading && query.trim() !== '';
  const direct = useMemo(() => (waits ? null : answerDirectly(request)), [request, waits]);
  const answer = useWorkerAnswer(request, waits || direct !== null, isLoading);
  return useMemo(() => direct ?? stateOfAnswer(request, answer), [direct, request, answer]);
}

/** What a screen says while its search is pending. */
export const describePendingSearch = (isLoading = false) =>
  isLoading ? 'Die Suche beginnt, sobald der Bibeltext geladen ist.' : 'Wird durchsucht …';

interface SearchRequest {
  pack: TextPack;
  query: string;
  options: VerseSearchOptions;
}

interface Answer {
  request: SearchRequest;
  outcome: SearchOutcome | null;
}

/** Passages and texts that can't be searched for need no worker; null for everything else. */
function answerDirectly({ pack, query, options }: SearchRequest): VerseSearchState | null {
  const length = query.trim().length;
  const searchable = length > 0 && length <= searchLengthLimit;
  const lxx = isLxxQuery(query);
  if (searchable && !lxx && !isReferenceQuery(query, options)) return null;
  const found = searchable && !lxx ? searchVerses(pack, query, options) : [];
  return { found, completionPreview: false, pending: false, error: null, engine: 'direct' };
}

function stateOfAnswer(request: SearchRequest, answer: Answer | null): VerseSearchState {
  const isCurrent = answer?.request === request;
  const outcome = isCurrent ? answer.outcome : null;
  const verses = versesById(request.pack);
  return {
    found: outcome?.ids.flatMap((id) => verses.get(id) ?? []) ?? [],
    completionPreview: outcome?.completionPreview ?? false,
    words: outcome?.words,
    stories: outcome?.stories,
    topicWords: outcome?.topicWords,
    pending: !isCurrent,
    error: isCurrent && !outcome ? 'Suche fehlgeschlagen. Bitte erneut versuchen.' : null,
    engine: outcome?.engine ?? 'pending',
  };
}

/** Asks a worker once the typing pauses. */
function useWorkerAnswer(
  request: SearchRequest,
  needsNone: boolean,
  isLoading: boolean,
): Answer | null {
  const [answer, setAnswer] = useState<Answer | null>(null);
  const { pack, query, options } = request;
  const isFiltered = options.webFilters !== undefined;
  const openClient = useSearchClient(pack, isFiltered, isLoading);
  useEffect(() => {
    if (needsNone) return;
    let isCurrent = true;
    const show = (outcome: SearchOutcome | null) => {
      // Drawing the hits must not hold up the next key.
      if (isCurrent) startTransition(() => setAnswer({ request, outcome }));
    };
    const search = async () => {
      if (isFiltered) await prepareWebSearchCorpus(pack);
      return isCurrent ? openClient().search(query, options) : null;
    };
    const timer = setTimeout(() => {
      search().then(show, (error: Error) => error.name === 'AbortError' || show(null));
    }, typingPause);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [request, pack, query, options, isFiltered, needsNone, openClient]);
  return answer;
}

/**
 * One client serves all requests of a screen until another text or kind of search is wanted. Its
 * worker starts with the screen: copying the text to it must not fall into the typing.
 */
function useSearchClient(
  pack: TextPack,
  isFiltered: boolean,
  isLoading: boolean,
): () => SearchClient {
  const lease = useRef<SearchLease | null>(null);
  const { revision, chapters } = pack;
  const openClient = useCallback(() => {
    const pool = isFiltered ? webSearchClientPool : localSearchClientPool;
    lease.current ??= pool.acquire(pack);
    return lease.current.client;
  }, [pack, isFiltered]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text ends the lease, too
  useEffect(() => {
    if (isLoading) return;
    let isOpen = true;
    const startWorker = async () => {
      if (isFiltered) await prepareWebSearchCorpus(pack);
      if (isOpen) openClient().prepare();
    };
    // A text that can't be assembled is reported by the search itself.
    const timer = setTimeout(() => startWorker().catch(() => {}));
    return () => {
      isOpen = false;
      clearTimeout(timer);
      lease.current?.release();
      lease.current = null;
    };
  }, [pack, revision, chapters, isFiltered, isLoading, openClient]);
  return openClient;
}
