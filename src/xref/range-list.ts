import { verseAt } from '../core/references.ts';
import { rememberFor } from '../core/remember.ts';
import type { TextPack, Verse, VerseReference } from '../core/text-pack.ts';
import { displayedReferences } from '../display/references.ts';
import { formatReferenceRange, groupReferenceRanges, type ReferenceRange } from './ranges.ts';

/** A passage that a verse refers to, as far as the text pack has it. */
export interface Q1RangeEntry {
  range: ReferenceRange;
  /** The verses of the range that are there, in its order. */
  targets: Verse[];
  missing: VerseReference[];
}

/** A verse beside one of the passages it refers to. */
export interface Q1Comparison extends Q1RangeEntry {
  origin: Verse;
}

/** The passages that a verse refers to. The ranges are the same objects each time. */
export const referenceRangesOf = rememberFor((verse: Verse) =>
  groupReferenceRanges(displayedReferences(verse)),
);

export function buildQ1RangeList(verse: Verse, pack: TextPack): Q1RangeEntry[] {
  return referenceRangesOf(verse).map((range) => findRange(range, pack));
}

export function findRange(range: ReferenceRange, pack: TextPack): Q1RangeEntry {
  return {
    range,
    targets: range.references.flatMap((place) => verseAt(pack, place) ?? []),
    missing: range.references.filter((place) => !verseAt(pack, place)),
  };
}

/** "3. Johannes 1,5–8 · unvollständig" */
export function formatQ1RangeOption({ range, targets, missing }: Q1RangeEntry): string {
  const state =
    targets.length === 0 ? ' · nicht verfügbar' : missing.length > 0 ? ' · unvollständig' : '';
  return formatReferenceRange(range) + state;
}

/** The next entry with a text, from a position in the list: a verse may name a passage twice. */
export function findAdjacentQ1Range(
  entries: readonly Q1RangeEntry[],
  position: number,
  step: 1 | -1,
): Q1RangeEntry | null {
  if (!entries[position]) return null;
  const further = step > 0 ? entries.slice(position + 1) : entries.slice(0, position).reverse();
  return further.find(({ targets }) => targets.length > 0) ?? null;
}

/** "1,7; 1,9" */
export function formatMissingVerses(missing: readonly VerseReference[]): string {
  return missing.map(({ chapter, verse }) => `${chapter},${verse}`).join('; ');
}
