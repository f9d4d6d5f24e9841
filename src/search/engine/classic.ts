import { classicForm } from '../words/folds.ts';
import { isPrefixableWord, isWord, termPattern } from '../words/patterns.ts';
import type { WordIndex } from '../words/word-index.ts';
import { searchLengthLimit, type VerseSearchOptions } from './options.ts';

type ClassicMatchOptions = Pick<VerseSearchOptions, 'allTerms' | 'prefixTerms' | 'lastWordPreview'>;

/** Words, or a phrase, that a text must hold with no word character before or after them. */
interface ClassicTerm {
  text: string;
  /** The last word may go on. */
  open: boolean;
}

/**
 * The numbers of the texts that hold the query, by the same rules. The texts are in classic form,
 * and `words` indexes them, so that only phrases have to be looked for in the texts themselves.
 */
export function findClassicMatches(
  texts: readonly string[],
  words: WordIndex,
  query: string,
  options: ClassicMatchOptions,
): number[] {
  const terms = classicTerms(query, options);
  // How many terms, in their order, each text holds.
  const held = new Uint8Array(texts.length);
  const complete: number[] = [];
  for (const [place, { text: wanted, open }] of terms.entries()) {
    const count = (text: number) => {
      if (held[text] !== place) return;
      held[text] = place + 1;
      if (place === terms.length - 1) complete.push(text);
    };
    if (isWord(wanted)) {
      const forms = open ? words.wordsStartingWith(wanted) : [wanted];
      for (const form of forms) words.textsWith(form).forEach(count);
    } else {
      const pattern = termPattern(wanted, open);
      for (const [number, text] of texts.entries()) {
        if (text.includes(wanted) && pattern.test(text)) count(number);
      }
    }
  }
  return complete.sort((a, b) => a - b);
}

/** One pattern for each term, over texts in classic form; none when nothing can match. */
export function classicPatterns(
  query: string,
  options: ClassicMatchOptions,
  global = false,
): RegExp[] {
  return classicTerms(query, options).map(({ text, open }) => termPattern(text, open, global));
}

/** Whether the last word of the query is long enough to be completed. */
export function canCompleteLastWord(query: string): boolean {
  const folded = classicForm(query.trim());
  return folded.length <= searchLengthLimit && isPrefixableWord(folded.split(/\s+/).at(-1) ?? '');
}

function classicTerms(query: string, options: ClassicMatchOptions): ClassicTerm[] {
  const { allTerms, prefixTerms = false, lastWordPreview } = options;
  const folded = classicForm(query.trim());
  if (folded === '' || folded.length > searchLengthLimit) return [];
  if (lastWordPreview && !canCompleteLastWord(query)) return [];
  const terms = allTerms ? [...new Set(folded.split(/\s+/))] : [folded];
  return terms.map((text, place) => ({
    text,
    open: lastWordPreview ? place === terms.length - 1 : prefixTerms && isPrefixableWord(text),
  }));
}
