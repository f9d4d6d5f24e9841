const wordCharacter = String.raw`[\p{L}\p{M}\p{N}]`;

/** Whether a half-typed word may be completed: one word of at least three characters. */
export function isPrefixableWord(text: string): boolean {
  return /^[\p{L}\p{M}\p{N}]+$/u.test(text) && [...text.normalize('NFC')].length >= 3;
}

/** Finds `term` as a whole word or, when `open`, at the start of a word that may be completed. */
export function wholeWordPattern(term: string, open = false, global = false): RegExp {
  return termPattern(term, open && isPrefixableWord(term), global);
}

/** The term exactly as written, with no word character before it and, unless open, after it. */
export function termPattern(term: string, open: boolean, global: boolean): RegExp {
  const completion = open ? `${wordCharacter}*` : '';
  return new RegExp(
    `(?<!${wordCharacter})${escapePattern(term)}${completion}(?!${wordCharacter})`,
    global ? 'gu' : 'u',
  );
}

/** Only these may be escaped: in Unicode mode a needless backslash is an error. */
function escapePattern(text: string): string {
  return text.replace(/[.*+?^${}()|[\]\\]/g, String.raw`\$&`);
}
