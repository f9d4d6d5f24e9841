import type { SectionTitlePatch } from '../../src/review/section-titles.ts';

/** Section headings that the screen shows otherwise than the text of the edition has them. */
export const sectionTitles: readonly SectionTitlePatch[] = [
  { at: '2co-1-section-3', text: [['Asien', 'Asia']] },
  { at: '2ti-1-section-5', text: [['Asien', 'Asia']] },
];
