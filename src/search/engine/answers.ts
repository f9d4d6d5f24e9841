import { lxxBookWords } from '../../lxx/book-tables.ts';
import {
  familiarStemsFor,
  ownStemsFor,
  ownStemsSoundingLike,
  ownStemsSoundingNearly,
} from '../words/familiar.ts';
import { normalizeSearchWord } from '../words/folds.ts';
import { isSmallWord } from '../words/function-words.ts';
import { spelledNumber } from '../words/numbers.ts';
import { wordStem } from '../words/stems.ts';
import type { WordIndex } from '../words/word-index.ts';

/** How well a word of the text answers one of the query, in hundredths. */
const weights = {
  same: 100,
  /** Another form: "gute" for "guter". */
  form: 90,
  /** What our edition has for a word of other translations. */
  familiar: 85,
  /** The same where our edition knows the familiar word as well. */
  otherwise: 60,
  /** What other translations have for a word of ours, where only they have it in the verse. */
  traditional: 40,
  /** A longer word that begins so: the reader may still be typing. */
  start: 80,
  /** The word in another spelling, where the text doesn't have it as typed. */
  spelling: 95,
  near: 90,
} as const;

/** Words of the text, each with its weight for one word of the query. */
export type Answers = ReadonlyMap<string, number>;

/** Where words are looked for. */
interface Vocabulary {
  own: readonly WordIndex[];
  /** With what other translations have in the verses. */
  all: readonly WordIndex[];
}

interface AnswerOptions {
  /** "tauf*": longer words that begin with the word are as good as the word, and nothing else is. */
  isStart: boolean;
  /** Such longer words count beside all others. */
  addsLonger: boolean;
  /** The word may be half typed. */
  isLast: boolean;
  /** The word with the one before or after it: "siebzig mal" is "siebzigmal". */
  joined?: readonly string[];
}

/**
 * What the texts have for a word, as a list of one. A compound that they lack comes as its two
 * parts: "Feindesliebe" is looked for as "Feindes" and "Liebe". Where the word itself or another
 * form of it occurs, nothing that is only spelled like it counts.
 */
export function answersFor(
  texts: Vocabulary,
  word: string,
  { isStart, addsLonger, isLast, joined = [] }: AnswerOptions,
): Answers[] {
  const longer = (weight: number) =>
    [texts.own.flatMap((text) => text.wordsStartingWith(word)), weight] as const;
  if (isStart) return [collect([[word], weights.same], longer(weights.same))];

  const forms = [word, ...writtenFormsOf(word)];
  const certain = forms.flatMap((form) => certainAnswers(texts, form));
  const whole = joined.filter((form) => texts.own.some((text) => text.textsWith(form).length > 0));
  if (whole.length > 0) certain.push([whole, weights.form]);
  if (certain.length > 0) {
    const isOpen = addsLonger || (isLast && word.length > 3);
    return [collect(...certain, ...(isOpen ? [longer(weights.start)] : []))];
  }
  if (septuagintNames.has(word)) return [collect(longer(weights.start))];
  // In short words a letter changes too much, but they may be half typed.
  if (word.length <= 3) {
    return [collect(...(addsLonger || word.length === 3 ? [longer(weights.start)] : []))];
  }
  const alike = collect(
    [texts.all.flatMap((text) => text.wordsSoundingLike(word)), weights.spelling],
    [wordsOfStems(texts.own, ownStemsSoundingLike(word)), weights.spelling],
    longer(weights.start),
  );
  if (alike.size > 0) return [alike];
  const parts = forms.map((form) => partsOfCompound(texts, form)).find(({ length }) => length > 0);
  if (parts) return parts;
  const near = [
    ...texts.all.flatMap((text) => text.wordsSoundingNearly(word)),
    ...wordsOfStems(texts.own, ownStemsSoundingNearly(word)),
  ];
  // "Lichd": what is left of "Licht" without its ending is too short to compare.
  const spelled = texts.own.flatMap((text) => text.wordsSpelledNearly(word));
  return [collect([spelled, weights.spelling], [near, weights.near])];
}

/** The word and its other forms in headings, which are searched beside the texts. */
export function answersInHeadings(headings: WordIndex, word: string): Answers {
  return collect(...certainAnswers({ own: [headings], all: [headings] }, word));
}

/**
 * Words of book names, without the abbreviations: "Sirach" is no "Serach" and "Baruch" no "brauchen".
 * A search that finds nothing for one of them offers the book.
 */
const septuagintNames = new Set(
  lxxBookWords
    .flatMap(([name, id]) => (name === id ? [] : name.split(' ')))
    .filter((word) => word.length >= 5)
    .map((word) => normalizeSearchWord(word)),
);

type WeightedWords = readonly [words: readonly string[], weight: number];

function certainAnswers({ own, all }: Vocabulary, word: string): WeightedWords[] {
  const written = /^\d{2,6}$/.test(word) ? spelledNumber(Number(word)) : word;
  const holdsIt = (form: string) => all.some((text) => text.textsWith(form).length > 0);
  const same = [word, normalizeSearchWord(written)].filter(holdsIt);
  const isSmall = isSmallWord(word);
  if (isSmall && same.length > 0) return [[same, weights.same]];
  // "Gesicht" is no form of "sich".
  const formsOf = (texts: readonly WordIndex[], stems: readonly string[]) =>
    wordsOfStems(texts, stems).filter((form) => isSmall || !isSmallWord(form));
  const stem = wordStem(word);
  const isKnown = formsOf(own, [stem]).length > 0;
  const found: WeightedWords[] = [
    [same, weights.same],
    [formsOf(all, [stem]), weights.form],
    [formsOf(own, ownStemsFor(word)), isKnown ? weights.otherwise : weights.familiar],
    [formsOf(all.slice(own.length), familiarStemsFor(word)), weights.traditional],
  ];
  return found.filter(([words]) => words.length > 0);
}

function wordsOfStems(texts: readonly WordIndex[], stems: readonly string[]): string[] {
  return stems.flatMap((stem) => texts.flatMap((text) => text.wordsOfStem(stem)));
}

const shortestPart = 4;

/** The two words of the texts that make up the word, as equal in length as possible. */
function partsOfCompound(texts: Vocabulary, word: string): Answers[] {
  const cuts = Array.from(
    { length: Math.max(0, word.length - 2 * shortestPart + 1) },
    (_, place) => place + shortestPart,
  ).sort((a, b) => Math.abs(a - word.length / 2) - Math.abs(b - word.length / 2));
  for (const cut of cuts) {
    const parts = [word.slice(0, cut), word.slice(cut)].map((part) => certainAnswers(texts, part));
    if (parts.every((part) => part.length > 0)) return parts.map((part) => collect(...part));
  }
  return [];
}

/** The first list that has a word decides its weight. */
function collect(...lists: readonly WeightedWords[]): Answers {
  const answers = new Map<string, number>();
  for (const [words, weight] of lists) {
    for (const word of words) if (!answers.has(word)) answers.set(word, weight);
  }
  return answers;
}

/** "Runterstürzen" is written "herunterstürzen" or "hinunterstürzen"; "rein" alone means "clean". */
function writtenFormsOf(word: string): string[] {
  const isSpoken = /^r(?:unter|(?:auf|aus|ein|uber)...)/.test(word);
  return isSpoken ? [`he${word}`, `hin${word.slice(1)}`] : [];
}
