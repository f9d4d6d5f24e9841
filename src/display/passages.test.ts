import { expect, test } from 'vitest';
import { makeChapter, makePack, makeVerse } from '../core/fixtures.ts';
import { buildPassage, matchPassageRange, resolveSearchPassage } from './passages.ts';

const verses = [16, 17, 18].map((number) => makeVerse({ chapter: 3, number }));
const pack = makePack([makeChapter(verses)]);

test('a passage has one reference and numbered rows', () => {
  const passage = buildPassage(verses.slice(0, 2));
  expect(passage?.reference).toBe('Johannes 3,16–17');
  expect(passage?.text).toBe('16 Vers 16\n17 Vers 17');
  expect(buildPassage(verses.slice(0, 1))?.text).toBe('Vers 16');
  expect(buildPassage([...verses].reverse())).toBeNull();
  expect(buildPassage([])).toBeNull();
});

test('hits are a passage only when they are exactly what was asked for', () => {
  expect(matchPassageRange('Joh 3,16-18', verses)?.reference).toBe('Johannes 3,16–18');
  expect(matchPassageRange('Joh 3,16-18', verses.slice(0, 2))).toBeNull();
  expect(matchPassageRange('Joh 3,16', verses)).toBeNull();
  expect(resolveSearchPassage('Joh 3', verses, pack)?.reference).toBe('Johannes 3');
  expect(resolveSearchPassage('Joh 3', verses.slice(1), pack)).toBeNull();
  expect(resolveSearchPassage('Liebe', verses, pack)).toBeNull();
});
