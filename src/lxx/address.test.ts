import { describe, expect, it } from 'vitest';
import { filterLxxRecordsByAddress, isLxxQuery, parseLxxAddress } from './address.ts';

describe('reads addresses of the Septuagint', () => {
  it.each([
    ['Weis 2,18', { book: 'Weish', chapter: 2, verse: 18, endVerse: 18 }],
    ['LXX: Weis 2,18', { book: 'Weish', chapter: 2, verse: 18, endVerse: 18 }],
    ['Weis 2,18 (LXX)', { book: 'Weish', chapter: 2, verse: 18, endVerse: 18 }],
    ['1 Mose 1 3 bis 5.', { book: 'Gen', chapter: 1, verse: 3, endVerse: 5 }],
    ['1 Kön 3', { book: '3Kgt', chapter: 3 }],
    ['Hiob', { book: 'Ijob' }],
    ['Ps 13,3A', { book: 'Ps', chapter: 13, verse: 3, endVerse: 3, suffix: 'a' }],
    ['Ps 13,3a-5', null],
    ['Ps 13,5-3', null],
    ['Ps 13,1-202', null],
    ['Ps 0,1', null],
    ['Mt 5,4', null],
  ])('%s', (text, address) => {
    expect(parseLxxAddress(text)).toEqual(address);
  });
});

it.each([
  ['Weisheit 2', true],
  ['LXX Weisheit', true],
  ['1. Makkabäer', true],
  ['Weisheit', false],
  ['am', false],
  ['Gnade', false],
])('"%s" can only mean the Septuagint: %s', (query, only) => {
  expect(isLxxQuery(query)).toBe(only);
});

it('finds the records of an address and names the verses without one', () => {
  const records = ['Jes 9:4', 'Jes 9:2', 'Jes 10:3'].map((reference) => ({ reference }));
  const find = (text: string) =>
    filterLxxRecordsByAddress(records, parseLxxAddress(text) ?? { book: '' });
  expect(find('Jes 9,2-4')).toEqual({
    records: [{ reference: 'Jes 9:2' }, { reference: 'Jes 9:4' }],
    missing: ['Jes 9:3'],
  });
  expect(find('Jesaja')).toMatchObject({ records: { length: 3 }, missing: [] });
});
