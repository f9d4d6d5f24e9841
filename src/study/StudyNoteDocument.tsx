import type { StudyNote, Verse } from '../core/text-pack.ts';
import { StudyDocument } from '../ui/workspace/StudyDocument.tsx';
import { NoteGroup, noteGroupTitle } from './NoteGroup.tsx';

interface StudyNoteDocumentProps {
  /** The verse that shows the note. */
  verse: Verse;
  note: StudyNote;
  /** The note belongs to the demo text and only shows how notes work. */
  demo: boolean;
}

/** A single note as a tab. */
export function StudyNoteDocument({ verse, note, demo }: StudyNoteDocumentProps) {
  return (
    <StudyDocument label="Notiz" heading={noteGroupTitle(note, demo)}>
      <NoteGroup key={note.id} notes={[note]} {...{ verse, demo }} />
    </StudyDocument>
  );
}
