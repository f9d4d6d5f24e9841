import type { TextPack } from '../../core/text-pack.ts';
import type { SearchClient } from './client.ts';

/** A client for one screen; the screen gives it back when it is done. */
export interface SearchLease {
  client: SearchClient;
  release(): void;
}

/**
 * Hands out clients and keeps the one given back last for a while: its worker already holds the
 * pack, so the next search screen answers at once.
 */
export class SearchClientPool {
  readonly #makeClient: (pack: TextPack) => SearchClient;
  readonly #idleTime: number;
  /** Counts the clearings; a lease from before one is not kept. */
  #generation = 0;
  #latest: TextPack | null = null;
  #idle: SearchClient | null = null;
  #timer: ReturnType<typeof setTimeout> | undefined;

  constructor(makeClient: (pack: TextPack) => SearchClient, idleTime: number) {
    this.#makeClient = makeClient;
    this.#idleTime = idleTime;
  }

  acquire(pack: TextPack): SearchLease {
    if (this.#latest !== pack) {
      this.clear();
      this.#latest = pack;
    }
    const client = this.#idle ?? this.#makeClient(pack);
    clearTimeout(this.#timer);
    this.#idle = null;

    const generation = this.#generation;
    let released = false;
    return {
      client,
      release: () => {
        if (released) return;
        released = true;
        client.cancelPending();
        if (generation === this.#generation) this.#keep(client);
        else client.dispose();
      },
    };
  }

  /** Clients that are in use go on until they are given back. */
  clear(): void {
    this.#dropIdle();
    this.#latest = null;
    this.#generation += 1;
  }

  #keep(client: SearchClient): void {
    this.#dropIdle();
    this.#idle = client;
    this.#timer = setTimeout(() => this.#dropIdle(), this.#idleTime);
  }

  #dropIdle(): void {
    clearTimeout(this.#timer);
    this.#idle?.dispose();
    this.#idle = null;
  }
}
