import { isSmallWord } from '../words/function-words.ts';
import type { WordIndex } from '../words/word-index.ts';
import { type Answers, answersFor } from './answers.ts';
import { DocWeights } from './doc-weights.ts';
import type { FilteredSearchIndex } from './filtered-index.ts';
import type { WebSearchFilters } from './options.ts';
import { exactPhrase, matchesTermSequence, type SearchTerm } from './query-language.ts';

export interface RankedDocs {
  /** The numbers of the docs, the best first. */
  docs: number[];
  /** The words of the texts by which they were found. */
  words: string[];
  /** Some doc has most of the words, the small ones too: it may be what is quoted. */
  isQuotation: boolean;
  /** How much of the telling words the best doc has. */
  coverage: number;
}

/** One word of the query, or one part of a compound, and what it finds. */
interface Wanted {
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

/** Beyond this, a rarer word says no more: what is quoted from memory has odd words in it. */
const mostRarity = 6;
/** What a word counts that stands only beside the verse, in other translations, … */
const besideShare = 0.85;
const traditionalShare = 0.95;
/** … in the heading above it, or in another verse of its section. */
const aboveShare = 0.6;
const aroundShare = 0.3;
/** For all words just as they were typed: as much as a word that is neither rare nor frequent. */
const phraseBonus = 300;
/** How near to the best verse the others must come where none need have every word. */
const leastOfBest = 0.5;
/** How much of a quotation with commas one verse must have, so that they don't mean "or". */
const leastTogether = 0.67;
/** Where fewer verses have both of two telling words, those with one are shown, too. */
const fewDocs = 6;
/** How many of the best docs are compared with the wording of the query. */
const comparedDocs = 50;

/**
 * The docs that answer one of the groups of terms. How good a doc is depends on the words it has,
 * rare ones before all, on their order, and a little on how much else it says.
 */
export function rankDocs(
  index: FilteredSearchIndex,
  groups: readonly (readonly SearchTerm[])[],
  filters: WebSearchFilters,
  isAllowed: (doc: number) => boolean,
): RankedDocs {
  const last = groups.at(-1)?.at(-1);
  const wantedGroups = groups.map((terms) =>
    terms.flatMap((term) => findTerm(index, term, filters, term === last)),
  );
  const wanted = wantedGroups.flat();
  const candidates = docsWithAny(tellingOf(wanted)).filter(isAllowed);
  const scores = scoreDocs(index, candidates, wanted);
  const alternatives = standTogether(candidates, wantedGroups) ? [wanted] : wantedGroups;
  const docs = alternatives.flatMap((group) =>
    docsOfGroup(candidates, group, group === wanted ? scores : scoreDocs(index, candidates, group)),
  );

  if (wanted.length > 1) {
    for (const doc of new Set(docs))
      scores.set(doc, (scores.get(doc) ?? 0) + storyBonus(index, doc, wanted));
  }
  const scoreOf = (doc: number) => scores.get(doc) ?? 0;
  const byScore = (a: number, b: number) => scoreOf(b) - scoreOf(a) || a - b;
  const ranked = [...new Set(docs)].sort(byScore);
  // Whoever looks for one word reads its verses in their order.
  if (wanted.length > 1) {
    const asTyped = exactPhrase(groups.flat());
    const bonusOf = (words: readonly string[]) =>
      wordingBonus(words, wanted) + (matchesTermSequence(words, asTyped) ? phraseBonus : 0);
    for (const doc of ranked.slice(0, comparedDocs)) {
      const { words = [], others = [] } = index.docs[doc] ?? {};
      scores.set(doc, scoreOf(doc) + Math.max(bonusOf(words), bonusOf(others)));
    }
    ranked.sort(byScore);
  }
  const single = tellingOf(wanted).filter(({ isPhrase }) => !isPhrase);
  const words = new Set(single.flatMap(({ answers }) => [...answers.keys()]));
  const isQuotation = ranked.slice(0, comparedDocs).some(mostOf(wanted));
  const coverage = Math.max(0, ...ranked.slice(0, 10).map(shareTest(wanted)));
  return { docs: ranked, words: [...words], isQuotation, coverage };
}

function docsWithAny(wanted: readonly Wanted[]): number[] {
  const [only, ...others] = wanted;
  if (only && others.length === 0) return only.found.docs;
  return [...new Set(wanted.flatMap(({ found }) => found.docs))];
}

/** Whether commas stand in a quotation: "Tod, wo ist dein Stachel". */
function standTogether(candidates: readonly number[], groups: readonly Wanted[][]): boolean {
  if (groups.length === 1) return true;
  if (groups.every((group) => group.length === 1)) return false;
  const shareOf = shareTest(groups.flat());
  return candidates.some((doc) => shareOf(doc) >= leastTogether);
}

/** A verse must have both of two telling words; of more, those count that have most. */
function docsOfGroup(
  candidates: readonly number[],
  group: readonly Wanted[],
  scores: ReadonlyMap<number, number>,
): number[] {
  const telling = tellingOf(group);
  if (telling.every(({ answers }) => answers.size === 0)) return [];
  const shareOf = shareTest(group);
  const complete = candidates.filter((doc) => shareOf(doc) === 1);
  const isEnough = telling.length <= 2 && complete.length >= fewDocs;
  if (group.length === 1 || isEnough) return complete;
  let best = 0;
  for (const score of scores.values()) best = Math.max(best, score);
  return candidates.filter((doc) => best > 0 && (scores.get(doc) ?? 0) >= leastOfBest * best);
}

/** How much of the telling words a doc has, by their rarity. */
function shareTest(group: readonly Wanted[]): (doc: number) => number {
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

/** Whether a doc has two of three words, whatever they say. */
function mostOf(wanted: readonly Wanted[]): (doc: number) => boolean {
  const least = Math.ceil(wanted.length * 0.67);
  return (doc) => wanted.filter(({ found }) => found.of(doc) > 0).length >= least;
}

/** Without the small words, unless there are no others. */
function tellingOf(wanted: readonly Wanted[]): readonly Wanted[] {
  const telling = wanted.filter(({ isSmall }) => !isSmall);
  return telling.length > 0 ? telling : wanted;
}

function findTerm(
  index: FilteredSearchIndex,
  term: SearchTerm,
  filters: WebSearchFilters,
  isLast: boolean,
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
    wanted.rarity = rarityOf(wanted.found.docs.length, docs.length) / (wanted.isSmall ? 2.5 : 1);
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
  const texts = filters.headings ? [text, beside, headings] : [text, beside];
  const isStart = term.prefix || filters.partial;
  const isSmall = isSmallWord(word);
  return answersFor(texts, traditional, word, { isStart, isLast }).map((answers) => {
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

function rarityOf(found: number, all: number): number {
  return Math.min(mostRarity, Math.log(1 + (all - found + 0.5) / (found + 0.5)));
}

function scoreDocs(
  { docs }: FilteredSearchIndex,
  candidates: readonly number[],
  wanted: readonly Wanted[],
): Map<number, number> {
  const scores = new Map<number, number>();
  for (const doc of candidates) {
    let score = 0;
    for (const { found, above, rarity } of wanted) {
      score += Math.max(found.of(doc), above.of(doc)) * rarity;
    }
    if (wanted.length > 1) {
      // Of two verses that have the same, the shorter one is more about it.
      const { words, others } = docs[doc] ?? { words: [], others: [] };
      score /= 1 + Math.min(50, Math.max(words.length, others.length)) / 200;
    }
    scores.set(doc, score);
  }
  return scores;
}

/** For words that the doc lacks and its section has: readers remember a story, not its verses. */
function storyBonus(
  { sectionOf }: FilteredSearchIndex,
  doc: number,
  wanted: readonly Wanted[],
): number {
  const section = sectionOf[doc] ?? 0;
  let bonus = 0;
  for (const { found, above, around, rarity } of wanted) {
    const known = Math.max(found.of(doc), above.of(doc));
    bonus += Math.max(0, around.of(section) * aroundShare - known) * rarity;
  }
  return bonus;
}

/** For words that follow each other as they were typed, and for those that come back. */
function wordingBonus(words: readonly string[], wanted: readonly Wanted[]): number {
  let bonus = 0;
  let last: Wanted | null = null;
  for (const next of wanted) {
    const places: number[] = [];
    words.forEach((word, place) => {
      if (next.answers.has(word)) places.push(place);
    });
    if (last) {
      const { answers, rarity } = last;
      const gaps = places.map((place) =>
        [1, 2, 3].find((gap) => answers.has(words[place - gap] ?? '')),
      );
      const nearness = Math.max(0, ...gaps.map((gap) => (gap ? 1 / gap : 0)));
      bonus += 25 * nearness * Math.min(rarity, next.rarity);
    }
    last = next;
  }
  return bonus;
}
