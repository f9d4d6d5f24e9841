import { expect, test } from 'vitest';
import { formatReferenceRange, groupReferenceRanges, referenceRangeKey } from './ranges.ts';

function group(...verses: [chapter: number, verse: number][]): string[] {
  const references = verses.map(([chapter, verse]) => ({ bookId: '3jn', chapter, verse }));
  return groupReferenceRanges(references).map(formatReferenceRange);
}

test('consecutive verses are one range, in the order given', () => {
  expect(group([1, 5], [1, 6], [1, 7], [1, 8])).toEqual(['3. Johannes 1,5–8']);
  expect(group([1, 8], [1, 7], [1, 6], [1, 5])).toHaveLength(4);
  expect(group([1, 5], [1, 5], [2, 6])).toEqual([
    '3. Johannes 1,5',
    '3. Johannes 1,5',
    '3. Johannes 2,6',
  ]);
});

test('the key of a range always names both ends', () => {
  const range = { bookId: 'heb', chapter: 10, startVerse: 38, endVerse: 38 };
  expect(referenceRangeKey(range)).toBe('heb.10.38-38');
});
