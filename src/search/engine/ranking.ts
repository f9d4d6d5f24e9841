import { isSmallWord } from '../words/function-words.ts';
import type { WordIndex } from '../words/word-index.ts';
import { type Answers, answersFor } from './answers.ts';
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
}

/** One word of the query, or one part of a compound, and what it finds. */
interface Wanted {
  answers: Answers;
  /** How well each doc answers it, from 0 for not at all to 100. */
  found: Uint8Array;
  /** The same for the heading above the doc. */
  above: Uint8Array;
  /** The fewer docs answer it, the more it says. */
  rarity: number;
  /** "der", "ist": counts in the order of hits, but nobody misses it. */
  isSmall: boolean;
  isPhrase?: true;
}

/** Beyond this, a rarer word says no more: what is quoted from memory has odd words in it. */
const mostRarity = 6;
/** What a word counts that stands only beside the verse or in the heading above it. */
const besideShare = 0.85;
const aboveShare = 0.6;
/** For all words just as they were typed: as much as a word that is neither rare nor frequent. */
const phraseBonus = 300;
/** How near to the best verse the others must come where none need have every word. */
const leastOfBest = 0.5;
/** How much of a quotation with commas one verse must have, so that they don't mean "or". */
const leastTogether = 0.67;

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
  const scores = scoreDocs(index, wanted);
  const candidates: number[] = [];
  scores.forEach((score, doc) => {
    if (score > 0 && isAllowed(doc)) candidates.push(doc);
  });
  const alternatives = standTogether(candidates, wantedGroups) ? [wanted] : wantedGroups;
  const docs = alternatives.flatMap((group) =>
    docsOfGroup(candidates, group, group === wanted ? scores : scoreDocs(index, group)),
  );

  const byScore = (a: number, b: number) => (scores[b] ?? 0) - (scores[a] ?? 0) || a - b;
  const ranked = [...new Set(docs)].sort(byScore);
  // Whoever looks for one word reads its verses in their order.
  if (wanted.length > 1) {
    const asTyped = exactPhrase(groups.flat());
    const bonusOf = (words: readonly string[]) =>
      wordingBonus(words, wanted) + (matchesTermSequence(words, asTyped) ? phraseBonus : 0);
    for (const doc of ranked.slice(0, 50)) {
      const { words = [], others = [] } = index.docs[doc] ?? {};
      scores[doc] = (scores[doc] ?? 0) + Math.max(bonusOf(words), bonusOf(others));
    }
    ranked.sort(byScore);
  }
  const single = tellingOf(wanted).filter(({ isPhrase }) => !isPhrase);
  const words = new Set(single.flatMap(({ answers }) => [...answers.keys()]));
  const isQuotation = ranked.slice(0, 50).some(mostOf(wanted));
  return { docs: ranked, words: [...words], isQuotation };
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
  scores: Float64Array,
): number[] {
  const telling = tellingOf(group);
  if (telling.every(({ answers }) => answers.size === 0)) return [];
  const shareOf = shareTest(group);
  const complete = candidates.filter((doc) => shareOf(doc) === 1);
  const isShort = telling.length <= 2;
  if (group.length === 1 || (isShort && complete.length > 0)) return complete;
  const best = candidates.reduce((most, doc) => Math.max(most, scores[doc] ?? 0), 0);
  return candidates.filter((doc) => best > 0 && (scores[doc] ?? 0) >= leastOfBest * best);
}

/** How much of the telling words a doc has, by their rarity. */
function shareTest(group: readonly Wanted[]): (doc: number) => number {
  // A word that the texts lack in every form is no condition.
  const known = tellingOf(group).filter(({ answers }) => answers.size > 0);
  const total = known.reduce((sum, { rarity }) => sum + rarity, 0);
  return (doc) => {
    if (total === 0) return 0;
    const missing = known.filter(({ found }) => !found[doc]);
    return 1 - missing.reduce((sum, { rarity }) => sum + rarity, 0) / total;
  };
}

/** Whether a doc has two of three words, whatever they say. */
function mostOf(wanted: readonly Wanted[]): (doc: number) => boolean {
  const least = Math.ceil(wanted.length * 0.67);
  return (doc) => wanted.filter(({ found }) => found[doc]).length >= least;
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
  const { docs, text, beside, headings, sections } = index;
  const [word = ''] = term.words;
  const found = new Uint8Array(docs.length);
  const above = new Uint8Array(docs.length);
  if (term.phrase) {
    for (const doc of text.textsWith(word)) {
      if (matchesTermSequence(docs[doc]?.words ?? [], term)) found[doc] = 100;
    }
    const answers = new Map(term.words.map((part) => [part, 100]));
    return [{ answers, found, above, rarity: rarityOf(found), isSmall: false, isPhrase: true }];
  }
  const texts = filters.headings ? [text, beside, headings] : [text, beside];
  const isStart = term.prefix || filters.partial;
  const isSmall = isSmallWord(word);
  return answersFor(texts, word, { isStart, isLast }).map((answers) => {
    const found = new Uint8Array(docs.length);
    const above = new Uint8Array(docs.length);
    weigh(found, text, answers, 1);
    weigh(found, beside, answers, besideShare);
    if (filters.headings) weigh(found, headings, answers, 1);
    if (!isSmall) weigh(above, sections, answers, aboveShare);
    return { answers, found, above, rarity: rarityOf(found) / (isSmall ? 2 : 1), isSmall };
  });
}

function weigh(docs: Uint8Array, texts: WordIndex, answers: Answers, factor: number): void {
  for (const [word, weight] of answers) {
    const value = Math.round(weight * factor);
    for (const doc of texts.textsWith(word)) {
      if ((docs[doc] ?? 0) < value) docs[doc] = value;
    }
  }
}

function rarityOf(found: Uint8Array): number {
  let count = 0;
  for (const weight of found) if (weight > 0) count += 1;
  return Math.min(mostRarity, Math.log(1 + (found.length - count + 0.5) / (count + 0.5)));
}

function scoreDocs({ docs }: FilteredSearchIndex, wanted: readonly Wanted[]): Float64Array {
  const scores = new Float64Array(docs.length);
  for (const { found, above, rarity } of wanted) {
    for (let doc = 0; doc < scores.length; doc += 1) {
      const weight = Math.max(found[doc] ?? 0, above[doc] ?? 0);
      if (weight > 0) scores[doc] = (scores[doc] ?? 0) + weight * rarity;
    }
  }
  if (wanted.length > 1) {
    // Of two verses that have the same, the shorter one is more about it.
    for (const [doc, { words, others }] of docs.entries()) {
      const score = scores[doc] ?? 0;
      const length = Math.min(50, Math.max(words.length, others.length));
      if (score > 0) scores[doc] = score / (1 + length / 200);
    }
  }
  return scores;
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
    if (!next.isSmall) bonus += 20 * next.rarity * Math.min(2, Math.max(0, places.length - 1));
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
