import { wordFamilyKey } from './families.ts';
import { isNearSpelling } from './similarity.ts';

/**
 * Which texts hold which words. Texts are known by their numbers, words by the form in which the
 * search in question compares them.
 */
export class WordIndex {
  readonly #holders = new Map<string, number[]>();
  #sorted: string[] | null = null;
  #families: Map<string, string[]> | null = null;
  #byLength: Map<number, string[]> | null = null;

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

  /** Other spellings of the word, and the word itself. */
  wordsNear(word: string): string[] {
    this.#byLength ??= groupBy(this.#holders.keys(), ({ length }) => length);
    const { length } = word;
    const candidates = [length - 1, length, length + 1].map((near) => this.#byLength?.get(near));
    return candidates.flatMap(
      (words) => words?.filter((known) => isNearSpelling(word, known)) ?? [],
    );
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
