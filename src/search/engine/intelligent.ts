import { rememberFor } from '../../core/remember.ts';
import { wordFamilyKey } from '../words/families.ts';
import { foldedWords } from '../words/folds.ts';
import { functionWords } from '../words/function-words.ts';
import { isPrefixableWord } from '../words/patterns.ts';
import { WordIndex } from '../words/word-index.ts';
import { searchLengthLimit } from './options.ts';

const exactWeight = 100;
const familyWeight = 95;
const startWeight = 90;

/**
 * The texts that hold the query's words or other forms of them, best first: exact phrases, then
 * the number of words found, then rare words before common ones.
 *
 * The index of the texts is kept for `owner` and `key`; other texts need another owner.
 */
export function rankIntelligentMatches(
  owner: object,
  key: string,
  texts: () => readonly string[],
  query: string,
  { wordStarts = false } = {},
): number[] {
  if (query.length > searchLengthLimit) return [];
  const sequence = foldedWords(query);
  const words = [...new Set(sequence)];
  if (words.length === 0) return [];
  const content = contentWords(words);
  const index = indexFor(owner, key, texts);
  const count = index.phrases.length;

  const score = new Float64Array(count);
  const matched = new Uint8Array(count);
  const matchedContent = new Uint8Array(count);
  for (const word of words) {
    const weights = weighTexts(index, word, wordStarts);
    const rarity = Math.log(1 + count / (1 + index.words.textsWith(word).length));
    const isContent = content.has(word) ? 1 : 0;
    for (let text = 0; text < count; text += 1) {
      const weight = weights[text] ?? 0;
      if (weight === 0) continue;
      score[text] = (score[text] ?? 0) + weight * rarity;
      matched[text] = (matched[text] ?? 0) + 1;
      matchedContent[text] = (matchedContent[text] ?? 0) + isContent;
    }
  }

  // Of four words or more some may be missing, but hardly any that carry the meaning.
  const long = words.length >= 4;
  const leastMatched = Math.ceil(words.length * (long ? 0.65 : 1));
  const leastContent = Math.max(1, Math.ceil(content.size * (long ? 0.8 : 1)));
  const phrase = ` ${sequence.join(' ')} `;
  const hits: { text: number; phrase: boolean }[] = [];
  for (let text = 0; text < count; text += 1) {
    if ((matched[text] ?? 0) < leastMatched) continue;
    if ((matchedContent[text] ?? 0) < leastContent) continue;
    hits.push({ text, phrase: index.phrases[text]?.includes(phrase) ?? false });
  }
  return hits
    .sort(
      (a, b) =>
        Number(b.phrase) - Number(a.phrase) ||
        (matched[b.text] ?? 0) - (matched[a.text] ?? 0) ||
        (score[b.text] ?? 0) - (score[a.text] ?? 0) ||
        a.text - b.text,
    )
    .map((hit) => hit.text);
}

function contentWords(words: string[]): Set<string> {
  const content = words.filter((word) => !functionWords.has(word));
  return new Set(content.length > 0 ? content : words);
}

/** How well each text answers one word of the query, 0 for not at all. */
function weighTexts(index: IntelligentIndex, word: string, wordStarts: boolean): Uint8Array {
  const weights = new Uint8Array(index.phrases.length);
  const weigh = (forms: readonly string[], weight: number) => {
    for (const form of forms) {
      for (const text of index.words.textsWith(form)) {
        if ((weights[text] ?? 0) < weight) weights[text] = weight;
      }
    }
  };
  weigh([word], exactWeight);
  weigh(index.words.wordsOfFamily(wordFamilyKey(word)), familyWeight);
  if (wordStarts && isPrefixableWord(word)) weigh(index.words.wordsStartingWith(word), startWeight);
  return weights;
}

interface IntelligentIndex {
  words: WordIndex;
  /** Each text as its folded words, with a blank before and after each. */
  phrases: string[];
}

const indexesOf = rememberFor((_owner: object) => new Map<string, IntelligentIndex>());

function indexFor(owner: object, key: string, texts: () => readonly string[]): IntelligentIndex {
  const indexes = indexesOf(owner);
  const index = indexes.get(key) ?? indexTexts(texts());
  indexes.set(key, index);
  return index;
}

function indexTexts(texts: readonly string[]): IntelligentIndex {
  const words = new WordIndex();
  const phrases = texts.map((text, number) => {
    const folded = foldedWords(text);
    words.add(number, folded);
    return ` ${folded.join(' ')} `;
  });
  return { words, phrases };
}
