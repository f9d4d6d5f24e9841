import { bookName } from '../../core/books.ts';
import { parsePlace } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { notedVerse, notedWord } from '../noted-words.ts';
import {
  type Bookmark,
  maxTagLength,
  maxTags,
  type NoteColorId,
  type PersonalData,
  type PersonalNote,
  personalEntryKey,
} from '../personal-data.ts';
import { ownMember } from '../records.ts';

export type ColorFilter = NoteColorId | 'all';

/** Verses of the pack that is read, by the key that their notes and bookmarks would have. */
export type VersesByEntry = ReadonlyMap<string, Verse>;

/**
 * The notes that match, the latest first; a marked word counts as much as the note itself, and a verse
 * with the words that it shows.
 */
export function filterNotes(
  notes: PersonalData['notes'],
  verses: VersesByEntry,
  search: string,
  color: ColorFilter,
): PersonalNote[] {
  const wanted = lowerCase(search);
  const isThere = parsePlace(search);
  return Object.entries(notes)
    .filter(
      ([key, note]) =>
        hasColor(note, color) &&
        (!wanted ||
          isThere?.(note.reference) ||
          lowerCase(noteWords(note, verses.get(key))).includes(wanted)),
    )
    .map(([, note]) => note)
    .sort((a, b) => (a.updated < b.updated ? 1 : a.updated > b.updated ? -1 : 0));
}

function hasColor({ color, wordNotes = [] }: PersonalNote, filter: ColorFilter): boolean {
  return filter === 'all' || [color, ...wordNotes.map((word) => word.color)].includes(filter);
}

function noteWords(note: PersonalNote, verse: Verse | undefined): string {
  const { text, reference, wordNotes = [] } = note;
  const words = wordNotes.map((word) => `${notedWord(note, word, verse)} ${word.text}`);
  return [text, words.join(' '), notedVerse(note, verse), reference].join(' ');
}

export interface BookmarkFilter {
  search: string;
  /** A book id; it hides bookmarks whose verse the pack doesn't have. */
  bookId: string | 'all';
  color: ColorFilter;
}

export function filterBookmarks(
  { bookmarks, notes }: PersonalData,
  verses: VersesByEntry,
  { search, bookId, color }: BookmarkFilter,
): Bookmark[] {
  const wanted = lowerCase(search.trim());
  // Tags are shown as "#Gebet" and typed either way.
  const holdsWanted = (reference: string, tags: readonly string[]) =>
    ['', '#'].some((sign) =>
      lowerCase([reference, ...tags.map((tag) => sign + tag)].join(' ')).includes(wanted),
    );
  return Object.entries(bookmarks)
    .filter(
      ([key, { reference, tags = [] }]) =>
        (bookId === 'all' || verses.get(key)?.bookId === bookId) &&
        (color === 'all' || ownMember(notes, key)?.color === color) &&
        holdsWanted(reference, tags),
    )
    .map(([, bookmark]) => bookmark);
}

/** The books with a bookmark in the pack, each with its name, in the order of the bookmarks. */
export function bookmarkedBooks(
  bookmarks: PersonalData['bookmarks'],
  verses: VersesByEntry,
): [id: string, name: string][] {
  const ids = Object.keys(bookmarks).flatMap((key) => verses.get(key)?.bookId ?? []);
  return [...new Set(ids)].map((id) => [id, bookName(id)]);
}

export function entryKeyOf({ packId, verseId }: { packId: string; verseId: string }): string {
  return personalEntryKey(packId, verseId);
}

/** Tags as typed, "Hoffnung, Gebet": a repeated one keeps its place and takes the later spelling. */
export function parseTags(input: string): string[] {
  const tags = typedTags(input).map((tag) => tag.slice(0, maxTagLength).trimEnd());
  const distinct = new Map(tags.filter(Boolean).map((tag) => [lowerCase(tag), tag]));
  return [...distinct.values()].slice(0, maxTags);
}

/** What `parseTags` has to shorten or leave out. */
export function excessTags(input: string): string[] {
  const kept = new Set(parseTags(input).map(lowerCase));
  return typedTags(input).filter((tag) => tag && !kept.has(lowerCase(tag)));
}

const typedTags = (input: string) => input.split(',').map((tag) => tag.trim());

/** Some keyboards and files write "ü" as two characters. */
function lowerCase(text: string): string {
  return text.normalize('NFC').toLocaleLowerCase('de');
}
