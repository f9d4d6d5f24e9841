import compilation from 'virtual:edition/compilation';
import { expect, test } from 'vitest';
import { makeVerse } from '../core/fixtures.ts';
import { comparisonRow, digestOfVerses, provideEditionRows } from '../review/edition-rows.ts';
import { isStudyTabDescriptor } from '../store/study-tab-check.ts';

test('an early writing stands only beside the verse as it was compared', () => {
  const verse = makeVerse({ parts: ['Siehe, der Herr kommt'] });
  const row = { marker: 'Henoch 1,9', name: '1. Henoch 1,9', boundTo: digestOfVerses([verse]) };
  provideEditionRows({ comparisons: [[verse.id, row]] });
  expect(comparisonRow({ ...verse, lxxParallels: [] })).toBe(row);
  expect(comparisonRow({ ...verse, parts: ['Siehe, der Herr kam'] })).toBeNull();
});

test('a study place can hold the letter of Barnabas wherever the edition compares it', () => {
  const verseIds = compilation.rows.comparisons
    .filter(([, { marker }]) => marker.startsWith('Barnabasbrief'))
    .map(([verseId]) => verseId);
  expect(verseIds).not.toEqual([]);
  const refused = verseIds.filter(
    (verseId) => !isStudyTabDescriptor({ type: 'barnabas', verseId }),
  );
  expect(refused).toEqual([]);
});
