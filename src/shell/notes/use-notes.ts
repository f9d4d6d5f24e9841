import { useState } from 'react';
import type { Verse } from '../../core/text-pack.ts';
import {
  type Bookmark,
  createNote,
  type NoteColorId,
  type PersonalData,
  type PersonalNote,
  personalEntryKey,
  type WordNote,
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
    setDraft(draftOf(note, null));
  }

  function editVerseNote(verse: Verse) {
    openNoteEditor(noteAt(store.state, pack.id, verse.id) ?? createNote(pack, verse, '', 'gold'));
  }

  function openWordNote(note: PersonalNote, range: WordRange) {
    setDraft(draftOf(note, range));
  }

  /** Turns the open editor to one word, or back to the verse. Words just written go along. */
  function chooseWord(range: WordRange | null) {
    if (!draft) return;
    const stored = draftOf(draft.note, range);
    const isWritten = draft.text !== draftOf(draft.note, draft.wordRange).text;
    setDraft(isWritten && !stored.text ? { ...draft, wordRange: range } : stored);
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

  /** Colours the whole verse; the same colour again takes a marking without words away. */
  function markVerse(verse: Verse, color: NoteColorId) {
    return save(({ state }) => {
      const stored = noteAt(state, pack.id, verse.id);
      if (stored?.color === color && !stored.text && !stored.wordNotes?.length) {
        return { state: withoutNote(state, personalEntryKey(pack.id, verse.id)) };
      }
      const note = stored ?? createNote(pack, verse, '', color);
      return { state: withNote(state, editedNote(note, { ...draftOf(note, null), color })) };
    });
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
    closeEditor,
    saveNote,
    deleteNote,
    markVerse,
    toggleBookmark,
    saveBookmarkTags,
  });
  return { ...actions, draft, setDraft, deleting, setDeleting };
}

function draftOf(note: PersonalNote, wordRange: WordRange | null): NoteDraft {
  const stored = wordRange ? wordNoteAt(note, wordRange) : note;
  const { text, color } = stored ?? { text: '', color: 'gold' as const };
  const range = wordRange && { start: wordRange.start, end: wordRange.end };
  return { note, text, color, wordRange: range };
}

export function wordNoteAt(note: PersonalNote, { start, end }: WordRange): WordNote | undefined {
  return note.wordNotes?.find((word) => word.start === start && word.end === end);
}
