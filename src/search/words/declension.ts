import { normalizeSearchWord } from './folds.ts';

const endings = ['', 'e', 'em', 'en', 'er', 'es'];

/** An adjective in all its forms: "guter" is also "gut", "gute", "gutem", "guten" and "gutes". */
export function declensions(word: string): string[] {
  // In the compared form an "e" after "u" is gone: "neues" is "neus".
  const stem = word.replace(/(?<=.{3})e[mnrs]?$|(?<=..u)[mnrs]$/u, '');
  return endings.flatMap((ending) => [stem + ending, normalizeSearchWord(stem + ending)]);
}
