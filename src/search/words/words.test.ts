import { describe, expect, it } from 'vitest';
import { wordFamilyKey } from './families.ts';
import { normalizeSearchWord } from './folds.ts';
import { termPattern } from './patterns.ts';
import { withinOneEdit } from './similarity.ts';
import { wordStem } from './stems.ts';
import { tokenizeSearchText } from './tokens.ts';

it.each([
  ['Söhne', 'sohne', 'söhne'],
  ['Straße', 'strasse', 'strasse'],
  ['Feuer', 'feur', 'feuer'],
  ['Maeuse', 'mause', 'maeuse'],
  ['Mäuse', 'mause', 'mäuse'],
  ['Pharisäer', 'pharisar', 'pharisäer'],
  ['Pharisaeer', 'pharisar', 'pharisaeer'],
  ['pharisaer', 'pharisar', 'pharisaer'],
])('compares %s as %s, or as %s when umlauts count', (word, open, strict) => {
  expect(normalizeSearchWord(word)).toBe(open);
  expect(normalizeSearchWord(word, true)).toBe(strict);
});

it('splits a text into words and reads small numbers as words', () => {
  const tokens = tokenizeSearchText('Kapitel 3, Vers 12 und 13 – Gottes-Sohn');
  expect(tokens.map((token) => token.word).join(' ')).toBe(
    'kapitel drei vers zwolf und 13 gottes sohn',
  );
  expect(tokens[1]).toEqual({ text: '3', word: 'drei', start: 8, end: 9 });
});

describe('whole words', () => {
  it.each([
    ['gott', 'gott ist treu', false, true],
    ['gott', 'gottes', false, false],
    ['gott', 'gottes', true, true],
    ['3,16', 'vers 3,16.', false, true],
    ['3,16', '13,16', false, false],
    ['(a-b)/c#?', 'x (a-b)/c#? y', false, true],
  ])('%s in "%s", open: %s', (term, text, open, found) => {
    expect(termPattern(term, open).test(text)).toBe(found);
  });
});

it.each([
  ['glaube', 'glaube', true],
  ['glaube', 'glauben', true],
  ['glaube', 'laube', true],
  ['glaube', 'glaueb', true],
  ['glaube', 'gleube', true],
  ['glaube', 'gleubo', false],
  ['glaube', 'glaubens', false],
])('%s and %s are one edit apart: %s', (a, b, near) => {
  expect(withinOneEdit(a, b)).toBe(near);
  expect(withinOneEdit(b, a)).toBe(near);
});

it.each([
  ['Söhnen', 'sohn'],
  ['Göttern', 'gott'],
  ['Jünglinge', 'jungling'],
  ['Hoffnungen', 'hoffnung'],
  ['Gemeinschaften', 'gemeinschaft'],
  ['Gleichnisses', 'gleichnis'],
  ['Nisse', 'nisse'],
  ['Gnade', 'gnade'],
])('%s belongs to the family %s', (word, family) => {
  expect(wordFamilyKey(word)).toBe(family);
});

const stemOf = (word: string) => wordStem(normalizeSearchWord(word));

it.each([
  ['geliebt', 'liebten'],
  ['vergab', 'vergeben'],
  ['verlorener', 'verloren'],
  ['offenen', 'offen'],
  ['Evangeliums', 'Evangelium'],
  ['Erlösung', 'erlösen'],
  ['Christo', 'Christus'],
  ['tue', 'tun'],
])('%s and %s are forms of one word', (a, b) => {
  expect(stemOf(a)).toBe(stemOf(b));
});

it.each([
  ['Täter', 'tun'],
  ['Geber', 'geben'],
  ['Wunder', 'Wunden'],
  ['wunderte', 'Wunden'],
  ['Schwert', 'schwer'],
])('%s is no form of %s', (a, b) => {
  expect(stemOf(a)).not.toBe(stemOf(b));
});
