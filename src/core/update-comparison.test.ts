import { expect, test } from 'vitest';
import { makeChapter, makePack, makeVerse } from './fixtures.ts';
import type { StudyNote, TextPack, Verse } from './text-pack.ts';
import { compareTextPackUpdate } from './update-comparison.ts';

const part = { id: 'part-1', text: 'Wort', alternative: 'Rede' };
const note: StudyNote = { id: 'note-1', kind: 'SN2', text: 'Notiz' };

const current = edition(74, [
  makeVerse({ bookId: 'mat', chapter: 5, number: 1, parts: [part], studies: [note] }),
  makeVerse({ bookId: 'mat', chapter: 5, number: 2 }),
  makeVerse({ bookId: 'mat', chapter: 5, number: 3 }),
]);

function edition(revision: number, verses: Verse[], chapterId = 'mat-5'): TextPack {
  return makePack([makeChapter(verses, { id: chapterId })], { id: 'edition', revision });
}

function verse(number: number, members: Partial<Verse> = {}): Verse {
  return makeVerse({ bookId: 'mat', chapter: 5, number, ...members });
}

test('counts the verses that keep their ids', () => {
  const update = edition(75, [verse(1), verse(3), verse(4), verse(5)]);
  expect(compareTextPackUpdate(current, update)).toEqual({
    retained: 2,
    removed: 1,
    sameEdition: true,
  });
});

test('lets another edition use any ids', () => {
  const other = { ...edition(1, [verse(9, { id: 'mat-5-3' })]), id: 'other' };
  expect(compareTextPackUpdate(current, other)).toEqual({
    retained: 0,
    removed: 0,
    sameEdition: false,
  });
});

const moved = 'Eine stabile Alternative oder Studiennotiz wurde einem anderen Vers zugeordnet.';
test.each([
  [
    'the same revision',
    current,
    'Ein Update benötigt eine höhere Revision. Für die vorige Version bitte „Zurückwechseln“ verwenden.',
  ],
  [
    'a chapter id at another chapter',
    edition(75, [verse(3, { chapter: 6 })]),
    'Eine stabile Kapitel-ID wurde einer anderen Stelle zugeordnet.',
  ],
  ['a part at another verse', edition(75, [verse(2, { parts: [part] })]), moved],
  ['a note at another verse', edition(75, [verse(2, { studies: [note] })]), moved],
  [
    'a verse in another chapter',
    edition(75, [verse(3, { id: 'mat-5-3', chapter: 6 })], 'mat-6'),
    'Die stabile Vers-ID mat-5-3 wurde einer anderen Stelle zugeordnet. Explizite Migration erforderlich.',
  ],
])('refuses %s', (_, candidate, message) => {
  expect(() => compareTextPackUpdate(current, candidate)).toThrow(new Error(message));
});
