/** A word of a verse, or what stands between two words. */
export interface WordToken {
  text: string;
  start: number;
  end: number;
  /** Holds a letter or a digit. */
  word: boolean;
}

const letter = '[\\p{L}\\p{M}\\p{N}]';
const words = new RegExp(`${letter}+(?:[’'‐-]${letter}+)*`, 'gu');

/** Cuts a text into words and what lies between; all tokens joined give the text again. */
export function tokenizeWords(text: string, offset = 0): WordToken[] {
  const tokens: WordToken[] = [];
  const add = (start: number, end: number) => {
    if (start === end) return;
    const token = text.slice(start, end);
    tokens.push({
      text: token,
      start: offset + start,
      end: offset + end,
      word: /[\p{L}\p{N}]/u.test(token),
    });
  };
  let last = 0;
  for (const { 0: word, index } of text.matchAll(words)) {
    add(last, index);
    last = index + word.length;
    add(index, last);
  }
  add(last, text.length);
  return tokens;
}

/** The punctuation that a line must not part from the marked word before it. */
export function leadingPunctuation(part: unknown): string {
  return typeof part === 'string' ? (/^[.,;:!?…»”’]*/.exec(part)?.[0] ?? '') : '';
}
