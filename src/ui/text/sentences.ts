/**
 * Where German sentences begin. A note is full of abbreviations, ordinal numbers and quotations, so a
 * full stop alone says little. All positions count UTF-16 code units.
 */

const closingBrackets = new Map([
  ['(', ')'],
  ['[', ']'],
  ['{', '}'],
  ['⟨', '⟩'],
]);

const closingQuotes = new Map([
  ['„', '“'],
  ['‚', '‘'],
  ['»', '«'],
  ['«', '»'],
  ['“', '”'],
  ['‘', '’'],
  ['"', '"'],
]);

const abbreviations = new Set(
  `vgl bzw ca jh jhs jhd jahrh z b u a d h dr prof st nr nrn abb abs aufl bd bde s sp kap v vs anm f ff
  ebd usw etc od w sog trad gr griech hebr lat aram dt engl frz sept jan feb mär apr aug sep okt nov dez
  mt mat mk mrk lk luk joh jhn apg act röm rom kor co gal eph phil php kol col thess tim tit phlm phm heb
  jak jas petr pe jud offb rev gen ex lev num dtn jos ri rut sam kön kgt chr esr neh est hi ps spr pred
  hld jes jer klgl hes ez dan hos joel am obd jona mi nah hab zef hag sach mal weis weish sir tob jdt makk`.split(
    /\s+/,
  ),
);

const nextSentence = /^\s+(?=[„‚»«“‘"]?\p{Lu})/u;

/** The positions in the range at which a sentence begins after another, and its end. */
export function sentenceStarts(text: string, start: number, end: number): number[] {
  const starts: number[] = [];
  const brackets: string[] = [];
  const quotes: string[] = [];
  for (let index = start; index < end; index++) {
    const character = text.charAt(index);
    const closingQuote = closingQuotes.get(character);
    if (closingBrackets.has(character)) {
      brackets.push(closingBrackets.get(character) as string);
    } else if (character === brackets.at(-1)) {
      brackets.pop();
    } else if (character === quotes.at(-1)) {
      quotes.pop();
    } else if (closingQuote) {
      // After a letter it is an apostrophe, or the end of a quotation that began elsewhere.
      const afterWord = /[\p{L}\p{M}\p{N}]/u.test(text.charAt(index - 1));
      if (!('‘“'.includes(character) && afterWord)) quotes.push(closingQuote);
    } else if ('.!?'.includes(character) && brackets.length === 0 && quotes.length === 0) {
      if (character === '.' && isAbbreviationEnd(text, index, start)) continue;
      const blank = nextSentence.exec(text.slice(index + 1, end))?.[0].length;
      if (blank) starts.push(index + 1 + blank);
    }
  }
  if (starts.at(-1) !== end) starts.push(end);
  return starts;
}

/** Longer than any abbreviation. */
const wordLength = 10;

/** Whether the full stop at `dot` ends no sentence: after an ordinal, an abbreviation, in an ellipsis. */
function isAbbreviationEnd(text: string, dot: number, start: number): boolean {
  const before = text.slice(Math.max(start, dot - wordLength), dot);
  if (/[\d.]$/.test(before) || text.charAt(dot + 1) === '.') return true;
  const word = /[\p{L}\p{M}]+$/u.exec(before)?.[0];
  return (
    word !== undefined && (word.length === 1 || abbreviations.has(word.toLocaleLowerCase('de')))
  );
}
