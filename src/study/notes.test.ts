import { describe, expect, it } from 'vitest';
import { paginateEssayNote, paginateMarkdownNote, paginatePlainNote } from './note-pages.ts';
import { splitTextQuestion } from './text-question.ts';

describe('pages', () => {
  const everyFifthBlank = 'wort '.repeat(200);

  it.each([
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
