import { rememberFor } from '../../core/remember.ts';
import { type Chapter, plainVerseText, type Section, type Verse } from '../../core/text-pack.ts';
import { footnoteNumbers } from '../../display/footnotes.ts';
import { selectKeyTermOccurrences } from '../../display/key-terms.ts';
import { patchSectionTitles } from '../../display/labels.ts';
import { verseNoteGroups } from '../../display/notes.ts';
import { buildDisplayParts } from '../../display/parts.ts';
import {
  type AttachedAddition,
  buildReaderAdditions,
  findJohnPericope,
  type JohnPericopeSection,
  type LongerEndingPassage,
  longerMarkEnding,
} from '../../display/reader-additions.ts';
import { type StudyImage, studyImagesForVerse } from '../../images/study-images.ts';
import { type LxxEntry, lxxEntriesForVerse } from '../../lxx/entries.ts';
import { type ComparisonRow, comparisonRow } from '../../review/edition-rows.ts';
import { referenceRangesOf } from '../../xref/range-list.ts';
import type { ReferenceRange } from '../../xref/ranges.ts';
import { type MarkedWords, type TextPiece, verseText } from './verse-text.ts';

/** A verse as the chapter shows it. All of it is worked out once for a chapter. */
export interface VerseView {
  verse: Verse;
  /** The number, or "2–3" where the next verse is folded into this one. */
  label: string;
  text: (TextPiece | MarkedWords)[];
  /** The displayed parts as one text. A word note belongs here only while this is its quote. */
  source: string;
  noteGroups: ReturnType<typeof verseNoteGroups>;
  referenceRanges: ReferenceRange[];
  lxxEntries: LxxEntry[];
  /** An early writing that has something in common with the verse. */
  comparison: ComparisonRow | null;
  images: StudyImage[];
  /** A verse position without main text that is shown after this verse. */
  addition: AttachedAddition | null;
}

export interface SectionView {
  section: Section;
  verses: VerseView[];
}

export interface ChapterView {
  chapter: Chapter;
  sections: SectionView[];
  longerEnding: LongerEndingPassage | null;
  pericope: JohnPericopeSection | null;
}

const viewsOf = rememberFor((chapters: readonly Chapter[]) =>
  rememberFor((chapter: Chapter) => buildChapterView(chapter, chapters)),
);

export function chapterView(chapter: Chapter, chapters: readonly Chapter[]): ChapterView {
  return viewsOf(chapters)(chapter);
}

function buildChapterView(chapter: Chapter, chapters: readonly Chapter[]): ChapterView {
  const numbers = footnoteNumbers(chapter);
  const additions = buildReaderAdditions(chapter);
  const pericope = findJohnPericope(chapter, chapters);
  const hidden = new Set([
    ...additions.omissions.keys(),
    ...(pericope?.localVerses ?? []).map((verse) => verse.id),
  ]);

  function verseView(verse: Verse): VerseView {
    const parts = buildDisplayParts(verse);
    return {
      verse,
      label: additions.labels.get(verse.id) ?? String(verse.number),
      text: verseText(verse, parts, numbers),
      source: plainVerseText({ parts }),
      noteGroups: verseNoteGroups(verse),
      referenceRanges: referenceRangesOf(verse),
      lxxEntries: lxxEntriesForVerse(verse, chapter),
      comparison: comparisonRow(verse),
      images: studyImagesForVerse(verse.bookId, verse.chapter, verse.number),
      addition: additions.attached.get(verse.id) ?? null,
    };
  }

  const sections = patchSectionTitles(chapter).map((section) => ({
    section,
    verses: chapter.verses
      .filter((verse) => verse.section === section.id && !hidden.has(verse.id))
      .map(verseView),
  }));
  return {
    chapter,
    // A section that held nothing but empty positions goes with its title.
    sections: sections.filter(({ verses }) => verses.length > 0),
    longerEnding: longerMarkEnding(chapter),
    pericope,
  };
}

const markedTerms = rememberFor(
  (_chapters: readonly Chapter[]) => new Map<string, ReadonlySet<string>>(),
);

/** For a chapter without the ones before it: what they have explained already is known from the whole book. */
export function provideMarkedTerms(chapters: readonly Chapter[], marked: readonly string[]): void {
  for (const { bookId } of chapters) markedTerms(chapters).set(bookId, new Set(marked));
}

/** The places of a book that carry a marker for word help. */
export function markedTermsOf(bookId: string, chapters: readonly Chapter[]): ReadonlySet<string> {
  const books = markedTerms(chapters);
  const marked =
    books.get(bookId) ??
    selectKeyTermOccurrences(chapters.filter((chapter) => chapter.bookId === bookId));
  books.set(bookId, marked);
  return marked;
}
