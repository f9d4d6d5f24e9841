import { wordFinder } from '../../store/note-on-verse.ts';
import {
  maxNoteLength,
  type PersonalNote,
  type WordNote,
  type WordRange,
} from '../../store/personal-data.ts';
import type { NoteEdit } from '../../store/personal-entries.ts';

/** What the note editor holds before it is saved: a note, and the edit of it or of one word. */
export interface NoteDraft extends NoteEdit {
  note: PersonalNote;
}

export function draftOf(note: PersonalNote, wordRange: WordRange | null): NoteDraft {
  const stored = wordRange ? wordNoteAt(note, wordRange) : note;
  const { text, color } = stored ?? { text: '', color: 'gold' as const };
  const range = wordRange && { start: wordRange.start, end: wordRange.end };
  return { note, text, color, wordRange: range };
}

/** Whether the editor holds words that would be lost if it closed. */
export function hasUnsavedWords({ note, text, wordRange }: NoteDraft): boolean {
  return text.trim() !== draftOf(note, wordRange).text.trim();
}

/**
 * The draft on top of the note as it is stored now. Where only one side has changed something, that
 * counts; of two new texts both stay, the stored one first.
 */
export function onStoredNote(draft: NoteDraft, stored: PersonalNote): NoteDraft {
  const { quote } = draft.note;
  // Marked words belong to the text they were marked in.
  const note = stored.wordNotes?.length ? stored : { ...stored, quote };
  const word = draft.wordRange;
  const wordRange = word && note.quote !== quote ? wordFinder(quote, note.quote)(word) : word;
  const before = word && !wordRange ? null : draftOf(draft.note, word);
  const now = draftOf(note, wordRange);
  return {
    ...now,
    color: draft.color === before?.color ? now.color : draft.color,
    text: joinTexts(before?.text ?? '', now.text, draft.text),
  };
}

/**
 * What the editor shows once `saved` is stored as `note`: `next`, unless the reader has written on since.
 */
export function afterSaving(
  saved: NoteDraft,
  note: PersonalNote,
  now: NoteDraft | null,
  next: NoteDraft | null,
): NoteDraft | null {
  const isSameNote = now?.note.packId === note.packId && now.note.verseId === note.verseId;
  if (!isSameNote) return now;
  const isSaved = now.text.trim() === saved.text.trim() && now.color === saved.color;
  return isSaved ? next : { ...now, note };
}

function joinTexts(before: string, stored: string, written: string): string {
  if (stored === before) return written;
  const isStored = [before, stored].some((text) => text.trim() === written.trim());
  return isStored ? stored : `${stored}\n\n${written}`;
}

/** By how many characters the text is longer than a note can be; the editor takes any length. */
export function excessLength({ text }: NoteDraft): number {
  return Math.max(text.trim().length - maxNoteLength, 0);
}

export function wordNoteAt(note: PersonalNote, { start, end }: WordRange): WordNote | undefined {
  return note.wordNotes?.find((word) => word.start === start && word.end === end);
}
