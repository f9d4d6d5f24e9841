import { onceNeeded } from '../../core/remember.ts';
import { WordIndex } from '../words/word-index.ts';
import type { Wanted } from './wanted.ts';

const fewestWords = 4;
const mostWords = 14;
const leastLikeness = 0.6;

/** A short wording of a verse, its own or as readers remember it. */
interface Saying {
  doc: number;
  words: readonly string[];
}

/**
 * Short wordings that a query is compared with as a whole. Of "Ohne Jesus schaffen wir nichts" each
 * word alone stands in hundreds of verses; all of them together are nearly what one says.
 */
export class Sayings {
  readonly #sayings: Saying[] = [];
  readonly #rarityOf: (word: string) => number;

  constructor(rarityOf: (word: string) => number) {
    this.#rarityOf = rarityOf;
  }

  add(doc: number, words: readonly string[]): void {
    if (words.length >= fewestWords && words.length <= mostWords)
      this.#sayings.push({ doc, words });
  }

  /** How near each doc comes to a query, from 0 to 1, unless it is far from it. */
  similarTo(wanted: readonly Wanted[]): ReadonlyMap<number, number> {
    const near = new Map<number, number>();
    if (wanted.length < fewestWords) return near;
    const { texts, weights } = this.#index();
    const asked = new Float32Array(weights.length);
    const said = new Float32Array(weights.length);
    const latest = new Uint8Array(weights.length);
    const touched: number[] = [];
    let all = 0;
    for (const [number, { answers, rarity }] of wanted.entries()) {
      all += rarity;
      for (const [word, weight] of answers) {
        const holders = texts.textsWith(word);
        const rarityOfWord = holders.length > 0 ? this.#rarityOf(word) : 0;
        for (const saying of holders) {
          if (said[saying] === 0) touched.push(saying);
          said[saying] = (said[saying] ?? 0) + rarityOfWord;
          // The best answers come first.
          if (latest[saying] === number + 1) continue;
          latest[saying] = number + 1;
          asked[saying] = (asked[saying] ?? 0) + (weight / 100) * rarity;
        }
      }
    }
    for (const saying of touched) {
      const ofQuery = (asked[saying] ?? 0) / all;
      const ofSaying = Math.min(1, (said[saying] ?? 0) / (weights[saying] ?? 1));
      const likeness = (2 * ofQuery * ofSaying) / (ofQuery + ofSaying);
      const doc = this.#sayings[saying]?.doc ?? 0;
      if (likeness >= leastLikeness) near.set(doc, Math.max(near.get(doc) ?? 0, likeness));
    }
    return near;
  }

  readonly #index = onceNeeded(() => {
    const texts = new WordIndex();
    const weights = new Float64Array(this.#sayings.length);
    for (const [number, { words }] of this.#sayings.entries()) {
      texts.add(number, words);
      weights[number] = [...new Set(words)].reduce((sum, word) => sum + this.#rarityOf(word), 0);
    }
    return { texts, weights };
  });
}
