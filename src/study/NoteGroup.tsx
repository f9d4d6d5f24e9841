import { useState } from 'react';
import { bookName } from '../core/books.ts';
import { isAndroidEdgeStudySheets } from '../core/native-reader.ts';
import { formatVerseReference } from '../core/references.ts';
import type { StudyNote, Verse } from '../core/text-pack.ts';
import { isTextQuestion, studyNoteKindLabel } from '../display/notes.ts';
import { StudyNoteView, TextQuestionContext } from './StudyNoteView.tsx';
import { noteLine } from './summaries.ts';

interface NoteGroupProps {
  verse: Verse;
  /** The notes of one group; there is at least one. */
  notes: readonly StudyNote[];
  /** The notes belong to the demo text and only show how notes work. */
  demo: boolean;
}

/** Notes of one kind, one at a time. */
export function NoteGroup({ verse, notes, demo }: NoteGroupProps) {
  const [index, setIndex] = useState(0);
  const note = notes[index];
  if (!note) return null;
  const isQuestion = isTextQuestion(note);
  const compact = isAndroidEdgeStudySheets();
  return (
    <>
      {(compact || !isQuestion) && (
        <p className="note-reference">
          {note.reference
            ? `${bookName(verse.bookId)} ${note.reference}`
            : formatVerseReference(verse)}
        </p>
      )}
      {isQuestion && <TextQuestionContext {...{ verse, note }} showReference={!compact} />}
      {notes.length > 1 && (
        <label className="note-section-picker">
          Abschnitt
          <select
            className="field"
            aria-label="Abschnitt der Studiennotiz"
            value={index}
            onChange={(event) => setIndex(Number(event.target.value))}
          >
            {notes.map(({ id, text }, position) => (
              <option key={id} value={position}>
                {position + 1} von {notes.length} · {noteLine(text).slice(0, 65)}
              </option>
            ))}
          </select>
        </label>
      )}
      <StudyNoteView key={note.id} {...{ verse, note, demo }} />
    </>
  );
}

/** "SN1 · Textkritische Notiz" */
export function noteGroupTitle(note: StudyNote, demo: boolean): string {
  const { kind } = note;
  const title = isTextQuestion(note)
    ? '◆ Textfrage'
    : isAndroidEdgeStudySheets()
      ? kind
      : `${kind} · ${studyNoteKindLabel(kind)}`;
  return demo ? `${title} · Funktionsbeispiel` : title;
}
