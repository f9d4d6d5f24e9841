import { findBook } from '../../src/core/books.ts';
import { formatVerseReference, parseVerseAddress } from '../../src/core/references.ts';
import { rememberFor } from '../../src/core/remember.ts';
import type { StudyNote, Verse } from '../../src/core/text-pack.ts';
import { buildDisplayParts } from '../../src/display/parts.ts';
import {
  displaySegmentText,
  displayVerseText,
  verseTextWithHints,
} from '../../src/display/reading-text.ts';
import { verseCounts } from './versification.ts';

export type FindVerse = (bookId: string, chapter: number, number: number) => Verse | null;

/** Speaks of our own text, so that the words behind it must stand there. */
const ofOurText =
  /(?:Haupttext(?: liest)?|Übersetzungsalternativen?|wörtlichen? Wiedergaben?)(?: lautet)? $/;

/** Says whose words are quoted, if not the verse's. */
const ofSomebodyElse =
  /Codex|Codices|Papyrus|Handschrift|Minuskel|Fragment|Zeuge|Fassung|Lesart|[Ww]örtlich|[Gg]riechisch|[Hh]ebräisch|[Aa]ramäisch|[Ll]atein|bedeute|heiß|hieß|\p{L}*[ēō]\p{L}*/u;

/**
 * Quoted words that stood in a verse when they were recorded and no longer do; and others that stand
 * neither in the chapter, its alternatives and literal hints nor in a verse that the note names, while the
 * note doesn't say whose they are.
 */
export function findStrayQuotations(
  note: StudyNote,
  verse: Verse,
  findVerse: FindVerse,
  recorded?: ReadonlyMap<string, string>,
): string[] {
  return quotationsIn(note, verse, findVerse).flatMap(({ words, at, paragraph, index }) => {
    const stoodIn = parseVerseAddress(recorded?.get(words));
    const before = stoodIn && findVerse(stoodIn.bookId, stoodIn.chapter, stoodIn.verse);
    if (before && !standsIn(words, before))
      return [`„${words}“ stand in ${formatVerseReference(before)} und steht dort nicht mehr.`];
    if (at) return [];
    if (ofOurText.test(paragraph.slice(0, index))) return [`„${words}“ steht nicht im Vers.`];
    if (ofSomebodyElse.test(paragraph)) return [];
    return [
      `„${words}“ steht weder im Kapitel noch in einem genannten Vers, und die Notiz sagt nicht, woher es ist.`,
    ];
  });
}

interface Quotation {
  words: string;
  /** A verse that has them: the note's own, one of its chapter, or one that the note names. */
  at: Verse | null;
  paragraph: string;
  /** Where in the paragraph it begins. */
  index: number;
}

/** All that a note quotes; "du" and "ihr" name a word, they quote none. */
export function quotationsIn({ text }: StudyNote, verse: Verse, findVerse: FindVerse): Quotation[] {
  const { bookId, chapter } = verse;
  const near = Array.from({ length: verseCounts[bookId]?.[chapter - 1] ?? 0 }, (_, index) =>
    findVerse(bookId, chapter, index + 1),
  ).filter((found) => found !== null);
  const places = [verse, ...near, ...versesNamedIn(text, findVerse)];
  return text.split('\n').flatMap((paragraph) =>
    [...paragraph.matchAll(/„([^“]{4,})“/g)].map(({ 1: words = '', index }) => {
      const at = places.find((place) => standsIn(words, place)) ?? null;
      return { words, at, paragraph, index };
    }),
  );
}

function standsIn(quotation: string, verse: Verse): boolean {
  const pieces = quotation.split('…').map(bareWords);
  return wordingsOf(verse).some((wording) => pieces.every((piece) => wording.includes(piece)));
}

/** Everything that a reader can see at a verse, the alternatives also in their place. */
const wordingsOf = rememberFor((verse: Verse): string[] => {
  const parts = buildDisplayParts(verse);
  const alternatives = parts.map((part) =>
    typeof part === 'string' ? [] : part.alternative.split('; ').filter(Boolean),
  );
  let offset = 0;
  const shown = parts.map((part) => {
    const text = typeof part === 'string' ? part : part.text;
    offset += text.length;
    return displaySegmentText(text, offset - text.length, verse);
  });
  const most = Math.max(1, ...alternatives.map((list) => list.length));
  const inPlace = Array.from({ length: most }, (_, choice) =>
    shown
      .map((text, index) => alternatives[index]?.[choice] ?? alternatives[index]?.[0] ?? text)
      .join('')
      .replace(/\s*\[w\.[^\]]*\]/g, ''),
  );
  const hints = [...verseTextWithHints(verse).matchAll(/\[w\.([^\]]*)\]/g)].map(
    ([, hint = '']) => hint,
  );
  return [displayVerseText(verse), ...inPlace, ...alternatives.flat(), ...hints].map(bareWords);
});

/** Small letters without punctuation, with a blank at both ends, so that only whole words match. */
function bareWords(text: string): string {
  const words = text.toLocaleLowerCase('de').replace(/[^\p{L}\p{N}\s]/gu, '');
  return ` ${words.trim().split(/\s+/).join(' ')} `;
}

function versesNamedIn(text: string, findVerse: FindVerse): Verse[] {
  const places = text.matchAll(/((?:[123]\. )?\p{Lu}\p{L}+) (\d+)[,:](\d+)(?:–(\d+))?/gu);
  return [...places].flatMap(([, name = '', chapter, first, last = first]) => {
    const count = Math.min(Number(last) - Number(first) + 1, 200);
    return Array.from({ length: Math.max(count, 0) }, (_, step) =>
      findVerse(findBook(name) ?? '', Number(chapter), Number(first) + step),
    ).filter((found) => found !== null);
  });
}
