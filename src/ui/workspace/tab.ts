import { type StudyKind, studyKindRows } from '../../core/study-kinds.ts';
import type { VerseReference } from '../../core/text-pack.ts';

/**
 * What a tab of the study workspace shows. It holds ids and short texts only, so that it can be saved
 * and later be shown from the text pack as it is then.
 */
export type StudyTabDescriptor =
  /** A major text question of a verse. */
  | { type: 'text-question'; verseId: string; noteId: string }
  /** The comparison with the letter of Barnabas. */
  | { type: 'barnabas'; verseId: string }
  /** All that a verse has of one kind of study material. */
  | { type: 'entry'; kind: StudyTabKind; verseId: string }
  /** The list of places with one kind of study material. */
  | { type: 'overview'; kind: StudyTabKind; chapterId: string }
  | StudyImagesTab
  | SearchTab
  | SeptuagintTab
  | CrossReferenceTab;

/** Background cards are read beside the chapter only. */
export type StudyTabKind = Exclude<StudyKind, 'H1'>;

export const studyTabKinds = studyKindRows.map(([kind]) => kind).filter(hasStudyTab);

export function hasStudyTab(kind: StudyKind): kind is StudyTabKind {
  return kind !== 'H1';
}

interface StudyImagesTab {
  type: 'b1';
  bookId: string;
  chapter: number;
  verse: number;
  /** The one shown first. */
  imageId?: string;
}

export interface SearchTab {
  type: 'search';
  query: string;
  mode: 'classic' | 'intelligent' | 'meaning';
  /** Empty for all books. */
  book: string;
  /** The verse of the hit that is read. */
  selectedId?: string;
}

export interface SeptuagintTab {
  type: 'lxx';
  /** The passages to step through; a verse id says at which verse a passage stands. */
  refs: { reference: string; verseId?: string }[];
  index: number;
  /** The verses that share these passages. */
  scope?: string;
}

interface CrossReferenceTab {
  type: 'q1';
  originId: string;
  range: {
    bookId: string;
    chapter: number;
    startVerse: number;
    endVerse: number;
    references: VerseReference[];
  };
}

export interface StudyTab {
  /** Says what is shown: the same content has the same id. */
  id: string;
  title: string;
  descriptor: StudyTabDescriptor;
}
