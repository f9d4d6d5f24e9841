import type { Chapter, StudyNote, Verse } from '../core/text-pack.ts';
import { isTextCritical } from '../display/notes.ts';
import { buildReaderAdditions, findJohnPericope } from '../display/reader-additions.ts';
import { displayVerseText } from '../display/reading-text.ts';

/** The notes that say why a compared verse has no main text; none for all other verses. */
export function textualNotesForVerse(verse: Verse, chapters: readonly Chapter[]): StudyNote[] {
  if (!isPosition(displayVerseText(verse))) return [];
  const own = verse.studies.filter(isTextCritical);
  const chapter = chapterOf(verse, chapters);
  if (own.length > 0 || !chapter) return own;

  // A position folded into a verse with others has the note of the first.
  const folded = [...buildReaderAdditions(chapter).attached.values()].find((addition) =>
    [addition.verse.id, addition.following?.id].includes(verse.id),
  );
  const pericope = folded ? null : findJohnPericope(chapter, chapters);
  const isInPericope = pericope?.verses.some(({ id }) => id === verse.id);
  return (folded?.verse.studies ?? (isInPericope ? pericope?.notes : null) ?? []).filter(
    isTextCritical,
  );
}

export function chapterOf(verse: Verse, chapters: readonly Chapter[]): Chapter | null {
  const isChapter = ({ bookId, number }: Chapter) =>
    bookId === verse.bookId && number === verse.chapter;
  return chapters.find(isChapter) ?? null;
}

/** What the text says where there is no verse. */
function isPosition(text: string): boolean {
  return /^—(?:$|\s*(?:Dieser Vers|Siehe textkritische Notiz)(?![\p{L}\p{N}]))/u.test(text.trim());
}
