import { Library, NotebookPen } from 'lucide-react';
import { useState } from 'react';
import { formatChapterReference } from '../../core/references.ts';
import { StudyLibrary } from '../../library/StudyLibrary.tsx';
import { laterView } from '../../ui/later-view.tsx';
import { useReader } from '../reader-context.ts';
import { WorkspaceLink } from '../workspace/WorkspaceLink.tsx';
import { ChapterNotes } from './ChapterNotes.tsx';
import './study-screen.css';

const LxxLibrary = laterView(() => import('../../lxx/LxxLibrary.tsx'));
const libraryRooms = ['papers', 'writings'] as const;

/** Ways into the study material: the reader's own notes, and what the chapter offers. */
export function StudyScreen() {
  const { store, save, place, navigation, view, show } = useReader();
  const { chapter, index } = place;
  const [lxxLibraryOpen, setLxxLibraryOpen] = useState(false);
  const noteCount = Object.keys(store.state.notes).length;

  /** At the verse selected, or else at the line that was read. */
  function openChapter() {
    const mode = 'studium';
    if (view.activeVerseId) return navigation.goToChapter(index, view.activeVerseId, { mode });
    show({ mode });
    navigation.goToScreen('Bibel');
  }

  return (
    <main className="screen study-screen">
      <header className="screen-header">
        <h1>Studium</h1>
      </header>
      <div className="screen-aside">
        <div className="study-library">
          <button type="button" className="entry" onClick={() => navigation.goToScreen('Notizen')}>
            <NotebookPen aria-hidden size={20} />
            <span>
              <strong>Notizen und Lesezeichen</strong>
              <small>
                Gedanken am Text · {noteCount === 1 ? '1 Notiz' : `${noteCount || 'keine'} Notizen`}
              </small>
            </span>
          </button>
          <button type="button" className="entry" onClick={() => setLxxLibraryOpen(true)}>
            <Library aria-hidden size={20} />
            <span>
              <strong>LXX-Bibliothek</strong>
              <small>Septuaginta-Texte, griechisch und deutsch</small>
            </span>
          </button>
          <WorkspaceLink />
        </div>
        {lxxLibraryOpen && <LxxLibrary open onOpenChange={setLxxLibraryOpen} />}
        <section>
          <h2>Studienbibliothek</h2>
          <div className="study-library">
            {libraryRooms.map((room) => (
              <StudyLibrary
                key={room}
                room={room}
                reader={{ ...store, commit: (change) => save(change) }}
              />
            ))}
          </div>
        </section>
      </div>
      <section className="study-chapter">
        <h2>{formatChapterReference(chapter)}</h2>
        <button
          type="button"
          className="button button-primary"
          disabled={!store.ready}
          onClick={openChapter}
        >
          Kapitel im Studium lesen
        </button>
        <ChapterNotes />
      </section>
    </main>
  );
}
