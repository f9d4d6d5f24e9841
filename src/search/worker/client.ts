import type { TextPack } from '../../core/text-pack.ts';
import type { SearchIdsResult, VerseSearchOptions } from '../engine/options.ts';
import type { SearchExecutor, SearchMessage, SearchReply } from './protocol.ts';

export interface SearchOutcome extends SearchIdsResult {
  /** "fallback" when the page's own thread had to search. */
  engine: 'worker' | 'fallback';
}

/** The part of a worker that a client needs. */
export type SearchWorker = Pick<
  Worker,
  'postMessage' | 'terminate' | 'onmessage' | 'onerror' | 'onmessageerror'
>;

interface PendingSearch {
  id: number;
  query: string;
  options: VerseSearchOptions;
  resolve(outcome: SearchOutcome): void;
  reject(error: Error): void;
}

const answerLimit = 20_000;

/** Callers know a cancelled search by its name and show nothing for it. */
function createSearchAbortError(): Error {
  const error = new Error('Suche abgebrochen');
  error.name = 'AbortError';
  return error;
}

/** What screens do with a client, whatever it searches. */
export type SearchClient = Pick<
  SearchWorkerClient,
  'prepare' | 'search' | 'cancelPending' | 'dispose'
>;

/**
 * Searches one pack in one worker, one query at a time; of the queries that come meanwhile only
 * the latest waits. After any failure the worker is given up and the client searches itself.
 */
export class SearchWorkerClient<Pack extends TextPack = TextPack> {
  readonly #pack: Pack;
  readonly #startWorker: () => SearchWorker;
  readonly #execute: SearchExecutor<Pack>;
  #sequence = 0;
  #closed = false;
  #failed = false;
  #worker: SearchWorker | null = null;
  #running: PendingSearch | null = null;
  #queued: PendingSearch | null = null;
  /** Waits for an answer, or for the moment to search on this thread. */
  #timer: ReturnType<typeof setTimeout> | undefined;

  constructor(pack: Pack, startWorker: () => SearchWorker, execute: SearchExecutor<Pack>) {
    this.#pack = pack;
    this.#startWorker = startWorker;
    this.#execute = execute;
  }

  /** Starts the worker before the first query, so that it has the pack by then. */
  prepare(): void {
    if (this.#closed || this.#failed) return;
    try {
      this.#worker ??= this.#openWorker();
    } catch {
      this.#failWorker();
    }
  }

  search(query: string, options: VerseSearchOptions): Promise<SearchOutcome> {
    if (this.#closed) return Promise.reject(createSearchAbortError());
    return new Promise((resolve, reject) => {
      this.#sequence += 1;
      const request = { id: this.#sequence, query, options, resolve, reject };
      if (this.#running) {
        this.#queued?.reject(createSearchAbortError());
        this.#queued = request;
      } else {
        this.#start(request);
      }
    });
  }

  /** The worker stays; what it still answers is ignored. */
  cancelPending(): void {
    clearTimeout(this.#timer);
    const pending = [this.#running, this.#queued];
    this.#running = null;
    this.#queued = null;
    for (const request of pending) request?.reject(createSearchAbortError());
  }

  dispose(): void {
    this.#closed = true;
    this.#endWorker();
    this.cancelPending();
  }

  #start(request: PendingSearch): void {
    this.#running = request;
    if (this.#failed) {
      this.#fallBack(request);
      return;
    }
    try {
      this.#worker ??= this.#openWorker();
      this.#timer = setTimeout(() => this.#failWorker(), answerLimit);
      const { id, query, options } = request;
      this.#post(this.#worker, { type: 'search', id, query, options });
    } catch {
      this.#failWorker();
    }
  }

  #openWorker(): SearchWorker {
    const worker = this.#startWorker();
    this.#worker = worker;
    worker.onmessage = ({ data }: MessageEvent<SearchReply>) => this.#receive(data);
    worker.onmessageerror = () => this.#failWorker();
    worker.onerror = (event) => {
      event.preventDefault();
      this.#failWorker();
    };
    this.#post(worker, { type: 'initialize', pack: this.#pack });
    return worker;
  }

  #post(worker: SearchWorker, message: SearchMessage): void {
    worker.postMessage(message);
  }

  #receive(reply: SearchReply): void {
    if (this.#closed || reply.id !== this.#running?.id) return;
    if ('error' in reply || !reply.ids) {
      this.#failWorker();
      return;
    }
    const { id: _, ...result } = reply;
    this.#finish((request) => request.resolve({ ...result, engine: 'worker' }));
  }

  #failWorker(): void {
    clearTimeout(this.#timer);
    this.#endWorker();
    this.#failed = true;
    if (this.#running && !this.#closed) this.#fallBack(this.#running);
  }

  #endWorker(): void {
    this.#worker?.terminate();
    this.#worker = null;
  }

  /** Never searches inside the caller's call: the screen must be able to paint first. */
  #fallBack(request: PendingSearch): void {
    this.#timer = setTimeout(() => {
      if (this.#closed || this.#running !== request) return;
      try {
        const result = this.#execute(this.#pack, request.query, request.options);
        this.#finish(() => request.resolve({ ...result, engine: 'fallback' }));
      } catch (error) {
        const reason = error instanceof Error ? error : new Error('Lokale Suche fehlgeschlagen.');
        this.#finish(() => request.reject(reason));
      }
    }, 0);
  }

  #finish(settle: (request: PendingSearch) => void): void {
    clearTimeout(this.#timer);
    const request = this.#running;
    const next = this.#queued;
    this.#running = null;
    this.#queued = null;
    if (request) settle(request);
    if (next && !this.#closed) this.#start(next);
  }
}
