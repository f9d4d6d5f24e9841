import type { VersePatch } from '../../src/review/verse-patches.ts';

/**
 * What the screen shows otherwise than the text of the edition has it, verse by verse. After a
 * change here or in one of these verses run `npm run edition:freeze`.
 */
export const versePatches: readonly VersePatch[] = [
  { at: 'mat-1-1', labels: { 'mat-1-1-alt-1': 'des Ursprungs' } },
  { at: 'mat-3-2', labels: { 'mat-3-2-term-1': 'Tut Buße' } },
  { at: 'mat-5-40', labels: { 'mat-5-40-alt-2': 'das Obergewand' } },
  {
    at: 'mat-11-12',
    labels: { 'mat-11-12-alt-3': 'wird die Königsherrschaft der Himmel gewaltsam bedrängt' },
  },
  { at: 'mat-20-20', labels: { 'mat-20-20-term-1': 'warf sich ⟨vor ihm⟩ nieder' } },
  { at: 'mat-21-1', text: [['Bethphage', 'Betfage']] },
  { at: 'mat-21-31', text: [['Prostituierten', 'Huren']] },
  { at: 'mat-21-32', text: [['Prostituierten', 'Huren']] },
  {
    at: 'rom-9-29',
    parts: [{ part: 'rom-9-29-alt-2', alternative: 'Herr der Heerscharen' }],
    text: [['Herr der Heerscharen', 'Herr Sebaoth']],
  },
];
