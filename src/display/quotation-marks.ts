import { type ShownUnits, showPiece } from '../review/text-edits.ts';

/**
 * Verses whose speech is clear without marks: whole parables and dialogues, where marks in every
 * verse would only be noise.
 */
const withoutMarks = new Set([
  ...verses('mat-13', 27, 30),
  ...verses('luk-11', 5, 7),
  'luk-12-20',
  ...verses('luk-13', 7, 9),
  ...verses('luk-14', 17, 24),
  'luk-15-6',
  'luk-15-9',
  'luk-15-12',
  'luk-15-21',
  'luk-15-22',
  'luk-15-24',
  'luk-15-27',
  ...verses('luk-15', 29, 32),
  'luk-16-2',
  ...verses('luk-16', 5, 7),
  ...verses('luk-16', 24, 31),
  'luk-18-3',
  'luk-19-13',
  'luk-19-14',
  ...verses('luk-19', 16, 27),
  'luk-20-13',
  'luk-20-14',
  'john-20-2',
  'john-20-13',
  'john-20-15',
  'john-20-16',
  'john-20-18',
  'john-20-19',
  ...verses('john-20', 21, 23),
  ...verses('john-20', 25, 29),
  'rev-4-1',
  'rev-5-5',
  'rev-17-1',
  'rev-17-2',
  ...verses('rev-17', 7, 18),
  'rev-19-10',
]);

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

/** A text with its quotation marks as the screen shows them. */
export function convertQuotationMarks(text: string, verseId = ''): string {
  return showPiece(text, 0, shownMarks(text, verseId));
}

/** The sign in "Ka‘ba" belongs to the word. */
function isApostrophe(text: string, index: number): boolean {
  return text[index] === '‘' && /^\p{L}‘\p{L}/u.test(text.slice(index - 1, index + 2));
}

function verses(chapter: string, first: number, last: number): string[] {
  return Array.from({ length: last - first + 1 }, (_, index) => `${chapter}-${first + index}`);
}
