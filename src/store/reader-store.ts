import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { legacyStateKey } from './legacy-state.ts';
import { failureSentence } from './records.ts';
import {
  builtInEdition,
  commitReaderStore,
  emptyStore,
  loadReaderStore,
  type StoreChange,
  type StoreSnapshot,
} from './saved-store.ts';

export type { StoreChange, StoreSnapshot } from './saved-store.ts';
export type { TextLibrary } from './text-library.ts';

/** All that must survive a restart, and the only way to change it. */
export interface ReaderStore extends StoreSnapshot {
  /** The stored data are here; until then the demo pack stands in and nothing can be changed. */
  ready: boolean;
  /** A commit is running, and the next one would be refused. */
  busy: boolean;
  /** One German sentence for the reader, or empty. */
  error: string;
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
  const [shown, setShown] = useState({ ...emptyStore, ready: false, busy: false, error: '' });
  // A commit may follow the last one before anything is rendered, so both are kept outside state.
  const newest = useRef<StoreSnapshot>(emptyStore);
  const committing = useRef(false);

  useEffect(() => {
    let mounted = true;
    const show = (change: Partial<ReaderStore>) => {
      if (mounted) setShown((before) => ({ ...before, ...change }));
    };
    const slow = setTimeout(() => show({ error: slowHint }), 15000);
    loadReaderStore(() => localStorage.getItem(legacyStateKey), builtInEdition)
      .then((snapshot) => {
        if (mounted) newest.current = snapshot;
        show({ ...snapshot, ready: true, error: '' });
      })
      .catch((error) => show({ error: failureSentence(error, 'Speicher nicht verfügbar.') }))
      .finally(() => clearTimeout(slow));
    return () => {
      mounted = false;
      clearTimeout(slow);
    };
  }, []);

  const { notes } = shown.state;
  const hasAsked = useRef(false);
  useEffect(() => {
    if (hasAsked.current || Object.keys(notes).length === 0) return;
    hasAsked.current = true;
    askToKeepData();
  }, [notes]);

  const commit = useCallback<ReaderStore['commit']>(async (change) => {
    const before = newest.current;
    if (committing.current || before.revision === 0) return false;
    committing.current = true;
    setShown((shown) => ({ ...shown, busy: true }));
    try {
      const changed = change(before);
      const revision = await commitReaderStore(before.revision, changed);
      const { state = before.state, library = before.library } = changed;
      newest.current = { state, library, revision };
      setShown((shown) => ({ ...shown, ...newest.current, error: '' }));
      return true;
    } catch (error) {
      const sentence = failureSentence(error, 'Speichern nicht möglich.');
      setShown((shown) => ({ ...shown, error: sentence }));
      return false;
    } finally {
      committing.current = false;
      setShown((shown) => ({ ...shown, busy: false }));
    }
  }, []);

  return useMemo(() => ({ ...shown, commit }), [shown, commit]);
}

/** Short of space, a browser clears the data of pages it takes for forgotten, unless it was asked. */
function askToKeepData(): void {
  navigator.storage?.persist?.().catch(() => {});
}
