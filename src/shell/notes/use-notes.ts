import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextPack, Verse } from '../../core/text-pack.ts';
import { earlierWords, noteOnVerse } from '../../store/note-on-verse.ts';
import {
  type Bookmark,
  createNote,
  type PersonalData,
  type PersonalNote,
  type WordRange,
} from '../../store/personal-data.ts';
import {
  bookmarkAt,
  editedNote,
  noteAt,
  verseOfEntry,
  withBookmarkTags,
  withBookmarkToggled,
  withNote,
  withoutNote,
} from '../../store/personal-entries.ts';
import { ChangedElsewhereError } from '../../store/saved-store.ts';
import { askUntilStored, useCloseQuestion } from '../../ui/close-question.ts';
import type { ReaderBase } from '../reader-base.ts';
import { useStableActions } from '../stable-actions.ts';
import { findKeptDraft, forgetDraft, keepDraft, writeDraftNow } from './kept-draft.ts';
import {
  afterSaving,
  draftOf,
  excessLength,
  hasUnsavedWords,
  type NoteDraft,
  onStoredNote,
} from './note-draft.ts';

/** Notes, markings and bookmarks. Success is reported only once it is stored. */
export function useNotes({ store, save, place, show, announce }: ReaderBase) {
  const { pack } = place;
  const [draft, setDraft] = useState<NoteDraft | null>(null);
  /** What the editor has just saved: while it fades out, it still takes words. */
  const justSaved = useRef<NoteDraft | null>(null);
  /**
   * When it has saved its own words. On a slow disk the next ones are on their way before that. An editor
   * opened anew hasn't seen them.
   */
  const savedAt = useRef(new Set<string>());
  /** The reader is asked about it. The editor shows it until that is answered, whatever ends meanwhile. */
  const [noteToDelete, setNoteToDelete] = useState<NoteDraft | null>(null);
  /** On its way off the disk, until that is done or the reader goes on. */
  const deleting = useRef<NoteDraft | null>(null);
  const [leaving, setLeaving] = useState(false);
  /** It has tags, so the reader is asked first. */
  const [bookmarkToRemove, setBookmarkToRemove] = useState<Bookmark | null>(null);

  const writeOn = useEffectEvent(async () => {
    const kept = await findKeptDraft((draft) => storedNote(store.state, draft, pack));
    if (kept) setDraft((opened) => opened ?? kept);
  });
  useEffect(() => {
    if (store.ready) writeOn();
  }, [store.ready]);
  const isKept = useRef(false);
  useEffect(() => {
    const hasWords = draft !== null && hasUnsavedWords(draft);
    if (hasWords) keepDraft(draft);
    // Only the reader ends a draft, never a screen that fails.
    else if (isKept.current) forgetDraft();
    isKept.current = hasWords;
  }, [draft]);
  const { notes } = store.state;
  useEffect(() => {
    // An editor in which nothing was written yet goes along with other windows.
    setDraft((opened) => {
      const stored = opened && !hasUnsavedWords(opened) && storedNote({ notes }, opened, pack);
      return stored && isNewer(stored, opened) ? onStoredNote(opened, stored) : opened;
    });
  }, [notes, pack]);
  useCloseQuestion(draft !== null && hasUnsavedWords(draft));
  useEffect(() => {
    document.addEventListener('visibilitychange', writeDraftNow);
    return () => document.removeEventListener('visibilitychange', writeDraftNow);
  }, []);

  /** `entry` is the verse or word that the success speaks of. */
  async function change(
    success: string,
    entry: string,
    edit: (state: PersonalData) => PersonalData,
  ) {
    const saved = await askUntilStored(
      save(({ state }) => ({ state: edit(state) }), `${entry}: ${success}`),
    );
    if (saved) announce(success);
    return saved;
  }

  /** From a list, which shows a note on a single word as the note of its verse. */
  function openListedNote(stored: PersonalNote) {
    const note = noteOnVerse(stored, verseOfEntry(pack, stored));
    const [word, ...others] = note.text ? [] : (note.wordNotes ?? []);
    if (word && others.length === 0) openWordNote(note, word);
    else openNoteEditor(note);
  }

  function openNoteEditor(stored: PersonalNote) {
    const verse = verseOfEntry(pack, stored);
    const note = noteOnVerse(stored, verse);
    // The whole verse carries the note on words that it no longer has.
    const [earlier = null] = note.text ? [] : earlierWords(note, verse);
    show({ versePopup: null });
    setDraft(draftOf(note, earlier));
  }

  function editVerseNote(verse: Verse) {
    openNoteEditor(noteAt(store.state, pack.id, verse.id) ?? createNote(pack, verse, '', 'gold'));
  }

  function write(change: Partial<Pick<NoteDraft, 'text' | 'color'>>) {
    const written = draft ?? justSaved.current;
    if (written) setDraft({ ...written, ...change });
  }

  function openWordNote(note: PersonalNote, range: WordRange) {
    setDraft(draftOf(note, range));
  }

  /** Turns the open editor to one word, or back to the verse. Words just written go along. */
  async function chooseWord(range: WordRange | null) {
    if (!draft) return;
    const chosen = draftOf(draft.note, range);
    if (!hasUnsavedWords(draft)) setDraft(chosen);
    else if (!chosen.text) setDraft({ ...draft, wordRange: range });
    else {
      // There they would replace others, so they stay where they were written.
      const note = await saveDraft(draft);
      if (note) setDraft((now) => afterSaving(draft, note, now, draftOf(note, range)));
    }
  }

  /** The reader wants to go; what was written goes only when the reader says so. */
  function leaveEditor() {
    if (draft && hasUnsavedWords(draft)) setLeaving(true);
    else closeEditor();
  }

  function closeEditor() {
    justSaved.current = null;
    savedAt.current = new Set();
    deleting.current = null;
    setDraft(null);
    setNoteToDelete(null);
    setLeaving(false);
  }

  async function saveDraft(draft: NoteDraft): Promise<PersonalNote | null> {
    if (excessLength(draft) > 0) return null;
    let { note } = draft;
    const own = savedAt.current;
    const success = 'Markierung und Notiz auf diesem Gerät gespeichert.';
    const saved = await changeNote(draft, success, (state, current, isForeign) => {
      if (hasUnsavedWords(draft) && current.text.trim() !== draft.text.trim()) {
        return 'Diese Notiz wurde inzwischen in einem anderen Fenster geändert. Beide Fassungen stehen jetzt im Feld: Sieh sie durch und speichere noch einmal.';
      }
      note = editedNote(current.note, current);
      if (!isForeign) own.add(note.updated);
      return withNote(state, note);
    });
    return saved ? note : null;
  }

  /**
   * Changes the note of the editor as it is stored now; it is foreign when another window has changed it
   * since. A sentence instead of new data refuses, and the editor goes on with what is stored.
   */
  async function changeNote(
    draft: NoteDraft,
    success: string,
    edit: (state: PersonalData, current: NoteDraft, isForeign: boolean) => PersonalData | string,
  ) {
    let refused: NoteDraft | null = null;
    const own = savedAt.current;
    const entry = `${draft.note.verseId} ${draft.wordRange?.start}`;
    const saved = await change(success, entry, (state) => {
      const stored = storedNote(state, draft, pack);
      const newer = stored && isNewer(stored, draft) ? stored : null;
      const isForeign = newer !== null && !own.has(newer.updated);
      const current = isForeign
        ? onStoredNote(draft, newer)
        : { ...draft, note: newer ?? draft.note };
      const changed = edit(state, current, isForeign);
      if (typeof changed !== 'string') return changed;
      refused = current;
      throw new ChangedElsewhereError(changed);
    });
    // Who has gone on writing meanwhile is asked with the next attempt.
    if (refused) setDraft((opened) => (opened === draft ? refused : opened));
    return saved;
  }

  async function saveNote() {
    const note = draft && (await saveDraft(draft));
    if (!note) return;
    justSaved.current = draftOf(note, draft.wordRange);
    setDraft((now) => afterSaving(draft, note, now, null));
    setLeaving(false);
  }

  /** Back to the editor; when the note is being deleted, there is nothing to go back to. */
  function leaveDeleting() {
    if (deleting.current) closeEditor();
    else setNoteToDelete(null);
  }

  async function deleteNote() {
    if (!noteToDelete) return;
    deleting.current = noteToDelete;
    const success = 'Notiz und Markierung entfernt.';
    const deleted = await changeNote(
      noteToDelete,
      success,
      (state, { note, wordRange }, isForeign) =>
        isForeign
          ? 'Diese Notiz wurde inzwischen in einem anderen Fenster geändert. Sieh sie dir an, bevor du sie löschst.'
          : withoutNote(state, note, wordRange),
    );
    // On a slow disk the reader may be writing another note by now.
    if (deleting.current !== noteToDelete) return;
    deleting.current = null;
    if (deleted) closeEditor();
    else setNoteToDelete(null);
  }

  function toggleBookmark(bookmark: Bookmark) {
    const stored = bookmarkAt(store.state, bookmark.packId, bookmark.verseId);
    if (stored?.tags?.length) setBookmarkToRemove(stored);
    else switchBookmark(bookmark, stored !== undefined);
  }

  function removeBookmark() {
    if (!bookmarkToRemove) return;
    const { verseId } = bookmarkToRemove;
    setBookmarkToRemove(null);
    switchBookmark(bookmarkToRemove, true).then((isRemoved) => {
      // On a slow disk a second Enter has asked again.
      if (isRemoved) setBookmarkToRemove((asked) => (asked?.verseId === verseId ? null : asked));
    });
  }

  /** The reader means what the button showed; in another window it may be done already. */
  function switchBookmark(bookmark: Bookmark, wasSet: boolean) {
    const isSet = (state: PersonalData) =>
      bookmarkAt(state, bookmark.packId, bookmark.verseId) !== undefined;
    return change('Lesezeichen aktualisiert.', bookmark.verseId, (state) =>
      isSet(state) === wasSet ? withBookmarkToggled(state, bookmark) : state,
    );
  }

  function saveBookmarkTags(bookmark: Bookmark, tags: string[]) {
    return change('Schlagwörter gespeichert.', bookmark.verseId, (state) => {
      if (!bookmarkAt(state, bookmark.packId, bookmark.verseId)) {
        throw new ChangedElsewhereError('Dieses Lesezeichen gibt es nicht mehr.');
      }
      return withBookmarkTags(state, bookmark, tags);
    });
  }

  const actions = useStableActions({
    openListedNote,
    editVerseNote,
    write,
    openWordNote,
    chooseWord,
    leaveEditor,
    closeEditor,
    saveNote,
    leaveDeleting,
    deleteNote,
    toggleBookmark,
    removeBookmark,
    saveBookmarkTags,
  });
  return {
    ...actions,
    ...{ draft: noteToDelete ?? draft, noteToDelete, setNoteToDelete, leaving, setLeaving },
    ...{ bookmarkToRemove, setBookmarkToRemove },
  };
}

/** The editor's note as it is stored, on today's verse as the editor's own. */
function storedNote(data: Pick<PersonalData, 'notes'>, { note }: NoteDraft, pack: TextPack) {
  const stored = noteAt(data, note.packId, note.verseId);
  return stored && noteOnVerse(stored, verseOfEntry(pack, stored));
}

function isNewer(stored: PersonalNote, { note }: NoteDraft): boolean {
  return stored.updated !== note.updated;
}
