import { afterEach, expect, test } from 'vitest';
import { compileEdition } from '../../scripts/edition/compile.ts';
import { verseKey } from '../core/references.ts';
import { formatReferenceRange } from '../xref/ranges.ts';
import { backgroundCardsForVerse, passagesOf, provideBackgroundCards } from './background-cards.ts';

afterEach(() => provideBackgroundCards({ cards: [], boundTo: [] }));

test('a card stands at its verses as long as they read as they did', () => {
  const { pack, cards } = compileEdition(undefined, ['phm']);
  const verses = pack.chapters.flatMap((chapter) => chapter.verses);
  const titles = () =>
    verses.flatMap((verse) => {
      const own = backgroundCardsForVerse(verse);
      return own.length > 0 ? [`${verseKey(verse)} ${own.map(({ id }) => id)}`] : [];
    });
  expect(titles()).toEqual([]);
  provideBackgroundCards(cards);
  expect(titles().slice(0, 2)).toEqual(['phm.1.1 phm-house', 'phm.1.2 phm-house']);

  const [first] = verses;
  if (!first) throw new Error('no verse');
  expect(backgroundCardsForVerse({ ...first, parts: ['Anders.'] })).toEqual([]);
  const [card] = backgroundCardsForVerse(first);
  expect(card && passagesOf(card).map(formatReferenceRange)).toEqual([
    'Philemon 1,1–7',
    'Kolosser 4,9',
    'Kolosser 4,17',
  ]);
});
