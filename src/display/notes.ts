import { rememberFor } from '../core/remember.ts';
import type { StudyNote, Verse } from '../core/text-pack.ts';
import { mapTextForEdgeSheets } from '../review/edition-rows.ts';
import { neutralizeWording } from '../review/wording.ts';

/** What editors say beside a text, in the house wording and in the form that the screen has room for. */
export function displayNoteText(text: string): string {
  return mapTextForEdgeSheets(neutralizeWording(text));
}

/** The study notes that a verse shows, in the order of their groups and in the house wording. */
export const displayStudyNotes = rememberFor((verse: Verse): readonly StudyNote[] =>
  orderStudyNotes(verse.studies).map((note) => {
    const text = displayNoteText(note.text);
    return text === note.text ? note : { ...note, text };
  }),
);

/**
 * The notes of a verse by group, as the reader sees them beside it. A text question stays as the pack
 * has it; the house wording is for the others.
 */
export const verseNoteGroups = rememberFor((verse: Verse) => {
  const stored = verse.studies.filter(isTextQuestion);
  const known = new Set(stored.map((note) => note.id));
  const shown = displayStudyNotes(verse).filter((note) => !known.has(note.id));
  return groupStudyNotes([...stored, ...shown]);
});

/** Text-critical notes, study notes and major text questions are shown apart from each other. */
export type StudyNoteGroup = StudyNote['kind'] | 'Textfrage';

const groups: readonly StudyNoteGroup[] = ['SN1', 'SN2', 'Textfrage'];

export function studyNoteGroup(note: StudyNote): StudyNoteGroup {
  return isTextQuestion(note) ? 'Textfrage' : note.kind;
}

export function isTextQuestion(note: StudyNote): boolean {
  return note.emphasis === 'major-text-question';
}

export function isTextCritical(note: StudyNote): boolean {
  return note.kind === 'SN1';
}

export function studyNoteKindLabel(kind: StudyNote['kind']): string {
  return kind === 'SN1' ? 'Textkritische Notiz' : 'Studiennotiz';
}

/** The notes in the order of their groups; within a group they stay in order. */
export function orderStudyNotes(notes: readonly StudyNote[]): readonly StudyNote[] {
  return groupStudyNotes(notes).flatMap((group) => group.notes);
}

/** The notes by group; groups without notes are left out. */
function groupStudyNotes(
  notes: readonly StudyNote[],
): { key: StudyNoteGroup; notes: StudyNote[] }[] {
  return groups
    .map((key) => ({ key, notes: notes.filter((note) => studyNoteGroup(note) === key) }))
    .filter((group) => group.notes.length > 0);
}
