import { hasVerse } from './versification.ts';

/** Whether "1:23" is a verse of the book: what stands at any other place would be lost. */
export function isPlace(bookId: string, place: string): boolean {
  const [chapter = 0, verse = 0] = place.split(':').map(Number);
  return hasVerse(bookId, chapter, verse);
}

/** "3–5.9" names the verses 3, 4, 5 and 9, and "8a" itself. Empty for anything else. */
export function expandVerses(text: string): string[] {
  const runs = text.split('.').map((run) => {
    const [, first, letter, last] = /^(\d+)(?:([a-z])|–(\d+))?$/.exec(run) ?? [];
    if (letter) return [run];
    const count = Number(last ?? first) - Number(first) + 1;
    return count > 0 ? Array.from({ length: count }, (_, step) => `${Number(first) + step}`) : [];
  });
  return runs.every((verses) => verses.length > 0) ? runs.flat() : [];
}
