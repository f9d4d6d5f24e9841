import { expect, test } from 'vitest';
import { applyEdits, editText, locateEdits, showPiece, type TextEdits } from './text-edits.ts';

test.each<[string, TextEdits, string]>([
  ['alle in Asien sind', [['Asien', 'Asia']], 'alle in Asia sind'],
  ['von hier bis hier', [['bis hier', 'bis dort']], 'von hier bis dort'],
  // Marks around words that another edit exchanges, in either order.
  ['Er sagt: In Asien.', [opens('In'), ['Asien', 'Asia'], closes('Asien')], 'Er sagt: »In Asia«.'],
  ['Er sagt: Asien', [closes('Asien'), ['Asien', 'Rom'], opens('Asien')], 'Er sagt: »Rom«'],
])('%s', (text, edits, expected) => {
  expect(editText(text, edits)).toBe(expected);
});

test.each<[string, TextEdits, string]>([
  ['von hier bis hier', [['hier', 'dort']], '„hier“ steht mehrmals da.'],
  ['von hier', [['dort', 'da']], '„dort“ steht nicht da.'],
  [
    'in ganz Asien',
    [
      ['ganz Asien', 'Asia'],
      ['Asien', 'Asia'],
    ],
    'Zwei Änderungen derselben Stelle: „ganz Asien“ → „Asia“ und „Asien“ → „Asia“.',
  ],
  ['Komm', [opens('Komm'), opens('Ko')], 'Zwei Änderungen'],
])('refuses: %s', (text, edits, message) => {
  expect(() => editText(text, edits)).toThrow(message);
});

test('every piece of a text gets its share of an edit', () => {
  const text = 'Alle in Asien: Wo sind sie?';
  const units = applyEdits(text, locateEdits(text, [['Asien', 'Asia'], opens('Wo')]));
  const show = (start: number, end: number) => showPiece(text.slice(start, end), start, units);
  expect([show(8, 11), show(11, 14), show(13, 15), show(15, 17)]).toEqual([
    'Asi',
    'a:',
    ': ',
    '»Wo',
  ]);
});

function opens(words: string) {
  return [words, `»${words}`] as const;
}

function closes(words: string) {
  return [words, `${words}«`] as const;
}
