import { isSmallWord } from '../words/function-words.ts';
import type { WordIndex } from '../words/word-index.ts';
import { type Answers, answersFor, answersInHeadings } from './answers.ts';
import { DocWeights } from './doc-weights.ts';
import type { FilteredSearchIndex } from './filtered-index.ts';
import type { WebSearchFilters } from './options.ts';
import { matchesTermSequence, type SearchTerm } from './query-language.ts';
import { rarityOf } from './rarity.ts';

/** One word of the query, or one part of a compound, and what it finds. */
export interface Wanted {
  answers: Answers;
  /** How well the docs answer it, in hundredths. */
  found: DocWeights;
  /** The same for the heading above a doc. */
  above: DocWeights;
  /** The same for sections, by the best of their verses. */
  around: DocWeights;
  /** The fewer docs answer it, the more it says. */
  rarity: number;
  /** "der", "ist": counts in the order of hits, but nobody misses it. */
  isSmall: boolean;
  isPhrase?: true;
}

/** What a word counts that stands only beside the verse, in other translations, … */
const besideShare = 0.85;
const traditionalShare = 0.95;
/** … or in the heading above it. */
const aboveShare = 0.6;

/** What a term of the query finds; a compound that the texts lack gives two words. */
export function findTerm(
  index: FilteredSearchIndex,
  term: SearchTerm,
  filters: WebSearchFilters,
  isLast: boolean,
  joined: readonly string[] = [],
): Wanted[] {
  const { docs, text, beside, traditional, headings, sections } = index;
  const [word = ''] = term.words;
  const wantedBy = (answers: Answers, isSmall: boolean): Wanted => ({
    answers,
    found: new DocWeights(docs.length),
    above: new DocWeights(docs.length),
    around: new DocWeights(index.sectionCount),
    rarity: 0,
    isSmall,
  });
  const complete = (wanted: Wanted): Wanted => {
    wanted.rarity = rarityOf(wanted.found.docs.length, docs.length, wanted.isSmall);
    if (!wanted.isSmall) {
      for (const doc of wanted.found.docs) {
        wanted.around.raise(index.sectionOf[doc] ?? 0, wanted.found.of(doc));
      }
    }
    return wanted;
  };
  if (term.phrase) {
    const wanted = wantedBy(new Map(term.words.map((part) => [part, 100])), false);
    for (const doc of text.textsWith(word)) {
      if (matchesTermSequence(docs[doc]?.words ?? [], term)) wanted.found.raise(doc, 100);
    }
    return [{ ...complete(wanted), isPhrase: true }];
  }
  const own = [text, beside];
  const vocabulary = { own, all: [...own, traditional] };
  const options = { isStart: term.prefix, addsLonger: filters.partial, isLast, joined };
  const isSmall = isSmallWord(word);
  const titled = filters.headings ? answersInHeadings(headings, word) : [];
  return answersFor(vocabulary, word, options).map((found) => {
    const answers = new Map([...titled, ...found]);
    const wanted = wantedBy(answers, isSmall);
    weigh(wanted.found, text, answers, 1);
    weigh(wanted.found, beside, answers, besideShare);
    weigh(wanted.found, traditional, answers, traditionalShare);
    if (filters.headings) weigh(wanted.found, headings, answers, 1);
    if (!isSmall) weigh(wanted.above, sections, answers, aboveShare);
    return complete(wanted);
  });
}

function weigh(docs: DocWeights, texts: WordIndex, answers: Answers, factor: number): void {
  for (const [word, weight] of answers) {
    const value = Math.round(weight * factor);
    for (const doc of texts.textsWith(word)) docs.raise(doc, value);
  }
}

/** Without the small words, unless there are no others. */
export function tellingOf(wanted: readonly Wanted[]): readonly Wanted[] {
  const telling = wanted.filter(({ isSmall }) => !isSmall);
  return telling.length > 0 ? telling : wanted;
}

/** How much of the telling words a doc has, by their rarity. */
export function shareTest(group: readonly Wanted[]): (doc: number) => number {
  // A word that the texts lack in every form is no condition.
  const known = tellingOf(group).filter(({ answers }) => answers.size > 0);
  const total = known.reduce((sum, { rarity }) => sum + rarity, 0);
  return (doc) => {
    if (total === 0) return 0;
    let missing = 0;
    for (const { found, above, rarity } of known) {
      if (found.of(doc) + above.of(doc) === 0) missing += rarity;
    }
    return 1 - missing / total;
  };
}
