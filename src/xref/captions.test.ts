import { expect, test, vi } from 'vitest';
import { makeVerse } from '../core/fixtures.ts';
import { verseKey } from '../core/references.ts';
import type { Verse } from '../core/text-pack.ts';
import { recordBindings } from '../review/corrections.ts';
import { referenceCaption } from './captions.ts';
import { groupReferenceRanges } from './ranges.ts';

vi.mock('../../edition/corrections/captions.ts', () => ({
  captions: [{ at: 'jhn-1-1', range: 'mat.3.3-4', text: 'Ein theologischer Vergleich' }],
}));

const targets = [3, 4].map((number) => makeVerse({ bookId: 'mat', chapter: 3, number }));
const verses = new Map(targets.map((verse) => [verseKey(verse), verse]));

function caption(targetVerses: Verse[]): string | null {
  const references = targetVerses.map(({ bookId, chapter, number }) => ({
    bookId,
    chapter,
    verse: number,
  }));
  const [range] = groupReferenceRanges(references);
  return range ? referenceCaption(makeVerse(), range, verses) : null;
}

test('a caption belongs to one whole passage', () => {
  recordBindings(() => {
    expect(caption(targets)).toBe('Ein inhaltlicher Vergleich');
    expect(caption(targets.slice(0, 1))).toBeNull();
  });
  expect(caption(targets)).toBeNull();
});
