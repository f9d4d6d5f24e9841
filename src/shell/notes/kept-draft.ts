import {
  defaultPersonalData,
  type PersonalData,
  personalEntryKey,
  validatePersonalData,
} from '../../store/personal-data.ts';
import { editedNote, noteAt } from '../../store/personal-entries.ts';
import { isNativeApp } from '../../ui/native-bridge.ts';
import { draftOf, type NoteDraft } from './note-draft.ts';

const key = 'brevanto-nt:note-draft:v1';

/** A browser window has drafts of its own; the phone app is one window that often starts anew. */
const storage = () => (isNativeApp() ? localStorage : sessionStorage);

/** Keeps what is being written, in case the page is reloaded or the phone closes the app. */
export function keepDraft(draft: NoteDraft): void {
  try {
    storage().setItem(key, JSON.stringify(draft));
  } catch {
    // The editor still holds it.
  }
}

export function forgetDraft(): void {
  try {
    storage().removeItem(key);
  } catch {
    // Then nothing was kept either.
  }
}

/** Takes over the draft that an earlier page left behind; what was stored since stays above it. */
export function takeKeptDraft(data: PersonalData): NoteDraft | null {
  const draft = readDraft();
  forgetDraft();
  if (!draft) return null;
  const { note, text, color } = draft;
  const stored = noteAt(data, note.packId, note.verseId);
  if (!stored) return draft;

  const wordRange = stored.quote === note.quote ? draft.wordRange : null;
  const now = draftOf(stored, wordRange);
  if (now.text === text.trim()) return null;
  const isUnchanged = now.text === draftOf(note, wordRange).text;
  return { ...now, color, text: isUnchanged ? text : `${now.text}\n\n${text}` };
}

function readDraft(): NoteDraft | null {
  try {
    const draft: NoteDraft = JSON.parse(storage().getItem(key) ?? '');
    const { packId, verseId } = draft.note;
    const notes = { [personalEntryKey(packId, verseId)]: editedNote(draft.note, draft) };
    validatePersonalData({ ...defaultPersonalData(), notes });
    return draft;
  } catch {
    return null;
  }
}
