import { isPlainObject, isStableId, type JsonObject } from '../core/checks.ts';
import { formatVerseReference } from '../core/references.ts';
import { plainVerseText, type TextPack, type Verse } from '../core/text-pack.ts';
import { readDisplaySettings, type StoredDisplaySettings } from './display-settings.ts';
import {
  isTime,
  matching,
  oneOf,
  optional,
  recordReader,
  sha256Digest,
  text,
  wholeNumber,
} from './records.ts';

/** Everything a reader adds to the text. It outlives every change of the text pack. */
export interface PersonalData extends StoredDisplaySettings {
  version: 2;
  /** By `personalEntryKey`, as are the bookmarks. */
  notes: Record<string, PersonalNote>;
  bookmarks: Record<string, Bookmark>;
  /** The last place read in each text pack, by its id. */
  positions: Record<string, ReadingPosition>;
  /** The last page read in each PDF document, by its id. */
  documentPositions?: Record<string, DocumentPosition>;
}

/** A note or a marking on a verse; it keeps what it was written about. */
export interface PersonalNote {
  packId: string;
  verseId: string;
  /** Empty for a marking without words. */
  text: string;
  /** The verse when the note was made. */
  quote: string;
  reference: string;
  color: NoteColorId;
  /** Time of the last change; empty when it is not known. */
  updated: string;
  /** Marked words in an older form, kept beside `wordNotes` where a record has both. */
  words?: WordRange[];
  wordNotes?: WordNote[];
}

/** A piece of the note's `quote`, in UTF-16 code units. */
export interface WordRange {
  start: number;
  end: number;
}

export interface WordNote extends WordRange {
  text: string;
  color: NoteColorId;
  updated: string;
}

export interface Bookmark {
  packId: string;
  verseId: string;
  reference: string;
  /** One to eight words, none of them twice. */
  tags?: string[];
}

export interface ReadingPosition {
  chapterId: string;
  verseId?: string;
}

export interface DocumentPosition {
  /** SHA-256 of the document, since pages move when it changes. */
  revision: string;
  page: number;
}

/** New markings start with the first colour. */
export const noteColors = [
  { id: 'gold', label: 'Gold' },
  { id: 'green', label: 'Grün' },
  { id: 'blue', label: 'Blau' },
  { id: 'rose', label: 'Rosé' },
] as const;

export type NoteColorId = (typeof noteColors)[number]['id'];

export const maxNoteLength = 5000;
export const maxTags = 8;
export const maxTagLength = 30;

export function defaultPersonalData(): PersonalData {
  return {
    version: 2,
    notes: {},
    bookmarks: {},
    positions: {},
    ...readDisplaySettings({}),
  };
}

/** The same for tags that differ only in case: they are one. */
export function tagKey(tag: string): string {
  return tag.toLocaleLowerCase('de');
}

/** Names the entries of one verse in one text pack. */
export function personalEntryKey(packId: string, verseId: string): string {
  return `${packId}::${verseId}`;
}

export function createNote(
  pack: Pick<TextPack, 'id'>,
  verse: Verse,
  text: string,
  color: NoteColorId,
): PersonalNote {
  return {
    packId: pack.id,
    verseId: verse.id,
    text: text.trim(),
    quote: plainVerseText(verse),
    reference: formatVerseReference(verse),
    color,
    updated: new Date().toISOString(),
  };
}

/**
 * The one gate into the database and into backups. Returns a copy in the current form, or throws a
 * German sentence; only display settings are repaired, nothing that a reader has written.
 */
export function validatePersonalData(value: unknown): PersonalData {
  if (!isPlainObject(value) || value.version !== 2) {
    throw new Error('Unbekanntes Format für persönliche Daten.');
  }
  const { notes, bookmarks, positions, documentPositions } = value;
  if (!isPlainObject(notes) || !isPlainObject(bookmarks) || !isPlainObject(positions)) {
    throw new Error('Notizen, Lesezeichen oder Lesepositionen fehlen.');
  }
  if (size(notes) > maxEntries || size(bookmarks) > maxEntries) {
    throw new Error('Zu viele persönliche Einträge.');
  }
  return {
    version: 2,
    notes: mapEntries(notes, readNote),
    bookmarks: mapEntries(bookmarks, readBookmark),
    positions: readPositions(positions),
    ...(documentPositions !== undefined && {
      documentPositions: readDocumentPositions(documentPositions),
    }),
    ...readDisplaySettings(value),
  };
}

const maxEntries = 30000;
const maxPlaces = 1000;
const maxWordNotes = 1000;

/** Word notes need a time, and some markings come from a form that had none. */
const unknownTime = '1970-01-01T00:00:00.000Z';

const isColor = oneOf(noteColors.map((color) => color.id));

const readNoteMembers = recordReader<Omit<PersonalNote, 'words' | 'wordNotes'>>({
  packId: isStableId,
  verseId: isStableId,
  text: text(maxNoteLength),
  quote: text(20000),
  reference: text(300),
  color: isColor,
  updated: (value): value is string => value === '' || (text(50)(value) && isTime(value)),
});

const readWordRange = recordReader<WordRange>({ start: wholeNumber(0), end: wholeNumber(1) });

const readWordNote = recordReader<WordNote>({
  start: wholeNumber(0),
  end: wholeNumber(1),
  text: text(maxNoteLength),
  color: isColor,
  updated: isTime,
});

/**
 * Notes that have passed, with their keys. They are frozen and so stay valid: a commit among
 * thousands of notes examines only those that are new.
 */
const passedNotes = new WeakMap<object, string>();

function readNote(value: unknown, key: string): PersonalNote {
  if (passedNotes.get(value as object) === key) return value as PersonalNote;
  const refusal = 'Ungültige Notiz. Die vorhandenen Daten bleiben unverändert.';
  const note = examineNote(value, refusal);
  if (personalEntryKey(note.packId, note.verseId) !== key) throw new Error(refusal);
  const { words = [], wordNotes = [] } = note;
  for (const part of [note, words, wordNotes, ...words, ...wordNotes]) Object.freeze(part);
  passedNotes.set(note, key);
  return note;
}

function examineNote(value: unknown, refusal: string): PersonalNote {
  const note: PersonalNote = readNoteMembers(value, refusal);

  const { words, wordNotes } = value as JsonObject;
  const ranges =
    words === undefined
      ? []
      : readWords(words, note.quote, readWordRange, 'Ungültige Wortmarkierung.');
  if (wordNotes !== undefined) {
    if (ranges.length > 0) note.words = ranges;
    const refusal = 'Ungültige persönliche Wortnotiz.';
    note.wordNotes = readWords(wordNotes, note.quote, readWordNote, refusal);
  } else if (ranges.length > 0) {
    const { text, color, updated } = note;
    note.wordNotes = ranges.map((range) => ({
      ...range,
      text,
      color,
      updated: updated || unknownTime,
    }));
  }
  return note;
}

function readWords<T extends WordRange>(
  values: unknown,
  quote: string,
  read: (value: unknown, refusal: string) => T,
  refusal: string,
): T[] {
  if (!Array.isArray(values) || values.length > maxWordNotes) throw new Error(refusal);
  return values.map((value) => {
    const word = read(value, refusal);
    if (word.start >= word.end || word.end > quote.length) throw new Error(refusal);
    return word;
  });
}

const readBookmarkMembers = recordReader<Bookmark>({
  packId: isStableId,
  verseId: isStableId,
  reference: text(300),
  tags: optional(
    (value): value is string[] =>
      Array.isArray(value) && value.length <= maxTags && value.every(matching(/\S/)),
  ),
});

function readBookmark(value: unknown, key: string): Bookmark {
  const refusal = 'Ungültiges Lesezeichen.';
  const { tags = [], ...bookmark } = readBookmarkMembers(value, refusal);
  const trimmed = tags.map((tag) => tag.trim());
  const distinct = new Set(trimmed.map(tagKey));
  if (
    personalEntryKey(bookmark.packId, bookmark.verseId) !== key ||
    trimmed.some((tag) => tag.length > maxTagLength) ||
    distinct.size < trimmed.length
  ) {
    throw new Error(refusal);
  }
  return trimmed.length > 0 ? { ...bookmark, tags: trimmed } : bookmark;
}

const readPosition = recordReader<ReadingPosition>({
  chapterId: isStableId,
  verseId: optional(isStableId),
});

function readPositions(values: JsonObject): Record<string, ReadingPosition> {
  if (size(values) > maxPlaces) throw new Error('Zu viele gespeicherte Textausgaben.');
  const refusal = 'Ungültige Leseposition.';
  return mapEntries(values, (value, packId) => {
    if (!isStableId(packId)) throw new Error(refusal);
    return readPosition(value, refusal);
  });
}

const readDocumentPosition = recordReader<DocumentPosition>({
  revision: sha256Digest,
  page: wholeNumber(1, 10000),
});

function readDocumentPositions(values: unknown): Record<string, DocumentPosition> {
  if (!isPlainObject(values) || size(values) > maxPlaces) {
    throw new Error('Ungültige Dokument-Lesepositionen.');
  }
  const refusal = 'Ungültige Dokument-Leseposition.';
  return mapEntries(values, (value, documentId) => {
    if (!isStableId(documentId)) throw new Error(refusal);
    return readDocumentPosition(value, refusal);
  });
}

function size(map: object): number {
  return Object.keys(map).length;
}

/** `read` refuses every key that is no id or made of ids, so none can reach a prototype. */
function mapEntries<T>(
  map: JsonObject,
  read: (value: unknown, key: string) => T,
): Record<string, T> {
  const copy: Record<string, T> = {};
  for (const key of Object.keys(map)) copy[key] = read(map[key], key);
  return copy;
}
