import { describe, expect, it } from 'vitest';
import { paginateEssayNote, paginateMarkdownNote, paginatePlainNote } from './note-pages.ts';
import { structureNoteText } from './note-structure.ts';
import { sentenceStarts } from './sentences.ts';
import { splitTextQuestion } from './text-question.ts';

const pieces = (text: string): (string | string[])[] =>
  structureNoteText(text).map((block) =>
    block.kind === 'list'
      ? block.items.map(({ start, end }) => text.slice(start, end))
      : text.slice(block.start, block.end),
  );

describe('sentences', () => {
  it.each([
    ['Vgl. Mt 5,3. Danach kommt Er. Dann z. B. Paulus. „Ja.“ Weiter geht es.', ['Dann', '„Ja']],
    ['Er kam. danach', []],
    ['Er kam.Danach', []],
    ['Im 3. Jahrhundert (Nach ihm. Und so) schrieb er. Sie las.', ['Sie']],
  ])('%s', (text, expected) => {
    const starts = sentenceStarts(text, 0, text.length).slice(0, -1);
    expect(starts).toEqual(expected.map((word) => text.indexOf(word)));
  });
});

describe('structure', () => {
  it('cuts long paragraphs where they read well', () => {
    const sentence = (length: number) => `${'A'.repeat(length - 2)}. `;
    expect(pieces(sentence(100).repeat(6)).map((piece) => piece.length)).toEqual([200, 200, 200]);
    expect(pieces(sentence(400) + sentence(50))).toHaveLength(1);
  });

  it('finds lists and knows ordinals', () => {
    const text =
      'Einleitung.\n- Quelle A\n- Quelle B\n  fortgesetzt\nDanach Text.\n1. Korinther 13 ist';
    expect(pieces(text)).toEqual([
      'Einleitung.\n',
      ['- Quelle A\n', '- Quelle B\n  fortgesetzt\n'],
      'Danach Text.\n1. Korinther 13 ist',
    ]);
    expect(pieces('\r\n2) Punkt zwei')).toEqual([['\r\n2) Punkt zwei']]);
  });
});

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
