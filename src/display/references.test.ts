import { expect, test, vi } from 'vitest';
import { makeVerse } from '../core/fixtures.ts';
import { recordBindings } from '../review/corrections.ts';
import type { VersePatch } from '../review/verse-patches.ts';
import { displayedReferences, displayedReferenceText } from './references.ts';

const patches = vi.hoisted((): VersePatch[] => [
  { at: 'cleared', references: { references: [], referenceText: '' } },
  { at: 'listed', references: { references: [{ bookId: 'mat', chapter: 5, verse: 3 }] } },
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
