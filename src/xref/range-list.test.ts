import { expect, test } from 'vitest';
import { makeChapter, makePack, makeVerse } from '../core/fixtures.ts';
import { buildQ1RangeList, findAdjacentQ1Range, formatQ1RangeOption } from './range-list.ts';

const references = [5, 7, 8, 5, 10].map((verse) => ({ bookId: '2jn', chapter: 1, verse }));
const origin = makeVerse({ references });
const pack = makePack([makeChapter([5, 8].map((number) => makeVerse({ bookId: '2jn', number })))]);

test('the list says which passages the text pack has, whole or in part', () => {
  expect(buildQ1RangeList(origin, pack).map(formatQ1RangeOption)).toEqual([
    '2. Johannes 1,5',
    '2. Johannes 1,7–8 · unvollständig',
    '2. Johannes 1,5',
    '2. Johannes 1,10 · nicht verfügbar',
  ]);
});

test('the arrows pass a repeated passage and stop before those without a text', () => {
  const entries = buildQ1RangeList(origin, pack);
  const steps = entries.map((_, position) => findAdjacentQ1Range(entries, position, 1));
  expect(steps).toEqual([entries[1], entries[2], null, null]);
  expect(findAdjacentQ1Range(entries, 3, -1)).toBe(entries[2]);
  expect(findAdjacentQ1Range(entries, -1, 1)).toBeNull();
});
