import { sentenceStarts } from '../../ui/text/sentences.ts';
import { isSmallWord } from '../words/function-words.ts';
import { wordStem } from '../words/stems.ts';
import { type SearchToken, tokenizeSearchText } from '../words/tokens.ts';
import type { TextBeside } from './texts-beside.ts';

/** A new line, or a full stop after "3,16" or "in Vers 4": there the number is no ordinal. */
const sureEnd = /\n|(?<=(?:\d,|\p{Ll} \p{Lu}\p{L}+ )[\d–]+\.)\s(?=[„‚»]?\p{Lu})/u;

/** The sentence beside a text that has most of the query's words that the text itself lacks. */
export function findExcerpt(
  query: string,
  text: string,
  beside: readonly TextBeside[],
): TextBeside | null {
  const missing = new Set(tellingWords(query).map(stemOf));
  for (const word of tellingWords(text)) missing.delete(stemOf(word));
  let excerpt: TextBeside | null = null;
  let most = 0;
  for (const { label, text } of missing.size > 0 ? beside : []) {
    for (const sentence of text.split(sureEnd).flatMap(sentencesOf)) {
      const found = tellingWords(sentence).filter((word) => missing.has(stemOf(word)));
      const count = new Set(found.map(stemOf)).size;
      if (count <= most) continue;
      most = count;
      excerpt = { label, text: around(sentence, found[0]?.start ?? 0) };
    }
  }
  return excerpt;
}

function sentencesOf(line: string): string[] {
  const ends = sentenceStarts(line, 0, line.length);
  return ends.map((end, index) => line.slice(ends[index - 1] ?? 0, end).trim());
}

const longestExcerpt = 300;

function around(sentence: string, place: number): string {
  if (sentence.length <= longestExcerpt) return sentence;
  const start = Math.max(0, sentence.lastIndexOf(' ', place - longestExcerpt / 3));
  const piece = sentence.slice(start, start + longestExcerpt).trim();
  return `${start > 0 ? '… ' : ''}${piece} …`;
}

function tellingWords(text: string): SearchToken[] {
  const words = tokenizeSearchText(text);
  return words.filter(({ word }) => !isSmallWord(word));
}

function stemOf({ word }: SearchToken): string {
  return wordStem(word);
}
