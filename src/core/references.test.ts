import { describe, expect, test } from 'vitest';
import { demoTextPack } from './demo-pack.ts';
import {
  allVerses,
  formatVerseReference,
  parseChapterReference,
  parseVerseAddress,
  parseVerseRange,
  parseVerseReference,
} from './references.ts';

describe('typed references', () => {
  test.each([
    ['Joh 3,16', 'jhn 3,16'],
    ['Joh 3:16', 'jhn 3,16'],
    ['Joh 3 16', 'jhn 3,16'],
    [' Joh. 3, 16. ', 'jhn 3,16'],
    ['Joh3,16', 'jhn 3,16'],
    ['1. Kor. 13,4', '1co 13,4'],
    ['Roem 8.28', 'rom 8,28'],
    ['Evangelium nach Matthäus 5,3', 'mat 5,3'],
    ['Joh 999,999', 'jhn 999,999'],
    ['Judas 3', 'jud 1,3'],
    ['3. Joh. 2', '3jn 1,2'],
    ['Phlm 1,6', 'phm 1,6'],
    ['Philemon 1', null],
    ['Joh 3', null],
    ['I Kor 13,4', null],
    ['Joh 0,5', null],
    ['Joh 3,0', null],
    ['Joh 1000,1', null],
    ['Joh 3,16-18', null],
    ['Gen 1,1', null],
  ])('verse "%s"', (text, expected) => {
    const found = parseVerseReference(text);
    expect(found && `${found.bookId} ${found.chapter},${found.verse}`).toBe(expected);
  });

  test.each([
    ['Joh 3,16-18', '16–18'],
    ['Joh 3,16 – 18.', '16–18'],
    ['Joh 3,16 bis 18', '16–18'],
    ['Joh 3,16BIS18', '16–18'],
    ['Joh 3,16-16', '16–16'],
    ['Judas 3–5', '3–5'],
    ['Joh 3,18-16', null],
    ['Joh 3,16', null],
  ])('range "%s"', (text, expected) => {
    const found = parseVerseRange(text);
    expect(found && `${found.verse}–${found.endVerse}`).toBe(expected);
  });

  test.each([
    ['Joh 3', false, 'jhn 3'],
    ['3 Joh 1', false, '3jn 1'],
    ['Jud 5', false, 'jud 5'],
    ['Joh', false, null],
    ['Joh', true, 'jhn 1'],
    ['3 Joh', true, '3jn 1'],
    ['13', true, null],
    ['Joh 3,16', true, null],
    ['Johannes-Evangelium', true, null],
    ['Joh 0', true, null],
  ])('chapter "%s", book alone allowed: %s', (text, bookOnly, expected) => {
    const found = parseChapterReference(text, bookOnly);
    expect(found && `${found.bookId} ${found.chapter}`).toBe(expected);
  });
});

test.each([
  ['jhn.3.16', 'Johannes 3,16'],
  ['1co.013.004', '1. Korinther 13,4'],
  ['rev.200.500', 'Offenbarung 200,500'],
  ['JHN.3.16', null],
  ['john.3.16', null],
  ['xyz.3.16', null],
  ['jhn.0.16', null],
  ['jhn.3.501', null],
  ['jhn.3', null],
  [null, null],
])('deep link %s', (address, expected) => {
  const verse = parseVerseAddress(address);
  expect(verse && formatVerseReference(verse)).toBe(expected);
});

test('a verse is written by its number', () => {
  const verse = allVerses(demoTextPack)[4];
  expect(verse && formatVerseReference(verse)).toBe('Johannes 1,5');
});
