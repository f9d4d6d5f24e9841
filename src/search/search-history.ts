import { isStudyTabDescriptor } from '../store/study-tab-check.ts';
import type { SearchTab } from '../ui/workspace/tab.ts';

/** A search without the hit that was read. */
export type RememberedSearch = Omit<SearchTab, 'selectedId'>;

const historyKey = 'brevanto.web.searches.v1';
const longestHistory = 20;
const longestText = 100_000;

/** The newest first. Throws where the browser gives no access or something else is stored. */
export function readSearchHistory(storage: Storage): RememberedSearch[] {
  const text = storage.getItem(historyKey) ?? '[]';
  const stored: unknown = text.length < longestText ? JSON.parse(text) : [];
  if (!Array.isArray(stored)) return [];
  return stored.filter(isSearchTab).slice(0, longestHistory);
}

/** The history with a search at its front; each stands there once. Throws when there is no room. */
export function rememberSearch(
  storage: Storage,
  history: readonly RememberedSearch[],
  { type, query, mode, book }: SearchTab,
): RememberedSearch[] {
  const others = history.filter(
    (known) => known.query !== query || known.mode !== mode || known.book !== book,
  );
  const next = [{ type, query, mode, book }, ...others].slice(0, longestHistory);
  storage.setItem(historyKey, JSON.stringify(next));
  return next;
}

export function forgetSearches(storage: Storage): void {
  storage.removeItem(historyKey);
}

function isSearchTab(value: unknown): value is SearchTab {
  return isStudyTabDescriptor(value) && value.type === 'search';
}
