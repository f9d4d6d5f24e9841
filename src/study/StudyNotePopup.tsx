import { memo } from 'react';
import type { StudyNote, Verse } from '../core/text-pack.ts';
import { isTextQuestion, studyNoteGroup, studyNoteKindLabel } from '../display/notes.ts';
import { classes } from '../ui/classes.ts';
import { MarkerPopup } from '../ui/MarkerPopup.tsx';
import { NoteGroup, noteGroupTitle } from './NoteGroup.tsx';
import { StudyRow } from './StudyRow.tsx';
import { noteStudyTab } from './study-tab.ts';
import { summarizeNotes } from './summaries.ts';
import './study-note.css';

interface StudyNotePopupProps {
  verse: Verse;
  /** The notes of one group; there is at least one. */
  notes: readonly StudyNote[];
  /** The notes belong to the demo text and only show how notes work. */
  demo: boolean;
  /** A row of a list instead of a marker in the text; it says how the first note begins. */
  asRow?: boolean | 'short';
}

/** The marker of a verse's text-critical notes, its study notes or its disputed places. */
export const StudyNotePopup = memo(function StudyNotePopup(props: StudyNotePopupProps) {
  const { verse, notes, demo, asRow = false } = props;
  const [note] = notes;
  if (!note) return null;
  const isQuestion = isTextQuestion(note);
  const place = note.reference ?? `Vers ${verse.number}`;
  const kindLabel = studyNoteKindLabel(note.kind);
  const kindClass = isQuestion ? 'major-text' : `note-${note.kind.toLowerCase()}`;
  const marker = isQuestion ? '◆ Textfrage' : note.kind;
  return (
    <MarkerPopup
      className={classes(
        asRow ? 'study-row-button' : 'study-marker',
        isQuestion ? 'major-text-marker' : kindClass,
      )}
      marker={asRow ? <NoteRow notes={notes} marker={marker} short={asRow === 'short'} /> : marker}
      isText={asRow !== false}
      label={
        isQuestion
          ? `Wichtige Textfrage zu Vers ${verse.number} öffnen`
          : `${note.kind}: ${kindLabel} zu ${place}`
      }
      title={noteGroupTitle(note, demo)}
      closeLabel="Notiz schließen"
      moveLabel="Notiz verschieben"
      tab={() => noteStudyTab(verse, note)}
      study
      initialSize={isQuestion ? 'full' : undefined}
      popup={{
        className: `study-popup ${isQuestion ? 'major-text-popup' : kindClass}`,
        'data-study-kind': studyNoteGroup(note),
      }}
    >
      <NoteGroup {...{ verse, notes, demo }} />
    </MarkerPopup>
  );
});

const noteNames = { SN1: 'Textkritik', SN2: 'Studiennotiz' };

function NoteRow(props: { notes: readonly StudyNote[]; marker: string; short: boolean }) {
  const { notes, marker, short } = props;
  const [note] = notes;
  const summary = summarizeNotes(notes);
  if (short) {
    const [sign] = marker.split(' ');
    return <StudyRow heading={<b className="study-code">{sign}</b>} title={summary.title} />;
  }
  return (
    <StudyRow
      heading={
        <>
          <b className="study-code">{marker}</b>{' '}
          {note && !isTextQuestion(note) && noteNames[note.kind]}
        </>
      }
      {...summary}
    />
  );
}
