import { describe, expect, it } from 'vitest';
import type { StudyNote } from '../core/text-pack.ts';
import { collationAddress } from './collation.ts';
import { paginateEssayNote, paginateMarkdownNote, paginatePlainNote } from './note-pages.ts';
import { splitTextQuestion, summarizeNotes } from './summaries.ts';

describe('pages', () => {
  const everyFifthBlank = 'wort '.repeat(200);

  const upToAbbreviation = `${'wort '.repeat(60)}Ende. ${'Wort '.repeat(50)}vgl. Mt 5,3. Danach `;
  const quotation = `„${'Wort '.repeat(70)}Ende. ${'Wort '.repeat(80)}“`;

  it.each([
    ['no abbreviation ends a page', upToAbbreviation + 'wort '.repeat(40), [], [306, 470]],
    ['a long quotation is parted between its sentences', quotation, [], [357, 401]],
    ['ends with a paragraph', `${'a'.repeat(498)}\n\n${'b'.repeat(500)}`, [], [500, 500]],
    ['text without blanks stays whole', 'a'.repeat(700), [], [700]],
    ['a citation moves to the next page', everyFifthBlank, [{ start: 590, end: 620 }], [590, 410]],
    ['or fills its own', everyFifthBlank, [{ start: 0, end: 700 }], [700, 300]],
  ])('%s', (_, text, whole, lengths) => {
    expect(paginatePlainNote(text, 600, whole).map((page) => page.length)).toEqual(lengths);
  });

  it('keeps headings with what follows them', () => {
    const long = 'x'.repeat(1200);
    expect(paginateEssayNote(`Titel\n${long}\n${long}\n2. Die Wendung\n${long}`)).toEqual([
      `Titel\n${long}\n`,
      `${long}\n`,
      `2. Die Wendung\n${long}`,
    ]);
    const markdown = `${long}\n\n**Titel**\n\n**Untertitel**\n\nText`;
    expect(paginateMarkdownNote(markdown)).toEqual([
      `${long}\n\n`,
      '**Titel**\n\n**Untertitel**\n\nText',
    ]);
  });
});

it.each([
  ['**Der achte Tag**\n\nDie Frage …', 'Der achte Tag', 'Die Frage …'],
  ['Nur eine Zeile', null, 'Nur eine Zeile'],
  [`${'Papyrus 66 '.repeat(9)}\n\nWeiter`, null, `${'Papyrus 66 '.repeat(9)}\n\nWeiter`],
])('a text question may begin with its title: %j', (text, title, discussion) => {
  expect(splitTextQuestion(text)).toEqual({ title, discussion });
});

it.each([
  [['**Der achte Tag**\n\nDie Frage.'], true, 'Der achte Tag', 'Die Frage.'],
  [[`Kurz\n\nAuch kurz\n\n${'Wörter '.repeat(30)}`], true, 'Kurz', /^(Wörter )+Wörter…$/],
  [[`${'Papyrus '.repeat(20)}`], true, /^(Papyrus )+Papyrus…$/, ''],
  [['Statt **Asien**.\nMehr', 'Zweite'], false, 'Statt Asien. Mehr · Zweite', undefined],
])('lists sum up notes: %j', (texts, question, title, preview) => {
  const notes = texts.map((text, index): StudyNote => {
    return {
      id: `${index}`,
      kind: 'SN1',
      text,
      ...(question && { emphasis: 'major-text-question' }),
    };
  });
  const summary = summarizeNotes(notes);
  const matching = (expected: string | RegExp | undefined) =>
    expected instanceof RegExp ? expect.stringMatching(expected) : expected;
  expect([summary.title, summary.preview]).toEqual([matching(title), matching(preview)]);
  expect(summary.title.length).toBeLessThanOrEqual(90);
});

it('a verse has its place in the manuscript collation', () => {
  const address = (
    bookId: string,
    chapter: number,
    number: number,
    pages = 'https://example.org/?v=',
  ) => collationAddress({ bookId, chapter, number }, pages);
  expect(address('mat', 1, 1)).toBe('https://example.org/?v=40001001');
  expect(address('rev', 22, 21)).toBe('https://example.org/?v=66022021');
  expect([address('gen', 1, 1), address('mat', 1000, 1), address('mat', 1, 1, '')]).toEqual([
    null,
    null,
    null,
  ]);
});
