import { expect, it } from 'vitest';
import type { PersonalNote } from '../store/personal-data.ts';
import { type NoteSearchOptions, searchPersonalNotes } from './personal-notes.ts';

const updated = '2026-01-01T00:00:00.000Z';
const note: PersonalNote = {
  packId: 'nt-demo',
  verseId: 'jhn-3-16',
  reference: 'Johannes 3,16',
  quote: 'So sehr hat Gott die Welt geliebt',
  text: 'Taufspruch von André für die schöne Anna, dazu Römer 8,28',
  color: 'gold',
  updated,
  wordNotes: [{ start: 21, end: 25, text: 'auch die Feinde', color: 'blue', updated }],
};

it.each<[string, NoteSearchOptions, boolean]>([
  ['Anna Taufspruch', { mode: 'classic' }, true],
  ['Anna Taufspruch', { mode: 'classic', exactPhrase: true }, false],
  ['Taufsprüche', { mode: 'classic' }, true],
  ['schoener Andre', { mode: 'classic' }, true],
  ['SCHONE ANNA', { mode: 'classic', exactPhrase: true }, true],
  ['Taufsp', { mode: 'classic' }, false],
  ['Taufsp', { mode: 'classic', prefixTerms: true }, true],
  ['Taufsp', { mode: 'intelligent' }, true],
  ['Feind', { mode: 'intelligent' }, true],
  ['Welt auch die Feinde', { mode: 'classic', exactPhrase: true }, true],
  ['Johannes 3,16', { mode: 'classic', exactPhrase: true }, true],
  ['Joh 3', { mode: 'classic' }, true],
  ['Johannes 16', { mode: 'classic' }, false],
  ['Röm 8', { mode: 'classic' }, true],
  ['?!', { mode: 'classic' }, false],
  ['Anna', { mode: 'meaning' }, false],
])('"%s" %o finds the note: %s', (query, options, found) => {
  expect(searchPersonalNotes({ key: note }, query, options)).toEqual(found ? [['key', note]] : []);
});
