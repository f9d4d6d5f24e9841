import { useState } from 'react';
import type { Verse } from '../../core/text-pack.ts';
import {
  type Bookmark,
  createNote,
  type NoteColorId,
  type PersonalData,
  type PersonalNote,
  personalEntryKey,
  type WordRange,
} from '../../store/personal-data.ts';
import {
  bookmarkAt,
  editedNote,
  noteAt,
  withBookmarkTags,
  withBookmarkToggled,
  withNote,
  withoutNote,
} from '../../store/personal-entries.ts';
import { useStableActions } from '../stable-actions.ts';
import type { ReaderBase } from '../use-reader-app.ts';

/** What the note editor holds before it is saved. */
export interface NoteDraft {
  note: PersonalNote;
  text: string;
  color: NoteColorId;
  /** The word that the draft is about; null for the whole verse. */
  wordRange: WordRange | null;
}

export type Notes = ReturnType<typeof useNotes>;

/** Notes, markings and bookmarks. Success is reported only once it is stored. */
export function useNotes({ store, save, place, show, announce }: ReaderBase) {
  const { pack } = place;
  const [draft, setDraft] = useState<NoteDraft | null>(null);
  const [deleting, setDeleting] = useState(false);

  async function change(edit: (state: PersonalData) => PersonalData, success: string) {
    const saved = await save(({ state }) => ({ state: edit(state) }));
    if (saved) announce(success);
    return saved;
  }

  function openNoteEditor(note: PersonalNote) {
    show({ versePopup: null });
    setDraft({ note, text: note.text, color: note.color, wordRange: null });
  }

  function editVerseNote(verse: Verse) {
    openNoteEditor(noteAt(store.state, pack.id, verse.id) ?? createNote(pack, verse, '', 'gold'));
  }

  function openWordNote(note: PersonalNote, { start, end }: WordRange) {
    const word = note.wordNotes?.find((other) => other.start === start && other.end === end);
    const { text, color } = word ?? { text: '', color: 'gold' as const };
    setDraft({ note, text, color, wordRange: { start, end } });
  }

  function closeEditor() {
    setDraft(null);
    setDeleting(false);
  }

  async function saveNote() {
    if (!draft) return;
    const note = editedNote(draft.note, draft);
    const success = 'Markierung und Notiz auf diesem Gerät gespeichert.';
    if (await change((state) => withNote(state, note), success)) closeEditor();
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
    closeEditor,
    saveNote,
    deleteNote,
    toggleBookmark,
    saveBookmarkTags,
  });
  return { ...actions, draft, setDraft, deleting, setDeleting };
}
