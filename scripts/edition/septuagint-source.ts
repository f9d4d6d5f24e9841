import type { Report } from './faults.ts';
import { expandVerses } from './places.ts';
import { findStyleFaults, findTypingSlips } from './wording.ts';

/** One version of a Septuagint book: what a file of `edition/lxx` holds. */
export interface SeptuagintBook {
  /** Whose text the Greek follows. */
  source: string;
  /** What this version is called beside others: "Alte griechische Fassung (OG)". */
  version: string;
  /** By "chapter:verse", such as "22:8a". */
  verses: Map<string, SeptuagintVerse>;
  /** Verses that are here for the library and that no verse has to cite. */
  library: Set<string>;
}

export interface SeptuagintVerse {
  line: number;
  /** Empty for a verse that our Greek text lacks; the screen names it as missing. */
  greek: string;
  german: string;
  /** Another German rendering of the same Greek, shown below the first. */
  secondGerman: string;
  /** Whose text this verse follows, where that isn't the book's. */
  source?: string;
  /** What the Greek leaves open, shown wherever the verse stands. */
  notes: { label: string; text: string }[];
}

const noteLabels = [
  'Deutung und Übersetzungsmöglichkeiten',
  'Vergleich der Fassungen',
  'Übersetzungsmöglichkeit',
];

/** The file of a book's text, `1kgt.txt`, which is called LXX beside others, or of a version, `dan-og.txt`. */
export function septuagintFileName(book: string, version = ''): string {
  const name = version && version !== 'LXX' ? `${book}-${version}` : book;
  return `${name.toLowerCase()}.txt`;
}

/** Reads blocks of "40:3 Greek", the German below it and what else belongs to the verse. */
export function parseSeptuagintBook(source: string, report: Report): SeptuagintBook {
  const book: SeptuagintBook = {
    source: '',
    version: '',
    verses: new Map(),
    library: new Set(),
  };
  let verse: SeptuagintVerse | undefined;
  for (const [index, text] of source.split('\n').entries()) {
    if (!text || text.startsWith('#')) continue;
    const line = index + 1;
    const fault = (message: string) => report(line, message);
    const [, place, greek = ''] = /^(\d+:\d+[a-z]?) (.+)$/.exec(text) ?? [];
    if (place) {
      if (book.verses.has(place)) fault(`Vers ${place} steht zweimal da.`);
      verse = { line, greek: greek === '–' ? '' : greek, german: '', secondGerman: '', notes: [] };
      book.verses.set(place, verse);
      checkGreek(greek, fault);
    } else if (verse) {
      readVerseLine(book, verse, text, fault);
    } else {
      readHead(book, text, fault);
    }
  }
  for (const [place, { line, greek, german }] of book.verses)
    if (!greek && german) report(line, `${place} hat eine deutsche Zeile, aber keinen Text.`);
  const untranslated = [...book.verses].filter(([, { greek, german }]) => greek && !german);
  if (untranslated[0]) {
    const places = untranslated.map(([place]) => place).join(', ');
    report(untranslated[0][1].line, `Noch ohne deutsche Zeile: ${places}.`, true);
  }
  if (book.verses.size > 0 && !book.source)
    report(1, 'Die Datei beginnt mit „Quelle: …“: welcher Ausgabe der griechische Text folgt.');
  return book;
}

function readHead(book: SeptuagintBook, text: string, fault: (message: string) => void) {
  const [, label, words = ''] = /^(Quelle|Fassung|Bibliothek): (.+)$/.exec(text) ?? [];
  if (label === 'Quelle') book.source = words;
  else if (label === 'Fassung') book.version = words;
  else if (label === 'Bibliothek') {
    for (const passage of words.split('; ')) {
      const [chapter, verses = ''] = passage.split(':');
      const numbers = expandVerses(verses);
      if (numbers.length === 0) fault(`Keine Verse: „${passage}“.`);
      for (const number of numbers) book.library.add(`${chapter}:${number}`);
    }
  } else fault('Erwartet: „Quelle: …“, „Fassung: …“, „Bibliothek: …“ oder „40:3 Griechisch“.');
}

function readVerseLine(
  book: SeptuagintBook,
  verse: SeptuagintVerse,
  text: string,
  fault: (message: string) => void,
) {
  const label = noteLabels.find((name) => text.startsWith(`${name}: `));
  const german = text.replace(/^Zweite Wiedergabe: /, '');
  const source = text.replace(/^Quelle: /, '');
  if (source !== text)
    // With a small letter it goes on with the book's sentence.
    verse.source = /^\p{Ll}/u.test(source)
      ? `${book.source.replace(/\.$/, '')}, ${source}`
      : source;
  else if (label) verse.notes.push({ label, text: text.slice(label.length + 2) });
  else if (german !== text) verse.secondGerman = german;
  else if (!verse.german) verse.german = text;
  else
    fault(
      `Nach der deutschen Zeile steht nur „Zweite Wiedergabe: …“, „Quelle: …“ oder ein Hinweis.`,
    );
  for (const slip of label ? findStyleFaults(text) : findTypingSlips(german)) fault(slip);
}

function checkGreek(text: string, fault: (message: string) => void) {
  if (text === '–') return;
  if (!/\p{Script=Greek}/u.test(text) || /[A-Za-z?\t]/.test(text))
    fault('Hinter der Versangabe steht der griechische Text allein.');
  if (text !== text.normalize('NFC')) fault('Zeichen sind nicht zusammengesetzt (NFC).');
}
