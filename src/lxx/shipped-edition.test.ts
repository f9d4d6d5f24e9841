import compilation from 'virtual:edition/compilation';
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import { parseVerseReference } from '../core/references.ts';
import type { Chapter, Verse } from '../core/text-pack.ts';
import { validateTextPack } from '../core/validate.ts';
import { provideEditionRows } from '../review/edition-rows.ts';
import { splitNoteCitations } from './citations.ts';
import { lxxCitingVerseIndex } from './citing-verses.ts';
import { type LxxEntry, lxxEntriesForVerse, lxxEntriesNamed } from './entries.ts';
import { groupLxxEntries } from './grouping.ts';
import { LxxParallelCard } from './LxxParallelCard.tsx';
import { compressLxxAddressList } from './lxx-references.ts';
import { lxxRelationshipRows } from './relationships.ts';

const edition = validateTextPack(compilation.pack);
provideEditionRows(compilation.rows);

function find(name: string, chapters: readonly Chapter[] = edition.chapters) {
  const place = parseVerseReference(name);
  const chapter = chapters.find(
    ({ bookId, number }) => bookId === place?.bookId && number === place.chapter,
  ) as Chapter;
  const verse = chapter.verses.find(({ number }) => number === place?.verse) as Verse;
  return { chapter, verse, entries: groupLxxEntries(lxxEntriesForVerse(verse, chapter)) };
}

test.each([
  ['Mt 2,6', 'Mi 5,1 AT-Zitat (Matthäus 2,5–6); 2Kgt 5,2 AT-Zitat (Matthäus 2,5–6)'],
  ['Mt 12,20', ''],
  ['Mt 12,21', 'Jes 42,1–4 AT-Zitat (Matthäus 12,17–21)'],
  ['Apg 2,17', ''],
  ['Apg 2,21', 'Joel 3,1–5 AT-Zitat (Apostelgeschichte 2,17–21)'],
  ['Eph 4,9', ''],
  [
    'Offb 7,17',
    'Jes 25,8 AT-Zitat (Offenbarung 7,16–17); Jes 49,10 AT-Zitat (Offenbarung 7,16–17)',
  ],
  ['Phil 2,10', 'Jes 45,23 AT-Zitat (Philipper 2,10–11)'],
  ['Phil 2,11', 'Jes 45,23 AT-Zitat'],
  ['Joh 10,35', 'Ps 81,1–7 Psalmkontext zum Zitat/AT-Zitat'],
  ['Jud 11', 'Gen 4,8 Anspielung; Num 22,7 Anspielung; Num 16,8–11.31–35 Anspielung'],
  ['1 Kor 15,28', 'PsSal 17,34 Historischer Vergleich'],
])('%s shows: %s', (place, expected) => {
  const shown = find(place).entries.map((entry) => {
    const labels = lxxRelationshipRows(entry).map(({ label }) => label);
    const scope = entry.scope ? ` (${entry.scope})` : '';
    return `${compressLxxAddressList(entry.reference)} ${labels.join('/')}${scope}`;
  });
  expect(shown.join('; ')).toBe(expected);
});

test('in a text that reads otherwise each verse shows its own passages', () => {
  const { chapter, verse } = find('Offb 7,16');
  const changed = { ...verse, parts: [...verse.parts, 'n'] };
  const verses = chapter.verses.map((other) => (other === verse ? changed : other));
  const chapters = [{ ...chapter, verses }];
  for (const place of ['Offb 7,16', 'Offb 7,17']) {
    const { entries } = find(place, chapters);
    expect(entries.map(({ reference, scope }) => [reference, scope])).toEqual([
      ['Jes 25:8', undefined],
      ['Jes 49:10', undefined],
    ]);
  }
});

test('every passage that a note names opens with its text', () => {
  const cited = edition.chapters.flatMap(({ verses }) =>
    verses.flatMap((verse) =>
      verse.studies
        .flatMap(({ text }) => splitNoteCitations(text))
        .flatMap((part) => ('reference' in part ? lxxEntriesNamed(part.reference, verse) : [])),
    ),
  );
  expect(cited.length).toBeGreaterThan(30);
  expect(cited.filter(({ parallel }) => !parallel?.german && !parallel?.textVariants)).toEqual([]);
});

test('every passage is shown somewhere, and found at all verses that take it up', async () => {
  const citing = await lxxCitingVerseIndex(edition);
  const placesOf = (key: string) =>
    citing.get(key)?.map(({ bookId, chapter, number }) => `${bookId} ${chapter},${number}`);
  expect(placesOf('Ps 67:19')).toEqual(['eph 4,8', 'eph 4,9']);
  expect(placesOf('Weish 2:18')).toEqual(['mat 27,43']);

  const shown = new Set(
    edition.chapters.flatMap((chapter) =>
      chapter.verses.flatMap((verse) =>
        lxxEntriesForVerse(verse, chapter).map(({ reference }) => reference),
      ),
    ),
  );
  const all = edition.chapters.flatMap(({ verses }) =>
    verses.flatMap(({ lxxParallels = [] }) => lxxParallels.map(({ reference }) => reference)),
  );
  expect(all.filter((reference) => !shown.has(reference))).toEqual([]);
});

test.each([
  ['Apg 3,21', 'Zum Bezug; Jes 65,17'],
  ['Offb 1,7', '▾ Alte griechische Fassung (OG); Dan 7,13; ▸ Theodotion (TH); Dan 7,13'],
  [
    'Joh 12,34',
    'Zu den Textfassungen; ▾ Alte griechische Fassung (OG); Dan 7,13; Dan 7,14; ▾ Theodotion (TH); Dan 7,13; Dan 7,14',
  ],
  [
    'Mt 16,13',
    'Hinweis zur Zuordnung; Dan 7,13; Dan 7,14; Dan 7,13; Dan 7,14; Zu den Textfassungen',
  ],
])('%s is read in this order: %s', (place, expected) => {
  const [entry] = find(place).entries as [LxxEntry];
  const markup = renderToStaticMarkup(LxxParallelCard({ entry }));
  const headings = markup.matchAll(/<h4>([^<]+)|<details( open="")?><summary>([^<]+)/g);
  const outline = [...headings].map(
    ([, heading, open, version]) => heading ?? `${open ? '▾' : '▸'} ${version}`,
  );
  expect(outline.join('; ')).toBe(expected);
});
