import { expect, test } from 'vitest';
import { makeVerse } from '../core/fixtures.ts';
import { earlierWords, noteOnVerse } from './note-on-verse.ts';
import type { PersonalNote } from './personal-data.ts';
import { testNote } from './test-data.ts';

const verse = (text: string) => makeVerse({ parts: [text] });

/** A note on the words between the stars, each with itself as its text. */
function marked(text: string): PersonalNote {
  const [first = '', ...rest] = text.split('*');
  let quote = first;
  const wordNotes = rest.flatMap((piece, index) => {
    const start = quote.length;
    quote += piece;
    const word = { start, end: quote.length, text: piece, color: 'blue', updated: '' } as const;
    return index % 2 === 0 ? word : [];
  });
  return testNote({ text: '', quote, wordNotes });
}

/** The note's quote with stars around the marked words. */
function withStars({ quote, wordNotes = [] }: PersonalNote): string {
  const places = wordNotes.flatMap(({ start, end }) => [start, end]).sort((a, b) => b - a);
  return places.reduce((text, at) => `${text.slice(0, at)}*${text.slice(at)}`, quote);
}

test.each([
  ['Freut euch *allezeit*!', 'Seid *allezeit* froh!'],
  ['*Selig* sind die *Armen*.', 'Die *Armen* sind *selig*.'],
  ['Das Wort kam, und das *Wort* blieb.', 'Das Wort kam an, und jenes *Wort* blieb.'],
  ['Er *gibt*, und er gibt gern.', 'Und er gibt gern. […] *gibt*'],
  ['*Liebe* und *Liebe*, beide stark', 'Eine *Liebe* […] *Liebe*'],
  ['Das *Schwert* [w. Messer] lag da.', 'Das Messer lag da. […] *Schwert*'],
  ['Das Messer lag da. […] *Schwert*', 'Da lag das *Schwert*.'],
])('%s → %s', (before, after) => {
  const [today = ''] = after.replaceAll('*', '').split(' […] ');
  const note = noteOnVerse(marked(before), verse(today));
  expect(withStars(note)).toBe(after);
  expect(
    note.wordNotes?.map(({ start, end }) => note.quote.slice(start, end).toLowerCase()),
  ).toEqual(note.wordNotes?.map(({ text }) => text.toLowerCase()));
  expect(noteOnVerse(note, verse(today))).toBe(note);
});

test('words that the verse no longer has are known as such, and an older list of them goes', () => {
  const old = { ...marked('Ein *Schwert* im *Haus*'), words: [{ start: 4, end: 11 }] };
  const today = verse('Im Haus');
  const note = noteOnVerse(old, today);
  expect(earlierWords(note, today).map(({ text }) => text)).toEqual(['Schwert']);
  expect(note.words).toBeUndefined();
});
