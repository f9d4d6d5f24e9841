import edition from 'virtual:edition/opening';
import { useEffect, useState } from 'react';
import { validateTextPack } from '../../core/validate.ts';
import {
  defaultPersonalData,
  personalEntryKey,
  validatePersonalData,
} from '../../store/personal-data.ts';
import { noteAt, positionIn } from '../../store/personal-entries.ts';
import type { ReaderStore, StoreSnapshot } from '../../store/reader-store.ts';
import { emptyStore } from '../../store/saved-store.ts';
import { markedTermsOf, provideMarkedTerms } from '../chapter/chapter-view.ts';

/**
 * The chapter read last, with its notes and its look. The whole library takes a phone some seconds to
 * load; this small copy is there at once, so that the app opens on the page where it was closed.
 */
type FirstPage = Pick<StoreSnapshot, 'state' | 'library'>;

/** In both stores: a reload shows the window's own page, a new window the one read last. */
const stores = () => [sessionStorage, localStorage];

/** `public/boot-theme.js` reads it, too. */
const key = 'brevanto-nt:first-page:v1';

/** The store, or the first page in its place until the stored data are here. */
export function useStoreWithFirstPage(store: ReaderStore): ReaderStore {
  const [firstPage] = useState(readFirstPage);
  const { state, library, ready } = store;

  useEffect(() => {
    if (!ready) return;
    // A chapter that is left again at once needs no copy; an app that goes away has no time to wait.
    const delay = document.visibilityState === 'hidden' ? 0 : 1000;
    const timer = setTimeout(() => saveFirstPage({ state, library }), delay);
    return () => clearTimeout(timer);
  }, [ready, state, library]);

  if (ready) return store;
  // When the stored data can't be opened, the store may still have found the reader's notes.
  return state === emptyStore.state
    ? { ...store, ...firstPage }
    : { ...store, ...firstPage, state };
}

/** Whoever opens the app for the first time begins with the first chapter. */
function readFirstPage(): FirstPage {
  try {
    const [own, last] = stores().map((store) => store.getItem(key));
    const { state, pack, marked } = JSON.parse(own ?? last ?? '');
    const current = validateTextPack(pack);
    provideMarkedTerms(current.chapters, marked);
    return {
      state: validatePersonalData(state),
      library: { current, previous: null },
    };
  } catch {
    return {
      state: defaultPersonalData(),
      library: { current: validateTextPack(edition), previous: null },
    };
  }
}

function saveFirstPage({ state, library }: FirstPage): void {
  const pack = library.current;
  const position = positionIn(state, pack.id);
  const chapter = pack.chapters.find(({ id }) => id === position?.chapterId) ?? pack.chapters[0];
  const notes = chapter?.verses.flatMap(({ id }) => noteAt(state, pack.id, id) ?? []) ?? [];
  const page = {
    state: {
      ...state,
      notes: Object.fromEntries(
        notes.map((note) => [personalEntryKey(note.packId, note.verseId), note]),
      ),
      bookmarks: {},
      positions: position ? { [pack.id]: position } : {},
      documentPositions: undefined,
    },
    pack: { ...pack, chapters: chapter ? [chapter] : [] },
    marked: chapter && [...markedTermsOf(chapter.bookId, pack.chapters)],
  };
  try {
    const text = JSON.stringify(page);
    for (const store of stores()) store.setItem(key, text);
  } catch {
    // Without room for the copy, the next start only takes longer.
  }
}
