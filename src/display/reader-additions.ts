import type { Chapter, StudyNote, Verse } from '../core/text-pack.ts';
import { isTextCritical } from './notes.ts';
import {
  additionalReadingOf,
  hasOnlyText,
  isEmptyPosition,
  isOmittedInJohn,
} from './omitted-verses.ts';

/**
 * How a chapter shows its positions without main text: not as lines of their own, but folded into
 * the verse before, whose number becomes "2–3" and whose end carries a marker.
 */
export interface ReaderAdditions {
  /** Merged number labels of the carrying verses, by verse id. */
  labels: Map<string, string>;
  /** The folded verses with the wording they stand for; they are not listed. */
  omissions: Map<string, string>;
  /** What a carrying verse shows after its text, by verse id. */
  attached: Map<string, AttachedAddition>;
}

export interface AttachedAddition {
  /** The folded position, with the note that explains it. */
  verse: Verse;
  addition: string;
  /** The carrying verse, where a part of its own wording is an addition too. */
  preceding?: Verse;
  /** A second position folded with the first. */
  following?: Verse;
}

export function buildReaderAdditions(chapter: Chapter): ReaderAdditions {
  const additions: ReaderAdditions = {
    labels: new Map(),
    omissions: new Map(),
    attached: new Map(),
  };
  chapter.verses.forEach((verse, index) => {
    const carrier = chapter.verses[index - 1];
    const attached = carrier && findAddition(carrier, verse, chapter.verses[index + 1]);
    if (!attached) return;
    const last = attached.following ?? verse;
    additions.labels.set(carrier.id, `${carrier.number}–${last.number}`);
    additions.omissions.set(verse.id, attached.addition);
    additions.omissions.set(last.id, attached.addition);
    additions.attached.set(carrier.id, attached);
  });
  return additions;
}

function findAddition(carrier: Verse, verse: Verse, next?: Verse): AttachedAddition | null {
  if (verse.id === 'mat-16-3') return findWeatherSigns(carrier, verse);
  const angel = verse.id === 'john-5-4' ? findAngelExplanation(carrier, verse) : null;
  if (angel) return angel;

  const addition = additionalReadingOf(verse);
  const foldable = addition && follows(carrier, verse) && additionalReadingOf(carrier) === null;
  if (!foldable) return null;
  if (verse.id !== 'luk-22-43') return { verse, addition };
  // The angel and the sweat of blood are one addition over two positions, or none.
  const isSecondHalf =
    next?.id === 'luk-22-44' &&
    follows(verse, next) &&
    isEmptyPosition(next) &&
    next.studies.length === 0;
  return isSecondHalf ? { verse, addition, following: next } : null;
}

/** Matthew 16:2–3: the addition begins within verse 2 and fills verse 3. */
function findWeatherSigns(carrier: Verse, verse: Verse): AttachedAddition | null {
  const opening = 'Wenn es Abend wird, sagt ihr: Schönes Wetter, denn der Himmel rötet sich.';
  const wording = additionalReadingOf(verse);
  const applies =
    wording &&
    carrier.id === 'mat-16-2' &&
    follows(carrier, verse) &&
    hasOnlyText(carrier, 'Er aber antwortete und sagte zu ihnen:') &&
    findNote(carrier, 'mat-16-2-sn1-1')?.text.includes(`„${opening}“`);
  return applies ? { verse, addition: `${opening} ${wording}`, preceding: carrier } : null;
}

/** John 5:4 is explained by the note on verse 3, which quotes it. */
function findAngelExplanation(carrier: Verse, verse: Verse): AttachedAddition | null {
  const note = carrier.id === 'john-5-3' ? findNote(carrier, 'john-5-3-sn1-1') : undefined;
  const addition = /folgende Engelerklärung: „([^“]+)“/.exec(note?.text ?? '')?.[1];
  if (!note || !addition || !isOmittedInJohn(verse) || verse.studies.length > 0) return null;
  return { verse: { ...verse, studies: [note] }, addition };
}

function follows(verse: Verse, next: Verse): boolean {
  return next.number === verse.number + 1 && next.section === verse.section;
}

/** The longer ending of Mark, shown as readable text between two markers. */
export interface LongerEndingPassage {
  startId: string;
  endId: string;
  reference: string;
  title: string;
  note: StudyNote;
}

export function longerMarkEnding(chapter: Chapter): LongerEndingPassage | null {
  if (chapter.bookId !== 'mrk' || chapter.number !== 16) return null;
  const verseIds = new Map(chapter.verses.map((verse) => [verse.number, verse.id]));
  const isComplete = numbers(9, 20).every((number) => verseIds.get(number) === `mrk-16-${number}`);
  const last = chapter.verses.find((verse) => verse.number === 8);
  const note = last && findNote(last, 'mrk-16-8-sn1-1');
  if (!isComplete || !note?.text.includes('längere Schluss')) return null;
  return {
    startId: 'mrk-16-9',
    endId: 'mrk-16-20',
    reference: 'Markus 16,9–20',
    title: 'Länger überlieferter Schluss',
    note,
  };
}

/** John 7:53–8:11: twelve empty positions that one marker stands for. */
export interface JohnPericopeSection {
  /** The marker stands after chapter 7 and before chapter 8. */
  position: 'after' | 'before';
  verses: Verse[];
  /** Those of the chapter shown. */
  localVerses: Verse[];
  notes: StudyNote[];
}

export function findJohnPericope(
  chapter: Chapter,
  chapters: readonly Chapter[],
): JohnPericopeSection | null {
  if (chapter.bookId !== 'jhn' || (chapter.number !== 7 && chapter.number !== 8)) return null;
  const versesOf = (number: number) =>
    chapters.find((other) => other.bookId === 'jhn' && other.number === number)?.verses ?? [];
  const verses = [
    ...versesOf(7).filter((verse) => verse.number === 53),
    ...versesOf(8).filter((verse) => verse.number <= 11),
  ];
  const ids = ['john-7-53', ...numbers(1, 11).map((number) => `john-8-${number}`)];
  const isComplete =
    verses.length === ids.length &&
    verses.every((verse, index) => verse.id === ids[index] && isOmittedInJohn(verse));
  const [first] = verses;
  if (!first || !isComplete) return null;
  const note = findNote(first, 'john-7-53-sn1-2');
  if (!note?.text.includes('Die Fassung von 05 lautet:')) return null;
  return {
    position: chapter.number === 7 ? 'after' : 'before',
    verses,
    localVerses: verses.filter((verse) => verse.chapter === chapter.number),
    notes: first.studies,
  };
}

function findNote(verse: Verse, id: string): StudyNote | undefined {
  return verse.studies.find((note) => note.id === id && isTextCritical(note));
}

function numbers(first: number, last: number): number[] {
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}
