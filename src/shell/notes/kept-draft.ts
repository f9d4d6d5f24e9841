import { canKeepValues, keepValue, readKeptValue } from '../../store/kept/kept-values.ts';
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
const fileName = 'note-draft';

/**
 * A browser window has drafts of its own. The phone app is one window that often starts anew, and only
 * a file is on the disk at once: the key-value store may wait for a minute.
 */
const usesFile = () => isNativeApp() && canKeepValues();

/** Keeps what is being written, in case the page is reloaded or the phone closes the app. */
export function keepDraft(draft: NoteDraft): void {
  if (usesFile()) writeSoon(draft);
  else {
    try {
      storage().setItem(key, JSON.stringify(draft));
    } catch {
      // The editor still holds it.
    }
  }
}

export function forgetDraft(): void {
  if (usesFile()) writeSoon(null);
  else {
    try {
      storage().removeItem(key);
    } catch {
      // Then nothing was kept either.
    }
  }
}

/** An app that goes out of sight may never come back. */
export function writeDraftNow(): void {
  clearTimeout(timer);
  timer = undefined;
  if (unwritten === undefined) return;
  const draft = unwritten;
  unwritten = undefined;
  keepValue(fileName, { identity: '', revision: 0 }, draft).catch(() => {});
}

/** The draft that an earlier page left behind; what was stored since stays above it. */
export async function findKeptDraft(data: PersonalData): Promise<NoteDraft | null> {
  const draft = await readDraft();
  if (!draft) return null;
  const { note, text, color } = draft;
  const stored = noteAt(data, note.packId, note.verseId);
  if (!stored) return draft;

  const wordRange = stored.quote === note.quote ? draft.wordRange : null;
  const now = draftOf(stored, wordRange);
  if (now.text === text.trim()) {
    forgetDraft();
    return null;
  }
  const isUnchanged = now.text === draftOf(note, wordRange).text;
  return { ...now, color, text: isUnchanged ? text : `${now.text}\n\n${text}` };
}

let unwritten: NoteDraft | null | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

function writeSoon(draft: NoteDraft | null): void {
  unwritten = draft;
  timer ??= setTimeout(writeDraftNow, 500);
}

const storage = () => (isNativeApp() ? localStorage : sessionStorage);

async function readDraft(): Promise<NoteDraft | null> {
  try {
    const kept = usesFile()
      ? (await readKeptValue(fileName))?.read()
      : JSON.parse(storage().getItem(key) ?? '');
    const draft = kept as NoteDraft;
    const { packId, verseId } = draft.note;
    // The text may be longer than a note can be; the editor helps to shorten it.
    const note = editedNote(draft.note, { ...draft, text: draft.text.slice(0, 1) });
    const notes = { [personalEntryKey(packId, verseId)]: note };
    validatePersonalData({ ...defaultPersonalData(), notes });
    return draft;
  } catch {
    return null;
  }
}
