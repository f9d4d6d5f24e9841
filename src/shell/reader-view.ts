import { useCallback, useState } from 'react';
import type { StudyKind } from '../core/study-kinds.ts';
import type { Verse } from '../core/text-pack.ts';
import type { HelpSection } from '../help/sections.ts';
import type { WritingPlace } from '../library/open-writing.ts';
import type { ReadingMode } from '../ui/place/mode-switch.ts';
import type { TextAnchor } from '../ui/place/text-anchor.ts';
import { keptValue, useKeeping } from '../ui/restart.ts';
import type { Q1Comparison } from '../xref/range-list.ts';

/** The screens of the bottom navigation, in its order. */
export const readerScreens = ['Start', 'Bibel', 'Studium', 'Suche', 'Mehr'] as const;

/** "Notizen", the list of the reader's own entries, belongs to "Studium". */
export type ReaderScreen = (typeof readerScreens)[number] | 'Notizen';

export type { ReadingMode };

/** Which study material stands beside the verses. */
export type StudyFilter = 'all' | 'none' | StudyKind;

/** The place being read beside one found elsewhere. */
export interface VerseComparison {
  origin: Verse;
  target: Verse;
  /** All verses of the found passage. */
  targetVerses?: Verse[];
}

/** Where the way back from a jump leads. */
interface ReturnTarget {
  packId: string;
  verse: Verse;
  mode: ReadingMode;
}

/** What the page does once the chapter stands on the screen. */
export interface Arrival {
  packId: string;
  chapterId: string;
  verseId: string | null;
  /** Without a verse: how far the page is scrolled. */
  scrollTop?: number;
  /** The word that stood there; since then the text may have got another size or width. */
  word?: TextAnchor | null;
  align: 'top' | 'middle';
  /** The keyboard goes on from the verse. */
  focus: boolean;
}

export interface ShareRequest {
  reference: string;
  text: string;
  personalNote: string;
}

interface ReportRequest {
  reference: string;
  quote: string;
  context: string;
}

export interface VersePopup {
  verseId: string;
  kind: 'actions' | 'references';
}

/** Everything on the screen that is not stored: most of it is gone after a restart. */
export interface ReaderView {
  screen: ReaderScreen;
  mode: ReadingMode;
  studyFilter: StudyFilter;
  overviewOpen: boolean;
  /** The selected verse. */
  activeVerseId: string | null;
  /** The verses of the chapter that a search has found. */
  highlight: { packId: string; chapterId: string; ids: string[] } | null;
  arrival: Arrival | null;
  returnTarget: ReturnTarget | null;

  /** The one popup of a verse that others can close: its actions or its cross-references. */
  versePopup: VersePopup | null;
  pickerOpen: boolean;
  quickSearchOpen: boolean;
  crossReference: Q1Comparison | null;
  comparison: VerseComparison | null;
  helpOpen: boolean;
  helpSection: HelpSection;
  share: ShareRequest | null;
  report: ReportRequest | null;
  /** An early writing, opened from beside a verse. */
  writing: WritingPlace | null;

  /** The search that the search screen shows, and what stands in its field. */
  query: string;
  searchInput: string;
}

const firstView: Omit<ReaderView, 'mode'> = {
  screen: 'Bibel',
  studyFilter: 'all',
  overviewOpen: false,
  activeVerseId: null,
  highlight: null,
  arrival: null,
  returnTarget: null,
  versePopup: null,
  pickerOpen: false,
  quickSearchOpen: false,
  crossReference: null,
  comparison: null,
  helpOpen: false,
  helpSection: 'about',
  share: null,
  report: null,
  writing: null,
  query: '',
  searchInput: '',
};

/** What lies above or beside the chapter and gives way when the reader goes elsewhere. */
export const nothingBeside = {
  versePopup: null,
  crossReference: null,
  quickSearchOpen: false,
} satisfies Partial<ReaderView>;

/** A change of some members, or a function of the view that gives one. */
export type ShowChange = Partial<ReaderView> | ((view: ReaderView) => Partial<ReaderView>);

/** What the reader finds again when the app itself has asked for the restart. */
function lastingView(view: ReaderView): Partial<ReaderView> {
  const { screen, mode, studyFilter, overviewOpen, activeVerseId, writing, query } = view;
  const { searchInput } = view;
  return { screen, mode, studyFilter, overviewOpen, activeVerseId, writing, query, searchInput };
}

export function useReaderView(mode: ReadingMode): [ReaderView, (change: ShowChange) => void] {
  const [view, setView] = useState<ReaderView>(() => ({
    ...firstView,
    mode,
    ...keptValue('view'),
  }));
  useKeeping('view', () => lastingView(view));
  const show = useCallback((change: ShowChange) => {
    setView((current) => ({
      ...current,
      ...(typeof change === 'function' ? change(current) : change),
    }));
  }, []);
  return [view, show];
}

/** The kind of study material that stands as a list beside the chapter, or null. */
export function overviewKind(view: ReaderView): StudyKind | null {
  const { screen, mode, studyFilter, overviewOpen, crossReference, quickSearchOpen } = view;
  const hasRoom = screen === 'Bibel' && mode === 'studium' && !crossReference && !quickSearchOpen;
  if (!overviewOpen || !hasRoom || studyFilter === 'all' || studyFilter === 'none') return null;
  return studyFilter;
}
