import { expect, test } from 'vitest';
import { demoTextPack } from '../../core/demo-pack.ts';
import { allVerses } from '../../core/references.ts';
import { personalEntryKey } from '../personal-data.ts';
import { dataWithNotes, testNote } from '../test-data.ts';
import {
  type ColorFilter,
  excessTags,
  filterBookmarks,
  filterNotes,
  parseTags,
} from './collection-filter.ts';

const word = { start: 0, end: 11, text: 'Wort', color: 'blue', updated: '' } as const;
const marked = testNote({ wordNotes: [word] });
const later = testNote({
  verseId: 'x',
  text: 'ÜBER',
  quote: '',
  reference: 'Markus 1,1',
  updated: '2027',
});
const timeless = testNote({ verseId: 'y', quote: '', updated: '' });
const data = dataWithNotes(timeless, marked, later);

test.each<[string, ColorFilter, unknown[]]>([
  ['', 'all', [later, marked, timeless]],
  ['über', 'all', [later]],
  ['u\u0308ber', 'all', [later]],
  ['johannes 1', 'gold', [marked, timeless]],
  ['Joh 1', 'gold', [marked, timeless]],
  ['platzhalter wort', 'all', [marked]],
  ['', 'blue', [marked]],
  ['', 'rose', []],
])('notes for "%s" in %s', (search, color, expected) => {
  expect(filterNotes(data.notes, new Map(), search, color)).toEqual(expected);
});

test('bookmarks are filtered by book, tag and the colour of the verse', () => {
  const verses = new Map(
    allVerses(demoTextPack).map((verse) => [personalEntryKey('nt-demo', verse.id), verse]),
  );
  const here = { packId: 'nt-demo', verseId: 'demo-jhn-1-3', reference: 'Johannes 1,3' };
  const tagged = {
    packId: 'fremd',
    verseId: 'a',
    reference: 'Markus 1,1',
    tags: ['Trost', 'Gebet'],
  };
  const state = {
    ...data,
    bookmarks: { 'nt-demo::demo-jhn-1-3': here, 'fremd::a': tagged },
  };
  const all = { search: '', bookId: 'all', color: 'all' } as const;
  const find = (filter: object) => filterBookmarks(state, verses, { ...all, ...filter });
  expect(find({})).toEqual([here, tagged]);
  expect(find({ bookId: 'jhn' })).toEqual([here]);
  expect(find({ search: ' gebet ' })).toEqual([tagged]);
  expect(find({ search: '#Gebet' })).toEqual([tagged]);
  expect(find({ search: '#Markus' })).toEqual([]);
  expect(find({ search: '1,1 trost gebet' })).toEqual([tagged]);
  expect(find({ color: 'gold' })).toEqual([here]);
  expect(find({ color: 'blue' })).toEqual([]);
});

test.each([
  ['Hoffnung, hoffnung, , Gebet', ['hoffnung', 'Gebet'], []],
  [
    `${'x'.repeat(31)}, ${'x'.repeat(32)}, 1, 2, 3, 4, 5, 6, 7, 8`,
    ['x'.repeat(30), '1', '2', '3', '4', '5', '6', '7'],
    ['x'.repeat(31), 'x'.repeat(32), '8'],
  ],
  [' , ', [], []],
])('tags typed as "%s"', (input, tags, excess) => {
  expect(parseTags(input)).toEqual(tags);
  expect(excessTags(input)).toEqual(excess);
});
