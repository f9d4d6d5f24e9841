import { parsePlace } from '../core/references.ts';
import { rememberFor } from '../core/remember.ts';
import type { PersonalNote } from '../store/personal-data.ts';
import { rankIntelligentMatches } from './engine/intelligent.ts';
import type { SearchMode } from './engine/options.ts';
import { foldForSearch, normalizeSearchWord } from './words/folds.ts';
import { isPrefixableWord, termPattern } from './words/patterns.ts';
import { wordStem } from './words/stems.ts';
import { splitWords } from './words/tokens.ts';

export interface NoteSearchOptions {
  mode: SearchMode;
  /** Every word may be a word start. */
  prefixTerms?: boolean;
  exactPhrase?: boolean;
}

type NoteEntry = [key: string, note: PersonalNote];

/** The reader's own notes that hold the query, each with its key. Topics cover the text alone. */
export function searchPersonalNotes(
  notes: Readonly<Record<string, PersonalNote>>,
  query: string,
  options: NoteSearchOptions,
): NoteEntry[] {
  const found = findNotes(notes, query, options);
  const isThere = parsePlace(query);
  if (!isThere || options.mode === 'meaning') return found;
  const there = Object.entries(notes).filter(([, note]) => isThere(note.reference));
  const mentioning = found.filter(([key, note]) => {
    if (isThere(note.reference)) return false;
    // Its numbers may fit by chance, as those of Römer 3,8 do for "Römer 8".
    const reference = note.reference.replace(/\d+,\d+$/, '');
    return findNotes({ [key]: { ...note, reference } }, query, options).length > 0;
  });
  return [...there, ...mentioning];
}

function findNotes(
  notes: Readonly<Record<string, PersonalNote>>,
  query: string,
  { mode, prefixTerms, exactPhrase }: NoteSearchOptions,
): NoteEntry[] {
  if (mode === 'meaning') return [];
  const entries = Object.entries(notes);
  if (mode === 'intelligent') {
    const texts = () => entries.map(([, note]) => comparedText(note));
    return rankIntelligentMatches(notes, 'personal', texts, query, { wordStarts: true }).flatMap(
      (place) => entries.slice(place, place + 1),
    );
  }
  const words = splitWords(compared(query));
  if (words.length === 0) return [];
  if (exactPhrase) {
    const phrase = termPattern(words.join(' '));
    return entries.filter(([, note]) => phrase.test(splitWords(comparedText(note)).join(' ')));
  }
  const tests = words.map((word) => wordTest(word, prefixTerms));
  return entries.filter(([, note]) => tests.every((isHeldBy) => isHeldBy(comparedText(note))));
}

/** Whether a word, as a note has it, answers one of the query. */
export function noteWordMatcher(query: string, prefixTerms = false): (word: string) => boolean {
  const tests = splitWords(compared(query)).map((word) => wordTest(word, prefixTerms));
  return (word) => tests.some((isHeldBy) => isHeldBy(compared(word)));
}

/** A note is also found by its verse and by the words it marks. */
const comparedText = rememberFor(
  ({ reference, quote, text, wordNotes = [] }: PersonalNote): string => {
    const words = wordNotes.map((word) => `${quote.slice(word.start, word.end)} ${word.text}`);
    return compared([reference, quote, text, ...words].join('\n'));
  },
);

/** Without regard to capitals, umlauts and accents. */
function compared(text: string): string {
  return normalizeSearchWord(foldForSearch(text));
}

/** Whether a text has the word, whatever its endings. */
function wordTest(word: string, prefixTerms = false): (text: string) => boolean {
  const stem = wordStem(word);
  // Only words that begin alike are worth a closer look.
  const alike = new RegExp(`(?<![\\p{L}\\p{N}])${word.slice(0, 3)}[\\p{L}\\p{N}]*`, 'gu');
  const isOpen = prefixTerms && isPrefixableWord(word);
  return (text) =>
    text
      .match(alike)
      ?.some((found) => (isOpen && found.startsWith(word)) || wordStem(found) === stem) ?? false;
}
