import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import compilation from 'virtual:edition/compilation';
import { expect, test } from 'vitest';
import { digestHex } from '../../src/core/digest.ts';
import documents from '../../src/library/catalogue.json' with { type: 'json' };
import type { Catalogue } from '../../src/library/catalogue.ts';
import { digestOfSources, publicFolder, readBook, writings } from './documents.ts';
import { createTypesetter } from './typesetter.ts';
import { parseWriting } from './writing-source.ts';

const catalogue: Catalogue = documents;

test('every document fits its sources; if not, run "npm run library"', () => {
  const outdated = writings.filter((writing) => {
    const entry = catalogue.find((document) => document.writing === writing);
    return digestOfSources(readBook(writing, compilation)) !== entry?.madeFrom;
  });
  expect(outdated).toEqual([]);
});

test('the catalogue knows the files that ship', () => {
  for (const { asset, revision, pageTexts } of catalogue) {
    expect(digestHex(readFileSync(join(publicFolder, asset)))).toBe(revision);
    expect(digestHex(readFileSync(join(publicFolder, pageTexts.asset)))).toBe(pageTexts.sha256);
  }
});

test('the handbook holds every quotation once', () => {
  const shown = compilation.rows.passages.filter(([key, { kind, shared }]) => {
    const isElsewhere =
      shared && !key.startsWith(`${key.split(' ')[0]?.replace(/\d+$/, '')}${shared.shownAt} `);
    return kind === 'citation' && !isElsewhere;
  });
  const passages = readBook('handbuch', compilation)
    .parts.flatMap(({ blocks }) => blocks)
    .flatMap((block) => ('passages' in block ? block.passages : []));
  expect(passages.filter(({ kind }) => kind === 'AT-Zitat')).toHaveLength(shown.length);
});

test('the handbook speaks as a book, not as a card of the app', () => {
  const quotations = readBook('handbuch', compilation)
    .parts.flatMap(({ blocks }) => blocks)
    .filter((block) => 'passages' in block);
  const notes = quotations.flatMap(({ passages }) => passages.flatMap(({ notes }) => notes));
  const talk = /Studiennotiz|Gemeinsamer Bezug|Zitatbestandteil|formulierungen|\d:\d| — /;
  expect(notes.filter((note) => talk.test(note))).toEqual([]);
  const texts = quotations.map(({ verses }) => verses.map(({ text }) => text).join(' '));
  const count = (text: string, mark: string) => text.split(mark).length;
  expect(texts.filter((text) => text.includes('LXX'))).toEqual([]);
  expect(texts.filter((text) => count(text, '„') !== count(text, '“'))).toEqual([]);
});

test('setting a book again gives the same bytes', async () => {
  const { pdf } = await createTypesetter()(readBook('heilsplan', compilation));
  expect(digestHex(pdf)).toBe(catalogue.find(({ writing }) => writing === 'heilsplan')?.revision);
});

test('the text of a page has each footnote for itself', async () => {
  const book = parseWriting('Titel: Brief\n\n# Gruß\n\nJa {Jes 1,1} und nein {Jes 1,2}.');
  const { pageTexts } = await createTypesetter()(book);
  expect(pageTexts.at(-1)).toMatch(/Ja¹ und nein²\.\n\n¹ Jes 1,1\n\n² Jes 1,2$/);
});

test('a centred title of several lines is one paragraph', async () => {
  const title = 'Der erste Brief des Clemens an die Korinther';
  const { pageTexts } = await createTypesetter()(parseWriting(`Titel: ${title}\n\n# Gruß\n\nJa.`));
  expect(pageTexts[0]?.split('\n\n')).toContain(title);
});

test('the text of a page joins divided words and keeps real hyphens', async () => {
  const words = `Ein AT-Zitat mit Ver- und Zusagen. ${'Gesetzlosigkeiten AT-Zitate '.repeat(20)}`;
  const book = parseWriting(`Titel: Brief\n\n# Gruß\n\n${words}`);
  const { pageTexts } = await createTypesetter()(book);
  expect(pageTexts.at(-1)).toBe(`Gruß\n\n${words.trim()}`);
});

test('a comparison quotes words that stand on the page it opens', () => {
  expect(compilation.comparisons).toHaveLength(3);
  for (const { writing, quotation } of compilation.comparisons) {
    const entry = catalogue.find((document) => document.writing === writing);
    const { pages } = JSON.parse(
      readFileSync(join(publicFolder, entry?.pageTexts.asset ?? ''), 'utf8'),
    );
    for (const { place, text } of quotation) {
      expect(pages[(entry?.pagesOfVerses[place] ?? 0) - 1]).toContain(text.split(' ', 2).join(' '));
    }
  }
});

test('a writing has its verses, with footnotes inside sentences', () => {
  const { title, parts } = parseWriting(
    'Titel: Brief\n\n# Gruß\n\nEin *Wort*.\n\n# 2\n## Anfang\n3 Ja {Jes 1,1} und\n4 nein.',
  );
  expect(title).toBe('Brief');
  expect(parts).toEqual([
    {
      title: 'Gruß',
      chapter: null,
      blocks: [{ runs: [{ text: 'Ein ' }, { strong: 'Wort' }, { text: '.' }] }],
    },
    {
      title: '2',
      chapter: 2,
      blocks: [
        { heading: 'Anfang' },
        {
          runs: [
            { verse: '2,3' },
            { text: 'Ja' },
            { note: 'Jes 1,1' },
            { text: ' und' },
            { verse: '2,4' },
            { text: 'nein.' },
          ],
        },
      ],
    },
  ]);
});
