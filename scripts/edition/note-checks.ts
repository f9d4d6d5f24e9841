import { findBook } from '../../src/core/books.ts';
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
 * Quoted words that stand neither in the chapter, its alternatives and literal hints nor in a verse that
 * the note names, while the note doesn't say whose they are.
 */
export function findStrayQuotations(
  { text }: StudyNote,
  verse: Verse,
  findVerse: FindVerse,
): string[] {
  const { bookId, chapter } = verse;
  const near = Array.from({ length: verseCounts[bookId]?.[chapter - 1] ?? 0 }, (_, index) =>
    findVerse(bookId, chapter, index + 1),
  ).filter((found) => found !== null);
  const places = [...near, ...versesNamedIn(text, findVerse)];
  return text.split('\n').flatMap((paragraph) =>
    [...paragraph.matchAll(/„([^“]+)“/g)].flatMap(({ 1: quotation = '', index }) => {
      // "du" and "ihr" name a word, they quote none.
      if (quotation.length < 4 || stands(quotation, places)) return [];
      if (ofOurText.test(paragraph.slice(0, index))) return [`„${quotation}“ steht nicht im Vers.`];
      if (ofSomebodyElse.test(paragraph)) return [];
      return [
        `„${quotation}“ steht weder im Kapitel noch in einem genannten Vers, und die Notiz sagt nicht, woher es ist.`,
      ];
    }),
  );
}

function stands(quotation: string, verses: readonly Verse[]): boolean {
  const pieces = quotation.split('…').map(bareWords);
  return verses.some((verse) =>
    wordingsOf(verse).some((wording) => pieces.every((piece) => wording.includes(piece))),
  );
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
