import { bookName } from '../core/books.ts';
import { formatVerseReference } from '../core/references.ts';
import type { Chapter, StudyNote, TextPack, Verse } from '../core/text-pack.ts';
import { isTextQuestion, studyNoteGroup } from '../display/notes.ts';
import type { StudyTab, StudyTabKind } from '../ui/workspace/tab.ts';

/* Study notes and overviews as tabs of the study workspace. */

/** A text question stands for itself; of other notes the tab shows all of their kind at the verse. */
export function noteStudyTab(verse: Verse, note: StudyNote): StudyTab {
  const verseId = verse.id;
  const isQuestion = isTextQuestion(note);
  return {
    id: `note:${verseId}:${note.id}`,
    title: `${studyNoteGroup(note)} · ${formatVerseReference(verse)}`,
    descriptor: isQuestion
      ? { type: 'text-question', verseId, noteId: note.id }
      : { type: 'entry', kind: note.kind, verseId },
  };
}

/** All that a verse has of one kind. */
export function entryStudyTab(kind: StudyTabKind, verse: Verse): StudyTab {
  return {
    id: `entry:${kind}:${verse.id}`,
    title: `${kind} · ${formatVerseReference(verse)}`,
    descriptor: { type: 'entry', kind, verseId: verse.id },
  };
}

/** The places with one kind of study material. */
export function overviewStudyTab({ id }: TextPack, kind: StudyTabKind, chapter: Chapter): StudyTab {
  return {
    id: `overview:${id}:${chapter.id}:${kind}`,
    title: `Nur ${kind} · ${bookName(chapter.bookId)}`,
    descriptor: { type: 'overview', kind, chapterId: chapter.id },
  };
}
