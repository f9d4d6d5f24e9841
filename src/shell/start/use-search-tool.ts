import { useEffect } from 'react';
import { flushSync } from 'react-dom';
import type { Reader } from '../use-reader-app.ts';
import { type AgentContext, registerSearchTool } from './search-tool.ts';

/** The registry is young and has lived on both objects. */
type AgentPage = { modelContext?: AgentContext };

export function useSearchTool({ store, place, search }: Reader): void {
  // The page shown while the text loads is one chapter, which nobody should take for all of it.
  const pack = store.ready ? place.pack : undefined;
  const { openSearch } = search;
  useEffect(() => {
    const context = (navigator as AgentPage).modelContext ?? (document as AgentPage).modelContext;
    // The search stands on the screen before the assistant has its answer.
    return registerSearchTool(context, (query) => flushSync(() => openSearch(query)), pack);
  }, [pack, openSearch]);
}
