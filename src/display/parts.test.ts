import { expect, test, vi } from 'vitest';
import { makeChapter, makeVerse } from '../core/fixtures.ts';
import type { MarkedPart } from '../core/text-pack.ts';
import { recordBindings } from '../review/corrections.ts';
import type { VersePatch } from '../review/verse-patches.ts';
import { chapterKeyTermLegend } from './key-terms.ts';
import { dropRemovedLxxEntry } from './labels.ts';
import { buildDisplayParts } from './parts.ts';

const term = { lemma: 'λόγος', traditional: 'Wort', explanation: 'Bedeutet Wort.' };
const word: MarkedPart = { id: 'word', text: 'Wort', alternative: '', keyTerm: term };

const patches = vi.hoisted((): VersePatch[] => [
  {
    at: 'helped',
    wordHelp: [{ part: 'word', help: { lemma: 'ῥῆμα' } }],
    reviewedParts: ['Nie zu sehen'],
  },
  {
    at: 'reviewed',
    reviewedParts: ['Das ', { id: 'word', text: 'Rede', alternative: 'Wort' }],
    parts: [{ part: 'word', alternative: 'Ausspruch' }],
  },
  {
    at: 'reworded',
    explanations: [{ part: 'word', help: { explanation: 'Heißt Wort.' } }],
    withoutLxx: ['Ex 3:14'],
  },
]);
vi.mock('../../edition/corrections/verses.ts', () => ({ versePatches: patches }));

const verse = (id: string, number = 1) => makeVerse({ id, number, parts: ['Das ', word] });

test('a verse without corrections shows its own parts', () => {
  const plain = verse('plain');
  expect(buildDisplayParts(plain)).toBe(plain.parts);
});

test('corrected word help goes before a reviewed list, later changes build on either', () => {
  recordBindings(() => {
    const helped = { ...word, keyTerm: { ...term, lemma: 'ῥῆμα' } };
    expect(buildDisplayParts(verse('helped'))).toEqual(['Das ', helped]);
    expect(buildDisplayParts(verse('reviewed'))).toEqual([
      'Das ',
      { id: 'word', text: 'Rede', alternative: 'Ausspruch' },
    ]);
  });
});

test('a reworded explanation still belongs to its term', () => {
  recordBindings(() => {
    const legend = chapterKeyTermLegend(makeChapter([verse('reworded'), verse('plain', 2)]));
    expect(legend).toMatchObject([{ term: { explanation: 'Heißt Wort.' }, verseNumbers: [1, 2] }]);
  });
});

test('a Septuagint passage goes with the words that spoke of it', () => {
  const entries = [{ reference: 'Ex 3:14' }, { reference: 'Jes 41:4' }];
  recordBindings(() => {
    expect(dropRemovedLxxEntry(verse('reworded'), entries)).toEqual(entries.slice(1));
  });
  expect(dropRemovedLxxEntry(verse('reworded'), entries)).toBe(entries);
});
