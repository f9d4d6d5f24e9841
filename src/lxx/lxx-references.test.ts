import { expect, it } from 'vitest';
import {
  filterLxxBookNameRows,
  filterLxxBooks,
  findLxxBook,
  lxxBookDisplayParts,
  lxxBookNameRecords,
} from './book-names.ts';
import {
  renderCitationsAsParentheses,
  splitLxxCitations,
  splitNoteCitations,
} from './citations.ts';
import {
  compressLxxAddressList,
  expandLxxReference,
  normalizeLxxReference,
} from './lxx-references.ts';
import { germanLxxReference } from './reference-summary.ts';

it.each([
  ['Psalm 15:10', 'Ps 15:10'],
  ['Ps 015 , 10', 'Ps 15:10'],
  ['1 Kön 3:2', '1Kgt 3:2'],
  ['3. Könige 3:2', '3Kgt 3:2'],
  ['Job 1:1', 'Ijob 1:1'],
  ['Num 16:8–11,31–35', 'Num 16:8-11,31-35'],
  ['Matt 5:3', 'matt 5:3'],
])('compares %s as %s', (written, normalized) => {
  expect(normalizeLxxReference(written)).toBe(normalized);
});

it('expands references to single verses, or not at all', () => {
  expect(expandLxxReference('Ps 2:7; 109:1')).toEqual(['Ps 2:7', 'Ps 109:1']);
  expect(expandLxxReference('Jes 40:3-5.9')).toEqual([
    ...['Jes 40:3', 'Jes 40:4', 'Jes 40:5', 'Jes 40:9'],
  ]);
  expect(expandLxxReference('Jes 52:13–53:12')).toHaveLength(15);
  expect(expandLxxReference('Ps 13:3a')).toEqual(['Ps 13:3a']);
  for (const unclear of ['Ps 13:3a-5', 'Ps 13:5-3', 'Ps 118:1-202', 'Ps 13:1; Mt 5:3', '']) {
    expect(expandLxxReference(unclear)).toBeNull();
  }
});

it('shortens verses of one chapter and leaves everything else as written', () => {
  expect(compressLxxAddressList('Num 16:8–11,31–35')).toBe('Num 16,8–11.31–35');
  expect(compressLxxAddressList('Ijob 1:1')).toBe('Hiob 1,1');
  expect(compressLxxAddressList('Ps 13:3; Ps 13:1')).toBe('Ps 13:3; Ps 13:1');
});

it('names books in Greek and in German', () => {
  expect(lxxBookNameRecords.find(({ id }) => id === '1Kgt')).toMatchObject({
    lxx: '1. Königtümer',
    german: '1. Samuel',
  });
  expect(findLxxBook('Joël')?.id).toBe('Joel');
  expect(findLxxBook('Paralipomenon')).toBeNull();
  expect(lxxBookDisplayParts('Ps 13:1-3')).toEqual([
    { primary: 'Psalmoi 13,1–3', secondary: 'Psalmen' },
  ]);
  expect(['1Kgt', 'Jes 53:7-8'].map(germanLxxReference)).toEqual([
    '1. Königtümer',
    'Jesaja 53,7–8',
  ]);
  expect(filterLxxBooks('1. K').map(([id]) => id)).toEqual(['1Kgt', '3Kgt']);
  expect(filterLxxBookNameRows('Ioel').map(([id]) => id)).toEqual(['Joel']);
});

it('finds citations in a text and writes them in round brackets', () => {
  const text = 'Er sprach [vgl. LXX: Ps 2:7] und ging (LXX: Jes 56:7; Jer 7:11).';
  expect(
    splitLxxCitations(text).flatMap((part) => ('reference' in part ? part.reference : [])),
  ).toEqual(['Ps 2:7', 'Jes 56:7']);
  expect(renderCitationsAsParentheses(text)).toBe(
    'Er sprach (vgl. LXX: Ps 2:7) und ging (LXX: Jes 56:7; Jer 7:11).',
  );
  expect(splitLxxCitations('[LXX: …]')).toHaveLength(1);
});

it('finds passages that a note names in its sentences', () => {
  const text =
    'In LXX Gen 2,4 steht es (LXX Jes 42,1–4.9), im LXX-Buch 1Par 3,4 nicht [LXX: Ps 2:7].';
  const cited = splitNoteCitations(text).flatMap((part) => ('reference' in part ? part : []));
  expect(cited.map(({ text, reference }) => [text, reference])).toEqual([
    ['LXX Gen 2,4', 'Gen 2,4'],
    ['LXX Jes 42,1–4.9', 'Jes 42,1–4.9'],
    ['[LXX: Ps 2:7]', 'Ps 2:7'],
  ]);
});

it('is done at once with a marker that never closes', () => {
  expect(splitLxxCitations(`[LXX${' '.repeat(4000)}`)).toHaveLength(1);
}, 5000);
