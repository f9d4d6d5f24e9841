import { isPlainObject } from '../core/checks.ts';
import { demoTextPack } from '../core/demo-pack.ts';
import {
  isReaderFontSize,
  type ReaderFontSize,
  standardFontSize,
} from '../core/reader-settings.ts';
import { allVerses, formatVerseReference } from '../core/references.ts';
import {
  createNote,
  defaultPersonalData,
  maxNoteLength,
  type NoteColorId,
  noteColors,
  type PersonalData,
  personalEntryKey,
} from './personal-data.ts';
import { isTime, ownMember, parseJson } from './records.ts';

/** What the first edition of the app kept in the key-value store; it only knew the demo pack. */
export const legacyStateKey = 'nt-leseversuch:v1';

interface LegacyReaderState {
  version: 1;
  /** By verse id. */
  notes: Record<string, LegacyNote>;
  /** Verse ids. */
  bookmarks: string[];
  chapterIndex: number;
  size: ReaderFontSize;
}

interface LegacyNote {
  verseId: string;
  text: string;
  color: NoteColorId;
  updated: string;
}

const demoVerses = new Map(allVerses(demoTextPack).map((verse) => [verse.id, verse]));

/** Null when there are none, and when they can't be read: they stay where they are and lock nobody out. */
export function readLegacyState(text: string | null): PersonalData | null {
  try {
    return text === null ? null : migrateLegacyReaderState(text);
  } catch {
    return null;
  }
}

export function migrateLegacyReaderState(text: string): PersonalData {
  const legacy = parseLegacyReaderState(text);
  const data = { ...defaultPersonalData(), size: legacy.size };
  for (const { verseId, text, color, updated } of Object.values(legacy.notes)) {
    const verse = demoVerses.get(verseId);
    if (!verse) continue;
    const time = updated.length <= 50 && isTime(updated) ? updated : '';
    data.notes[personalEntryKey(demoTextPack.id, verseId)] = {
      ...createNote(demoTextPack, verse, text, color),
      updated: time,
    };
  }
  for (const verseId of legacy.bookmarks) {
    const verse = demoVerses.get(verseId);
    if (!verse) continue;
    data.bookmarks[personalEntryKey(demoTextPack.id, verseId)] = {
      packId: demoTextPack.id,
      verseId,
      reference: formatVerseReference(verse),
    };
  }
  const chapter = demoTextPack.chapters[legacy.chapterIndex];
  if (chapter) data.positions[demoTextPack.id] = { chapterId: chapter.id };
  return data;
}

/** Takes what it understands; only an unknown version is refused as a whole. */
function parseLegacyReaderState(text: string): LegacyReaderState {
  const refusal = 'Unbekanntes Speicherformat';
  const value = parseJson(text, refusal);
  if (!isPlainObject(value) || value.version !== 1) throw new Error(refusal);
  const { notes, bookmarks, chapterIndex, size } = value;
  const isChapter = Number.isInteger(chapterIndex) && demoTextPack.chapters[Number(chapterIndex)];
  return {
    version: 1,
    notes: readNotes(notes),
    bookmarks: Array.isArray(bookmarks)
      ? [...new Set(bookmarks)].filter((id) => demoVerses.has(id))
      : [],
    chapterIndex: isChapter ? Number(chapterIndex) : 0,
    size: isReaderFontSize(size) ? size : standardFontSize,
  };
}

function readNotes(value: unknown): Record<string, LegacyNote> {
  const notes: Record<string, LegacyNote> = {};
  if (!isPlainObject(value)) return notes;
  for (const verseId of demoVerses.keys()) {
    const note = ownMember(value, verseId);
    if (!isPlainObject(note) || typeof note.text !== 'string') continue;
    const color = noteColors.find(({ id }) => id === note.color)?.id;
    if (!color) continue;
    const updated = typeof note.updated === 'string' ? note.updated : '';
    notes[verseId] = { verseId, text: note.text.slice(0, maxNoteLength), color, updated };
  }
  return notes;
}
