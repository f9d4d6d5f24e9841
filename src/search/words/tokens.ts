import { normalizeSearchWord } from './folds.ts';
import { spelledNumber } from './numbers.ts';

/** One word of a text as the filtered search sees it. */
export interface SearchToken {
  /** As written in the text. */
  text: string;
  /** The form that is compared. */
  word: string;
  start: number;
  end: number;
}

export function tokenizeSearchText(text: string, keepUmlauts = false): SearchToken[] {
  return wordRuns(text).map((run) => ({ ...run, word: comparedWord(run.text, keepUmlauts) }));
}

/** The word in the form in which the filtered search compares it; "3" counts as "drei". */
export function comparedWord(word: string, keepUmlauts = false): string {
  const number = /^\d+$/.test(word) ? Number(word) : 0;
  const isSpelled = number > 0 && number <= 12;
  const written = number === 1 ? 'eins' : isSpelled ? spelledNumber(number) : word;
  return normalizeSearchWord(written, keepUmlauts);
}

/** All words of a text in that form. */
export function comparedForms(text: string): string[] {
  return splitWords(text).map((word) => comparedWord(word));
}

interface WordRun {
  text: string;
  start: number;
  end: number;
}

/** A word is a run of letters, combining marks and digits. */
const word = /[\p{L}\p{M}\p{N}]+/gu;

export function splitWords(text: string): string[] {
  return text.match(word) ?? [];
}

export function wordRuns(text: string): WordRun[] {
  return Array.from(text.matchAll(word), ({ 0: run, index }) => ({
    text: run,
    start: index,
    end: index + run.length,
  }));
}
