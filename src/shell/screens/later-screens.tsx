import { ArrowLeft } from 'lucide-react';
import type { ReactNode } from 'react';
import type { Verse } from '../../core/text-pack.ts';
import { LegalDialog } from '../../help/legal/LegalDialog.tsx';
import { builtInUpdateChannel } from '../../store/updates/update-channel.ts';
import { classes } from '../../ui/classes.ts';
import { EarlyField } from '../../ui/early-field.tsx';
import { laterView } from '../../ui/later-view.tsx';
import { isNativeApp } from '../../ui/native-bridge.ts';
import { useWideWindow } from '../../ui/wide-window.ts';
import { useReader } from '../reader-context.ts';
import { DialogStoreProblem } from '../StoreProblemNotice.tsx';
import { MoreSections } from './MoreSections.tsx';

/* Screens whose code is fetched when they are first shown. */

const Collection = laterView(() => import('../../store/Collection.tsx'));
const DataManager = laterView(() => import('../../store/DataManager.tsx'));
const SearchPanel = laterView(() => import('../../search/SearchPanel.tsx'), <WaitingSearch />);
const NativeSearchPanel = laterView(
  () => import('../../search/NativeSearchPanel.tsx'),
  <WaitingSearch />,
);
const ContentUpdateCard = laterView(
  () => import('../../store/updates/ContentUpdateCard.tsx'),
  null,
);

export function CollectionScreen() {
  const { store, place, navigation, notes } = useReader();
  return (
    <LaterScreen className="collection-screen">
      <button
        type="button"
        className="button button-quiet screen-back"
        onClick={() => navigation.goToScreen('Studium')}
      >
        <ArrowLeft aria-hidden size={18} /> Studium
      </button>
      <Collection
        state={store.state}
        pack={place.pack}
        openVerse={(verse) => navigation.goToVerse(verse)}
        edit={notes.openListedNote}
        editWord={notes.openWordNote}
        removeBookmark={notes.toggleBookmark}
        updateBookmarkTags={notes.saveBookmarkTags}
        disabled={!store.ready}
        problem={<DialogStoreProblem />}
      />
    </LaterScreen>
  );
}

export function SearchScreen() {
  const { page, store, place, view, navigation, crossReferences, search } = useReader();
  const panel = {
    pack: place.pack,
    isLoading: !store.ready,
    state: store.state,
    query: view.query,
    setQuery: search.setQuery,
    openVerse: (verse: Verse, targets?: Verse[]) => navigation.goToVerse(verse, { targets }),
    compareVerse: (verse: Verse) => crossReferences.compare(verse),
    comparePassage: (verses: Verse[]) => verses[0] && crossReferences.compare(verses[0], verses),
  };
  const { session, notesSession } = search;
  return (
    // The room beside the hits is there before the code that fills it, or all would move when that comes.
    <LaterScreen className={classes('search-screen', page === 'reader' && 'screen-with-aside')}>
      {page === 'reader' ? (
        <NativeSearchPanel {...panel} session={session} notesSession={notesSession} />
      ) : (
        <SearchPanel
          {...panel}
          session={notesSession}
          web
          onBack={() => navigation.goToScreen('Bibel')}
          onWebSubmit={search.submitSearch}
        />
      )}
    </LaterScreen>
  );
}

export function MoreScreen() {
  const { store, place, announce } = useReader();
  return (
    <LaterScreen className="more-screen">
      <MoreSections />
      <DataManager reader={store} notify={announce} showTextManagement readerOnly={isNativeApp()} />
      <LegalDialog pack={place.pack} />
    </LaterScreen>
  );
}

/** Where the search will open ready to type, it takes words already. */
function WaitingSearch() {
  return (
    <>
      {useWideWindow() && <EarlyField label="Bibelstelle oder Wörter suchen" />}
      <p className="screen-loading">Wird geladen …</p>
    </>
  );
}

/**
 * Ends the screen "Mehr" in a build with an update channel. It stays mounted behind the other screens,
 * because a reader may have asked for a check at every start.
 */
export function ContentUpdates() {
  const { store, announce, view } = useReader();
  if (!builtInUpdateChannel.enabled) return null;
  return (
    <ContentUpdateCard
      reader={store}
      visible={view.screen === 'Mehr'}
      nativeApp={isNativeApp()}
      notify={announce}
    />
  );
}

function LaterScreen({ className, children }: { className: string; children: ReactNode }) {
  return <main className={`screen ${className}`}>{children}</main>;
}
