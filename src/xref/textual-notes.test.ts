import { expect, test } from 'vitest';
import { makeChapter, makeVerse } from '../core/fixtures.ts';
import type { StudyNote } from '../core/text-pack.ts';
import { positionMarkers } from '../display/omitted-verses.ts';
import { textualNotesForVerse } from './textual-notes.ts';
import { splitVerseCitations } from './verse-citations.ts';

const angel: StudyNote = {
  id: 'john-5-3-sn1-1',
  kind: 'SN1',
  text: 'Andere haben folgende Engelerklärung: „Ein Engel kam herab.“',
};

test('a position without main text is explained, by the note of the verse before if need be', () => {
  const at = { bookId: 'jhn', chapter: 5 };
  const verses = [
    makeVerse({ ...at, id: 'john-5-3', number: 3, studies: [angel] }),
    makeVerse({ ...at, id: 'john-5-4', number: 4, parts: [positionMarkers.john] }),
  ];
  const notes = verses.map((verse) => textualNotesForVerse(verse, [makeChapter(verses)]));
  expect(notes).toEqual([[], [angel]]);
});

test('below the words of a verse stand its Septuagint passages, those cited in brackets first', () => {
  const lxxParallels = ['Jes 53:4', 'Ps 8:3'].map((reference) => {
    return { id: reference, reference, kind: 'citation' as const, german: 'Er' };
  });
  const parts = ['Er sagte [LXX: Jes 53:4] , dann [LXX: Jes 53:4] nichts. (LXX: Ps 2:1; Ps 3)'];
  expect(splitVerseCitations(makeVerse({ parts, lxxParallels }))).toEqual({
    text: 'Er sagte, dann nichts. (LXX: Ps 2:1; Ps 3)',
    references: ['Jes 53:4', 'Ps 2:1', 'Ps 8:3'],
  });
  const plain = makeVerse({ parts: [' Nur Text '] });
  expect(splitVerseCitations(plain)).toEqual({ text: ' Nur Text ', references: [] });
});
