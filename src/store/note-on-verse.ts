import type { Verse } from '../core/text-pack.ts';
import { splitLiteralMarkers } from '../display/literal-hints.ts';
import { readVerse } from '../display/verse-reading.ts';
import { tokenizeWords, type WordToken } from '../ui/text/words.ts';
import type { PersonalNote, WordNote, WordRange } from './personal-data.ts';

/** Parts the verse from words that only an earlier wording had. */
const gap = ' […] ';

/**
 * A note as it stands in today's wording of its verse. Marked words go to where they stand now. Those that
 * the verse no longer has follow its text in the quote, so that they and their notes can still be read,
 * changed and deleted; the whole verse carries them.
 *
 * What is stored stays as it is until the reader changes the note.
 */
export function noteOnVerse(stored: PersonalNote, verse: Verse | undefined): PersonalNote {
  if (!verse || isOnVerse(stored, verse)) return stored;
  // An older list of the same markings, in the earlier wording.
  const { words: _, ...note } = stored;
  let quote = readVerse(verse).text;
  if (!note.wordNotes) return { ...note, quote };

  const findWord = wordFinder(note.quote, quote);
  const wordNotes = note.wordNotes.map((word) => {
    const now = findWord(word);
    if (now) return { ...word, ...now };
    quote += gap;
    const start = quote.length;
    quote += note.quote.slice(word.start, word.end);
    return { ...word, start, end: quote.length };
  });
  return { ...note, quote, wordNotes };
}

/** Whether the note's quote begins with what the verse reads today. */
export function isOnVerse({ quote }: PersonalNote, verse: Verse): boolean {
  const { text } = readVerse(verse);
  return quote === text || quote.startsWith(text + gap);
}

/** Of a note on today's verse: the marked words that the verse no longer has. */
export function earlierWords(note: PersonalNote, verse: Verse | undefined): WordNote[] {
  if (!verse || !isOnVerse(note, verse)) return [];
  const { length } = readVerse(verse).text;
  return note.wordNotes?.filter(({ start }) => start >= length) ?? [];
}

/** Finds where a word of the earlier text stands in the later one; null when it is gone. */
export function wordFinder(earlier: string, later: string) {
  const counterparts = findCounterparts(wordsIn(earlier), wordsIn(later));
  return (word: WordRange): WordRange | null => {
    const now = counterparts.get(word.start);
    return now?.earlierEnd === word.end ? { start: now.start, end: now.end } : null;
  };
}

function wordsIn(text: string): WordToken[] {
  return splitLiteralMarkers(text)
    .flatMap((piece) => (piece.kind === 'text' ? tokenizeWords(piece.text, piece.start) : []))
    .filter(({ word }) => word);
}

interface Counterpart {
  start: number;
  end: number;
  /** Where the same word ended in the earlier text. */
  earlierEnd: number;
}

/** How much of its surroundings two equal words must share to be the same one, the most telling first. */
const surroundings = [[-2, -1, 0, 1, 2], [-1, 0, 1], [-1, 0], [0, 1], [0]];

/** The words of an earlier text that still stand in a later one, by where they began. */
function findCounterparts(earlier: WordToken[], later: WordToken[]): Map<number, Counterpart> {
  const found = new Map<number, Counterpart>();
  const free = new Set(later.keys());
  const [earlierWords, laterWords] = [foldedWords(earlier), foldedWords(later)];
  for (const offsets of surroundings) {
    const context = (words: string[], place: number) =>
      offsets.map((offset) => words[place + offset]).join(' ');
    const places = new Map<string, number[]>();
    for (const place of free) {
      const key = context(laterWords, place);
      const same = places.get(key) ?? [];
      same.push(place);
      places.set(key, same);
    }
    earlier.forEach(({ start, end }, index) => {
      if (found.has(start)) return;
      const place = places.get(context(earlierWords, index))?.shift();
      const now = place !== undefined && later[place];
      if (!now) return;
      free.delete(place);
      found.set(start, { start: now.start, end: now.end, earlierEnd: end });
    });
  }
  return found;
}

/** A word may have become the first of its sentence. */
function foldedWords(words: WordToken[]): string[] {
  return words.map(({ text }) => text.toLocaleLowerCase('de'));
}
