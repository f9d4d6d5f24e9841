import { expect, test } from 'vitest';
import { defaultPersonalData, personalEntryKey, validatePersonalData } from './personal-data.ts';
import {
  bookmarkAt,
  editedNote,
  noteAt,
  positionIn,
  withBookmarkTags,
  withBookmarkToggled,
  withNote,
  withoutNote,
} from './personal-entries.ts';
import { dataWithNotes, testNote } from './test-data.ts';

const now = '2026-06-01T00:00:00.000Z';
const range = { start: 0, end: 4 };
const other = { start: 5, end: 9 };

test('a change keeps every object that it does not touch', () => {
  const untouched = testNote({ verseId: 'other' });
  const data = dataWithNotes(untouched, testNote());
  const changed = withNote(data, testNote({ text: 'Neu' }));
  expect(noteAt(changed, 'nt-demo', 'demo-jhn-1-3')?.text).toBe('Neu');
  expect(noteAt(changed, 'nt-demo', 'other')).toBe(untouched);
  expect(changed.bookmarks).toBe(data.bookmarks);
  expect(noteAt(data, 'nt-demo', 'demo-jhn-1-3')?.text).toBe('Ein Gedanke');
});

test('a note on a word replaces the earlier one and leaves the rest of the note', () => {
  const edit = (text: string, wordRange = range) => ({ text, color: 'blue', wordRange }) as const;
  let note = testNote();
  for (const step of [edit('eins'), edit('zwei', other), edit(' drei ')]) {
    note = editedNote(note, step, now);
  }
  expect(note).toEqual({
    ...testNote({ updated: now }),
    wordNotes: [
      { ...other, text: 'zwei', color: 'blue', updated: now },
      { ...range, text: 'drei', color: 'blue', updated: now },
    ],
  });
});

test.each([
  ['the whole note', 'Ein Gedanke', null, false],
  ['the last word of a note with text', 'Ein Gedanke', range, true],
  ['the last word of a note without text', '', range, false],
])('deleting %s', (_, text, wordRange, stays) => {
  const word = { ...range, text: '', color: 'gold', updated: now } as const;
  const note = testNote({ text, words: [range], wordNotes: [word] });
  const expected = stays ? dataWithNotes(testNote({ text, updated: now })) : defaultPersonalData();
  expect(withoutNote(dataWithNotes(note), note, wordRange, now)).toEqual(expected);
});

test('a bookmark toggled twice is gone, and its tags with it', () => {
  const bookmark = { packId: 'nt-demo', verseId: 'a', reference: 'Johannes 1,1' };
  const key = personalEntryKey('nt-demo', 'a');
  const set = withBookmarkToggled(defaultPersonalData(), bookmark);
  const tagged = withBookmarkTags(set, bookmark, ['Hoffnung']);
  expect(tagged.bookmarks[key]).toEqual({ ...bookmark, tags: ['Hoffnung'] });
  expect(withBookmarkTags(tagged, { ...bookmark, tags: ['Hoffnung'] }, [])).toEqual(set);
  const removed = withBookmarkToggled(tagged, bookmark);
  expect(removed.bookmarks).toEqual({});
  expect(withBookmarkTags(removed, bookmark, ['Hoffnung'])).toBe(removed);
});

test.each([
  ['both stay', 'Gebet', 'Trost', 'Gebet Trost'],
  ['in another case they are one', 'gebet Hoffnung', 'Gebet Trost', 'gebet Hoffnung Trost'],
  ['the latest ones win the room', 'a b c d e f g', 'A h i', 'a b c d e f g h'],
])('tags from two windows: %s', (_, written, stored, expected) => {
  const bookmark = { packId: 'nt-demo', verseId: 'a', reference: 'Johannes 1,1' };
  const set = withBookmarkToggled(defaultPersonalData(), bookmark);
  const tagged = withBookmarkTags(set, bookmark, stored.split(' '));
  const joined = validatePersonalData(withBookmarkTags(tagged, bookmark, written.split(' ')));
  expect(bookmarkAt(joined, 'nt-demo', 'a')?.tags).toEqual(expected.split(' '));
});

test('an id that every object knows is no entry', () => {
  expect(positionIn(defaultPersonalData(), 'toString')).toBeUndefined();
});
