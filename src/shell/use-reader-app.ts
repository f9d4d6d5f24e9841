import { useRef, useState } from 'react';
import { type ReaderStore, useReaderStore } from '../store/reader-store.ts';
import { useTransientValue } from '../ui/use-transient-value.ts';
import { useCrossReferences } from './comparison/use-cross-references.ts';
import { useOpenChapter } from './navigation/open-chapter.ts';
import { useNavigation } from './navigation/use-navigation.ts';
import { useNotes } from './notes/use-notes.ts';
import type { ReaderBase, ReaderPage } from './reader-base.ts';
import { useReaderView } from './reader-view.ts';
import { useSearch } from './search/use-search.ts';
import { useDisplay } from './settings/use-display.ts';
import { useSharing } from './sharing/use-sharing.ts';
import { useStableActions } from './stable-actions.ts';
import { useStoreWithFirstPage } from './start/first-page.ts';

export type Reader = ReturnType<typeof useReaderApp>;

export function useReaderApp(page: ReaderPage) {
  const store = useStoreWithFirstPage(useReaderStore());
  const [view, show] = useReaderView(page.workspace ? 'studium' : 'lesen');
  const [status, announce] = useTransientValue<string>('', Boolean);
  const place = useOpenChapter(store);
  const { save, refusals } = useOrderedCommits(store);
  const base: ReaderBase = { ...page, store, save, place, view, show, announce };

  const navigation = useNavigation(base);
  const notes = useNotes(base);
  const sharing = useSharing(base);
  const display = useDisplay(base);
  const crossReferences = useCrossReferences(base, navigation);
  const search = useSearch(base, navigation);
  return {
    ...base,
    refusals,
    status,
    navigation,
    notes,
    display,
    sharing,
    crossReferences,
    search,
  };
}

/** Two quick taps must not lose the second one because the first is still being saved. */
function useOrderedCommits(store: ReaderStore) {
  const last = useRef<Promise<unknown>>(Promise.resolve());
  /** What was done in vain. */
  const refused = useRef<string[]>([]);
  /** How much of it the reader has been told. */
  const [refusals, setRefusals] = useState(0);
  const { save } = useStableActions<Pick<ReaderBase, 'save'>>({
    save(change, action = '') {
      const isOther = (earlier: string) => earlier !== action;
      const saved = last.current.then(() =>
        store.commit(change, refused.current.slice(refusals).some(isOther)),
      );
      last.current = saved.then((done) => {
        if (!done) setRefusals(refused.current.push(action));
      });
      return saved;
    },
  });
  return { save, refusals };
}
