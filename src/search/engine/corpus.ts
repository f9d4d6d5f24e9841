import { rememberFor } from '../../core/remember.ts';
import type { Chapter, TextPack, Verse } from '../../core/text-pack.ts';
import { searchedVerseText } from '../../display/reading-text.ts';
import { isPainful } from './painful-verses.ts';
import { rememberedWordsOf } from './remembered-words.ts';
import { otherWordings, traditionalWords } from './texts-beside.ts';

/**
 * What the text search looks into: places, headings and, for each verse, the text that the page
 * shows and what is known beside it. It is quick to copy into a worker, which then needs to know
 * nothing about how a verse is assembled.
 */
export interface WebSearchCorpus extends TextPack {
  chapters: SearchedChapter[];
}

interface SearchedChapter extends Chapter {
  verses: SearchedVerse[];
}

export interface SearchedVerse extends Verse {
  parts: [displayed: string];
  /** What the verse could say as well, and sayings by which readers remember it, line by line. */
  beside: string;
  /** Words that other translations have in the verse, or readers in their memory. */
  traditional: string;
  /** It hurts whom it meets unasked. */
  isPainful: boolean;
}

export const buildWebSearchCorpus = rememberFor(
  ({ id, revision, title, status, chapters }: TextPack): WebSearchCorpus => ({
    schemaVersion: 1,
    id,
    revision,
    title,
    language: 'de',
    status,
    source: { name: '', attribution: '', license: '' },
    chapters: chapters.map(({ id, bookId, number, sections, verses }) => ({
      id,
      bookId,
      number,
      sections: sections.map(({ id, title }) => ({ id, title })),
      verses: verses.map(searchedVerse),
    })),
  }),
);

/** One list for all verses is copied only once. */
const none: never[] = [];

/** Remembered for each verse, so that the corpus can be assembled bit by bit. */
export const searchedVerse = rememberFor((verse: Verse): SearchedVerse => {
  const { id, bookId, chapter, number, section } = verse;
  const { words, sayings } = rememberedWordsOf(id);
  return {
    id,
    bookId,
    chapter,
    number,
    section,
    parts: [searchedVerseText(verse)],
    beside: [...otherWordings(verse).map(({ text }) => text), sayings].filter(Boolean).join('\n'),
    traditional: [...traditionalWords(verse), words].join(' ').trim(),
    isPainful: isPainful(id),
    studies: none,
    references: none,
  };
});
