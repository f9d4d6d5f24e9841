import { onceNeeded, rememberFor } from '../../core/remember.ts';
import type { Verse } from '../../core/text-pack.ts';
import { foldToWordString, normalizeSearchWord } from '../words/folds.ts';
import { isNearSpelling } from '../words/similarity.ts';
import { soundOf } from '../words/sounds.ts';
import { wordStem } from '../words/stems.ts';
import { searchLengthLimit } from './options.ts';
import { namedPassages } from './passage-names.ts';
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

/** The topics that a question touches, the best first. */
export function scoreTopics(query: string): { topic: SearchTopic; score: number }[] {
  if (query.length > searchLengthLimit) return [];
  const folded = foldToWordString(query);
  const words = folded.split(' ');
  const scored = (isEqual: SameWord) =>
    preparedTopics
      .map(({ topic, terms }) => {
        const scores = terms.map((term) => termScore(term, folded, words, isEqual));
        return { topic, score: scores.reduce((sum, score) => sum + score, 0) };
      })
      .filter(({ score }) => score > 0)
      .sort((a, b) => b.score - a.score);
  const named = passagesNamed(folded).map((topic) => ({ topic, score: nameScore }));
  const topics = scored((word, wanted) => word === wanted);
  const found = [...named, ...topics];
  return found.length > 0 ? found : scored(isMisspelt);
}

type SameWord = (word: string, wanted: string) => boolean;

/** Short words are too easily another one: "Leider" is no "Leiden". */
const isMisspelt: SameWord = (word, wanted) =>
  word.length >= 7 && wanted.length >= 7 && isNearSpelling(word, wanted);

function passagesNamed(query: string): SearchTopic[] {
  const asked = nameKey(query);
  return passageNames().flatMap(({ topic, names }) =>
    names.some((name) => name === asked || isMisspelt(asked, name)) ? [topic] : [],
  );
}

/** A name as it sounds, without the small words that one may put into it. */
function nameKey(name: string): string {
  const words = foldToWordString(name).split(' ');
  return words
    .filter(
      (word) =>
        !/^(?:de[mnrs]|die|das|vo[mn]|zu[mr]?|i[mn]|und|wo|steht|was|ist|bibel|geschichte|text)$/.test(
          word,
        ),
    )
    .map((word) => soundOf(wordStem(normalizeSearchWord(word))))
    .join(' ');
}

/** By place, such as `php:4:6`. */
function topicVerseScores(query: string): Map<string, TopicVerseScore> {
  const scores = new Map<string, TopicVerseScore>();
  for (const { topic, score } of scoreTopics(query)) {
    for (const [order, key] of (topicVerses.get(topic) ?? []).entries()) {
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

const passageNames = onceNeeded(() =>
  namedPassages.map((topic) => ({ topic, names: topic.terms.split(', ').map(nameKey) })),
);

const topicVerses = new Map(
  [...searchTopics, ...namedPassages].map((topic) => [
    topic,
    topic.verses.split('; ').map(keyOfAddress),
  ]),
);

function prepareTerm(term: string): TopicTerm {
  const text = foldToWordString(term);
  return { text, prefix: term.endsWith('*'), phrase: text.includes(' ') };
}

function termScore(
  { text, prefix, phrase }: TopicTerm,
  folded: string,
  words: readonly string[],
  isEqual: SameWord,
): number {
  if (phrase) return ` ${folded} `.includes(` ${text} `) ? 3 : 0;
  return words.some((word) => (prefix && word.startsWith(text)) || isEqual(word, text)) ? 1 : 0;
}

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
