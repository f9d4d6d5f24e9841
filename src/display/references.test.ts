import { expect, test, vi } from 'vitest';
import { makeVerse } from '../core/fixtures.ts';
import { configureNativeReader } from '../core/native-reader.ts';
import { recordBindings } from '../review/corrections.ts';
import type { VersePatch } from '../review/verse-patches.ts';
import { displayedReferences, displayedReferenceText } from './references.ts';

const patches = vi.hoisted((): VersePatch[] => [
  { at: 'cleared', references: { references: [], referenceText: '' } },
  { at: 'listed', references: { references: [{ bookId: 'mat', chapter: 5, verse: 3 }] } },
  {
    at: 'screen',
    screenReferences: {
      references: [
        { bookId: 'jhn', chapter: 1, verse: 1 },
        { bookId: 'jas', chapter: 1, verse: 27 },
      ],
      referenceText: 'Jak 1:27',
    },
  },
]);
vi.mock('../../edition/corrections/verses.ts', () => ({ versePatches: patches }));

const stored = [{ bookId: 'jhn', chapter: 1, verse: 1 }];

function shown(id: string, referenceText?: string) {
  const verse = makeVerse({ id, references: stored, referenceText });
  return [displayedReferences(verse).length, displayedReferenceText(verse)];
}

test('a verse without corrections shows its own references', () => {
  const verse = makeVerse({ references: stored });
  expect(displayedReferences(verse)).toBe(stored);
  expect(displayedReferenceText(verse)).toBeNull();
});

test('an empty list and an empty text are corrections too', () => {
  recordBindings(() => {
    expect(shown('cleared', 'Joh 1:1')).toEqual([0, '']);
    expect(shown('listed', 'Joh 1:1')).toEqual([1, 'Joh 1:1']);
  });
});

test("the app's own screens add references that the list lacks", () => {
  recordBindings(() => {
    expect(shown('screen', 'Joh 1:1')).toEqual([1, 'Joh 1:1']);
    configureNativeReader();
    expect(shown('screen', 'Joh 1:1')).toEqual([2, 'Joh 1:1; Jak 1:27']);
    expect(shown('screen')).toEqual([2, 'Jak 1:27']);
  });
});
