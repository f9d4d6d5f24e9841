import { expect, test } from 'vitest';
import { makeVerse } from '../core/fixtures.ts';
import { verseKey } from '../core/references.ts';
import type { Verse } from '../core/text-pack.ts';
import { digestOfVerses, provideEditionRows } from '../review/edition-rows.ts';
import { describeComparison, referenceCaption } from './captions.ts';
import { groupReferenceRanges } from './ranges.ts';

const origin = makeVerse();
const targets = [3, 4].map((number) => makeVerse({ bookId: 'mat', chapter: 3, number }));

function caption(targetVerses: Verse[], verse = origin): string | null {
  const references = targetVerses.map(({ bookId, chapter, number }) => ({
    bookId,
    chapter,
    verse: number,
  }));
  const [range] = groupReferenceRanges(references);
  const verses = new Map(targetVerses.map((target) => [verseKey(target), target]));
  return range ? referenceCaption(verse, range, verses) : null;
}

test('a caption belongs to one whole passage and to the words of both sides', () => {
  const row = {
    text: 'Ein theologischer Vergleich',
    boundTo: digestOfVerses([origin, ...targets]),
  };
  provideEditionRows({ captions: [['jhn-1-1 mat.3.3-4', row]], passages: [] });
  expect(caption(targets)).toBe('Ein inhaltlicher Vergleich');
  expect(caption(targets.slice(0, 1))).toBeNull();
  expect(caption(targets.with(1, makeVerse({ ...targets[1], parts: ['Anders'] })))).toBeNull();
  expect(caption(targets, makeVerse({ parts: ['Anders'] }))).toBeNull();
});

test('a comparison with an additional reading says where that reading is explained', () => {
  const prayer = makeVerse({ bookId: 'luk', chapter: 23, number: 34 });
  expect(describeComparison('Beide Male', [prayer])).toBe('Beide Male.');
  expect(describeComparison('Vergleich zur Zusatzlesart', [prayer])).toMatch(
    /Zielstelle Lukas 23,34/,
  );
  expect(describeComparison('Vergleich zur Zusatzlesart', targets)).toMatch(/Ausgangsstelle/);
});
