import { memo, useState } from 'react';
import { bookName } from '../core/books.ts';
import { formatVerseReference, studyNoteKindLabel } from '../core/references.ts';
import type { StudyNote, Verse } from '../core/text-pack.ts';
import { displayVerseText } from '../display/reading-text.ts';
import { comparisonRow } from '../review/edition-rows.ts';
import { laterView } from '../ui/later-view.tsx';
import { MarkerPopup } from '../ui/MarkerPopup.tsx';
import { NotePageBody } from './NotePageBody.tsx';
import { splitTextQuestion } from './text-question.ts';
import './study-note.css';

const NoteLibraryLink = laterView(() => import('../library/NoteLibraryLink.tsx'));

interface StudyNotePopupProps {
  verse: Verse;
  /** The notes of one group; there is at least one. */
  notes: readonly StudyNote[];
  /** The notes belong to the demo text and only show how notes work. */
  demo: boolean;
}

/** The marker of a verse's text-critical notes, its study notes or its disputed places. */
export const StudyNotePopup = memo(function StudyNotePopup(props: StudyNotePopupProps) {
  const { verse, notes, demo } = props;
  const [note] = notes;
  if (!note) return null;
  const isQuestion = note.emphasis === 'major-text-question';
  const place = note.reference ?? `Vers ${verse.number}`;
  const kindLabel = studyNoteKindLabel(note.kind);
  const title = isQuestion ? '◆ Textfrage' : `${note.kind} · ${kindLabel}`;
  const kindClass = isQuestion ? 'major-text' : `note-${note.kind.toLowerCase()}`;
  return (
    <MarkerPopup
      className={`study-marker ${isQuestion ? 'major-text-marker' : kindClass}`}
      marker={isQuestion ? '◆ Textfrage' : note.kind}
      label={
        isQuestion
          ? `Wichtige Textfrage zu Vers ${verse.number} öffnen`
          : `${note.kind}: ${kindLabel} zu ${place}`
      }
      title={demo ? `${title} · Funktionsbeispiel` : title}
      closeLabel="Notiz schließen"
      study
      initialSize={isQuestion ? 'full' : undefined}
      popup={{
        className: `study-popup ${isQuestion ? 'major-text-popup' : kindClass}`,
        'data-study-kind': isQuestion ? 'Textfrage' : note.kind,
      }}
    >
      <NoteGroup verse={verse} notes={notes} isQuestion={isQuestion} />
    </MarkerPopup>
  );
});

function NoteGroup(props: Omit<StudyNotePopupProps, 'demo'> & { isQuestion: boolean }) {
  const { verse, notes, isQuestion } = props;
  const [index, setIndex] = useState(0);
  const note = notes[index];
  if (!note) return null;
  const question = splitTextQuestion(note.text);
  const compared = comparisonRow(verse);
  const named = compared && note.text.includes(compared.name) ? compared : null;
  return (
    <>
      <p className="note-reference">
        {note.reference
          ? `${bookName(verse.bookId)} ${note.reference}`
          : formatVerseReference(verse)}
      </p>
      {isQuestion && (
        <div className="text-question-context">
          {question.title && <strong>{question.title}</strong>}
          <blockquote className="note-quote">{displayVerseText(verse)}</blockquote>
        </div>
      )}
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
                {position + 1} von {notes.length} · {excerpt(text)}
              </option>
            ))}
          </select>
        </label>
      )}
      <NotePageBody
        key={note.id}
        verse={verse}
        text={isQuestion ? question.discussion : note.text}
        format={note.format}
      />
      {isQuestion && note.sources && note.sources.length > 0 && (
        <details className="major-text-sources">
          <summary>Quellen zum Nachprüfen · Internet erforderlich</summary>
          {note.sources.map(({ label, url }) => (
            <a key={url} href={url} target="_blank" rel="noopener noreferrer">
              {label} ↗
            </a>
          ))}
        </details>
      )}
      {named && <NoteLibraryLink marker={named.marker} />}
    </>
  );
}

function excerpt(text: string): string {
  return text.replace(/[*\r\n]+/g, ' ').slice(0, 65);
}
