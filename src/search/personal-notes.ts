import { rememberFor } from '../core/remember.ts';
import type { PersonalNote } from '../store/personal-data.ts';
import { buildClassicMatcher } from './engine/classic.ts';
import { rankIntelligentMatches } from './engine/intelligent.ts';
import type { SearchMode } from './engine/options.ts';
import { classicForm } from './words/folds.ts';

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
  { mode, prefixTerms, exactPhrase }: NoteSearchOptions,
): NoteEntry[] {
  if (mode === 'meaning') return [];
  const entries = Object.entries(notes);
  if (mode === 'intelligent') {
    const texts = () => entries.map(([, note]) => searchableText(note));
    return rankIntelligentMatches(notes, 'personal', texts, query, { wordStarts: true }).flatMap(
      (place) => entries.slice(place, place + 1),
    );
  }
  const matches = buildClassicMatcher(query, { allTerms: !exactPhrase, prefixTerms });
  return entries.filter(([, note]) => matches(searchableText(note)));
}

/** A note is also found by its verse and by the words it marks. In classic form. */
const searchableText = rememberFor(
  ({ reference, quote, text, wordNotes = [] }: PersonalNote): string => {
    const words = wordNotes.map((word) => `${quote.slice(word.start, word.end)} ${word.text}`);
    return classicForm([reference, quote, text, words.join('\n')].join('\n'));
  },
);
