import type { Chapter, MarkedPart, Section, Verse } from '../core/text-pack.ts';

/** The words of the verse that a part's alternative stands for, or null for the part's own text. */
export function alternativeLabel(_verse: Verse, _part: MarkedPart): string | null {
  return null;
}

/** The chapter's section headings with their reviewed titles. */
export function patchSectionTitles(chapter: Chapter): Section[] {
  return chapter.sections;
}

/** A slice of the verse without its last blank where a rule asks for that, else null. */
export function trimMainReaderSpace(_text: string, _offset: number, _verse: Verse): string | null {
  return null;
}

/** Septuagint entries that the displayed verse no longer speaks of are left out. */
export function dropRemovedLxxEntry<Entry>(_verse: Verse, entries: Entry[]): Entry[] {
  return entries;
}
