import { useEffect, useEffectEvent, useState } from 'react';
import type { Verse } from '../../core/text-pack.ts';
import {
  type Bookmark,
  createNote,
  type PersonalData,
  type PersonalNote,
  personalEntryKey,
  type WordRange,
} from '../../store/personal-data.ts';
import {
  bookmarkAt,
  editedNote,
  noteAt,
  versesByEntryKey,
  withBookmarkTags,
  withBookmarkToggled,
  withNote,
  withoutNote,
} from '../../store/personal-entries.ts';
import { useStableActions } from '../stable-actions.ts';
import type { ReaderBase } from '../use-reader-app.ts';
import { findKeptDraft, forgetDraft, keepDraft, writeDraftNow } from './kept-draft.ts';
import { draftOf, excessLength, hasUnsavedWords, type NoteDraft } from './note-draft.ts';
import { withCurrentQuote } from './quoted-words.ts';

export type Notes = ReturnType<typeof useNotes>;

/** Notes, markings and bookmarks. Success is reported only once it is stored. */
export function useNotes({ store, save, place, show, announce }: ReaderBase) {
  const { pack } = place;
  const [draft, setDraft] = useState<NoteDraft | null>(null);
  const [deleting, setDeleting] = useState(false);
  const [leaving, setLeaving] = useState(false);

  const writeOn = useEffectEvent(async () => {
    const kept = await findKeptDraft(store.state);
    if (kept) setDraft((opened) => opened ?? kept);
  });
  useEffect(() => {
    if (store.ready) writeOn();
  }, [store.ready]);
  useEffect(() => {
    if (!draft || !hasUnsavedWords(draft)) return;
    keepDraft(draft);
    return forgetDraft;
  }, [draft]);
  useEffect(() => {
    document.addEventListener('visibilitychange', writeDraftNow);
    return () => document.removeEventListener('visibilitychange', writeDraftNow);
  }, []);

  async function change(edit: (state: PersonalData) => PersonalData, success: string) {
    const saved = await save(({ state }) => ({ state: edit(state) }));
    if (saved) announce(success);
    return saved;
  }

  function openNoteEditor(note: PersonalNote) {
    const verse = versesByEntryKey(pack).get(personalEntryKey(note.packId, note.verseId));
    show({ versePopup: null });
    setDraft(draftOf(withCurrentQuote(note, verse), null));
  }

  function editVerseNote(verse: Verse) {
    openNoteEditor(noteAt(store.state, pack.id, verse.id) ?? createNote(pack, verse, '', 'gold'));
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
      if (note) setDraft(draftOf(note, range));
    }
  }

  /** The reader wants to go; what was written goes only when the reader says so. */
  function leaveEditor() {
    if (draft && hasUnsavedWords(draft)) setLeaving(true);
    else closeEditor();
  }

  function closeEditor() {
    setDraft(null);
    setDeleting(false);
    setLeaving(false);
  }

  async function saveDraft(draft: NoteDraft): Promise<PersonalNote | null> {
    if (excessLength(draft) > 0) return null;
    const note = editedNote(draft.note, draft);
    const success = 'Markierung und Notiz auf diesem Gerät gespeichert.';
    return (await change((state) => withNote(state, note), success)) ? note : null;
  }

  async function saveNote() {
    if (draft && (await saveDraft(draft))) closeEditor();
  }

  async function deleteNote() {
    if (!draft) return;
    const key = personalEntryKey(draft.note.packId, draft.note.verseId);
    const success = 'Notiz und Markierung entfernt.';
    if (await change((state) => withoutNote(state, key, draft.wordRange), success)) closeEditor();
  }

  function toggleBookmark(bookmark: Bookmark) {
    return change((state) => withBookmarkToggled(state, bookmark), 'Lesezeichen aktualisiert.');
  }

  function saveBookmarkTags(bookmark: Bookmark, tags: string[]) {
    return change((state) => {
      if (!bookmarkAt(state, bookmark.packId, bookmark.verseId)) {
        throw new Error('Dieses Lesezeichen gibt es nicht mehr.');
      }
      return withBookmarkTags(state, bookmark, tags);
    }, 'Schlagwörter gespeichert.');
  }

  const actions = useStableActions({
    openNoteEditor,
    editVerseNote,
    openWordNote,
    chooseWord,
    leaveEditor,
    closeEditor,
    saveNote,
    deleteNote,
    toggleBookmark,
    saveBookmarkTags,
  });
  return { ...actions, draft, setDraft, deleting, setDeleting, leaving, setLeaving };
}
