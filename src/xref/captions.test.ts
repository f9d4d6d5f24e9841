import { expect, test } from 'vitest';
import { makeChapter, makePack, makeVerse } from '../core/fixtures.ts';
import type { StudyNote, Verse } from '../core/text-pack.ts';
import { digestOfVerses, provideEditionRows } from '../review/edition-rows.ts';
import { describeComparison, referenceCaption, referenceLine } from './captions.ts';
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
  return range ? referenceCaption(verse, range, makePack([makeChapter(targetVerses)])) : null;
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

test('one line names all passages in full, with what the edition says of them', () => {
  const references = [2, 3, 4].map((verse) => ({
    bookId: 'mat',
    chapter: verse === 2 ? 1 : 3,
    verse,
  }));
  const verse = makeVerse({ references });
  const boundTo = digestOfVerses([verse, ...targets]);
  provideEditionRows({ captions: [['jhn-1-1 mat.3.3-4', { text: 'Dort kürzer', boundTo }]] });
  const pack = makePack([makeChapter(targets)]);
  expect(referenceLine(verse, pack)).toBe('Matthäus 1,2; Matthäus 3,3–4 (Dort kürzer)');
  expect(referenceLine({ ...verse, referenceText: 'Mt 1:2; 3:3f' }, pack)).toBe('Mt 1:2; 3:3f');
});

test('an empty caption is none', () => {
  const row = { text: '', boundTo: digestOfVerses([origin, ...targets]) };
  provideEditionRows({ captions: [['jhn-1-1 mat.3.3-4', row]], passages: [] });
  expect(caption(targets)).toBeNull();
});

test('a comparison with an additional reading says where that reading is explained', () => {
  const note = (text: string): StudyNote => ({ id: 'note', kind: 'SN1', text });
  const explained = makeVerse({ studies: [note('Im Codex Bezae steht mehr.')] });
  const place = { bookId: 'luk', chapter: 23, number: 34 };
  const prayer = makeVerse({ ...place, studies: [note('„Vater, vergib ihnen“ fehlt.')] });
  const additional = 'Vergleich zur Zusatzlesart';
  expect(describeComparison('Beide Male', explained, [prayer])).toBe('Beide Male.');
  expect(describeComparison('Und dann …', explained, [prayer])).toBe('Und dann …');
  expect(describeComparison(additional, explained, [prayer])).toMatch(/Zielstelle Lukas 23,34/);
  expect(describeComparison(additional, explained, targets)).toMatch(/Ausgangsstelle/);
  expect(describeComparison(additional, origin, [makeVerse(place)])).toBe(`${additional}.`);
});
