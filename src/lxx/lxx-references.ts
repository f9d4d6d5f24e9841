import { lxxBookWords } from './book-tables.ts';

/**
 * References into the Septuagint, such as "Jes 53:4" or "Num 16:8–11,31–35". All tables compare
 * them in their normalised form, single verses by keys like "Jes 53:4" or "Ps 13:3a".
 */

/** "Ps 015 , 10" becomes "Ps 15:10", "Hiob 1,1" becomes "Ijob 1:1". */
export function normalizeLxxReference(reference: string): string {
  const match = /^(.+?)\s+(\d+)\s*[:,]\s*(.+)$/s.exec(reference.trim());
  if (!match) return compactLxxBookWord(reference);
  const [, book = '', chapter, verses = ''] = match;
  const word = compactLxxBookWord(book);
  const rest = verses.replace(/[–—]/g, '-').replace(/\s+/g, '');
  return `${bookIndex.get(word) ?? word} ${Number(chapter)}:${rest}`;
}

/** "Ps 22:2; 23:1.4" becomes "Ps 22:2", "Ps 23:1" and "Ps 23:4". */
export function splitLxxReferenceList(text: string): string[] {
  const references: string[] = [];
  let book = '';
  for (const piece of text.split(';').map((part) => part.replaceAll('\u00a0', ' ').trim())) {
    if (piece === '') continue;
    const reference = book && /^\d+\s*[:,]/.test(piece) ? `${book} ${piece}` : piece;
    book = /^(.+?)\s+\d+\s*[:,]/.exec(reference)?.[1] ?? book;
    references.push(...splitVerseList(reference));
  }
  return references;
}

/** The keys of all verses that the references cover, or null when one of them is unclear. */
export function expandLxxReference(text: string): string[] | null {
  const keys = new Set<string>();
  for (const reference of splitLxxReferenceList(text)) {
    const expanded = expandSingleReference(normalizeLxxReference(reference));
    if (!expanded) return null;
    for (const key of expanded) keys.add(key);
  }
  return keys.size > 0 ? [...keys] : null;
}

/** Verses of one chapter in short: "Num 16,8–11.31–35". Anything else stays as written. */
export function compressLxxAddressList(text: string): string {
  const keys = expandLxxReference(text) ?? [];
  const place = keys[0]?.replace(/\d+$/, '') ?? '';
  const verses = keys.map((key) => (key.startsWith(place) ? Number(key.slice(place.length)) : NaN));
  const rises = verses.every((verse, index) => index === 0 || verse > (verses[index - 1] ?? 0));
  if (!place.endsWith(':') || !rises || verses.some(Number.isNaN)) return displayLxxReference(text);
  return displayLxxReference(`${place.slice(0, -1)},${joinVerseNumbers(verses).join('.')}`);
}

/** Job has its familiar German name on the screen. */
function displayLxxReference(text: string): string {
  return text.replace(/\b(?:Ijob|Job)(?=\s+\d)/g, 'Hiob');
}

/** A book word without points and blanks, as the index knows it. */
function compactLxxBookWord(text: string): string {
  return text.toLocaleLowerCase('de').replace(/[.\s]+/g, '');
}

export function isPsalmsOfSolomonReference(reference: string): boolean {
  return /^(?:PsSal|Psalmen Salomos)\s/.test(reference);
}

/** What a line with these passages begins with. */
export function lxxTradition(references: readonly string[]): string {
  return references.every(isPsalmsOfSolomonReference) ? 'Historisch' : 'AT · LXX';
}

/** The Psalms of Solomon are no part of the Septuagint proper. */
export function lxxComparisonTitle(reference: string): string {
  return isPsalmsOfSolomonReference(reference) ? 'Historischer Vergleich' : 'LXX-Vergleich';
}

const furtherBookWords = {
  Psalm: 'Ps',
  Weisheit: 'Weish',
  Sirach: 'Sir',
  Hiob: 'Ijob',
  Leviticus: 'Lev',
  '1Kön': '1Kgt',
  '2Kön': '2Kgt',
  '3Kön': '3Kgt',
  '4Kön': '4Kgt',
  '3. Könige': '3Kgt',
};

/** From a book word to the id of its book. */
const bookIndex = new Map(
  [...lxxBookWords, ...Object.entries(furtherBookWords)].map(
    ([word, id]) => [compactLxxBookWord(word), id] as const,
  ),
);

const bookIds = new Set(bookIndex.values());

/** "Jes 40:3-5.9" names two places, "Jes 40:3-5" one. */
function splitVerseList(reference: string): string[] {
  const verse = String.raw`\d+[a-z]?(?:[-–]\d+[a-z]?)?`;
  const list = new RegExp(
    String.raw`^(.+?\s+\d+\s*[:,])\s*(${verse}(?:\s*[,.]\s*${verse})+)$`,
    's',
  );
  const [, place, verses] = list.exec(reference) ?? [];
  if (!place || !verses) return [reference];
  return verses.split(/[,.]/).map((item) => place + item.trim());
}

function expandSingleReference(reference: string): string[] | null {
  // The one reference that runs on into the next chapter: the Servant of the Lord.
  if (reference === 'Jes 52:13-53:12') {
    return [...verseKeys('Jes 52', 13, 15), ...verseKeys('Jes 53', 1, 12)];
  }
  // What remains of the same passage when it is written with commas is no range of verses.
  if (reference === 'Jes 52:13-53') return null;
  const match = /^((.+) \d+):(\d+)([a-z]?)(?:-(\d+)([a-z]?))?$/.exec(reference);
  if (!match) return null;
  const [, chapter = '', book = '', start, letter = '', end, endLetter] = match;
  const first = Number(start);
  if (!bookIds.has(book) || first < 1) return null;
  if (end === undefined) return [`${chapter}:${first}${letter}`];
  const last = Number(end);
  if (letter || endLetter || last < first || last - first > 200) return null;
  return verseKeys(chapter, first, last);
}

function verseKeys(chapter: string, first: number, last: number): string[] {
  return Array.from({ length: last - first + 1 }, (_, index) => `${chapter}:${first + index}`);
}

/** 8, 9, 10, 31 becomes "8–10" and "31". */
export function joinVerseNumbers(verses: readonly number[]): string[] {
  const runs: [first: number, last: number][] = [];
  for (const verse of verses) {
    const run = runs.at(-1);
    if (run && verse === run[1] + 1) run[1] = verse;
    else runs.push([verse, verse]);
  }
  return runs.map(([first, last]) => (first === last ? `${first}` : `${first}–${last}`));
}
