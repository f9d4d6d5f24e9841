const wordCharacter = String.raw`[\p{L}\p{M}\p{N}]`;

export function isWord(text: string): boolean {
  return /^[\p{L}\p{M}\p{N}]+$/u.test(text);
}

/** Whether a half-typed word may be completed: one word of at least three characters. */
export function isPrefixableWord(text: string): boolean {
  return isWord(text) && [...text.normalize('NFC')].length >= 3;
}

/** Finds a term with no word character before it and none after it; an open one may go on. */
export function termPattern(term: string, open = false, global = false): RegExp {
  const completion = open ? `${wordCharacter}*` : '';
  return new RegExp(
    `(?<!${wordCharacter})${escapePattern(term)}${completion}(?!${wordCharacter})`,
    global ? 'gu' : 'u',
  );
}

/** Only these may be escaped: in Unicode mode a needless backslash is an error. */
export function escapePattern(text: string): string {
  return text.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`);
}
