import { useState } from 'react';
import type { SearchTab } from '../ui/workspace/tab.ts';
import {
  forgetSearches,
  type RememberedSearch,
  readSearchHistory,
  rememberSearch,
} from './search-history.ts';

interface SearchHistory {
  searches: readonly RememberedSearch[];
  /** What became of the last wish, for the reader. */
  notice: string;
}

export const searchKept = 'Suche im Verlauf gespeichert.';

/** The searches that the reader keeps in this browser. Without a store the search itself goes on. */
export function useSearchHistory() {
  const [history, setHistory] = useState(openHistory);
  const { searches } = history;

  function attempt(change: () => SearchHistory, failure: string) {
    try {
      setHistory(change());
    } catch {
      setHistory({ searches, notice: failure });
    }
  }

  return {
    ...history,
    remember(search: SearchTab) {
      if (!search.query.trim()) return;
      attempt(() => {
        // Another window may have saved some, too.
        const stored = openHistory().searches;
        return { searches: rememberSearch(localStorage, stored, search), notice: searchKept };
      }, 'Der Browser konnte den Suchverlauf nicht speichern.');
    },
    forget() {
      attempt(() => {
        forgetSearches(localStorage);
        return { searches: [], notice: '' };
      }, 'Verlauf konnte nicht gelöscht werden.');
    },
    report: (notice: string) => setHistory({ searches, notice }),
  };
}

function openHistory(): SearchHistory {
  try {
    return { searches: readSearchHistory(localStorage), notice: '' };
  } catch {
    return { searches: [], notice: 'Suchverlauf ist in diesem Browser nicht verfügbar.' };
  }
}
