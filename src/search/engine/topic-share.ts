import { ownStemsFor } from '../words/familiar.ts';
import { isSmallWord } from '../words/function-words.ts';
import { wordStem } from '../words/stems.ts';
import { everydaySpelling } from './everyday-topics.ts';
import type { FilteredSearchIndex } from './filtered-index.ts';
import type { WebSearchFilters } from './options.ts';
import type { RankedDocs } from './ranking.ts';
import { explainedBy, nameScore, phraseScore, scoreTopics } from './topics.ts';

/** How well the verses fit what is asked. */
interface Fit extends Pick<RankedDocs, 'isQuotation' | 'isLiteral' | 'isMeant' | 'coverage'> {
  /** The words that tell what the query is about. */
  subject: readonly string[];
  /** It asks what is said about that. */
  isAbout: boolean;
  /** Somebody tells of himself. */
  isPersonal: boolean;
  /** It asks for a fact, not where some words stand. */
  isFact: boolean;
}

/** How much the topic counts against the words. */
const topicShares = { words: 0.12, balanced: 0.38, meaning: 0.8 } as const;

/** One word is a subject as well as a word of the text: both take turns, the text first. */
const subjectShare = 0.49;

/** Where no verse has more of the telling words, nobody quotes one. */
const leastCoverage = 0.6;

/** More words than that, said of oneself, may be a quotation. */
const fewWords = 4;

/**
 * Of a long quotation, a topic explains little, and of a verse's very words nothing; who asks for a
 * passage by its name, means it. And what no verse says, such as "Wie gehe ich mit Angst um", is a
 * question rather than a quotation.
 */
export function topicShare(
  index: FilteredSearchIndex,
  query: string,
  priority: WebSearchFilters['priority'],
  { isQuotation, isLiteral, isMeant, coverage, subject, isAbout, isPersonal, isFact }: Fit,
): number {
  const topics = scoreTopics(query);
  const explained = explainedBy(topics, subject);
  const typed = query.split(' ');
  const isOwn = isPersonal && explained === 1 && typed.length <= fewWords;
  const isSubject = isAbout || isOwn;
  // "Ich habe Angst" quotes nobody, although Moses says just that; "Ich danke meinem Gott" does.
  const isTold = isOwn && topics.some(({ words }) => words.includes(typed[0] ?? ''));
  if (priority === 'balanced' && isLiteral && !isAbout && !isTold) return 0;
  const { score: best, words } = topics[0] ?? { score: 0, words: [] };
  // Who prefers the words finds "Krankheit" where it stands.
  const isWanted = priority === 'words' && !isPersonal && words.length === 1;
  const isInText = isWanted && words.every((word) => isKnown(index, word));
  if (best >= nameScore && !isInText) return topicShares.meaning;
  if (priority === 'balanced' && isMeant && !isSubject && !isFact && best < phraseScore) return 0;
  // Of "Geldsorgen" verses have at best the parts: none was meant.
  const isStrange = topics.some(({ words }) => words.some((word) => !isKnown(index, word)));
  const isAsked =
    coverage < leastCoverage ||
    (isPersonal && !isQuotation && coverage < 1) ||
    (isFact && explained >= leastCoverage && topics.some(({ score }) => score >= phraseScore)) ||
    isStrange ||
    (explained === 1 && (isSubject || !isQuotation || coverage < 1));
  const isQuestion =
    isAsked && priority !== 'words' && (isStrange || explained >= (isPersonal ? 1 / 3 : 1 / 2));
  if (isQuestion) return topicShares.meaning;
  const isWord = priority === 'balanced' && explained === 1 && !query.includes(' ') && best >= 1;
  return isWord ? subjectShare : topicShares[priority] * explained;
}

/** Whether some topic has several of the words together, or explains them all. */
export function isTopicOfItsOwn(query: string): boolean {
  return scoreTopics(query).some(({ score }) => score >= phraseScore);
}

/** A word that no verse has may be a misspelt everyday one. */
export function spelledAsKnown(index: FilteredSearchIndex, word: string): string {
  return isKnown(index, word) ? word : everydaySpelling(word);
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
