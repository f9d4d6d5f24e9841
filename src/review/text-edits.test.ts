import { expect, test } from 'vitest';
import { editText, locateEdits, mapUnits, type TextEdits } from './text-edits.ts';

test.each<[string, TextEdits, string | null]>([
  ['alle in Asien sind', [['Asien', 'Asia']], 'alle in Asia sind'],
  [
    'Er sagt: Wo ist er?',
    [
      ['Wo', '»Wo'],
      ['er?', 'er?«'],
    ],
    'Er sagt: »Wo ist er?«',
  ],
  ['von hier bis hier', [['bis hier', 'bis dort']], 'von hier bis dort'],
  ['von hier bis hier', [['hier', 'dort']], null],
  ['von hier', [['dort', 'da']], null],
  ['aaa', [['aa', 'b']], null],
])('%s', (text, edits, expected) => {
  expect(editText(text, edits)).toBe(expected);
});

test('every piece of a text gets its share of an edit', () => {
  const text = 'Alle in Asien: Wo sind sie?';
  const edits = locateEdits(text, [
    ['Asien', 'Asia'],
    [': Wo', ': »Wo'],
  ]);
  const show = (start: number, end: number) =>
    edits && mapUnits(text.slice(start, end), start, edits, (unit) => unit.toUpperCase());
  expect(show(8, 11)).toBe('ASI');
  expect(show(11, 14)).toBe('a:');
  expect(show(13, 15)).toBe(': ');
  expect(show(15, 17)).toBe('»WO');
});
