import { notePatches } from '../../edition/corrections/notes.ts';
import type { StudyNote } from '../core/text-pack.ts';
import { correctionsOf } from './corrections.ts';
import type { TextEdits } from './text-edits.ts';

/** What the screen makes of one study note. The stored note stays as it is. */
export interface NotePatch {
  /** Note id; for `additions` the id of the verse that gets the notes. */
  at: string;
  text?: TextEdits;
  /** Members with another value: a text written anew, other sources. An undefined one goes. */
  members?: Partial<Omit<StudyNote, 'id'>>;
  /** The verse of the same chapter at which the note is shown. */
  movedTo?: string;
  /** A second note of the verse, shown as the end of this one. */
  continuedBy?: string;
  hidden?: true;
  additions?: readonly StudyNote[];
}

export const noteTexts = correctionsOf(notePatches, 'text', 'note.text');
export const noteMembers = correctionsOf(notePatches, 'members', 'note.members');
export const noteMoves = correctionsOf(notePatches, 'movedTo', 'note.movedTo');
export const noteContinuations = correctionsOf(notePatches, 'continuedBy', 'note.continuedBy');
export const hiddenNotes = correctionsOf(notePatches, 'hidden', 'note.hidden');
export const noteAdditions = correctionsOf(notePatches, 'additions', 'note.additions');
