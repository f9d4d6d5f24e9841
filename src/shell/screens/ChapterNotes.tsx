import { ArrowRight } from 'lucide-react';
import { formatChapterReference, formatVerseReference } from '../../core/references.ts';
import { StudyNotePopup } from '../../study/StudyNotePopup.tsx';
import { studyDockStyle } from '../../ui/dock/dock-rect.ts';
import { useStudyDockRect } from '../../ui/dock/study-dock.tsx';
import { chapterView } from '../chapter/chapter-view.ts';
import { useReader } from '../reader-context.ts';
import './chapter-notes.css';

/** The notes on the chapter, verse by verse. A verse leads to the text, a note opens. */
export function ChapterNotes({ beside = false }: { beside?: boolean }) {
  const { store, place, navigation } = useReader();
  const { chapter, pack } = place;
  const verses = chapterView(chapter, pack.chapters).sections.flatMap((section) => section.verses);
  const withNotes = verses.filter(({ noteGroups }) => noteGroups.length > 0);
  if (withNotes.length === 0) {
    return <p>Zu diesem Kapitel gibt es noch keine Studiennotizen.</p>;
  }
  return withNotes.map(({ verse, label, noteGroups }) => (
    <section key={verse.id} className="study-verse">
      <h3>
        <button
          type="button"
          className="study-verse-link"
          aria-label={beside ? formatVerseReference(verse) : undefined}
          disabled={!store.ready}
          onClick={() => navigation.goToVerse(verse, { mode: 'studium' })}
        >
          {beside ? (
            label
          ) : (
            <>
              {formatVerseReference(verse)} <ArrowRight aria-hidden size={16} />
            </>
          )}
        </button>
      </h3>
      {noteGroups.map(({ key, notes }) => (
        <StudyNotePopup
          key={key}
          asRow={beside ? 'short' : true}
          verse={verse}
          notes={notes}
          demo={pack.status === 'demo'}
        />
      ))}
    </section>
  ));
}

/** The same list where study material will dock, until the reader opens some. */
export function NotesBesideChapter() {
  const { place } = useReader();
  const dock = useStudyDockRect();
  return (
    <aside
      // Another chapter's list begins at its top.
      key={place.chapter.id}
      className="notes-beside"
      aria-label={`Studiennotizen zu ${formatChapterReference(place.chapter)}`}
      hidden={!dock}
      style={dock ? studyDockStyle(dock) : undefined}
    >
      <h2>Studiennotizen</h2>
      <ChapterNotes beside />
    </aside>
  );
}
