import type { TextPack } from '../../core/text-pack.ts';
import type { SearchIdsResult, VerseSearchOptions } from '../engine/options.ts';

/** What the page sends to a search worker: the pack once, then queries. */
export type SearchMessage<Pack extends TextPack = TextPack> =
  SearchInitializeMessage<Pack> | SearchRequestMessage;

export interface SearchInitializeMessage<Pack extends TextPack> {
  type: 'initialize';
  pack: Pack;
}

export interface SearchRequestMessage {
  type: 'search';
  /** Comes back with the reply. */
  id: number;
  query: string;
  options: VerseSearchOptions;
}

export type SearchReply = { id: number } & (SearchIdsResult | { error: string });

/** Runs one search over its kind of pack, in a worker or on the page's own thread. */
export type SearchExecutor<Pack extends TextPack> = (
  pack: Pack,
  query: string,
  options: VerseSearchOptions,
) => SearchIdsResult;

/**
 * A worker's whole behaviour: it holds the pack and answers each query with one reply. `prepare`
 * can do beforehand what the first query needs.
 */
export function createSearchResponder<Pack extends TextPack>(
  execute: SearchExecutor<Pack>,
  prepare?: (pack: Pack) => void,
): (message: SearchMessage<Pack>) => SearchReply | null {
  let pack: Pack | null = null;
  return (message) => {
    if (message.type === 'initialize') {
      pack = message.pack;
      prepare?.(pack);
      return null;
    }
    const { id, query, options } = message;
    if (!pack) return { id, error: 'Suchbestand noch nicht verfügbar.' };
    try {
      return { id, ...execute(pack, query, options) };
    } catch {
      return { id, error: 'Die lokale Suche konnte nicht abgeschlossen werden.' };
    }
  };
}

/** Installs a responder in the worker that this runs in. */
export function serveSearches<Pack extends TextPack>(
  ...behaviour: Parameters<typeof createSearchResponder<Pack>>
): void {
  const respond = createSearchResponder(...behaviour);
  addEventListener('message', ({ data }: MessageEvent<SearchMessage<Pack>>) => {
    const reply = respond(data);
    if (reply) postMessage(reply);
  });
}
