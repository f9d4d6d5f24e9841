import { allVerses } from '../core/references.ts';
import { rememberFor } from '../core/remember.ts';
import type { TextPack, Verse } from '../core/text-pack.ts';
import {
  type Bookmark,
  type DocumentPosition,
  maxTags,
  type NoteColorId,
  type PersonalData,
  type PersonalNote,
  personalEntryKey,
  type ReadingPosition,
  tagKey,
  validatePersonalData,
  type WordRange,
} from './personal-data.ts';
import { ownMember } from './records.ts';

/**
 * Finding and changing a reader's entries. A change returns new personal data in which everything
 * it doesn't touch is the same object as before, because searches remember what they know of it.
 *
 *     commit(({ state }) => ({ state: withNote(state, note) }))
 */

export function noteAt(
  data: Pick<PersonalData, 'notes'>,
  packId: string,
  verseId: string,
): PersonalNote | undefined {
  return ownMember(data.notes, personalEntryKey(packId, verseId));
}

export function bookmarkAt(
  data: PersonalData,
  packId: string,
  verseId: string,
): Bookmark | undefined {
  return ownMember(data.bookmarks, personalEntryKey(packId, verseId));
}

export function positionIn(data: PersonalData, packId: string): ReadingPosition | undefined {
  return ownMember(data.positions, packId);
}

export function documentPositionIn(
  data: PersonalData,
  documentId: string,
): DocumentPosition | undefined {
  return ownMember(data.documentPositions ?? {}, documentId);
}

/** The verses of a pack, by the key that their notes and bookmarks have. */
export const versesByEntryKey = rememberFor(
  (pack: TextPack): ReadonlyMap<string, Verse> =>
    new Map(allVerses(pack).map((verse) => [personalEntryKey(pack.id, verse.id), verse])),
);

/** The verse that a note or bookmark belongs to, if the pack has it. */
export function verseOfEntry(
  pack: TextPack,
  { packId, verseId }: Pick<PersonalNote, 'packId' | 'verseId'>,
): Verse | undefined {
  return versesByEntryKey(pack).get(personalEntryKey(packId, verseId));
}

/** What the note editor holds: words and colour for the whole verse or for a piece of it. */
export interface NoteEdit {
  text: string;
  color: NoteColorId;
  wordRange: WordRange | null;
}

/** The note with the edit in it; an edit of a word leaves the note's own text and colour alone. */
export function editedNote(note: PersonalNote, edit: NoteEdit, now = timestamp()): PersonalNote {
  const { wordRange, color } = edit;
  const text = edit.text.trim();
  if (!wordRange) return { ...note, text, color, updated: now };
  const { start, end } = wordRange;
  const others = withoutWord(note, wordRange);
  return {
    ...note,
    updated: now,
    wordNotes: [...others, { start, end, text, color, updated: now }],
  };
}

export function withNote(data: PersonalData, note: PersonalNote): PersonalData {
  const key = personalEntryKey(note.packId, note.verseId);
  return { ...data, notes: { ...data.notes, [key]: note } };
}

/**
 * Without a range the whole note goes; with one, the note stays as long as it says anything. The range
 * belongs to the note as it is handed in, whose wording may be newer than the stored one's.
 */
export function withoutNote(
  data: PersonalData,
  note: PersonalNote,
  wordRange: WordRange | null = null,
  now = timestamp(),
): PersonalData {
  const key = personalEntryKey(note.packId, note.verseId);
  if (wordRange && ownMember(data.notes, key)) {
    const wordNotes = withoutWord(note, wordRange);
    if (wordNotes.length > 0 || note.text.trim()) {
      // Older records name the same markings in `words` too, and would bring the last one back.
      const { wordNotes: _, words: __, ...rest } = note;
      const remaining = { ...rest, updated: now, ...(wordNotes.length > 0 && { wordNotes }) };
      return { ...data, notes: { ...data.notes, [key]: remaining } };
    }
  }
  return { ...data, notes: without(data.notes, key) };
}

export function withBookmarkToggled(data: PersonalData, bookmark: Bookmark): PersonalData {
  const { packId, verseId, reference } = bookmark;
  const key = personalEntryKey(packId, verseId);
  const bookmarks = ownMember(data.bookmarks, key)
    ? without(data.bookmarks, key)
    : { ...data.bookmarks, [key]: { packId, verseId, reference } };
  return { ...data, bookmarks };
}

/**
 * The tags written for a bookmark as the reader saw it, with those that another window has added since,
 * as far as there is room. A bookmark that has gone meanwhile stays gone.
 */
export function withBookmarkTags(
  data: PersonalData,
  bookmark: Bookmark,
  written: string[],
): PersonalData {
  const key = personalEntryKey(bookmark.packId, bookmark.verseId);
  const stored = ownMember(data.bookmarks, key);
  if (!stored) return data;
  const { tags: now = [], ...untagged } = stored;
  const known = new Set([...written, ...(bookmark.tags ?? [])].map(tagKey));
  const added = now.filter((tag) => !known.has(tagKey(tag)));
  const tags = [...written, ...added].slice(0, maxTags);
  const changed = tags.length > 0 ? { ...untagged, tags } : untagged;
  return { ...data, bookmarks: { ...data.bookmarks, [key]: changed } };
}

export function withPosition(
  data: PersonalData,
  packId: string,
  position: ReadingPosition,
): PersonalData {
  return { ...data, positions: { ...data.positions, [packId]: position } };
}

export function withDocumentPosition(
  data: PersonalData,
  documentId: string,
  position: DocumentPosition,
): PersonalData {
  return { ...data, documentPositions: { ...data.documentPositions, [documentId]: position } };
}

/** Adds what the device lacks. It never changes or removes what is there. */
export function mergePersonalBackup(device: PersonalData, backup: PersonalData): PersonalData {
  const documentPositions = { ...backup.documentPositions, ...device.documentPositions };
  return validatePersonalData({
    ...device,
    notes: { ...backup.notes, ...device.notes },
    bookmarks: { ...backup.bookmarks, ...device.bookmarks },
    positions: { ...backup.positions, ...device.positions },
    ...(Object.keys(documentPositions).length > 0 && { documentPositions }),
  });
}

function withoutWord(note: PersonalNote, { start, end }: WordRange) {
  return (note.wordNotes ?? []).filter((word) => word.start !== start || word.end !== end);
}

function without<T>(map: Record<string, T>, key: string): Record<string, T> {
  const { [key]: _, ...rest } = map;
  return rest;
}

function timestamp(): string {
  return new Date().toISOString();
}
