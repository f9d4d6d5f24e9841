import { rememberFor } from '../core/remember.ts';
import {
  type Chapter,
  type MarkedPart,
  plainVerseText,
  type Section,
  type Verse,
} from '../core/text-pack.ts';
import { sectionTitles } from '../review/section-titles.ts';
import { editText } from '../review/text-edits.ts';
import { patchVerse } from '../review/verse-patches.ts';
import { removeLiteralMarkers } from './literal-hints.ts';
import { displaySegmentText } from './reading-text.ts';
import { readVerse } from './verse-reading.ts';

/**
 * The words that an alternative stands for, as the name of its marker says them: the longer phrase
 * recorded for the part, else the part's own words as displayed.
 */
export function resolveDisplayLabel(verse: Verse, part: MarkedPart): string {
  const { parts, labels } = patchVerse(verse);
  const index = parts.findIndex((other) => typeof other !== 'string' && other.id === part.id);
  const offset = plainVerseText({ parts: parts.slice(0, Math.max(index, 0)) }).length;
  const end = offset + part.text.length;
  const start = labels.get(end) ?? offset;
  const words = displaySegmentText(readVerse(verse).text.slice(start, end), start, verse);
  return removeLiteralMarkers(words).replace(/[»«›‹]/g, '');
}

/** The chapter's sections with their headings as displayed. */
export const patchSectionTitles = rememberFor((chapter: Chapter): readonly Section[] => {
  const sections = chapter.sections.map((section) => {
    const { id, title: stored } = section;
    const title = sectionTitles.apply(
      id,
      () => stored,
      (edits) => editText(stored, edits),
    );
    return title === null ? section : { ...section, title };
  });
  const isUnchanged = sections.every((section, index) => section === chapter.sections[index]);
  return isUnchanged ? chapter.sections : sections;
});
