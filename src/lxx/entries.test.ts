import { expect, test } from 'vitest';
import { makeChapter, makeVerse } from '../core/fixtures.ts';
import type { LxxParallel, Verse } from '../core/text-pack.ts';
import { digestOfVerses, provideEditionRows } from '../review/edition-rows.ts';
import { lxxEntriesForVerse, lxxEntriesOfVerse } from './entries.ts';
import { groupLxxEntries } from './grouping.ts';

let count = 0;
function makeParallel(reference: string, members: Partial<LxxParallel> = {}): LxxParallel {
  count += 1;
  const text = { greek: `λόγος ${reference}`, german: `Wort ${reference}` };
  return { id: `lxx-${count}`, reference, kind: 'citation', ...text, ...members };
}

const passage = makeParallel('Jes 25:8');
const verses = [16, 17].map((number) => makeVerse({ number, lxxParallels: [passage] }));

function shown(chapterVerses: Verse[]): number[] {
  const chapter = makeChapter(chapterVerses);
  return chapterVerses.map((verse) => lxxEntriesForVerse(verse, chapter).length);
}

test('a passage that verses share stands at one of them, if that verse is sure to show it', () => {
  const shared = { verses: [16, 17], shownAt: 17, boundTo: digestOfVerses(verses) };
  const row = { kind: 'citation', shared } as const;
  provideEditionRows({ passages: verses.map(({ id }) => [`${id} Jes 25:8`, row] as const) });
  expect(shown(verses)).toEqual([0, 1]);
  const [first, second] = verses as [Verse, Verse];
  expect(shown([first, { ...second, parts: ['Anders'] }])).toEqual([1, 1]);
  expect(shown([first, { ...second, lxxParallels: undefined }])).toEqual([1, 0]);
  const other = [makeParallel('Jes 25:8', { german: 'Anders' })];
  expect(shown([first, { ...second, lxxParallels: other }])).toEqual([1, 1]);
});

test.each([
  ['cited first, each once', '[LXX: Psalm 2,7; Jes 1:1]', ['Jes 1:1', 'Ps 2:7'], 'Ps 2:7 Jes 1:1'],
  ['cited by an earlier address', '(vgl. LXX: Ps 9:9)', ['Ps 2:7'], 'Ps 2:7'],
  ['without a text', '[vgl. LXX: Spr 1:1]', ['Ps 2:7'], 'Spr 1:1 Ps 2:7'],
  ['a verse of a longer passage', '', ['Ps 2:2', 'Ps 2:1–2'], 'Ps 2:1–2'],
  ['the same verses twice', '', ['Ps 2:1–2', 'Ps 2:1.2'], 'Ps 2:1–2'],
])('lists passages: %s', (_, text, references, expected) => {
  const lxxParallels = references.map((reference) =>
    makeParallel(reference, { greek: 'α', german: 'a', referenceAliases: ['Ps 9:9'] }),
  );
  const verse = makeVerse({ parts: [`Wort ${text}`], lxxParallels });
  expect(
    lxxEntriesOfVerse(verse)
      .map(({ reference }) => reference)
      .join(' '),
  ).toBe(expected);
});

test('passages of one chapter become one entry', () => {
  const references = ['Ps 2:7', 'Jes 1:1', 'Ps 2:1', 'Ps 2:1–2', 'Dan 7:1', 'Dan 7:2', 'Ps 2:3'];
  const entries = references.map((reference) => ({
    reference,
    parallel: makeParallel(reference),
    verseId: 'jhn-1-1',
  }));
  expect(groupLxxEntries(entries).map(({ reference }) => reference)).toEqual([
    'Ps 2:1,3,7',
    'Jes 1:1',
    'Ps 2:1–2',
    'Dan 7:1',
    'Dan 7:2',
  ]);
});
