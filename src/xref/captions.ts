import { verseKey } from '../core/references.ts';
import type { StudyNote, TextPack, Verse } from '../core/text-pack.ts';
import { isTextCritical } from '../display/notes.ts';
import { displayedReferenceText } from '../display/references.ts';
import { captionRow, digestOfVerses } from '../review/edition-rows.ts';
import { neutralizeWording } from '../review/wording.ts';
import { findRange, referenceRangesOf } from './range-list.ts';
import { formatReferenceRange, type ReferenceRange, referenceRangeKey } from './ranges.ts';

/**
 * What a verse and a passage it refers to have in common, in a few words, or null. It was written for
 * both texts, so it goes when either of them changes.
 */
export function referenceCaption(
  verse: Verse,
  range: ReferenceRange,
  pack: TextPack,
): string | null {
  const row = captionRow(verse.id, referenceRangeKey(range));
  if (!row?.text) return null;
  const { targets } = findRange(range, pack);
  return digestOfVerses([verse, ...targets]) === row.boundTo ? neutralizeWording(row.text) : null;
}

/**
 * All passages of a verse in one line: "Apostelgeschichte 13,2; Lukas 1,15 (Vom Mutterleib an)". A pack
 * may print a line of its own.
 */
export function referenceLine(verse: Verse, pack: TextPack): string {
  const passages = referenceRangesOf(verse).map((range) => {
    const caption = referenceCaption(verse, range, pack);
    return formatReferenceRange(range) + (caption ? ` (${caption})` : '');
  });
  return displayedReferenceText(verse) ?? passages.join('; ');
}

/** One side isn't compared as the main text has it but as other manuscripts have it. */
const additionalReading = 'Vergleich zur Zusatzlesart';

/** The caption as the reader finds it beside the passage, with a full stop and what explains it. */
export function describeComparison(
  caption: string,
  origin: Verse,
  targets: readonly Verse[],
): string {
  const sentence = /[.!?…]$/.test(caption) ? caption : `${caption}.`;
  if (caption !== additionalReading) return sentence;
  if (targets.some((target) => comparedAddition(caption, target))) {
    return `${sentence} Die SN1 der Zielstelle Lukas 23,34 erklärt diese Zusatzlesart und gibt ihren Wortlaut wieder.`;
  }
  return origin.studies.some(isTextCritical)
    ? `${sentence} Die SN1 der Ausgangsstelle erklärt diese Textfassung.`
    : sentence;
}

/**
 * The note on the prayer that many manuscripts have in Luke 23:34, where a verse is compared with that
 * prayer and not with the main text.
 */
export function comparedAddition(caption: string | null, target: Verse): StudyNote | null {
  if (caption !== additionalReading || verseKey(target) !== 'luk.23.34') return null;
  const quotesPrayer = (note: StudyNote) => note.text.includes('vergib ihnen');
  return target.studies.find((note) => isTextCritical(note) && quotesPrayer(note)) ?? null;
}
