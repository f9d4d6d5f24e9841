import { rememberFor } from '../../core/remember.ts';
import type { TextPack, Verse } from '../../core/text-pack.ts';
import { isSmallWord } from '../words/function-words.ts';
import { comparedWord, splitWords } from '../words/tokens.ts';
import { WordIndex } from '../words/word-index.ts';
import type { SearchedVerse, WebSearchCorpus } from './corpus.ts';
import type { SearchIdsResult } from './options.ts';
import { rarityOf } from './rarity.ts';
import { Sayings } from './sayings.ts';

/** The searchable words of a corpus, once for its verses and once for its section headings. */
export interface FilteredSearchIndex {
  /** In the order of the corpus. A doc's place in it is its number. */
  docs: FilteredSearchDoc[];
  verses: SearchedVerse[];
  text: WordIndex;
  /** Of what is known beside the verses: alternatives and other readings. */
  beside: WordIndex;
  /** Of what other translations have in the verses. */
  traditional: WordIndex;
  headings: WordIndex;
  /** The same, but each verse of a section has the heading's words. */
  sections: WordIndex;
  /** For each doc the number of its section. */
  sectionOf: number[];
  sectionCount: number;
  /** Short wordings of the docs. */
  sayings: Sayings;
  /** Results of the latest queries. */
  queries: Map<string, SearchIdsResult>;
}

export interface FilteredSearchDoc {
  verse: SearchedVerse;
  text: string;
  words: string[];
  /** Of what is known beside the verse, piece by piece. */
  others: string[][];
  /** Of the verse in words, or of what is known beside it, if that is more. */
  length: number;
  /** Only the first verse of a section carries the heading's words. */
  headingWords: string[];
}

const indexesOf = rememberFor(
  (_corpus: WebSearchCorpus) => new Map<boolean, FilteredSearchIndex>(),
);

/** The index is kept for the corpus. */
export function buildFilteredSearchIndex(
  corpus: WebSearchCorpus,
  keepUmlauts: boolean,
): FilteredSearchIndex {
  const known = indexesOf(corpus);
  let index = known.get(keepUmlauts);
  if (!index) {
    index = indexCorpus(corpus, keepUmlauts);
    known.set(keepUmlauts, index);
  }
  return index;
}

function indexCorpus(corpus: WebSearchCorpus, keepUmlauts: boolean): FilteredSearchIndex {
  const wordsOf = comparedWords(keepUmlauts);
  const docs: FilteredSearchDoc[] = [];
  const text = new WordIndex();
  const beside = new WordIndex();
  const traditional = new WordIndex();
  const headings = new WordIndex();
  const sections = new WordIndex();
  const sayings = new Sayings((word) => {
    const found = text.textsWith(word).length + beside.textsWith(word).length;
    return rarityOf(found, docs.length, isSmallWord(word));
  });
  const sectionOf: number[] = [];
  let sectionCount = 0;
  for (const chapter of corpus.chapters) {
    let last = '';
    const titles = new Map(chapter.sections.map(({ id, title }) => [id, wordsOf(title)]));
    const opened = new Set<string>();
    for (const verse of chapter.verses) {
      const [verseText] = verse.parts;
      const words = wordsOf(verseText);
      const title = titles.get(verse.section) ?? [];
      const headingWords = opened.has(verse.section) ? [] : title;
      opened.add(verse.section);
      text.add(docs.length, words);
      const others = verse.beside.split('\n').map(wordsOf);
      beside.add(docs.length, others.flat());
      traditional.add(docs.length, wordsOf(verse.traditional));
      for (const wording of [...others, words]) sayings.add(docs.length, wording);
      headings.add(docs.length, headingWords);
      sections.add(docs.length, title);
      if (verse.section !== last) sectionCount += 1;
      last = verse.section;
      sectionOf.push(sectionCount - 1);
      const length = Math.max(words.length, others.flat().length);
      docs.push({ verse, text: verseText, words, others, length, headingWords });
    }
  }
  const verses = docs.map((doc) => doc.verse);
  return {
    docs,
    verses,
    text,
    beside,
    traditional,
    headings,
    sections,
    sectionOf,
    sectionCount,
    sayings,
    queries: new Map(),
  };
}

/** A text has few different words: each is brought into its compared form once. */
function comparedWords(keepUmlauts: boolean): (text: string) => string[] {
  const forms = new Map<string, string>();
  return (text) =>
    splitWords(text).map((written) => {
      let form = forms.get(written);
      if (form === undefined) {
        form = comparedWord(written, keepUmlauts);
        forms.set(written, form);
      }
      return form;
    });
}

/** The title of the section that the verse opens in its chapter, else null. */
export function sectionHeadingOf(pack: TextPack, verse: Verse): string | null {
  const chapter = pack.chapters.find(
    ({ bookId, number }) => bookId === verse.bookId && number === verse.chapter,
  );
  const first = chapter?.verses.find(({ section }) => section === verse.section);
  if (!chapter || first?.id !== verse.id) return null;
  return chapter.sections.find(({ id }) => id === verse.section)?.title ?? null;
}
