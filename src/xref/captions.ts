import { verseKey } from '../core/references.ts';
import type { Verse } from '../core/text-pack.ts';
import { captionRow, digestOfVerses } from '../review/edition-rows.ts';
import { neutralizeWording } from '../review/wording.ts';
import { type ReferenceRange, referenceRangeKey } from './ranges.ts';

/**
 * What a verse and a passage it refers to have in common, in a few words, or null. It was written for
 * both texts, so it goes when either of them changes. `verses` holds the pack's verses by `verseKey`.
 */
export function referenceCaption(
  verse: Verse,
  range: ReferenceRange,
  verses: ReadonlyMap<string, Verse>,
): string | null {
  const row = captionRow(verse.id, referenceRangeKey(range));
  if (!row) return null;
  const compared = range.references.flatMap((place) => verses.get(verseKey(place)) ?? []);
  return digestOfVerses([verse, ...compared]) === row.boundTo ? neutralizeWording(row.text) : null;
}

/** The caption as the reader finds it beside the passage, with a full stop and what explains it. */
export function describeComparison(caption: string, targets: readonly Verse[]): string {
  const sentence = /[.!?…]$/.test(caption) ? caption : `${caption}.`;
  if (caption !== 'Vergleich zur Zusatzlesart') return sentence;
  // The prayer that many manuscripts have there is what the other verses are compared with.
  const isInTarget = targets.some((verse) => verseKey(verse) === 'luk.23.34');
  return isInTarget
    ? `${sentence} Die SN1 der Zielstelle Lukas 23,34 erklärt diese Zusatzlesart und gibt ihren Wortlaut wieder.`
    : `${sentence} Die SN1 der Ausgangsstelle erklärt diese Textfassung.`;
}
