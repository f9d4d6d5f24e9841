import { expect, test, vi } from 'vitest';
import { makeChapter, makeVerse } from '../core/fixtures.ts';
import type { Verse } from '../core/text-pack.ts';
import { recordBindings } from '../review/corrections.ts';
import type { VersePatch } from '../review/verse-patches.ts';
import { footnoteNumbers, literalKey } from './footnotes.ts';
import { resolveDisplayLabel } from './labels.ts';
import { splitLiteralMarkers } from './literal-hints.ts';
import { positionMarkers } from './omitted-verses.ts';
import { buildDisplayParts } from './parts.ts';
import {
  convertQuotationMarks,
  displaySegmentText,
  displayVerseText,
  listedVerseText,
  trimMainReaderSpace,
  verseTextWithHints,
} from './reading-text.ts';

const patches = vi.hoisted((): VersePatch[] => [
  {
    at: 'mrk-10-45',
    alternatives: [['für viele', 'für viele']],
    text: [['für viele', 'anstelle vieler']],
  },
  { at: 'rev-1-4', text: [['Asien', 'Asia']], labels: ['den Versammlungen in Asien'] },
  {
    at: 'php-4-17',
    alternatives: [['der sich mehrt', 'der sich mehrt']],
    text: [['der sich mehrt [w. die wachsende Frucht]', 'die wachsende Frucht']],
  },
  { at: 'mrk-9-23', singleMarks: true },
]);
vi.mock('../../edition/corrections/verses.ts', () => ({ versePatches: patches }));

/** The patches above are applied although nothing has bound them. */
function corrected<Answer>(show: () => Answer): Answer {
  const answers: Answer[] = [];
  recordBindings(() => answers.push(show()));
  return answers[0] as Answer;
}

/** A verse as the reader draws it: part by part, literal hints as markers. */
function draw(verse: Verse): string {
  let offset = 0;
  return buildDisplayParts(verse)
    .map((part) => {
      const text = typeof part === 'string' ? part : part.text;
      const segments = splitLiteralMarkers(text, offset, verse);
      offset += text.length;
      const drawn = segments.map((segment) =>
        segment.kind === 'text' ? displaySegmentText(segment.text, segment.start, verse) : '*',
      );
      return typeof part === 'string' ? drawn.join('') : `<${drawn.join('')}|${part.alternative}>`;
    })
    .join('');
}

test('stored quotation marks are shown as guillemets', () => {
  const verse = makeVerse({ parts: ['Er rief: „Sagt ihm: ‚Komm!‘ und geht“'] });
  expect(displayVerseText(verse)).toBe('Er rief: »Sagt ihm: ›Komm!‹ und geht«');
  expect(convertQuotationMarks('„Freut euch!“', 'luk-15-6')).toBe('Freut euch!');
  expect(convertQuotationMarks('die Ka‘ba')).toBe('die Ka‘ba');
});

test('marks ‚ ‘ become the outermost ones only in the reviewed verse', () => {
  const verse = makeVerse({ id: 'mrk-9-23', parts: ['Was heißt ‚Wenn du kannst‘?'] });
  expect(corrected(() => displayVerseText(verse))).toBe('Was heißt »Wenn du kannst«?');
  expect(displayVerseText(structuredClone(verse))).toBe('Was heißt ›Wenn du kannst‹?');
});

test('literal hints are markers in the chapter and missing in a line of text', () => {
  const verse = makeVerse({ parts: ['Du bist Petrus [w. Fels], ', 'sagt er [w.].'] });
  expect(displayVerseText(verse)).toBe('Du bist Petrus, sagt er [w.].');
  expect(verseTextWithHints(verse)).toContain('[w. Fels]');
  expect(draw(verse)).toBe('Du bist Petrus *, sagt er [w.].');
  expect(splitLiteralMarkers('ab[w. b]cd', 10)).toEqual([
    { kind: 'text', text: 'ab', start: 10 },
    { kind: 'literal', literal: 'b', start: 12 },
    { kind: 'text', text: 'cd', start: 18 },
  ]);
  expect(splitLiteralMarkers('', 3)).toEqual([{ kind: 'text', text: '', start: 3 }]);
});

test('a text of many open brackets and blanks takes no longer than its length asks for', () => {
  const text = `[w.${' '.repeat(15_000)}`.repeat(30);
  expect(displayVerseText(makeVerse({ parts: [text] }))).toBe(text);
});

test('an exchanged wording is read, drawn, searched and named alike', () => {
  const verse = makeVerse({ id: 'mrk-10-45', parts: ['um sein Leben für viele zu geben.'] });
  corrected(() => {
    expect(displayVerseText(verse)).toBe('um sein Leben anstelle vieler zu geben.');
    expect(draw(verse)).toBe('um sein Leben <anstelle vieler|für viele> zu geben.');
    expect(verseTextWithHints(verse)).toBe('um sein Leben anstelle vieler zu geben.');
    const part = buildDisplayParts(verse)[1];
    expect(typeof part === 'object' && resolveDisplayLabel(verse, part)).toBe('anstelle vieler');
  });
  // Without a binding the verse shows its own text.
  expect(draw(structuredClone(verse))).toBe('um sein Leben für viele zu geben.');
});

test('a longer label names the words as they are displayed', () => {
  const part = { id: 'rev-1-4-alt-1', text: 'Asien', alternative: 'der Provinz Asia' };
  const verse = makeVerse({ id: 'rev-1-4', parts: ['Er schrieb „den Versammlungen in ', part] });
  expect(corrected(() => resolveDisplayLabel(verse, part))).toBe('den Versammlungen in Asia');
  expect(resolveDisplayLabel(structuredClone(verse), part)).toBe('Asien');
});

test('a literal hint that became the text has no marker and no number', () => {
  const verse = makeVerse({
    id: 'php-4-17',
    parts: ['Ich suche, der sich mehrt [w. die wachsende Frucht], nicht die Gabe [w. Geben].'],
  });
  corrected(() => {
    expect(draw(verse)).toBe('Ich suche, <die wachsende Frucht|der sich mehrt>, nicht die Gabe *.');
    const { alternatives, literals } = footnoteNumbers(makeChapter([verse]));
    expect([...alternatives.values(), ...literals.values()]).toEqual([1, 2]);
  });
});

test('footnotes are numbered through the chapter, a hint before the alternative of its part', () => {
  const part = (id: string, text: string) => ({ id, text, alternative: 'x' });
  const first = makeVerse({ parts: ['Er ', part('a', 'kam [w. ging]'), '.'] });
  const second = makeVerse({ number: 2, parts: [part('b', 'Sie'), ' kam.'] });
  const { alternatives, literals } = footnoteNumbers(makeChapter([first, second]));
  expect([...literals]).toEqual([[literalKey(first.id, 7), 1]]);
  expect([...alternatives]).toEqual([
    ['a', 2],
    ['b', 3],
  ]);
});

test('no blank is left where the main text drops a Septuagint citation', () => {
  const verse = makeVerse({ parts: ['»Der Hund« [vgl. LXX: Spr 26:11], und: Die Sau'] });
  expect(trimMainReaderSpace('»Der Hund« ', 0, verse)).toBe('»Der Hund«');
  expect(trimMainReaderSpace('»Der ', 0, verse)).toBeNull();
});

test('a listed verse without main text says where to read about it', () => {
  for (const marker of Object.values(positionMarkers)) {
    expect(listedVerseText(makeVerse({ parts: [marker] }))).toBe('Siehe textkritische Notiz.');
  }
  expect(listedVerseText(makeVerse({ parts: ['— so sprach er —'] }))).toBe('— so sprach er —');
});
