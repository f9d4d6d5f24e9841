import { expect, test } from 'vitest';
import { makeChapter, makeVerse } from '../core/fixtures.ts';
import type { LxxParallel, Verse } from '../core/text-pack.ts';
import { digestOfVerses, provideEditionRows } from '../review/edition-rows.ts';
import { lxxEntriesForVerse } from './entries.ts';

const passage: LxxParallel = {
  id: 'lxx-1',
  reference: 'Jes 25:8',
  kind: 'citation',
  german: 'Er …',
};
const verses = [16, 17].map((number) => makeVerse({ number, lxxParallels: [passage] }));

function shown(chapterVerses: Verse[]): number[] {
  const chapter = makeChapter(chapterVerses);
  return chapterVerses.map((verse) => lxxEntriesForVerse(verse, chapter).length);
}

test('a passage that verses share stands at one of them, if that verse is sure to show it', () => {
  const shared = { verses: [16, 17], shownAt: 17, boundTo: digestOfVerses(verses) };
  const row = { kind: 'citation', shared } as const;
  provideEditionRows({
    captions: [],
    passages: verses.map(({ id }) => [`${id} Jes 25:8`, row] as const),
  });
  expect(shown(verses)).toEqual([0, 1]);
  const [first, second] = verses as [Verse, Verse];
  expect(shown([first, { ...second, parts: ['Anders'] }])).toEqual([1, 1]);
  expect(shown([first, { ...second, lxxParallels: undefined }])).toEqual([1, 0]);
});
