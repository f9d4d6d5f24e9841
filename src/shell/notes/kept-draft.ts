import { keepAlone, readAlone } from '../../store/kept/kept-values.ts';
import {
  defaultPersonalData,
  type PersonalNote,
  personalEntryKey,
  validatePersonalData,
} from '../../store/personal-data.ts';
import { editedNote } from '../../store/personal-entries.ts';
import { isNativeApp } from '../../ui/native-bridge.ts';
import { hasUnsavedWords, type NoteDraft, onStoredNote } from './note-draft.ts';

const key = 'brevanto-nt:note-draft:v1';
const name = 'note-draft';

/**
 * Keeps what is being written, in case the page is reloaded or the phone closes the app. A browser
 * window has drafts of its own. The phone app is one window that often starts anew, and its key-value
 * store may reach the disk a minute late.
 */
export function keepDraft(draft: NoteDraft): void {
  if (isNativeApp()) writeSoon(draft);
  else {
    try {
      sessionStorage.setItem(key, JSON.stringify(draft));
    } catch {
      // The editor still holds it.
    }
  }
}

export function forgetDraft(): void {
  if (isNativeApp()) {
    // What is saved must not come back when the phone closes the app now.
    unwritten = null;
    writeDraftNow();
  } else {
    try {
      sessionStorage.removeItem(key);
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
  keepAlone(name, draft).catch(() => {});
}

/** The draft that an earlier page left behind, on top of what was stored since. */
export async function findKeptDraft(
  storedNote: (draft: NoteDraft) => PersonalNote | undefined,
): Promise<NoteDraft | null> {
  const draft = await readDraft();
  if (!draft) return null;
  const stored = storedNote(draft);
  const kept = stored ? onStoredNote(draft, stored) : draft;
  if (hasUnsavedWords(kept)) return kept;
  forgetDraft();
  return null;
}

let unwritten: NoteDraft | null | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

function writeSoon(draft: NoteDraft): void {
  unwritten = draft;
  timer ??= setTimeout(writeDraftNow, 500);
}

async function readDraft(): Promise<NoteDraft | null> {
  try {
    const kept = isNativeApp()
      ? await readAlone(name)
      : JSON.parse(sessionStorage.getItem(key) ?? '');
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
