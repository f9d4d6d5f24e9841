import type { Chapter, StudyNote, Verse } from '../core/text-pack.ts';

export type StudyNoteGroup = 'SN1' | 'SN2' | 'major-text-question';

const groupOrder: readonly StudyNoteGroup[] = ['SN1', 'SN2', 'major-text-question'];

/** The study notes that a verse shows, in the order of their groups. */
export function displayStudyNotes(verse: Verse, _chapter?: Chapter): StudyNote[] {
  return [...orderStudyNotes(verse.studies)];
}

export function studyNoteGroup(note: StudyNote): StudyNoteGroup {
  return note.emphasis ?? note.kind;
}

/** The notes by group; groups without notes are left out. */
export function groupStudyNotes(
  notes: readonly StudyNote[],
): { key: StudyNoteGroup; notes: StudyNote[] }[] {
  return groupOrder
    .map((key) => ({ key, notes: notes.filter((note) => studyNoteGroup(note) === key) }))
    .filter((group) => group.notes.length > 0);
}

/** Text-critical notes, study notes, text questions; the very same list when already in order. */
export function orderStudyNotes(notes: StudyNote[]): StudyNote[] {
  const ordered = groupStudyNotes(notes).flatMap((group) => group.notes);
  return ordered.every((note, index) => note === notes[index]) ? notes : ordered;
}
