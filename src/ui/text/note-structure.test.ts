import { describe, expect, it } from 'vitest';
import { structureNoteText } from './note-structure.ts';
import { sentenceStarts } from './sentences.ts';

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

  it('words without an end cost no time', () => {
    const text = `${'x'.repeat(20_000)}. `.repeat(50);
    expect(sentenceStarts(text, 0, text.length)).toEqual([text.length]);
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
