import { useMemo } from 'react';
import type { HighlightOptions } from '../highlight/matches.ts';
import type { SearchPanelState } from './use-search-panel.ts';

/** Marks the texts of the search panel by the rules of its search. */
export function useHighlightOptions(
  { wordStarts, settings: { exactPhrase, searchMode } }: SearchPanelState,
  lastWordPreview = false,
): HighlightOptions {
  return useMemo(
    () => ({
      prefixTerms: wordStarts,
      allTerms: !exactPhrase,
      mode: searchMode,
      lastWordPreview,
    }),
    [wordStarts, exactPhrase, searchMode, lastWordPreview],
  );
}
