import { rememberFor } from '../core/remember.ts';
import type { StudyNote, Verse } from '../core/text-pack.ts';
import { neutralizeWording } from '../review/wording.ts';
import { orderStudyNotes } from './note-groups.ts';

export { groupStudyNotes, orderStudyNotes, type StudyNoteGroup } from './note-groups.ts';

/** The study notes that a verse shows, in the order of their groups and in the house wording. */
export const displayStudyNotes = rememberFor((verse: Verse): readonly StudyNote[] =>
  orderStudyNotes(verse.studies).map((note) => {
    const text = neutralizeWording(note.text);
    return text === note.text ? note : { ...note, text };
  }),
);
