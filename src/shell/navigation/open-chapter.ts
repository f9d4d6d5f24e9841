import { allVerses } from '../../core/references.ts';
import type { Chapter, TextPack, Verse } from '../../core/text-pack.ts';
import { isWithoutText } from '../../display/omitted-verses.ts';
import type { ReadingPosition } from '../../store/personal-data.ts';
import { positionIn } from '../../store/personal-entries.ts';
import type { ReaderStore } from '../../store/reader-store.ts';

/**
 * Where the reader is. The chapter shown is always the saved one: to open another chapter is to save
 * another position.
 */
export interface OpenChapter {
  pack: TextPack;
  position: ReadingPosition | undefined;
  chapter: Chapter;
  /** Place of the chapter in the pack. */
  index: number;
}

export function useOpenChapter({ state, library }: ReaderStore): OpenChapter {
  const pack = library.current;
  const position = positionIn(state, pack.id);
  const saved = pack.chapters.findIndex((chapter) => chapter.id === position?.chapterId);
  const index = Math.max(saved, 0);
  const chapter = pack.chapters[index] ?? emptyChapter;
  return { pack, position, chapter, index };
}

export function findVerse(pack: TextPack, id: string | undefined): Verse | undefined {
  for (const chapter of pack.chapters) {
    const verse = chapter.verses.find((candidate) => candidate.id === id);
    if (verse) return verse;
  }
}

/** Where the reader goes on: the saved verse, or the next one if only later manuscripts have it. */
export function verseToReadOn({ pack, chapter, position }: OpenChapter): Verse | undefined {
  const verses = allVerses(pack);
  const saved = findVerse(pack, position?.verseId) ?? chapter.verses[0];
  if (!saved) return undefined;
  return verses.slice(verses.indexOf(saved)).find((verse) => !isWithoutText(verse)) ?? saved;
}

/** The verse that the reader is at: the selected one, else the saved one, else the chapter's first. */
export function currentVerse(
  { chapter, position }: OpenChapter,
  activeVerseId: string | null,
): Verse | undefined {
  const withId = (wanted?: string | null) => chapter.verses.find(({ id }) => id === wanted);
  return withId(activeVerseId) ?? withId(position?.verseId) ?? chapter.verses[0];
}

export function chapterIndexOf(pack: TextPack, verse: Pick<Verse, 'bookId' | 'chapter'>): number {
  return pack.chapters.findIndex(
    ({ bookId, number }) => bookId === verse.bookId && number === verse.chapter,
  );
}

const emptyChapter: Chapter = { id: '', bookId: '', number: 0, sections: [], verses: [] };
