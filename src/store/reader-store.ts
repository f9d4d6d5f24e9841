import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { findEntriesCopies, keepEntriesCopies, readEntries } from './kept/entries-copy.ts';
import { openStore, reopenStore } from './open-store.ts';
import { StorageFullError } from './records-database.ts';
import {
  commitReaderStore,
  emptyStore,
  type StoreChange,
  type StoreSnapshot,
} from './saved-store.ts';
import {
  describeCommitFailure,
  describeCopyFailure,
  describeLoadFailure,
  describeStart,
  type StoreProblem,
} from './store-problem.ts';

export type { StoreChange, StoreSnapshot } from './saved-store.ts';
export type { TextLibrary } from './text-library.ts';

/** All that must survive a restart, and the only way to change it. */
export interface ReaderStore extends StoreSnapshot, StoreProblem {
  /** The stored data are here; until then the demo pack stands in and nothing can be changed. */
  ready: boolean;
  /** A commit is running, and the next one would be refused. */
  busy: boolean;
  /**
   * Writes what `change` makes of the newest snapshot. True once it is stored and shown; otherwise
   * nothing has changed and `error` says why. `change` may throw a German sentence to refuse.
   */
  commit(change: (snapshot: StoreSnapshot) => StoreChange): Promise<boolean>;
}

const slowHint =
  'Der lokale Speicher antwortet ungewöhnlich langsam. Die App versucht weiterzuladen. Falls der Hinweis bestehen bleibt, die App bitte vollständig schließen und erneut öffnen. Deine gespeicherten Daten werden nicht gelöscht.';

/** Holds the store for the whole app; mount it once. */
export function useReaderStore(): ReaderStore {
  const [shown, setShown] = useState<Omit<ReaderStore, 'commit'>>({
    ...emptyStore,
    ready: false,
    busy: false,
    error: '',
    remedy: 'reload',
  });
  // Looked for while the first page is drawn, so that the database needn't wait for them.
  const [copies] = useState(findEntriesCopies);
  // A commit may follow the last one before anything is rendered, so both are kept outside state.
  const newest = useRef<StoreSnapshot>(emptyStore);
  const committing = useRef(false);

  const copyEntries = useCallback(async () => {
    try {
      await keepEntriesCopies(newest.current);
    } catch (error) {
      setShown((shown) => ({ ...shown, ...describeCopyFailure(error) }));
    }
  }, []);

  useEffect(() => {
    let mounted = true;
    const show = (change: Partial<ReaderStore>) => {
      if (mounted) setShown((before) => ({ ...before, ...change }));
    };
    const slow = setTimeout(() => show({ error: slowHint }), 15000);
    copies
      .then(openStore)
      .then((snapshot) => {
        if (mounted) newest.current = snapshot;
        show({ ...snapshot, ready: true, ...describeStart(snapshot) });
        // The reader's first page comes first.
        setTimeout(copyEntries, 2000);
      })
      .catch(async (error) => {
        const entries = readEntries(await copies);
        show({ ...describeLoadFailure(error, entries), ...(entries && { state: entries }) });
      })
      .finally(() => clearTimeout(slow));
    return () => {
      mounted = false;
      clearTimeout(slow);
    };
  }, [copies, copyEntries]);

  const { notes } = shown.state;
  const hasAsked = useRef(false);
  useEffect(() => {
    if (hasAsked.current || Object.keys(notes).length === 0) return;
    hasAsked.current = true;
    askToKeepData();
  }, [notes]);

  const commit = useCallback<ReaderStore['commit']>(
    async (change) => {
      const before = newest.current;
      if (committing.current || before.revision === 0) return false;
      committing.current = true;
      setShown((shown) => ({ ...shown, busy: true }));
      try {
        newest.current = await write(before, change).catch(async (error) => {
          if (!(error instanceof StorageFullError)) throw error;
          newest.current = await reopenStore(before);
          return write(newest.current, change);
        });
        setShown((shown) => ({ ...shown, ...newest.current, error: '' }));
        if (hasNewEntries(newest.current, before)) copyEntries();
        return true;
      } catch (error) {
        // The browser may have cleared them to get room.
        if (newest.current !== before) await keepEntriesCopies(newest.current).catch(() => {});
        const problem = await describeCommitFailure(error, newest.current);
        setShown((shown) => ({ ...shown, ...problem }));
        return false;
      } finally {
        committing.current = false;
        setShown((shown) => ({ ...shown, busy: false }));
      }
    },
    [copyEntries],
  );

  return useMemo(() => ({ ...shown, commit }), [shown, commit]);
}

async function write(
  before: StoreSnapshot,
  change: (snapshot: StoreSnapshot) => StoreChange,
): Promise<StoreSnapshot> {
  const changed = change(before);
  const revision = await commitReaderStore(before, changed);
  const { state = before.state, library = before.library } = changed;
  return { ...before, state, library, revision };
}

function hasNewEntries({ state, identity }: StoreSnapshot, before: StoreSnapshot): boolean {
  const { notes, bookmarks } = before.state;
  return state.notes !== notes || state.bookmarks !== bookmarks || identity !== before.identity;
}

/** Short of space, a browser clears the data of pages it takes for forgotten, unless it was asked. */
function askToKeepData(): void {
  navigator.storage?.persist?.().catch(() => {});
}
