import { bookName, bookPosition, findBook, ntBooks, oneChapterBooks } from '../../core/books.ts';
import {
  parseChapterReference,
  parseVerseRange,
  parseVerseReference,
} from '../../core/references.ts';
import { onceNeeded } from '../../core/remember.ts';
import type { TextPack } from '../../core/text-pack.ts';
import { isLxxQuery } from '../../lxx/address.ts';
import { foldForSearch } from '../words/folds.ts';
import { spelledNumber } from '../words/numbers.ts';
import { isNearSpelling } from '../words/similarity.ts';
import { soundOf } from '../words/sounds.ts';
import { searchLengthLimit } from './options.ts';

/** A place as readers write, dictate or misspell it: "jak. 1,2f.", "erster Korinther 15 Vers 55". */
interface TypedPlace {
  bookId: string;
  chapter: number;
  verse?: number;
  /** The last verse. "ff" goes on with the section, a range into the next chapter with this one. */
  end?: number | 'section' | 'chapter';
  /** The text may be meant as words, too. */
  isGuess: boolean;
}

/** Null for what the grammar of references reads by itself, and for all that names no place. */
export function readTypedPlace(query: string): TypedPlace | null {
  if (query.length > searchLengthLimit || isInGrammar(query) || isLxxQuery(query)) return null;
  const tokens = tokensOf(query);
  for (const findName of [findBook, findShortened, findMisspelt]) {
    for (const position of tokens.keys()) {
      const place = placeAt(tokens, position, findName);
      // "Markus fünf" may be dictated or not.
      if (place) return { ...place, isGuess: place.isGuess || !/\d/.test(query) };
    }
  }
  return null;
}

/** The query in the grammar of references, if it names a place in another way. */
export function asReference(pack: TextPack, query: string): string {
  const place = readTypedPlace(query);
  if (!place) return query;
  const { bookId, chapter, verse } = place;
  const start = `${bookName(bookId)} ${chapter}`;
  if (verse === undefined) return start;
  const end = lastVerse(pack, place);
  return end > verse ? `${start},${verse}-${end}` : `${start},${verse}`;
}

function isInGrammar(query: string): boolean {
  return Boolean(
    parseVerseReference(query) ?? parseVerseRange(query) ?? parseChapterReference(query),
  );
}

/** An open end stops where the text does; a last verse that somebody names must be there. */
function lastVerse({ chapters }: TextPack, { bookId, chapter, verse, end }: TypedPlace): number {
  if (typeof end !== 'string') return end ?? 0;
  const verses = chapters.find((known) => known.bookId === bookId && known.number === chapter);
  const section = verses?.verses.find(({ number }) => number === verse)?.section;
  const last = verses?.verses.findLast((known) => end === 'chapter' || known.section === section);
  return last?.number ?? 0;
}

/** Finds the book that a name means, "1 petr" or "petr". */
type FindName = (name: string) => string | null;

/** Reads the place whose book is named at this position. */
function placeAt(
  tokens: readonly string[],
  position: number,
  findName: FindName,
): TypedPlace | null {
  const token = tokens[position] ?? '';
  const name = token.replace(/s?(?:briefe?s?|evang(?:eliums?)?)$/, '');
  if (!/^[a-z]{2}/.test(name) || fillers.has(name)) return null;
  const before = readBefore(tokens.slice(0, position));
  const numbers = readNumbers([...tokens.slice(position + 1), ...before.labelled]);
  if (!numbers) return null;

  const findNumbered = (number: string) => findName(`${number} ${name}`);
  const isLetter = token !== name ? token.includes('brief') : tokens.includes('brief');
  const bookId = before.bookNumber
    ? findNumbered(before.bookNumber)
    : (isLetter && findNumbered('1')) || findName(name) || findNumbered('1');
  const { chapter, verse, end } = numbers;
  if (!bookId || chapter < 1) return null;
  const isVerseOnly = oneChapterBooks.has(bookId) && !verse && chapter > 1;
  if (!isVerseOnly && chapter > chapterCount(bookId)) return null;

  const hasOthers = before.hasOthers || numbers.hasOthers;
  // "Petrus 3 Mal verleugnet" tells of a person, "Apg 2 Pfingsten" doesn't.
  const isClear = findName === findBook && (verse || before.bookNumber || !persons.has(name));
  if (hasOthers && !isClear) return null;
  const isExact = findName === findBook && (before.bookNumber !== undefined || !/^\d/.test(bookId));
  return {
    bookId,
    ...(isVerseOnly ? { chapter: 1, verse: chapter } : { chapter, verse }),
    end,
    isGuess: hasOthers || (!verse && !isExact),
  };
}

/** What stands before a book's name: its number, "Kapitel 3" or "Vers 16", and other words. */
function readBefore(tokens: readonly string[]) {
  const labelled: string[] = [];
  const others: string[] = [];
  for (const [position, token] of tokens.entries()) {
    const label = tokens[position - 1] ?? '';
    if (/^\d/.test(token) && /^(?:kapitel|vers)$/.test(label)) labelled.push(label, token);
    else if (/^(?!kapitel$|vers$)[a-z\d]/.test(token) && !fillers.has(token)) others.push(token);
  }
  const bookNumber = /^[123]$/.test(others.at(-1) ?? '') ? others.pop() : undefined;
  return { bookNumber, labelled, hasOthers: others.length > 0 };
}

/**
 * "15 , 11 - 32", further verses, "f" or "ff", and whatever follows. Only a comma may stand between
 * chapter and verse, and before them whose Revelation it is.
 */
const numbersPattern =
  /^(?:, )?(?:joh(?:annes)? )?(?:, )?(\d{1,3})(?:(?: ,)? (\d{1,3})(?: [a-e](?= |$))?)?((?:(?: [,-])? \d{1,3})*)(?: (ff?)(?= |$))?( .*)?$/;

function readNumbers(tokens: readonly string[]) {
  const signs = tokens
    .filter((token) => token !== 'kapitel' && !fillers.has(token))
    .map((token) => (token === 'vers' ? ',' : token));
  const text = signs.filter((sign, place) => sign !== ',' || signs[place - 1] !== ',').join(' ');
  const [match, chapter, verse, further = '', open, rest = ''] = numbersPattern.exec(text) ?? [];
  if (match === undefined) return null;
  const last = Number(/\d+$/.exec(further)?.[0]);
  const reachesNext = /- \d+ , \d+$/.test(further);
  // "Joh 3,18-16" is no range.
  if (verse && !reachesNext && further.startsWith(' -') && last < Number(verse)) return null;
  const isRest = !last && tokens.includes('ab');
  const end = reachesNext || isRest ? 'chapter' : open === 'ff' ? 'section' : last || undefined;
  return {
    chapter: Number(chapter),
    verse: verse ? Number(verse) : undefined,
    end: open === 'f' ? Number(verse) + 1 : end,
    hasOthers: /[a-z\d]/.test(rest),
  } as const;
}

/** Words, numbers and signs, each in one form whatever it was written as. */
function tokensOf(query: string): string[] {
  const tokens = foldForSearch(query).match(/[a-z]+|\d+|[^\sa-z\d](?![a-z])/g) ?? [];
  return tokens.flatMap((token) => {
    const [, roman = '', name = ''] = /^(i{1,3})([a-z]{2,})$/.exec(token) ?? [];
    return roman && findBook(`${roman.length} ${name}`)
      ? [`${roman.length}`, name]
      : (sameTokens.get(token) ?? token);
  });
}

const sameTokens = new Map([
  ...Array.from({ length: 98 }, (_, place) => {
    const number = place + 2;
    return [foldForSearch(spelledNumber(number)), `${number}`] as const;
  }),
  ...[
    ['1', 'i eins erste erster ersten erstes'],
    ['2', 'ii zweite zweiter zweiten zweites zwoter'],
    ['3', 'iii dritte dritter dritten drittes'],
    ['kapitel', 'kap k kapiteln'],
    ['vers', 'verse versen v vv vs'],
    ['ff', 'folgende folgenden'],
    ['-', '‑ – — − bis'],
    [',', '. : ; / + & ( ) und u'],
  ].flatMap(([token = '', forms = '']) => forms.split(' ').map((form) => [form, token] as const)),
]);

/** What may stand around a place and says nothing more. */
const fillers = new Set(
  `brief briefe evangelium evangeliums ev an nach die der das des dem den te ten ter apostel apostels
  paulus heilige heiligen hl buch bibel bibelstelle bibelvers stelle text siehe s vgl vergleiche in
  im aus von ab`.split(/\s+/),
);

/** Books whose names are persons' names. */
const persons = new Set(
  'matthaus markus lukas johannes timotheus titus philemon jakobus petrus judas rom'.split(' '),
);

const chapterCounts = '28 16 24 21 28 16 16 13 6 6 4 4 5 3 6 4 3 1 13 5 5 3 5 1 1 1 22'.split(' ');

function chapterCount(bookId: string): number {
  return Number(chapterCounts[bookPosition(bookId)]);
}

const names = onceNeeded(() =>
  [...ntBooks, ['rev', 'Apokalypse'] as const, ['jhn', 'John'] as const].map(([id, name]) => {
    const [, number = '', word = ''] = /^(?:(\d)\. )?(.+)$/.exec(foldForSearch(name)) ?? [];
    return { id, number, word, sound: soundOf(word) };
  }),
);

/** The only book whose name passes a test; it must have the number that stands before the text. */
function findOnly(text: string, isMeant: (name: BookName, word: string) => boolean): string | null {
  const [, number = '', word = ''] = /^(?:(\d) )?(.+)$/.exec(text) ?? [];
  const found = new Set(
    names().flatMap((name) => (name.number === number && isMeant(name, word) ? name.id : [])),
  );
  return found.size === 1 ? ([...found][0] ?? null) : null;
}

type BookName = ReturnType<typeof names>[number];

/** "Offenb" begins the name, "Mth" and "Hbr" are some of its consonants. */
const findShortened: FindName = (text) =>
  findOnly(text, ({ word }, short) => {
    if (short.length > 3 && word.startsWith(short)) return true;
    return /^.[^aeiou]+$/.test(short) && isPartOf(short, word);
  });

const findMisspelt: FindName = (text) =>
  findOnly(text, ({ word, sound }, typed) => {
    const typedSound = soundOf(typed);
    return sound === typedSound || isNearSpelling(sound, typedSound) || isNearSpelling(word, typed);
  });

/** Whether a word begins with the first letter and has the others in their order. */
function isPartOf(letters: string, word: string): boolean {
  let at = 0;
  for (const letter of word) if (letter === letters[at]) at += 1;
  return word[0] === letters[0] && at === letters.length;
}
