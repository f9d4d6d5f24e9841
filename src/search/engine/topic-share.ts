import { ownStemsFor } from '../words/familiar.ts';
import { isSmallWord } from '../words/function-words.ts';
import { wordStem } from '../words/stems.ts';
import { everydaySpelling } from './everyday-topics.ts';
import type { FilteredSearchIndex } from './filtered-index.ts';
import type { WebSearchFilters } from './options.ts';
import type { RankedDocs } from './ranking.ts';
import { explainedBy, nameScore, phraseScore, scoreTopics } from './topics.ts';

/** How well the verses fit what is asked. */
interface Fit extends Pick<RankedDocs, 'isLiteral' | 'isMeant' | 'coverage'> {
  /** How much speaks for the best verse to be what was meant. */
  likeness: number;
  /** The words that tell what the query is about. */
  subject: readonly string[];
  /** It asks what is said about that. */
  isAbout: boolean;
  /** It asks for a fact, not where some words stand. */
  isFact: boolean;
}

/** How much the topic counts against the words. */
const topicShares = { words: 0.12, balanced: 0.38, meaning: 0.8 } as const;

/** One word is a subject as well as a word of the text: both take turns, the text first. */
const subjectShare = 0.49;

/** Where no verse has more of the telling words, nobody quotes one. */
const leastCoverage = 0.6;

/**
 * Of a long quotation, a topic explains little, and of a verse's very words nothing; who asks for a
 * passage by its name, means it. And what no verse says, such as "Wie gehe ich mit Angst um", is a
 * question rather than a quotation.
 */
export function topicShare(
  index: FilteredSearchIndex,
  query: string,
  priority: WebSearchFilters['priority'],
  { isLiteral, isMeant, likeness, coverage, subject, isAbout, isFact }: Fit,
): number {
  const topics = scoreTopics(query);
  const explained = explainedBy(topics, subject);
  const { score: best = 0, words = [] } = topics[0] ?? {};
  // "Ich habe Angst" quotes nobody, although Moses says just that; "Ich danke meinem Gott" does.
  const isWhole = query.split(' ').every((word) => words.includes(word));
  if (priority === 'balanced' && isLiteral && !isAbout && !isWhole) return 0;
  // Who prefers the words finds "Krankheit" where it stands.
  const isWanted = priority === 'words' && words.length === 1;
  const isInText = isWanted && words.every((word) => isKnown(index, word));
  if (best >= nameScore && !isInText) return topicShares.meaning;
  if (priority === 'balanced' && isMeant && !isAbout && !isFact) return 0;
  // Of "Geldsorgen" verses have at best the parts: none was meant.
  const isStrange = topics.some(({ words }) => words.some((word) => !isKnown(index, word)));
  const isAsked =
    coverage < leastCoverage ||
    (isFact && explained >= leastCoverage && topics.some(({ score }) => score >= phraseScore)) ||
    isStrange ||
    (explained === 1 && likeness < 1);
  const isQuestion = isAsked && priority !== 'words' && (isStrange || explained >= 1 / 2);
  if (isQuestion) return topicShares.meaning;
  const isWord = priority === 'balanced' && explained === 1 && !query.includes(' ');
  return isWord ? subjectShare : topicShares[priority] * explained;
}

/**
 * How much the topics count for somebody who tells of himself: nearly all, so that he finds comfort
 * and no verse that has a few of his words; nothing, if a verse says what he does.
 */
export function comfortShare(likeness: number, isNamed: boolean): number {
  // Several words together in a topic speak for it, too.
  if (isNamed) return likeness < 1.3 ? 0.95 : 0;
  // It may be a verse half remembered, which comes third then, after two that comfort.
  return likeness < 0.8 ? 0.95 : likeness < 1 ? 0.52 : 0;
}

/** Whether some topic has several of the words together, or explains them all. */
export function isTopicOfItsOwn(query: string): boolean {
  return scoreTopics(query).some(({ score }) => score >= phraseScore);
}

/** A word that no verse has may be a misspelt everyday one. */
export function spelledAsKnown(index: FilteredSearchIndex, word: string): string {
  return isKnown(index, word) || scoreTopics(word).length > 0 ? word : everydaySpelling(word);
}

/** Whether a word stands in verses, in any form and any translation. */
function isKnown({ text, beside, traditional }: FilteredSearchIndex, word: string): boolean {
  const stem = wordStem(word);
  const holders = [text, beside, traditional];
  return (
    isSmallWord(word) ||
    holders.some((words) => words.wordsOfStem(stem).length > 0) ||
    ownStemsFor(word).length > 0
  );
}
