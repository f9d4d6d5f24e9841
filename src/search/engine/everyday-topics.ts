import { everydayTopics } from '../../../edition/everyday-topics.ts';
import { onceNeeded } from '../../core/remember.ts';
import { normalizeSearchWord } from '../words/folds.ts';
import { isSmallWord } from '../words/function-words.ts';
import { isNearSpelling, isPartOfCompound } from '../words/similarity.ts';
import { wordStem } from '../words/stems.ts';
import { tellsOfOneself } from './questions.ts';
import type { SearchTopic } from './topic-table.ts';

/** A topic of everyday words that a question touches. */
interface EverydayMatch {
  topic: SearchTopic;
  /** The words of the question that its terms explain. */
  words: string[];
  /** Some term of several words is there as a whole. */
  isPhrase: boolean;
  /** Some term is more than a single word that the texts have, too, or another form of it. */
  isOwn: boolean;
}

/** The topics of which a term is there with all its words, in whatever order and form. */
export function findEverydayTopics(words: readonly string[]): EverydayMatch[] {
  const found = new Map<Term, Map<number, string>>();
  const asWritten = new Set<Term>();
  const isTold = tellsOfOneself(words);
  for (const word of words) {
    for (const { term, slot, form, isExact } of placesOf(word)) {
      if (isExact && form !== word) continue;
      if (form === word || form.endsWith('*')) asWritten.add(term);
      const slots = found.get(term) ?? new Map<number, string>();
      found.set(term, slots.set(slot, word));
    }
  }
  const matches = new Map<SearchTopic, EverydayMatch>();
  for (const [term, slots] of found) {
    const { topic, size, isWhole, isSubject } = term;
    if (slots.size < size || (isWhole && words.length > size) || (isSubject && isTold)) continue;
    const match = matches.get(topic) ?? { topic, words: [], isPhrase: false, isOwn: false };
    match.words = [...new Set([...match.words, ...slots.values()])];
    match.isPhrase ||= size > 1;
    match.isOwn ||= size > 1 || (!isWhole && asWritten.has(term));
    matches.set(topic, match);
  }
  return [...matches.values()];
}

/** The word of some term that a misspelt one may mean, or a compound; else the word itself. */
export function everydaySpelling(word: string): string {
  if (placesOf(word).length > 0) return word;
  const { written } = placesOfWords();
  const meant = [isNearSpelling, isPartOfCompound].map((isAlike) =>
    written.find((known) => isAlike(word, known)),
  );
  return meant.find(Boolean) ?? word;
}

function placesOf(word: string): Place[] {
  const { exact, starts } = placesOfWords();
  const places = [...(exact.get(placeKey(word)) ?? [])];
  for (let length = shortestStart; length <= word.length; length += 1) {
    places.push(...(starts.get(word.slice(0, length)) ?? []));
  }
  return places;
}

/** A small word has no other forms: "hast" is none of "Hass". */
function placeKey(word: string): string {
  return isSmallWord(word) ? `${word} ` : wordStem(word);
}

interface Term {
  topic: SearchTopic;
  /** How many words it has. */
  size: number;
  /** It counts only where nothing else is asked for. */
  isWhole: boolean;
  /** Who tells of himself only mentions it. */
  isSubject: boolean;
}

/** A word of a term. */
interface Place {
  term: Term;
  slot: number;
  /** How it is written there, in its compared form. */
  form: string;
  /** Other forms of it mean something else. */
  isExact: boolean;
}

type Places = Map<string, Place[]>;

const shortestStart = 3;

export const everydayTable = onceNeeded((): SearchTopic[] =>
  everydayTopics
    .trim()
    .split(/\n {2}(?! )/)
    .map((row) => {
      const [head = '', verses = ''] = row.replace(/\s+/g, ' ').split(' = ');
      const [label = '', terms = ''] = head.split(': ');
      return { id: label, label, terms, verses };
    }),
);

/** In which terms a word stands, and as which of their words. */
const placesOfWords = onceNeeded(() => {
  const exact: Places = new Map();
  const starts: Places = new Map();
  const written = new Set<string>();
  for (const topic of everydayTable()) {
    for (const text of topic.terms.split(', ')) {
      const slots = text.replace(/[!?]/, '').split(' ');
      const [isWhole, isSubject] = [text.endsWith('!'), text.endsWith('?')];
      const term = { topic, size: slots.length, isWhole, isSubject };
      for (const [slot, forms] of slots.entries()) {
        for (const form of forms.split('/')) {
          const isStart = form.endsWith('*');
          const isExact = form.startsWith('"');
          const word = normalizeSearchWord(form.replace(/[*"]/g, ''));
          if (!isSmallWord(word)) written.add(word);
          const [places, key] = isStart ? [starts, word] : [exact, placeKey(word)];
          const place = { term, slot, form: isStart ? `${word}*` : word, isExact };
          places.set(key, [...(places.get(key) ?? []), place]);
        }
      }
    }
  }
  return { exact, starts, written: [...written] };
});
