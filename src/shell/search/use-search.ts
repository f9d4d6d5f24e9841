import { useEffect } from 'react';
import { findReferenceTarget } from '../../search/query-target.ts';
import type { NativeSearchMemory } from '../../search/screen/NativeSearchContent.tsx';
import type { SearchPanelMemory } from '../../search/screen/use-search-panel.ts';
import { prepareWebSearchCorpusCalmly } from '../../search/worker/corpus-preparation.ts';
import { useKeptRef } from '../../ui/restart.ts';
import type { Navigation } from '../navigation/use-navigation.ts';
import type { ReaderBase } from '../reader-base.ts';
import { useStableActions } from '../stable-actions.ts';

/** Searches, and what their screens remember while another screen is shown. */
export function useSearch({ store, place, show }: ReaderBase, navigation: Navigation) {
  const session = useKeptRef<NativeSearchMemory>('search');
  const notesSession = useKeptRef<SearchPanelMemory>('notes-search');

  // Nobody searches in the first seconds; whoever does later finds the texts assembled.
  const { pack } = place;
  useEffect(() => {
    if (!store.ready) return;
    const timer = setTimeout(() => prepareWebSearchCorpusCalmly(pack), 3000);
    return () => clearTimeout(timer);
  }, [store.ready, pack]);

  /** A text that names a verse opens it; anything else is searched for. */
  function submitSearch(text: string) {
    const query = text.trim();
    if (!query || !store.ready) return;
    const verse = findReferenceTarget(place.pack, query);
    if (verse) navigation.goToVerse(verse, { mode: 'lesen' });
    else openSearch(query);
  }

  /** The field on the start screen goes on from the search made last, wherever that was. */
  function setQuery(query: string) {
    show({ query, searchInput: query });
  }

  function openSearch(query: string) {
    setQuery(query);
    navigation.goToScreen('Suche');
  }

  return { ...useStableActions({ submitSearch, setQuery, openSearch }), session, notesSession };
}
