import { wordFamilyKey } from '../words/families.ts';
import { foldedWords, foldForSearch } from '../words/folds.ts';
import { isPrefixableWord } from '../words/patterns.ts';
import { searchLengthLimit } from './options.ts';

/** Words that say little about what a text is about. */
const stopWords = new Set(
  foldForSearch(
    `aber alle alles als also am an auch auf aus bei bis da das dass dem den denn der des die doch
    du durch ein eine einem einen einer eines er es euch euer für gegen hat haben hatte hier ich ihr
    ihm ihn ihnen im in ist ja kein keine mit nach nicht noch nun ob oder ohne sein seine sich sie
    sind so über um und uns unter vom von vor war waren was weil welche wenn wer wie wird wir wo zu
    zum zur`,
  ).split(/\s+/),
);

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

  const score = new Float64Array(index.count);
  const matched = new Uint8Array(index.count);
  const matchedContent = new Uint8Array(index.count);
  for (const word of words) {
    const weights = weighTexts(index, word, wordStarts);
    const rarity = Math.log(1 + index.count / (1 + (index.words.get(word)?.length ?? 0)));
    const isContent = content.has(word) ? 1 : 0;
    for (let text = 0; text < index.count; text += 1) {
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
  for (let text = 0; text < index.count; text += 1) {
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
  const content = words.filter((word) => !stopWords.has(word));
  return new Set(content.length > 0 ? content : words);
}

/** How well each text answers one word of the query, 0 for not at all. */
function weighTexts(index: IntelligentIndex, word: string, wordStarts: boolean): Uint8Array {
  const weights = new Uint8Array(index.count);
  const weigh = (found: string, weight: number) => {
    for (const text of index.words.get(found) ?? []) {
      if ((weights[text] ?? 0) < weight) weights[text] = weight;
    }
  };
  weigh(word, exactWeight);
  for (const form of index.families.get(wordFamilyKey(word)) ?? []) weigh(form, familyWeight);
  if (wordStarts && isPrefixableWord(word)) {
    for (const longer of index.words.keys()) {
      if (longer.startsWith(word)) weigh(longer, startWeight);
    }
  }
  return weights;
}

interface IntelligentIndex {
  /** The texts that hold a word, ascending. */
  words: Map<string, number[]>;
  /** The indexed words of each family. */
  families: Map<string, string[]>;
  /** Each text as its folded words, with a blank before and after each. */
  phrases: string[];
  count: number;
}

const indexes = new WeakMap<object, Map<string, IntelligentIndex>>();

function indexFor(owner: object, key: string, texts: () => readonly string[]): IntelligentIndex {
  let owned = indexes.get(owner);
  if (!owned) {
    owned = new Map();
    indexes.set(owner, owned);
  }
  let index = owned.get(key);
  if (!index) {
    index = buildIndex(texts());
    owned.set(key, index);
  }
  return index;
}

function buildIndex(texts: readonly string[]): IntelligentIndex {
  const words = new Map<string, number[]>();
  const phrases = texts.map((text, position) => {
    const folded = foldedWords(text);
    for (const word of folded) {
      const holders = words.get(word);
      if (!holders) words.set(word, [position]);
      else if (holders.at(-1) !== position) holders.push(position);
    }
    return ` ${folded.join(' ')} `;
  });
  const families = new Map<string, string[]>();
  for (const word of words.keys()) {
    const key = wordFamilyKey(word);
    const family = families.get(key);
    if (family) family.push(word);
    else families.set(key, [word]);
  }
  return { words, families, phrases, count: texts.length };
}
