import { withoutQuotationMarks } from '../../edition/corrections/without-quotation-marks.ts';
import type { ShownUnits } from '../review/text-edits.ts';

const withoutMarks = new Set(withoutQuotationMarks);

const shownAs = new Map([
  ['„', '»'],
  ['“', '«'],
  ['‚', '›'],
  ['‘', '‹'],
]);
const outermost = new Map([
  ['‚', '»'],
  ['‘', '«'],
]);

/**
 * What the screen shows for the quotation marks of a text, by position: the edition stores „ “ and
 * inside them ‚ ‘. `singleMarks` says that ‚ ‘ are the outermost ones.
 */
export function shownMarks(text: string, verseId = '', singleMarks = false): ShownUnits {
  const isBare = withoutMarks.has(verseId);
  const shown = new Map<number, string>();
  for (const { 0: mark, index } of text.matchAll(/[„“‚‘»«]/g)) {
    if (singleMarks && outermost.has(mark)) shown.set(index, outermost.get(mark) ?? mark);
    else if (isBare && !outermost.has(mark)) shown.set(index, '');
    else if (!isApostrophe(text, index)) shown.set(index, shownAs.get(mark) ?? mark);
  }
  return shown;
}

/** The sign in "Ka‘ba" belongs to the word. */
function isApostrophe(text: string, index: number): boolean {
  return text[index] === '‘' && /^\p{L}‘\p{L}/u.test(text.slice(index - 1, index + 2));
}
