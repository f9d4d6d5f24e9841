import { familiarWords } from '../../../edition/familiar-words.ts';
import { onceNeeded } from '../../core/remember.ts';
import { normalizeSearchWord } from './folds.ts';
import { isNearSpelling } from './similarity.ts';
import { soundOf } from './sounds.ts';
import { wordStem } from './stems.ts';

/** Our word and the familiar ones that stand for it, line by line. */
export function familiarRows(): string[][] {
  return familiarWords
    .trim()
    .split('\n')
    .map((row) => row.trim().split(/:? /));
}

const vocabulary = onceNeeded(() => {
  /** Stems of our words, by the stem of a familiar one. */
  const own = new Map<string, Set<string>>();
  /** The other way round. */
  const familiarOf = new Map<string, Set<string>>();
  /** Stems of familiar words, by how they sound. */
  const sounds = new Map<string, Set<string>>();
  for (const [ownWord = '', ...familiar] of familiarRows()) {
    for (const word of familiar) {
      const stem = wordStem(normalizeSearchWord(word));
      const ownStem = wordStem(normalizeSearchWord(ownWord));
      addTo(own, stem, ownStem);
      addTo(familiarOf, ownStem, stem);
      addTo(sounds, soundOf(stem), stem);
    }
  }
  return { own, familiarOf, sounds };
});

function addTo(map: Map<string, Set<string>>, key: string, value: string): void {
  map.set(key, (map.get(key) ?? new Set()).add(value));
}

/** The stems of the words that our edition has instead of a familiar one; none for other words. */
export function ownStemsFor(word: string): string[] {
  return ownStems(wordStem(word));
}

/** The stems of the words that other translations have instead of one of ours. */
export function familiarStemsFor(word: string): string[] {
  return [...(vocabulary().familiarOf.get(wordStem(word)) ?? [])];
}

/** The same for a word that may be misspelt. */
export function ownStemsSoundingLike(word: string): string[] {
  return [...(vocabulary().sounds.get(soundOf(wordStem(word))) ?? [])].flatMap(ownStems);
}

/** … or that has another letter wrong. */
export function ownStemsSoundingNearly(word: string): string[] {
  const wanted = soundOf(wordStem(word));
  return [...vocabulary().sounds].flatMap(([sound, stems]) =>
    isNearSpelling(wanted, sound) ? [...stems].flatMap(ownStems) : [],
  );
}

function ownStems(familiarStem: string): string[] {
  return [...(vocabulary().own.get(familiarStem) ?? [])];
}
