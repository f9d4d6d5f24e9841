/*
 * Tests which key terms of a text are marked and what the legend of a chapter lists. Terms are
 * placed in small verses, and the marks are read back as verse id and index of the term.
 */
import { expect, test } from 'vitest';
import { makeChapter, makeVerse } from '../core/fixtures.ts';
import type { KeyTerm, Verse } from '../core/text-pack.ts';
import {
  chapterKeyTermLegend,
  keyTermOccurrenceId,
  selectKeyTermOccurrences,
} from './key-terms.ts';

/**
 * Has two blanks in a row, so matching it with "Bedeutet Wort." depends on evening out the
 * spacing.
 */
const word: KeyTerm = { lemma: 'λόγος', traditional: 'Wort', explanation: 'Bedeutet  Wort.' };
const life: KeyTerm = { lemma: 'ζωή', traditional: 'Leben', explanation: 'Bedeutet Leben.' };

function verse(bookId: string, chapter: number, number: number, ...terms: KeyTerm[]): Verse {
  const parts = terms.map((keyTerm, index) => ({
    id: `${bookId}-${chapter}-${number}-${index}`,
    text: 'Wort',
    alternative: '',
    keyTerm,
  }));
  return makeVerse({ bookId, chapter, number, parts });
}

function marked(...verses: Verse[]): string[] {
  const chapters = verses.map((each) => makeChapter([each]));
  // An occurrence id is a JSON list; its first two entries give forms like "mat-5-1:0".
  return [...selectKeyTermOccurrences(chapters)].map((id) => JSON.parse(id).slice(0, 2).join(':'));
}

test('an explanation is marked once a book, however it is spaced', () => {
  const respaced = { ...word, lemma: 'ΛΌΓΟΣ', explanation: 'Bedeutet Wort. ' };
  const other = { ...word, explanation: 'Auch Rede.' };
  // Index 0 of Matthew 6 is missing because respaced differs just in blanks and capitals. Mark
  // starts afresh.
  expect(
    marked(
      verse('mat', 5, 1, word, life),
      verse('mat', 6, 1, respaced, other),
      verse('mrk', 1, 1, word),
    ),
  ).toEqual(['mat-5-1:0', 'mat-5-1:1', 'mat-6-1:1', 'mrk-1-1:0']);
});

test('an explanation that only strings others together is not marked', () => {
  const composed = {
    traditional: 'Wort des Lebens',
    explanation: 'Bedeutet Wort. Bedeutet Leben.',
  };
  const repeated = { traditional: 'Wort', explanation: 'Bedeutet Wort.' };
  // Index 2 is the composed one.
  expect(marked(verse('jhn', 1, 1, word, life, composed, repeated))).toEqual([
    'jhn-1-1:0',
    'jhn-1-1:1',
    'jhn-1-1:3',
  ]);
});

test('the legend lists a term once, with its verses and renderings', () => {
  // Another rendering adds a label, not a second entry.
  const speech = { ...word, traditional: 'Rede' };
  const chapter = makeChapter([verse('jhn', 1, 1, word, speech), verse('jhn', 1, 4, word)]);
  expect(chapterKeyTermLegend(chapter)).toEqual([
    {
      id: keyTermOccurrenceId('jhn-1-1', 0),
      term: word,
      verseNumbers: [1, 4],
      labels: ['Wort', 'Rede'],
    },
  ]);
});
