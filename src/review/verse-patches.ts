import { quotations } from '../../edition/corrections/quotations.ts';
import { versePatches } from '../../edition/corrections/verses.ts';
import type { VersePart, VerseReference } from '../core/text-pack.ts';
import { Corrections, correctionsOf } from './corrections.ts';
import type { PartChange, WordHelpChange } from './part-changes.ts';
import type { TextEdits } from './text-edits.ts';

/** What the screen makes of one verse. The stored verse stays as it is. */
export interface VersePatch {
  /** Verse id. */
  at: string;
  wordHelp?: readonly WordHelpChange[];
  /** A reviewed list in place of the verse's parts; not asked where the word help is corrected. */
  reviewedParts?: readonly VersePart[];
  parts?: readonly PartChange[];
  /** Reworded explanations. Terms still count as the same by their wording before. */
  explanations?: readonly WordHelpChange[];
  text?: TextEdits;
  /** The phrase that an alternative stands for, by part id, where it is longer than the part. */
  labels?: Readonly<Record<string, string>>;
  references?: ReferenceChange;
  /** Septuagint passages that the displayed verse no longer speaks of, by address. */
  withoutLxx?: readonly string[];
}

/** An empty list or text is an answer too: it clears what was there. */
export interface ReferenceChange {
  references?: readonly VerseReference[];
  referenceText?: string;
}

const patches = [...versePatches, ...quotations];

export const wordHelp = correctionsOf(patches, 'wordHelp');
export const reviewedParts = correctionsOf(patches, 'reviewedParts');
export const partChanges = correctionsOf(patches, 'parts');
export const explanations = correctionsOf(patches, 'explanations');
export const textEdits = correctionsOf(patches, 'text');
export const references = correctionsOf(patches, 'references');
export const withoutLxx = correctionsOf(patches, 'withoutLxx');

/** By part id. */
export const labels = new Corrections(
  'labels',
  new Map(patches.flatMap((patch) => Object.entries(patch.labels ?? {}))),
);
