import type { StudyNote } from '../core/text-pack.ts';

/** Text-critical notes, study notes and major text questions are shown apart from each other. */
export type StudyNoteGroup = StudyNote['kind'] | 'Textfrage';

const groups: readonly StudyNoteGroup[] = ['SN1', 'SN2', 'Textfrage'];

export function studyNoteGroup(note: StudyNote): StudyNoteGroup {
  return note.emphasis ? 'Textfrage' : note.kind;
}

/** The notes by group; groups without notes are left out. */
export function groupStudyNotes(
  notes: readonly StudyNote[],
): { key: StudyNoteGroup; notes: StudyNote[] }[] {
  return groups
    .map((key) => ({ key, notes: notes.filter((note) => studyNoteGroup(note) === key) }))
    .filter((group) => group.notes.length > 0);
}

/** The notes in the order of their groups; within a group they stay in order. */
export function orderStudyNotes(notes: readonly StudyNote[]): readonly StudyNote[] {
  return groupStudyNotes(notes).flatMap((group) => group.notes);
}
