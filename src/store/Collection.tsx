import type { ReactNode } from 'react';
import type { TextPack, Verse } from '../core/text-pack.ts';
import { useKeptState } from '../ui/restart.ts';
import { Tabs, TabsContent, TabsList, TabsTrigger } from '../ui/Tabs.tsx';
import { BookmarkList } from './collection/BookmarkList.tsx';
import { NoteList } from './collection/NoteList.tsx';
import type { Bookmark, PersonalData, PersonalNote, WordNote } from './personal-data.ts';
import { versesByEntryKey } from './personal-entries.ts';
import './collection/collection.css';
import './store.css';

export interface CollectionProps {
  state: PersonalData;
  /** The pack that is read; entries of others show what they have saved. */
  pack: TextPack;
  openVerse(verse: Verse): void;
  edit(note: PersonalNote): void;
  editWord(note: PersonalNote, word: WordNote): void;
  removeBookmark(bookmark: Bookmark): void;
  /** True once they are stored. */
  updateBookmarkTags(bookmark: Bookmark, tags: string[]): Promise<boolean>;
  /** Nothing can be changed at the moment. */
  disabled: boolean;
  /** Why the last change was refused, with what helps. */
  problem: ReactNode;
}

/** Everything the reader has written, marked and bookmarked, in whatever edition. */
export default function Collection(props: CollectionProps) {
  const { state, pack } = props;
  const verses = versesByEntryKey(pack);
  const [tab, setTab] = useKeptState('collection-tab', 'notes');
  return (
    <div className="collection">
      <header>
        <p className="collection-eyebrow">DEINE SAMMLUNG</p>
        <h1>Gedanken am Text</h1>
        <p className="collection-lead">
          Deine Einträge bleiben auch beim Wechsel der Textausgabe erhalten.
        </p>
      </header>
      <Tabs value={tab} onValueChange={setTab}>
        <TabsList>
          <TabsTrigger value="notes">Notizen ({Object.keys(state.notes).length})</TabsTrigger>
          <TabsTrigger value="bookmarks">
            Lesezeichen ({Object.keys(state.bookmarks).length})
          </TabsTrigger>
        </TabsList>
        <TabsContent value="notes">
          <NoteList {...props} verses={verses} />
        </TabsContent>
        <TabsContent value="bookmarks">
          <BookmarkList {...props} verses={verses} />
        </TabsContent>
      </Tabs>
      <p className="store-note">
        Gerätelokal, ohne Konto-Synchronisierung. Unter „Mehr“ kannst du deine Sammlung sichern.
      </p>
    </div>
  );
}
