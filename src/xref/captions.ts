import { captions as rows } from '../../edition/corrections/captions.ts';
import { verseKey } from '../core/references.ts';
import { plainVerseText, type Verse } from '../core/text-pack.ts';
import { Corrections } from '../review/corrections.ts';
import { neutralizeWording } from '../review/wording.ts';
import { type ReferenceRange, referenceRangeKey } from './ranges.ts';

/** Says in a few words what a verse and a passage it refers to have in common. */
export interface ReferenceCaption {
  /** Verse id. */
  at: string;
  /** The passage, as `referenceRangeKey` names it. */
  range: string;
  text: string;
}

const captions = new Corrections(
  'captions',
  new Map(rows.map(({ at, range, text }) => [`${at} ${range}`, text])),
);

/**
 * The caption of a displayed reference range, or null. It was written for both texts, so it goes
 * when either of them changes. `verses` holds the pack's verses by `verseKey`.
 */
export function referenceCaption(
  verse: Verse,
  range: ReferenceRange,
  verses: ReadonlyMap<string, Verse>,
): string | null {
  const textsOf = () =>
    [verse, ...range.references.map((reference) => verses.get(verseKey(reference)))].map(
      (compared) => compared && plainVerseText(compared),
    );
  return captions.apply(`${verse.id} ${referenceRangeKey(range)}`, textsOf, neutralizeWording);
}
