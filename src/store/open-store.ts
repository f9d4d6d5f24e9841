import { builtInEdition } from './built-in-edition.ts';
import {
  distrustCopies,
  type EntriesCopies,
  findEntriesCopies,
  restoreFromCopies,
  secureCopies,
} from './kept/entries-copy.ts';
import { releaseReserve } from './kept/reserve.ts';
import { legacyStateKey } from './legacy-state.ts';
import { StorageFullError } from './records-database.ts';
import { isStored, replaceStored, type StoreSnapshot } from './saved-store.ts';
import { loadReaderStore, type StoreStart } from './store-start.ts';
import { isSameText, upgradeLibrary } from './text-library.ts';

/** Hears true when the edition must be fetched, and false once that is over. */
type FetchListener = (isFetching: boolean) => void;

/** Loads the stored data, with all that only their copies still hold. */
export function openStore(copies: EntriesCopies, onFetch: FetchListener): Promise<StoreStart> {
  return withRoom(async () => {
    const { snapshot, late } = await load(copies, onFetch);
    return { snapshot: await restoreFromCopies(snapshot, copies), late };
  });
}

/**
 * For a window whose change met a full disk. If the browser has cleared the database to get room, all
 * that is known of it is written anew.
 */
export async function reopenStore(before: StoreSnapshot): Promise<StoreSnapshot> {
  const copies = await findEntriesCopies();
  await releaseReserve();
  return withRoom(async () => {
    // Loading could install a newer text under the reader's eyes.
    if (await isStored(before)) return before;
    const { snapshot: stored } = await load(copies);
    if (stored.identity === before.identity) return before;
    distrustCopies();
    const [latest] = copies.found;
    const isAhead = latest?.identity === before.identity && latest.revision > before.revision;
    if (stored.revision > 1 || isAhead) return restoreFromCopies(stored, copies);
    const { state, library } = before;
    const { current } = stored.library;
    const isEdition = library.previous === null && isSameText(library.current, current);
    // Without a baseline an older edition would pass for the reader's own text, and stay for good.
    const baseline = library.awaitsEdition ? library.current : undefined;
    const kept = upgradeLibrary(library, { edition: current, seen: current.id, baseline });
    const next = await replaceStored(stored, () =>
      isEdition ? { state } : { state, library: kept },
    );
    return { ...next, library };
  });
}

function load(copies: EntriesCopies, onFetch?: FetchListener): Promise<StoreStart> {
  return loadReaderStore(() => localStorage.getItem(legacyStateKey), {
    ...builtInEdition,
    load: async (isOptional) => {
      if (isOptional) return builtInEdition.load(true);
      await secureCopies(copies);
      onFetch?.(true);
      return builtInEdition.load().finally(() => onFetch?.(false));
    },
  });
}

/** A browser takes a moment to clear what it thinks nobody needs; then there may be room. */
async function withRoom<T>(task: () => Promise<T>): Promise<T> {
  try {
    return await task();
  } catch (error) {
    if (!(error instanceof StorageFullError)) throw error;
    await releaseReserve();
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return task();
  }
}
