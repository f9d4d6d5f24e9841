import type { Verse } from '../../core/text-pack.ts';
import type { VersePopup } from '../reader-view.ts';

/** What a verse asks the reader to do; everything else stands in popups, which ask for themselves. */
export interface VerseHandlers {
  showVersePopup(verse: Verse, kind: VersePopup['kind'], open: boolean): void;
  editVerseNote(verse: Verse): void;
}
