import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import compilation from 'virtual:edition/compilation';
import { describe, expect, it } from 'vitest';
import { makePack, makeVerse } from '../../src/core/fixtures.ts';
import type { TextPack } from '../../src/core/text-pack.ts';
import { validateTextPack } from '../../src/core/validate.ts';
import { findIdleAlternatives } from './alternatives.ts';
import { editionFolder } from './compile.ts';
import { describeFaults } from './faults.ts';
import { parseVerseParts } from './marked-words.ts';
import { describeQuotations, quotationsFile } from './quotations.ts';
import { checkRevision, describeRelease } from './released.ts';
import { parseBook } from './text-source.ts';

const terms = new Map([
  ['logos', { lemma: 'λόγος', traditional: 'Wort', explanation: 'bedeutet „Wort“.' }],
]);
const findTerm = (id: string) => terms.get(id) ?? null;

function faultsOf(text: string, bookId = 'phm') {
  const faults: string[] = [];
  parseBook(bookId, text, findTerm, (line, message) => faults.push(`${line}: ${message}`));
  // Every fixture here is too short to be a whole book.
  return faults.filter((fault) => !/muss mit Vers|Kapitel erwartet,/.test(fault));
}

describe('source form of a verse', () => {
  it('numbers marked parts in reading order and puts word help inside a phrase at its place', () => {
    const source =
      'Ein {Wort!logos:λόγος}, {das {Wort!logos:λόγον} hier|die Rede} und {x|y#alt-week}, {z|w#alt-5}{q|r}';
    const parts = parseVerseParts(source, 'phm-1-1', findTerm, (message) =>
      expect(message).toBe(''),
    );
    expect(parts.map((part) => (typeof part === 'string' ? part : part.id))).toEqual([
      'Ein ',
      'phm-1-1-term-1',
      ', ',
      'phm-1-1-alt-2',
      ' und ',
      'phm-1-1-alt-week',
      ', ',
      'phm-1-1-alt-5',
      'phm-1-1-alt-6',
    ]);
    expect(parts[3]).toMatchObject({ alternative: 'die Rede', keyTerms: [{ offset: 8 }] });
  });
});

describe('faults in the sources', () => {
  it.each([
    ['## A\n1 Text', 'Erwartet'],
    ['# 1\n## A\n1 a\n3 b', 'Vers 2 erwartet, nicht 3.'],
    ['# 1\n## A\n## B\n1 a', 'Abschnitt „A“ hat keine Verse.'],
    ['# 1\n## A\n1 ein {Wort!fehlt:λόγος}', 'Unbekannter Begriff „fehlt“.'],
    ['# 1\n## A\n1 ein {Wort}', 'weder Alternative noch Worthilfe'],
    ['# 1\n## A\n1 ein {Wort|Rede', 'Klammern passen nicht zusammen'],
    ['# 1\n## A\n1 Er sagt: „Komm!', '„ ohne Ende'],
    ['# 1\n## A\n1 Er sagt: Komm!“', '“ ohne Anfang'],
    ['# 1\n## A\n1 zwei  Leerräume', 'Leerraum'],
    ['# 1\n## A\n1 roh [od. Rede]', 'eckigen Klammern'],
  ])('%j', (text, message) => {
    expect(faultsOf(text).join('\n')).toContain(message);
  });

  it('lets a quotation run over verses', () => {
    expect(faultsOf('# 1\n## A\n1 Er sagt: „Komm,\n2 und ‚sieh‘!“')).toEqual([]);
  });
});

it.each([
  ['Wir arbeiten {Nacht und Tag|Tag und Nacht}.', ['Tag und Nacht']],
  ['{Denn|Ja; denn} er kommt.', ['denn']],
  ['{Glaubst du|Du glaubst} es?', []],
  ['{Das glaubst du?|Das glaubst du!}', []],
])('%j has alternatives that say the same: %j', (source, idle) => {
  const parts = parseVerseParts(source, 'phm-1-1', findTerm, () => {});
  expect(findIdleAlternatives(makeVerse({ parts }))).toEqual(idle);
});

describe('the shipped edition', () => {
  const { pack, faults, pictures } = compilation;

  it('has no faults, holds every fixed point and waits for no text and no picture', () => {
    expect(describeFaults(faults)).toBe('');
    expect(pictures.missing).toEqual([]);
  });

  it('has a record of all that notes quote of verses; if not, run "npm run edition:freeze"', () => {
    const recorded = readFileSync(join(editionFolder, quotationsFile), 'utf8');
    expect(recorded.split('\n')).toEqual(describeQuotations(pack).split('\n'));
  });

  it('is a valid pack with every verse position of the New Testament', () => {
    const { chapters, id } = validateTextPack(pack);
    expect(id).toBe('ebrin-john');
    expect(new Set(chapters.map((chapter) => chapter.bookId)).size).toBe(27);
    expect(chapters).toHaveLength(260);
    expect(chapters.flatMap((chapter) => chapter.verses)).toHaveLength(7957);
  });
});

it('asks for a higher revision once readers have this one and its text changes', () => {
  const pack = makePack([]);
  const released = `${describeRelease(pack)}\n`;
  const isFault = (source: string, members: Partial<TextPack>) => {
    const faults: number[] = [];
    checkRevision(source, { ...pack, ...members }, (line) => faults.push(line));
    return faults.length > 0;
  };
  expect(isFault(released, { title: 'Neu' })).toBe(true);
  expect(isFault(released, { title: 'Neu', revision: pack.revision + 1 })).toBe(false);
  expect(isFault(released, {})).toBe(false);
  expect(isFault('', { title: 'Neu' })).toBe(false);
});
