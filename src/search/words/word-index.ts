import { wordFamilyKey } from './families.ts';
import { isNearSpelling } from './similarity.ts';
import { soundOf } from './sounds.ts';
import { wordStem } from './stems.ts';

/**
 * Which texts hold which words. Texts are known by their numbers, words by the form in which the
 * search in question compares them.
 */
export class WordIndex {
  readonly #holders = new Map<string, number[]>();
  #sorted: string[] | null = null;
  #families: Map<string, string[]> | null = null;
  #stems: Map<string, string[]> | null = null;
  #sounds: Map<string, string[]> | null = null;

  /** Texts are added in the order of their numbers. */
  add(text: number, words: readonly string[]): void {
    for (const word of words) {
      const texts = this.#holders.get(word);
      if (!texts) this.#holders.set(word, [text]);
      else if (texts[texts.length - 1] !== text) texts.push(text);
    }
  }

  /** The texts that hold exactly this word, ascending. */
  textsWith(word: string): readonly number[] {
    return this.#holders.get(word) ?? [];
  }

  wordsStartingWith(start: string): string[] {
    this.#sorted ??= [...this.#holders.keys()].sort();
    const first = firstFrom(this.#sorted, (word) => word >= start);
    const end = firstFrom(this.#sorted, (word) => word >= start && !word.startsWith(start));
    return this.#sorted.slice(first, end);
  }

  wordsOfFamily(key: string): readonly string[] {
    this.#families ??= groupBy(this.#holders.keys(), wordFamilyKey);
    return this.#families.get(key) ?? [];
  }

  wordsOfStem(stem: string): readonly string[] {
    return this.#wordsByStem().get(stem) ?? [];
  }

  /** The words that sound like this one, whatever their endings. */
  wordsSoundingLike(word: string): string[] {
    return this.#wordsOfStems(this.#stemsBySound().get(soundOf(wordStem(word))) ?? []);
  }

  /** The words that may be meant by a misspelt one. */
  wordsSoundingNearly(word: string): string[] {
    const wanted = soundOf(wordStem(word));
    return [...this.#stemsBySound()].flatMap(([sound, stems]) =>
      isNearSpelling(wanted, sound) ? this.#wordsOfStems(stems) : [],
    );
  }

  /** The same by the letters of the whole words. */
  wordsSpelledNearly(word: string): string[] {
    return [...this.#holders.keys()].filter((known) => isNearSpelling(word, known));
  }

  #wordsOfStems(stems: readonly string[]): string[] {
    return stems.flatMap((stem) => this.wordsOfStem(stem));
  }

  #wordsByStem(): Map<string, string[]> {
    this.#stems ??= groupBy(this.#holders.keys(), wordStem);
    return this.#stems;
  }

  #stemsBySound(): Map<string, string[]> {
    this.#sounds ??= groupBy(this.#wordsByStem().keys(), soundOf);
    return this.#sounds;
  }
}

function groupBy<Key>(words: Iterable<string>, keyOf: (word: string) => Key): Map<Key, string[]> {
  const groups = new Map<Key, string[]>();
  for (const word of words) {
    const key = keyOf(word);
    const group = groups.get(key);
    if (group) group.push(word);
    else groups.set(key, [word]);
  }
  return groups;
}

/** The first place in a sorted list from which on a condition holds. */
function firstFrom(words: readonly string[], holds: (word: string) => boolean): number {
  let low = 0;
  let high = words.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (holds(words[middle] ?? '')) high = middle;
    else low = middle + 1;
  }
  return low;
}
