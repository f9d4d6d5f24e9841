import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { packOf } from '../engine/fixtures.ts';
import type { SearchIdsResult } from '../engine/options.ts';
import { type SearchOutcome, SearchWorkerClient } from './client.ts';
import { SearchClientPool } from './pool.ts';
import { createSearchResponder, type SearchMessage, type SearchReply } from './protocol.ts';

const pack = packOf({ 'Joh 1,1': 'Im Anfang war das Wort' });

/** Answers like a worker would, but only when told to. */
class FakeWorker {
  onmessage: ((event: MessageEvent<SearchReply>) => void) | null = null;
  onerror = null;
  onmessageerror = null;
  readonly messages: SearchMessage[] = [];
  terminated = false;

  postMessage(message: SearchMessage) {
    this.messages.push(message);
  }
  terminate() {
    this.terminated = true;
  }
  answer(reply: SearchReply) {
    this.onmessage?.({ data: reply } as MessageEvent<SearchReply>);
  }
}

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

describe('the responder', () => {
  it('answers each query with one reply, whatever happens', () => {
    const execute = vi.fn((): SearchIdsResult => ({ ids: ['a'] }));
    const respond = createSearchResponder(execute);
    const search = { type: 'search', query: 'Wort', options: {} } as const;
    expect(respond({ ...search, id: 1 })).toEqual({
      id: 1,
      error: 'Suchbestand noch nicht verfügbar.',
    });
    expect(respond({ type: 'initialize', pack })).toBeNull();
    expect(respond({ ...search, id: 2 })).toEqual({ id: 2, ids: ['a'] });
    execute.mockImplementation(() => {
      throw new Error('Suchfilter fehlen.');
    });
    expect(respond({ ...search, id: 3 })).toEqual({
      id: 3,
      error: 'Die lokale Suche konnte nicht abgeschlossen werden.',
    });
  });
});

describe('the client', () => {
  function start(execute = (): SearchIdsResult => ({ ids: ['own'] })) {
    const worker = new FakeWorker();
    const startWorker = vi.fn(() => worker);
    const client = new SearchWorkerClient(pack, startWorker, execute);
    /** The outcome, or the name of the error. */
    const search = (query: string) => {
      const state: { outcome?: SearchOutcome | string } = {};
      client.search(query, {}).then(
        (outcome) => Object.assign(state, { outcome }),
        (error: Error) => Object.assign(state, { outcome: error.name }),
      );
      return state;
    };
    return { client, worker, startWorker, search };
  }
  const settle = () => vi.advanceTimersByTimeAsync(1);

  it('runs one search and lets only the latest of the others wait', async () => {
    const { worker, startWorker, search } = start();
    const [first, second, third] = [search('a'), search('ab'), search('abc')];
    worker.answer({ id: 1, ids: ['1'] });
    await settle();
    expect(first.outcome).toEqual({ ids: ['1'], engine: 'worker' });
    expect(second.outcome).toBe('AbortError');
    worker.answer({ id: 2, ids: ['late'] });
    worker.answer({ id: 3, ids: ['3'], completionPreview: true });
    await settle();
    expect(third.outcome).toEqual({ ids: ['3'], completionPreview: true, engine: 'worker' });
    expect(startWorker).toHaveBeenCalledTimes(1);
    expect(worker.messages.map((message) => message.type)).toEqual([
      ...['initialize', 'search', 'search'],
    ]);
  });

  it('gives up a silent worker after 20 seconds and searches itself from then on', async () => {
    const { worker, startWorker, search } = start();
    const first = search('a');
    await vi.advanceTimersByTimeAsync(19_999);
    expect(first.outcome).toBeUndefined();
    await vi.advanceTimersByTimeAsync(1);
    expect(worker.terminated).toBe(true);
    await settle();
    expect(first.outcome).toEqual({ ids: ['own'], engine: 'fallback' });
    const second = search('b');
    expect(second.outcome).toBeUndefined();
    await settle();
    expect(second.outcome).toEqual({ ids: ['own'], engine: 'fallback' });
    expect(startWorker).toHaveBeenCalledTimes(1);
  });

  it('falls back when the worker fails or cannot start', async () => {
    const failing = start();
    const failed = failing.search('a');
    failing.worker.answer({ id: 1, error: 'kaputt' });
    const missing = start();
    missing.startWorker.mockImplementation(() => {
      throw new Error('blocked');
    });
    const refused = missing.search('a');
    await settle();
    expect([failed.outcome, refused.outcome]).toMatchObject([
      { engine: 'fallback' },
      { engine: 'fallback' },
    ]);
  });

  it('ends everything when it is disposed', async () => {
    const { client, worker, search } = start();
    const running = search('a');
    client.dispose();
    const later = search('b');
    await settle();
    expect([running.outcome, later.outcome]).toEqual(['AbortError', 'AbortError']);
    expect(worker.terminated).toBe(true);
  });
});

describe('the pool', () => {
  function start() {
    const disposed: unknown[] = [];
    const pool = new SearchClientPool((pack) => {
      const execute = () => ({ ids: [] });
      const client = new SearchWorkerClient(pack, () => new FakeWorker(), execute);
      const dispose = client.dispose.bind(client);
      client.dispose = () => {
        disposed.push(client);
        dispose();
      };
      return client;
    }, 30_000);
    return { pool, disposed };
  }

  it('keeps the client given back last for the next screen, for a while', () => {
    const { pool, disposed } = start();
    const [first, second] = [pool.acquire(pack), pool.acquire(pack)];
    expect(second.client).not.toBe(first.client);
    first.release();
    second.release();
    second.release();
    expect(disposed).toEqual([first.client]);
    const third = pool.acquire(pack);
    expect(third.client).toBe(second.client);
    third.release();
    vi.advanceTimersByTime(30_000);
    expect(disposed).toEqual([first.client, second.client]);
  });

  it('keeps no client for another text or from before a clearing', () => {
    const { pool, disposed } = start();
    const first = pool.acquire(pack);
    pool.clear();
    first.release();
    const second = pool.acquire(pack);
    second.release();
    pool.acquire({ ...pack, revision: 2 });
    expect(disposed).toEqual([first.client, second.client]);
  });
});
