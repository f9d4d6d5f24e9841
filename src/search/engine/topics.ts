import { onceNeeded, rememberFor } from '../../core/remember.ts';
import type { Verse } from '../../core/text-pack.ts';
import { isSmallWord } from '../words/function-words.ts';
import { comparedForms } from '../words/tokens.ts';
import { everydayTable, findEverydayTopics } from './everyday-topics.ts';
import { searchLengthLimit } from './options.ts';
import { subjectOf } from './questions.ts';
import { type SearchTopic, searchTopics } from './topic-table.ts';

export const sampleQuestions = [
  'Wie gehe ich mit Angst um?',
  'Wie kann ich anderen vergeben?',
  'Warum war Paulus im Gefängnis?',
] as const;

/** How well a verse answers a question. */
interface TopicVerseScore {
  /** Of all topics that name the verse together. */
  score: number;
  /** Of these topics, the best first. */
  labels: string[];
  /** Place of the verse in the list of its best topic. */
  order: number;
}

/** What a passage's own name counts, so that its verses go before all others. */
export const nameScore = 10;

/** What a topic counts of which several words stand together in the question. */
export const phraseScore = 3;

/** A topic that a question touches. */
interface TopicMatch {
  topic: SearchTopic;
  score: number;
  /** The words of the question, in their compared form, that led to it. */
  words: readonly string[];
}

/** The topics that a question touches, the best first. */
export function scoreTopics(query: string): readonly TopicMatch[] {
  if (query !== last.query) last = { query, topics: findTopics(query) };
  return last.topics;
}

/** Each hit of a list asks for the same. */
let last: { query: string; topics: readonly TopicMatch[] } = { query: '', topics: [] };

function findTopics(query: string): TopicMatch[] {
  if (query.length > searchLengthLimit) return [];
  const compared = comparedForms(query.replace(/\bwieviel/i, 'wie viel'));
  const scored = preparedTopics.flatMap(({ topic, terms }) => scoreTopic(topic, terms, compared));
  const subject = subjectOf(compared);
  const everyday = findEverydayTopics(compared).map(({ topic, words, isPhrase, isOwn }) => {
    const isAll = isOwn && subject.every((word) => isSmallWord(word) || words.includes(word));
    // An everyday word names what moves somebody; "Vater" and "Geld" may only be mentioned.
    const score = isAll ? nameScore : isPhrase ? phraseScore : isOwn ? 2 : 1;
    return { topic, score, words };
  });
  return [...scored, ...everyday].sort((a, b) => b.score - a.score);
}

/** How much of the words that tell what a question is about its topics explain, from 0 to 1. */
export function explainedBy(topics: readonly TopicMatch[], subject: readonly string[]): number {
  const explained = new Set(topics.flatMap((topic) => topic.words));
  return subject.filter((word) => explained.has(word)).length / Math.max(1, subject.length);
}

/** By place, such as `php:4:6`. */
function topicVerseScores(query: string): Map<string, TopicVerseScore> {
  const scores = new Map<string, TopicVerseScore>();
  for (const { topic, score } of scoreTopics(query)) {
    for (const [order, key] of (topicVerses().get(topic) ?? []).entries()) {
      const known = scores.get(key);
      if (known) {
        known.score += score;
        known.labels.push(topic.label);
      } else {
        scores.set(key, { score, labels: [topic.label], order });
      }
    }
  }
  return scores;
}

/** The places in `verses` of those that the topics of a question name, the best first. */
export function rankVersesByTopics(
  verses: readonly Verse[],
  query: string,
  keep: (position: number) => boolean,
): number[] {
  const scores = topicVerseScores(query);
  if (scores.size === 0) return [];
  const places = placesOf(verses);
  return [...scores]
    .map(([key, score]) => ({ ...score, position: places.get(key) ?? -1 }))
    .filter(({ position }) => position >= 0 && keep(position))
    .sort((a, b) => b.score - a.score || a.order - b.order || a.position - b.position)
    .map(({ position }) => position);
}

/** How much the topics of a question speak for a verse: 1, if one has a word that is mentioned. */
export function topicScore(query: string, verse: Verse | undefined): number {
  return (verse && topicVerseScores(query).get(placeKey(verse))?.score) ?? 0;
}

/** Why a verse is suggested although it may hold none of the words searched for. */
export function topicHint(query: string, verse: Verse): string | null {
  const score = topicVerseScores(query).get(placeKey(verse));
  if (!score) return null;
  return `Thematischer Vorschlag: ${score.labels.join(' · ')}. Bitte im Zusammenhang lesen.`;
}

interface TopicTerm {
  text: string;
  prefix: boolean;
  phrase: boolean;
}

const preparedTopics = searchTopics.map((topic) => ({
  topic,
  terms: topic.terms.split(', ').map(prepareTerm),
}));

const topicVerses = onceNeeded(
  () =>
    new Map(
      [...searchTopics, ...everydayTable()].map((topic) => [
        topic,
        topic.verses.split('; ').map(keyOfAddress),
      ]),
    ),
);

function prepareTerm(term: string): TopicTerm {
  const text = comparedForms(term).join(' ');
  return { text, prefix: term.endsWith('*'), phrase: text.includes(' ') };
}

function scoreTopic(
  topic: SearchTopic,
  terms: readonly TopicTerm[],
  words: readonly string[],
): TopicMatch[] {
  const found: string[] = [];
  let score = 0;
  for (const { text, prefix, phrase } of terms) {
    const known = found.length;
    if (phrase && ` ${words.join(' ')} `.includes(` ${text} `)) found.push(...text.split(' '));
    for (const word of phrase ? [] : words) {
      if ((prefix && word.startsWith(text)) || word === text) found.push(word);
    }
    if (found.length > known) score += phrase ? phraseScore : 1;
  }
  return score === 0 ? none : [{ topic, score, words: found }];
}

const none: TopicMatch[] = [];

const placesOf = rememberFor(
  (verses: readonly Verse[]) =>
    new Map(verses.map((verse, position) => [placeKey(verse), position] as const)),
);

function placeKey(verse: Pick<Verse, 'bookId' | 'chapter' | 'number'>): string {
  return `${verse.bookId}:${verse.chapter}:${verse.number}`;
}

/** "php 4,6" */
function keyOfAddress(address: string): string {
  return address.replace(/[ ,]/g, ':');
}
