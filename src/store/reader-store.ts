import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { readingPlace } from '../ui/place/reading-place.ts';
import {
  checkEntriesCopies,
  findEntriesCopies,
  keepEntriesCopies,
  readEntries,
} from './kept/entries-copy.ts';
import { openStore, reopenStore } from './open-store.ts';
import { useOtherWindows } from './other-windows.ts';
import { StorageFullError } from './records-database.ts';
import {
  ChangedElsewhereError,
  commitReaderStore,
  DataGoneError,
  emptyStore,
  readNewest,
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
import { keepLateEdition } from './store-start.ts';
import { atKeptPlace, keepWindowPlace } from './window-place.ts';

export type { StoreChange, StoreSnapshot } from './saved-store.ts';

/** All that must survive a restart, and the only way to change it. */
export interface ReaderStore extends StoreSnapshot, StoreProblem {
  /** The stored data are here; until then the demo pack stands in and nothing can be changed. */
  ready: boolean;
  /** A commit is running, and the next one would be refused. */
  busy: boolean;
  /**
   * Writes what `change` makes of the newest snapshot, which may have more in it than the screen shows:
   * another window has just saved. True once it is stored and shown; otherwise nothing has changed and
   * `error` says why. `change` may throw a German sentence to refuse. What `error` said before is over
   * then, unless `keepsError`: the reader has asked for this without knowing it.
   */
  commit(change: (snapshot: StoreSnapshot) => StoreChange, keepsError?: boolean): Promise<boolean>;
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
  const inTurn = useTurns();
  /** The last state that names this window's place; later ones name that of another. */
  const ownRevision = useRef(0);

  const hold = useCallback((snapshot: StoreSnapshot) => {
    newest.current = snapshot;
    keepWindowPlace(snapshot);
    setShown((shown) => ({ ...shown, ...snapshot }));
  }, []);

  const copyEntries = useCallback(async (keep = keepEntriesCopies) => {
    try {
      await keep(newest.current);
    } catch (error) {
      setShown((shown) => ({ ...shown, ...describeCopyFailure(error) }));
    }
  }, []);

  useEffect(() => {
    let mounted = true;
    const show = (change: Partial<ReaderStore>) => {
      if (mounted) setShown((before) => ({ ...before, ...change }));
    };
    let slow: ReturnType<typeof setTimeout>;
    const awaitStorage = () => {
      slow = setTimeout(() => show({ error: slowHint }), 15000);
    };
    awaitStorage();
    const noteFetching = (isFetching: boolean) => {
      // The storage isn't to blame for the connection.
      clearTimeout(slow);
      if (isFetching) show({ error: '' });
      else awaitStorage();
    };
    copies
      .then((copies) => openStore(copies, noteFetching))
      .then(({ snapshot, late }) => {
        if (!mounted) return;
        const state = atKeptPlace(snapshot.state);
        if (state === snapshot.state) ownRevision.current = snapshot.revision;
        hold({ ...snapshot, state });
        show({ ready: true, ...describeStart(snapshot) });
        // The reader's first page comes first.
        setTimeout(copyEntries, 2000, checkEntriesCopies);
        if (!late) return;
        keepLateEdition(late).catch((error) => {
          if (!(error instanceof StorageFullError)) return;
          // The browser may have cleared the database to get room.
          inTurn(async () => hold(await reopenStore(newest.current))).catch(() => {});
        });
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
  }, [copies, copyEntries, hold, inTurn]);

  /** When the browser has cleared the database to get room, what this window knows is written anew. */
  const write = useCallback(
    async (change: (snapshot: StoreSnapshot) => StoreChange) => {
      const before = newest.current;
      const stored = await commitReaderStore(before, change).catch(async (error) => {
        if (!(error instanceof StorageFullError)) throw error;
        newest.current = await reopenStore(before);
        return commitReaderStore(newest.current, change);
      });
      ownRevision.current = stored.revision;
      hold(stored);
    },
    [hold],
  );

  const isLookDue = useRef(false);
  const tellOthers = useOtherWindows((occasion) => {
    // One look is enough for all messages that come before it.
    if (occasion === 'message' && isLookDue.current) return;
    isLookDue.current = true;
    const takeOver = async () => {
      isLookDue.current = false;
      const before = newest.current;
      if (before.revision === 0) return;
      const stored = await readNewest(before);
      if (stored !== before) {
        // The text may get another size, and the reader's line should stay.
        readingPlace.capture();
        hold(stored);
      }
      // The next window begins at the place of the one used last.
      const isUsedAgain = occasion === 'return' && stored.revision !== ownRevision.current;
      if (isUsedAgain) await write(({ state }) => ({ state }));
    };
    inTurn(takeOver).catch(async (error) => {
      // Anything else is told when the reader changes something.
      if (!(error instanceof DataGoneError)) return;
      const problem = await describeCommitFailure(error, newest.current);
      setShown((shown) => ({ ...shown, ...problem }));
    });
  });

  const { notes } = shown.state;
  const hasAsked = useRef(false);
  useEffect(() => {
    if (hasAsked.current || Object.keys(notes).length === 0) return;
    hasAsked.current = true;
    askToKeepData();
  }, [notes]);

  const commit = useCallback<ReaderStore['commit']>(
    async (change, keepsError = false) => {
      if (committing.current || newest.current.revision === 0) return false;
      committing.current = true;
      setShown((shown) => ({ ...shown, busy: true }));
      return inTurn(async () => {
        const before = newest.current;
        try {
          await write(change);
          if (!keepsError) setShown((shown) => ({ ...shown, error: '' }));
          tellOthers();
          if (hasNewEntries(newest.current, before)) copyEntries();
          return true;
        } catch (error) {
          // The browser may have cleared them to get room.
          if (newest.current !== before) await keepEntriesCopies(newest.current).catch(() => {});
          if (error instanceof ChangedElsewhereError) await readNewest(before).then(hold, () => {});
          const problem = await describeCommitFailure(error, newest.current);
          setShown((shown) => ({ ...shown, ...problem }));
          return false;
        } finally {
          committing.current = false;
          setShown((shown) => ({ ...shown, busy: false }));
        }
      });
    },
    [copyEntries, hold, inTurn, tellOthers, write],
  );

  return useMemo(() => ({ ...shown, commit }), [shown, commit]);
}

/** Each task begins with what the one before it has left. */
function useTurns() {
  const last = useRef<Promise<unknown>>(Promise.resolve());
  return useCallback(<T>(task: () => Promise<T>): Promise<T> => {
    const done = last.current.then(task);
    last.current = done.catch(() => {});
    return done;
  }, []);
}

function hasNewEntries({ state, identity }: StoreSnapshot, before: StoreSnapshot): boolean {
  const { notes, bookmarks } = before.state;
  return state.notes !== notes || state.bookmarks !== bookmarks || identity !== before.identity;
}

/** Short of space, a browser clears the data of pages it takes for forgotten, unless it was asked. */
function askToKeepData(): void {
  navigator.storage?.persist?.().catch(() => {});
}
