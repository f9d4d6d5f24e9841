import { expect, test } from 'vitest';
import { demoTextPack } from '../../core/demo-pack.ts';
import type { TextPack, Verse } from '../../core/text-pack.ts';
import { buildPlausibilityReport } from './plausibility-report.ts';

const verse = (number: number, changes: Partial<Verse> = {}): Verse => ({
  id: `v${number}`,
  bookId: 'jud',
  chapter: 1,
  number,
  section: 's',
  parts: ['Text'],
  studies: [],
  references: [],
  ...changes,
});

function reportOn(verses: Verse[], chapter = 1) {
  const pack: TextPack = {
    ...demoTextPack,
    chapters: [{ id: 'c', bookId: 'jud', number: chapter, sections: [], verses }],
  };
  return buildPlausibilityReport(pack);
}

const issuesOf = (verses: Verse[]) =>
  reportOn(verses).issues.map(({ reference, message }) => `${reference}: ${message}`);

test('the demo lacks 19 chapters of John and 26 books', () => {
  const report = buildPlausibilityReport(demoTextPack);
  expect(report).toMatchObject({ books: 1, chapters: 2, verses: 17, issueCount: 19 });
  expect(report.absentBooks).toHaveLength(26);
  expect(report.issues[0]).toEqual({
    code: 'chapter-gap',
    reference: 'Johannes 3',
    message: 'Kapitel nicht enthalten. Absichtlichen Teilbestand kennzeichnen.',
  });
});

test('finds gaps, brackets, differing notes and missing targets, each at its verse', () => {
  const note = { id: 'n', kind: 'SN1', text: 'a', sourceId: 'shared' } as const;
  const issues = issuesOf([
    verse(3, { parts: ['b⟩ ⟨a'], studies: [note] }),
    verse(4, { parts: ['[', { id: 'p', text: 'x]', alternative: 'y' }], studies: [note] }),
    verse(6, {
      parts: ['[x'],
      studies: [{ ...note, text: 'b' }],
      references: [
        { bookId: 'jud', chapter: 1, verse: 4 },
        { bookId: 'rom', chapter: 1, verse: 2 },
      ],
    }),
  ]);
  expect(issues).toEqual([
    expect.stringMatching(/^Judas 1,3: Versnummern 1–2 fehlen/),
    expect.stringMatching(/^Judas 1,3: Klammerpaar ⟨⟩/),
    expect.stringMatching(/^Judas 1,6: Versnummern 5–5 fehlen/),
    expect.stringMatching(/^Judas 1,6: Klammerpaar \[\]/),
    expect.stringMatching(/^Judas 1,6: Anhänge derselben Quellennotiz/),
    expect.stringMatching(/^Judas 1,6: Querverweis auf Römer 1,2 liegt/),
  ]);
});

test('counts all issues and lists the first thousand', () => {
  const missing = { bookId: 'rom', chapter: 1, verse: 1 };
  const report = reportOn([verse(1, { references: Array(1200).fill(missing) })], 2);
  expect(report.issues.slice(0, 2).map((issue) => issue.code)).toEqual([
    'chapter-gap',
    'chapter-range',
  ]);
  expect(report.issueCount).toBe(1202);
  expect(report.issues).toHaveLength(1000);
});
