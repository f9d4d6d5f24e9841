import { isSmallWord } from '../words/function-words.ts';
import { DocWeights } from './doc-weights.ts';
import type { FilteredSearchIndex } from './filtered-index.ts';
import type { WebSearchFilters } from './options.ts';
import { exactPhrase, matchesTermSequence, type SearchTerm } from './query-language.ts';
import { isQuestion } from './questions.ts';
import { findSeparatedVerb } from './separated-verbs.ts';
import { findStories, storyBonus } from './stories.ts';
import { findTerm, shareTest, tellingOf, type Wanted } from './wanted.ts';

export interface RankedDocs {
  /** The numbers of the docs, the best first. */
  docs: number[];
  /** The words of the texts by which they were found. */
  words: string[];
  /** Some doc, or what stands beside it, has these very words in a row. */
  isLiteral: boolean;
  /** Some doc has all of three telling words or more, or says nearly the same as the whole. */
  isMeant: boolean;
  /** How much speaks for a doc to be what was meant; from 1 on it says the whole query. */
  likenessOf: (doc: number) => number;
  /** How much of the telling words the best doc has. */
  coverage: number;
  /** Docs whose whole section is what was looked for. */
  stories: number[];
}

/** For all words just as they were typed: as much as a word that is neither rare nor frequent. */
const phraseBonus = 300;
/** For each word after the second of a part that stands there word for word. */
const runWordBonus = 60;
/** What it counts, as a share of the whole query, that a short wording of the doc is just like it. */
const sayingShare = 0.35;
/** What small words still say in a question: a verse that has "was sind die" is no answer for it. */
const smallInQuestion = 0.25;
/** What a doc counts at least that says the whole query, … */
const leastSaid = 650;
/** … unless the query is so short that all of it counts less. */
const mostOfQuery = 0.9;
/** How much of what a doc lacks of the query speaks against that. */
const lackingShare = 0.4;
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
    terms.flatMap((term, place) => {
      const found = findTerm(index, term, filters, term === last, joinedWords(terms, place));
      const [verb] = found;
      const whole =
        found.length === 1 && verb && findSeparatedVerb(index, terms, place, filters, verb);
      return whole ? [whole] : found;
    }),
  );
  const wanted = wantedGroups.flat();
  const asTyped = exactPhrase(groups.flat());
  const isAsked = isQuestion(asTyped.words);
  if (isAsked) {
    for (const small of wanted.filter(({ isSmall }) => isSmall)) small.rarity *= smallInQuestion;
  }
  const sayings = index.sayings.similarTo(wanted);
  const candidates = docsWithAny(index.docs.length, tellingOf(wanted)).filter(isAllowed);
  const scores = scoreDocs(index, candidates, wanted);
  const alternatives = standTogether(candidates, wantedGroups) ? [wanted] : wantedGroups;
  const docs = alternatives.flatMap((group) =>
    docsOfGroup(candidates, group, group === wanted ? scores : scoreDocs(index, candidates, group)),
  );
  const whole = 100 * wanted.reduce((sum, { rarity }) => sum + rarity, 0);
  const add = (doc: number, bonus: number) => {
    scores[doc] = (scores[doc] ?? 0) + bonus;
  };
  // Half alike is no more than chance.
  for (const [doc, share] of sayings) add(doc, sayingShare * (2 * share - 1) * whole);

  const byScore = (a: number, b: number) => (scores[b] ?? 0) - (scores[a] ?? 0) || a - b;
  const hits = alternatives.length === 1 ? docs : [...new Set(docs)];
  // Whoever looks for any of several words reads the verses in their order, after those with all.
  const isList = alternatives.length > 1 && wantedGroups.every((group) => group.length === 1);
  const shareOf = shareTest(wanted);
  const listed = isList ? hits.filter((doc) => shareOf(doc) < 1) : [];
  for (const doc of listed) scores[doc] = Math.max(...wanted.map(({ found }) => found.of(doc)));
  const ranked = isList ? hits.filter((doc) => shareOf(doc) === 1) : hits;
  if (wanted.length > 1) for (const doc of ranked) add(doc, storyBonus(index, doc, wanted));
  const hasPhrase = (doc: number) => {
    if (wanted.some(({ found }) => found.of(doc) === 0)) return false;
    return wordingsOf(index, doc).some((words) => matchesTermSequence(words, asTyped));
  };
  const literal = wanted.length > 1 ? ranked.filter(hasPhrase) : [];
  for (const doc of literal) add(doc, phraseBonus);
  ranked.sort(byScore);
  if (wanted.length > 1) {
    const bonusOf = (words: readonly string[]) =>
      wordingBonus(words, wanted) + runBonus(words, asTyped.words);
    const best = ranked.slice(0, comparedDocs);
    for (const doc of best) {
      add(doc, Math.max(...wordingsOf(index, doc).map(bonusOf)));
    }
    ranked.splice(0, best.length, ...best.sort(byScore));
  }
  ranked.push(...listed.sort(byScore));
  const telling = tellingOf(wanted);
  const single = telling.filter(({ isPhrase }) => !isPhrase);
  const words = new Set(single.flatMap(({ answers }) => [...answers.keys()]));
  const isLiteral = literal.length > 0;
  const coverage = Math.max(0, ...ranked.slice(0, 10).map(shareOf));
  const stories = findStories(index, ranked, wanted, asTyped);
  const hasAll = (doc: number) => telling.every(({ found }) => found.of(doc) > 0);
  const isMeant =
    !isAsked && (sayings.size > 0 || (telling.length >= 3 && ranked.slice(0, 10).some(hasAll)));
  const likenessOf = (doc: number) => {
    const held = wanted.reduce((sum, { found, rarity }) => sum + found.of(doc) * rarity, 0);
    const lacking = lackingShare * (whole - held);
    return ((scores[doc] ?? 0) - lacking) / Math.min(leastSaid, mostOfQuery * whole);
  };
  return { docs: ranked, words: [...words], isLiteral, isMeant, likenessOf, coverage, stories };
}

/** A word written together with its neighbours, unless they are too small to be a part of it. */
function joinedWords(terms: readonly SearchTerm[], place: number): string[] {
  const [before, word, after] = [place - 1, place, place + 1].map((at) => {
    const { words = [], phrase = true } = terms[at] ?? {};
    return phrase || isSmallWord(words[0] ?? '') ? undefined : words[0];
  });
  if (!word) return [];
  return [before && before + word, after && word + after].filter((joined) => joined !== undefined);
}

/** What a doc says, and each other way to say it. */
function wordingsOf({ docs }: FilteredSearchIndex, doc: number): string[][] {
  const { words = [], others = [] } = docs[doc] ?? {};
  return [words, ...others];
}

function docsWithAny(count: number, wanted: readonly Wanted[]): number[] {
  const any = new DocWeights(count);
  for (const { found } of wanted) for (const doc of found.docs) any.raise(doc, 1);
  return any.docs;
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
  const isEnough = telling.length <= 2 && complete.length >= fewDocs;
  if (group.length === 1 || isEnough) return complete;
  let best = 0;
  for (const doc of candidates) best = Math.max(best, scores[doc] ?? 0);
  return candidates.filter((doc) => best > 0 && (scores[doc] ?? 0) >= leastOfBest * best);
}

function scoreDocs(
  { docs }: FilteredSearchIndex,
  candidates: readonly number[],
  wanted: readonly Wanted[],
): Float64Array {
  const scores = new Float64Array(docs.length);
  for (const doc of candidates) {
    let score = 0;
    for (const { found, above, rarity } of wanted) {
      score += Math.max(found.of(doc), above.of(doc)) * rarity;
    }
    if (wanted.length > 1) {
      // Of two verses that have the same, the shorter one is more about it.
      score /= 1 + (docs[doc]?.length ?? 0) / 200;
    }
    scores[doc] = score;
  }
  return scores;
}

/** For a part of what was typed that stands there word for word: "Mein Gott, warum hast du mich". */
function runBonus(words: readonly string[], typed: readonly string[]): number {
  let longest = 2;
  for (let start = 0; start < words.length; start += 1) {
    for (let from = 0; from < typed.length - longest; from += 1) {
      let length = 0;
      while (from + length < typed.length && words[start + length] === typed[from + length])
        length += 1;
      longest = Math.max(longest, length);
    }
  }
  return runWordBonus * (longest - 2);
}

/** For words that follow each other as they were typed. */
function wordingBonus(words: readonly string[], wanted: readonly Wanted[]): number {
  let bonus = 0;
  let last: Wanted | null = null;
  for (const next of wanted) {
    const places: number[] = [];
    words.forEach((word, place) => {
      if (next.answers.has(word)) places.push(place);
    });
    // "Licht der Welt" may lack its "der".
    if (places.length === 0 && next.isSmall) continue;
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
