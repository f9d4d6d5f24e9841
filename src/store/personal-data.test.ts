import { describe, expect, test } from 'vitest';
import { migrateLegacyReaderState } from './legacy-state.ts';
import { defaultPersonalData, validatePersonalData } from './personal-data.ts';
import { dataWithNotes, testNote } from './test-data.ts';

const key = 'nt-demo::demo-jhn-1-3';
const bookmark = { packId: 'nt-demo', verseId: 'demo-jhn-1-3', reference: 'Johannes 1,3' };
const digest = 'a1'.repeat(32);
const invalidNote = 'Ungültige Notiz. Die vorhandenen Daten bleiben unverändert.';
const invalidWord = 'Ungültige persönliche Wortnotiz.';
const word = { start: 0, end: 4, text: '', color: 'blue', updated: '2026-05-01T08:00:00.000Z' };
const tooMany = Object.fromEntries(Array.from({ length: 30001 }, (_, index) => [index, null]));
const note = (changes: object) => ({ notes: { [key]: { ...testNote(), ...changes } } });
const tags = (...tags: unknown[]) => ({ bookmarks: { [key]: { ...bookmark, tags } } });

test.each([
  [{ version: 1 }, 'Unbekanntes Format für persönliche Daten.'],
  [{ positions: undefined }, 'Notizen, Lesezeichen oder Lesepositionen fehlen.'],
  [{ notes: [] }, 'Notizen, Lesezeichen oder Lesepositionen fehlen.'],
  [{ notes: tooMany }, 'Zu viele persönliche Einträge.'],
  [note({ verseId: 'demo-jhn-1-4' }), invalidNote],
  [note({ text: 'x'.repeat(5001) }), invalidNote],
  [note({ color: 'red' }), invalidNote],
  [note({ updated: 'gestern' }), invalidNote],
  [note({ words: [{ start: 4, end: 4 }] }), 'Ungültige Wortmarkierung.'],
  [note({ wordNotes: [{ ...word, end: 999 }] }), invalidWord],
  [note({ wordNotes: [{ ...word, updated: '' }] }), invalidWord],
  [tags('Hoffnung', ' hoffnung '), 'Ungültiges Lesezeichen.'],
  [tags(' '), 'Ungültiges Lesezeichen.'],
  [tags('x'.repeat(31)), 'Ungültiges Lesezeichen.'],
  [{ positions: { constructor: { chapterId: 'a' } } }, 'Ungültige Leseposition.'],
  [{ positions: { 'nt-demo': { chapterId: '' } } }, 'Ungültige Leseposition.'],
  [{ documentPositions: [] }, 'Ungültige Dokument-Lesepositionen.'],
  [
    { documentPositions: { henoch: { revision: digest.toUpperCase(), page: 1 } } },
    'Ungültige Dokument-Leseposition.',
  ],
  [
    { documentPositions: { henoch: { revision: digest, page: 0 } } },
    'Ungültige Dokument-Leseposition.',
  ],
])('refuses damaged data as a whole: %j', (damage, message) => {
  expect(() => validatePersonalData({ ...defaultPersonalData(), ...damage })).toThrow(
    new Error(message),
  );
});

test('returns what it was given, without what the format does not know', () => {
  const data = {
    ...dataWithNotes(testNote({ wordNotes: [{ ...word, color: 'blue' }] }), {
      ...testNote({ verseId: 'demo-jhn-1-4', updated: '' }),
    }),
    bookmarks: { [key]: { ...bookmark, tags: ['Hoffnung'] } },
    positions: { toString: { chapterId: 'demo-jhn-1' } },
    documentPositions: { henoch: { revision: digest, page: 12 } },
    font: 'sans',
    theme: 'night',
  };
  expect(validatePersonalData({ ...data, extra: 1 })).toEqual(data);
});

test('repairs display settings and tags only', () => {
  const damaged = { ...defaultPersonalData(), size: 13, lineHeight: 2, font: 'x', theme: 1 };
  expect(validatePersonalData(damaged)).toEqual(defaultPersonalData());
  expect(validatePersonalData({ ...damaged, size: '24' }).size).toBe(24);

  const tagged = validatePersonalData({ ...damaged, ...tags(' Hoffnung ') });
  expect(tagged.bookmarks[key]?.tags).toEqual(['Hoffnung']);
  expect(validatePersonalData({ ...damaged, ...tags() }).bookmarks[key]).toEqual(bookmark);
});

test('marked words of the older form become word notes that every later check accepts', () => {
  const old = testNote({ updated: '', words: [{ start: 0, end: 4 }] });
  const read = validatePersonalData(dataWithNotes(old));
  expect(read.notes[key]).toEqual({
    ...testNote({ updated: '' }),
    wordNotes: [
      {
        start: 0,
        end: 4,
        text: 'Ein Gedanke',
        color: 'gold',
        updated: '1970-01-01T00:00:00.000Z',
      },
    ],
  });
  expect(validatePersonalData(read)).toEqual(read);
});

describe('data of the first edition', () => {
  const legacyNote = { text: 'Alt', color: 'green', updated: '2025-01-01T00:00:00.000Z' };
  const migrate = (state: object) => migrateLegacyReaderState(JSON.stringify(state));

  test('become entries of the demo pack', () => {
    const data = migrate({
      version: 1,
      notes: { 'demo-jhn-1-3': legacyNote, 'jhn-3-16': legacyNote, toString: legacyNote },
      bookmarks: ['demo-jhn-2-1', 'demo-jhn-2-1', 'fremd'],
      chapterIndex: 1,
      size: 24,
    });
    expect(Object.keys(data.notes)).toEqual([key]);
    expect(data.notes[key]).toMatchObject({ ...legacyNote, reference: 'Johannes 1,3' });
    expect(data.notes[key]?.quote).toContain('Vers 3');
    expect(data.bookmarks).toEqual({
      'nt-demo::demo-jhn-2-1': {
        packId: 'nt-demo',
        verseId: 'demo-jhn-2-1',
        reference: 'Johannes 2,1',
      },
    });
    expect(data.positions).toEqual({ 'nt-demo': { chapterId: 'demo-jhn-2' } });
    expect(data.size).toBe(24);
    expect(validatePersonalData(data)).toEqual(data);
  });

  test('are taken as far as they make sense, in a known version only', () => {
    expect(migrate({ version: 1, chapterIndex: 5, size: 13, notes: [] })).toEqual({
      ...defaultPersonalData(),
      positions: { 'nt-demo': { chapterId: 'demo-jhn-1' } },
    });
    for (const text of ['{"version":2}', 'null', '{']) {
      expect(() => migrateLegacyReaderState(text)).toThrow('Unbekanntes Speicherformat');
    }
  });
});
