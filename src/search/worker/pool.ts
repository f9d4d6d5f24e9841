import type { TextPack } from '../../core/text-pack.ts';
import { isCurrent, type PackState, packState } from '../engine/pack-cache.ts';
import type { SearchWorkerClient } from './client.ts';

/** A client for one screen; the screen gives it back when it is done. */
export interface SearchLease {
  client: SearchWorkerClient;
  release(): void;
}

interface PoolEntry {
  state: PackState;
  client: SearchWorkerClient;
}

/**
 * Hands out clients and keeps the one given back last for a while: its worker already holds the
 * pack, so the next search screen answers at once.
 */
export class SearchClientPool {
  readonly #makeClient: (pack: TextPack) => SearchWorkerClient;
  readonly #idleTime: number;
  /** Counts the clearings; a lease from before one is not kept. */
  #generation = 0;
  #latest: PackState | null = null;
  #idle: PoolEntry | null = null;
  #timer: ReturnType<typeof setTimeout> | undefined;

  constructor(makeClient: (pack: TextPack) => SearchWorkerClient, idleTime: number) {
    this.#makeClient = makeClient;
    this.#idleTime = idleTime;
  }

  acquire(pack: TextPack): SearchLease {
    if (!this.#isLatest(pack)) {
      this.clear();
      this.#latest = packState(pack);
    }
    const entry = this.#idle ?? { state: packState(pack), client: this.#makeClient(pack) };
    clearTimeout(this.#timer);
    this.#idle = null;

    const generation = this.#generation;
    let released = false;
    return {
      client: entry.client,
      release: () => {
        if (released) return;
        released = true;
        entry.client.cancelPending();
        const isUsable = generation === this.#generation && this.#isLatest(pack);
        if (isUsable && isCurrent(entry.state)) this.#keep(entry);
        else entry.client.dispose();
      },
    };
  }

  /** Clients that are in use go on until they are given back. */
  clear(): void {
    this.#dropIdle();
    this.#latest = null;
    this.#generation += 1;
  }

  #isLatest(pack: TextPack): boolean {
    return this.#latest?.pack === pack && isCurrent(this.#latest);
  }

  #keep(entry: PoolEntry): void {
    this.#dropIdle();
    this.#idle = entry;
    this.#timer = setTimeout(() => this.#dropIdle(), this.#idleTime);
  }

  #dropIdle(): void {
    clearTimeout(this.#timer);
    this.#idle?.client.dispose();
    this.#idle = null;
  }
}
