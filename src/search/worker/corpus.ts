import { onceNeeded, rememberFor } from '../../core/remember.ts';
import { inSlices } from '../../core/slices.ts';
import type { TextPack, Verse } from '../../core/text-pack.ts';
import { searchedVerseText } from '../../display/reading-text.ts';
import { otherWordings, traditionalWords } from '../engine/texts-beside.ts';
import { provideRememberedWords, rememberedWordsOf } from './remembered-words.ts';

/**
 * The pack with nothing but places, headings and displayed texts: quick to copy into a worker,
 * which then needs to know nothing about how a verse is assembled.
 */
export const buildWebSearchCorpus = rememberFor(reducePack);

/**
 * Assembles the displayed texts ahead of the corpus. That takes an old phone a second, so it is
 * done in slices between which the reader can go on typing.
 */
export function prepareWebSearchCorpus(pack: TextPack): Promise<void> {
  const preparation = preparationOf(pack);
  preparation.isUrgent = true;
  return preparation.done;
}

/** The same before anybody searches, with long pauses in which the reader notices nothing. */
export function prepareWebSearchCorpusCalmly(pack: TextPack): void {
  preparationOf(pack);
}

interface Preparation {
  /** Somebody waits for it. */
  isUrgent: boolean;
  done: Promise<void>;
}

const preparationOf = rememberFor(({ chapters }: TextPack): Preparation => {
  const preparation: Preparation = { isUrgent: false, done: Promise.resolve() };
  preparation.done = loadRememberedWords().then(() =>
    inSlices(
      chapters,
      // Each verse remembers what it is reduced to.
      ({ verses }) => verses.forEach(reduceVerse),
      { pause: () => (preparation.isUrgent ? 0 : calmPause) },
    ),
  );
  return preparation;
});

/** Without them the search finds less, but it works. */
const loadRememberedWords = onceNeeded(() =>
  import('virtual:edition/remembered').then(
    ({ default: words }) => provideRememberedWords(words),
    () => {},
  ),
);

/** Milliseconds between the slices while nobody waits. */
const calmPause = 60;

function reducePack({ id, revision, title, status, chapters }: TextPack): TextPack {
  return {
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
      verses: verses.map(reduceVerse),
    })),
  };
}

/** One list for all verses is copied only once. */
const none: never[] = [];

/** The displayed text, and what else is known of it in a part that adds no text. */
const reduceVerse = rememberFor((verse: Verse): Verse => {
  const text = searchedVerseText(verse);
  const { words, sayings } = rememberedWordsOf(verse.id);
  const alternative = [...otherWordings(verse).map((beside) => beside.text), sayings]
    .filter(Boolean)
    .join('\n');
  const traditional = [...traditionalWords(verse), words].join(' ').trim();
  return {
    id: verse.id,
    bookId: verse.bookId,
    chapter: verse.chapter,
    number: verse.number,
    section: verse.section,
    parts:
      alternative || traditional
        ? [text, { id: verse.id, text: '', alternative, keyTerm: { traditional, explanation: '' } }]
        : [text],
    studies: none,
    references: none,
  };
});
