import { expect, test } from 'vitest';
import { makeVerse } from '../core/fixtures.ts';
import { comparisonRow, digestOfVerses, provideEditionRows } from '../review/edition-rows.ts';

test('an early writing stands only beside the verse as it was compared', () => {
  const verse = makeVerse({ parts: ['Siehe, der Herr kommt'] });
  const row = { marker: 'Henoch 1,9', name: '1. Henoch 1,9', boundTo: digestOfVerses([verse]) };
  provideEditionRows({ comparisons: [[verse.id, row]] });
  expect(comparisonRow({ ...verse, lxxParallels: [] })).toBe(row);
  expect(comparisonRow({ ...verse, parts: ['Siehe, der Herr kam'] })).toBeNull();
});
