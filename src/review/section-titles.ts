import { sectionTitles as rows } from '../../edition/corrections/section-titles.ts';
import { Corrections } from './corrections.ts';
import type { TextEdits } from './text-edits.ts';

/** A section heading that is shown otherwise than it is stored. */
export interface SectionTitlePatch {
  /** Section id. */
  at: string;
  text: TextEdits;
}

export const sectionTitles = new Corrections(
  'sectionTitles',
  new Map(rows.map(({ at, text }) => [at, text])),
);
