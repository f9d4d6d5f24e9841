import { describe, expect, test } from 'vitest';
import { isStudyTabDescriptor } from '../../store/study-tab-check.ts';
import {
  mergeImportedStudies,
  parseStudyPlacesFile,
  type StudyPlace,
  serializeStudyPlaces,
} from './places-file.ts';

const range = {
  bookId: 'luk',
  chapter: 3,
  startVerse: 16,
  endVerse: 17,
  references: [
    { bookId: 'luk', chapter: 3, verse: 16 },
    { bookId: 'luk', chapter: 3, verse: 17 },
  ],
};
const search = { type: 'search', query: 'Licht', mode: 'classic', book: '' };

describe('a saved tab', () => {
  test.each([
    [{ type: 'text-question', verseId: 'john-1-1', noteId: '' }, true],
    [{ type: 'barnabas', verseId: 'acts-20-7' }, true],
    [{ type: 'barnabas', verseId: 'acts-20-8' }, false],
    [{ type: 'entry', kind: 'Textfrage', verseId: 'john-1-1' }, true],
    [{ type: 'entry', kind: 'H1', verseId: 'john-1-1' }, false],
    [{ type: 'b1', bookId: 'jhn', chapter: 2, verse: 15, imageId: null }, false],
    [{ ...search, query: 'x'.repeat(200) }, true],
    [{ ...search, query: 'x'.repeat(201) }, false],
    [{ ...search, query: 'a\u0007' }, false],
    [{ ...search, book: 'toString' }, false],
    [{ type: 'lxx', refs: [{ reference: 'Jes 40:3' }], index: 0 }, true],
    [{ type: 'lxx', refs: [{ reference: 'Jes 40:3' }], index: 1 }, false],
    [{ type: 'lxx', refs: [], index: 0 }, false],
    [{ type: 'q1', originId: 'mat-3-11', range }, true],
    [{ type: 'q1', originId: 'mat-3-11', range: { ...range, endVerse: 16 } }, false],
    [{ type: 'q1', originId: 'mat-3-11', range: { ...range, chapter: 4 } }, false],
    [{ type: 'constructor' }, false],
    [null, false],
  ])('%j: %s', (descriptor, valid) => {
    expect(isStudyTabDescriptor(descriptor)).toBe(valid);
  });
});

const place: StudyPlace = {
  id: 'a',
  name: 'Licht',
  updatedAt: '2026-12-31T10:00:00.000Z',
  packId: 'ebrin-john',
  revision: 74,
  position: { verseId: 'john-1-1', mode: 'studium' },
  tabs: [{ id: 'search:1', title: 'Schnellvergleich', descriptor: search as never, scroll: 12.5 }],
  active: 'search:1',
  pinned: null,
};
const file = (...places: object[]) => serializeStudyPlaces(places as StudyPlace[]);
const numbered = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ ...place, id: `${index}` }));

test('a backup comes back as it was written', () => {
  expect(parseStudyPlacesFile(file(place))).toEqual([place]);
  expect(parseStudyPlacesFile(file(...numbered(30)))).toHaveLength(30);
});

test.each([
  ['no JSON', '{', 'Keine unterstützte Studienplatz-Sicherung.'],
  ['31 places', file(...numbered(31)), 'Keine unterstützte Studienplatz-Sicherung.'],
  ['too long', ' '.repeat(2_000_001), 'Die Sicherung ist zu groß (höchstens 2 MB).'],
  ['one id twice', file(place, place), 'Die Sicherung enthält einen ungültigen Studienplatz.'],
  [
    'a blank name',
    file({ ...place, name: ' ' }),
    'Die Sicherung enthält einen ungültigen Studienplatz.',
  ],
  [
    'a tab without its scroll',
    file({ ...place, tabs: [{ ...place.tabs[0], scroll: undefined }] }),
    'Die Sicherung enthält einen ungültigen Studienreiter.',
  ],
  [
    'an unknown active tab',
    file({ ...place, active: 'x' }),
    'Die Reiterauswahl in der Sicherung ist ungültig.',
  ],
  [
    'no active member',
    file({ ...place, active: undefined }),
    'Die Reiterauswahl in der Sicherung ist ungültig.',
  ],
])('a backup with %s is refused', (_, text, message) => {
  expect(() => parseStudyPlacesFile(text)).toThrow(message);
});

test('reading a backup adds what is new, and a conflicting place once', () => {
  const changed = { ...place, name: 'L'.repeat(80) };
  const once = mergeImportedStudies([place], [place, changed]);
  expect(once.map(({ name }) => name)).toEqual(['Licht', `${'L'.repeat(65)} (Import)`]);
  expect(once[1]?.id).not.toBe(place.id);
  expect(mergeImportedStudies(once, [changed])).toEqual(once);
  expect(() => mergeImportedStudies(numbered(30), [place])).toThrow(
    'Maximal 30 Studienplätze. Bitte zuerst einen alten Platz entfernen.',
  );
});
