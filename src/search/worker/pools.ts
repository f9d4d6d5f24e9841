import { buildWebSearchCorpus } from '../engine/corpus.ts';
import { executeSearch } from '../engine/execute.ts';
import { executeFilteredSearch } from '../engine/execute-filtered.ts';
import { SearchWorkerClient } from './client.ts';
import { SearchClientPool } from './pool.ts';

/** Searches over the whole pack: study notes, alternatives, and every mode. */
export const localSearchClientPool = new SearchClientPool(
  (pack) =>
    new SearchWorkerClient(
      pack,
      () =>
        new Worker(new URL('./local-search.worker.ts', import.meta.url), {
          type: 'module',
          name: 'brevanto-local-search',
        }),
      executeSearch,
    ),
  30_000,
);

/** Searches with filters over the displayed texts alone. */
export const webSearchClientPool = new SearchClientPool(
  (pack) =>
    new SearchWorkerClient(
      buildWebSearchCorpus(pack),
      () =>
        new Worker(new URL('./filtered-search.worker.ts', import.meta.url), {
          type: 'module',
          name: 'brevanto-web-search',
        }),
      executeFilteredSearch,
    ),
  120_000,
);

/** No idle worker outlives a page that is hidden or left. */
if (typeof window !== 'undefined') {
  const clearPools = () => {
    localSearchClientPool.clear();
    webSearchClientPool.clear();
  };
  window.addEventListener('pagehide', clearPools);
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden') clearPools();
  });
}
