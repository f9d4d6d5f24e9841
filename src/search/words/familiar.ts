import { familiarWords } from '../../../edition/familiar-words.ts';
import { normalizeSearchWord } from './folds.ts';
import { soundOf } from './sounds.ts';
import { wordStem } from './stems.ts';

/** Our word and the familiar ones that stand for it, line by line. */
export const familiarRows = familiarWords
  .trim()
  .split('\n')
  .map((row) => row.trim().split(/:? /));

const ownStems = new Map<string, Set<string>>();
const familiarStems = new Map<string, Set<string>>();
for (const [own = '', ...familiar] of familiarRows) {
  for (const word of familiar) {
    const stem = wordStem(normalizeSearchWord(word));
    addTo(ownStems, stem, wordStem(normalizeSearchWord(own)));
    addTo(familiarStems, soundOf(stem), stem);
  }
}

function addTo(map: Map<string, Set<string>>, key: string, value: string): void {
  map.set(key, (map.get(key) ?? new Set()).add(value));
}

/** The stems of the words that our edition has instead of a familiar one; none for other words. */
export function ownStemsFor(word: string): readonly string[] {
  return [...(ownStems.get(wordStem(word)) ?? [])];
}

/** The same for a word that may be misspelt. */
export function ownStemsSoundingLike(word: string): readonly string[] {
  const meant = [...(familiarStems.get(soundOf(wordStem(word))) ?? [])];
  return meant.flatMap((stem) => [...(ownStems.get(stem) ?? [])]);
}
