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
  exchange('rom-9-29-alt-2', 'Herr der Heerscharen', 'Herr Sebaoth'),
  {
    at: '1co-16-8',
    parts: [
      { part: '1co-16-8-alt-1', alternative: 'Pfingsten (wörtlich: der fünfzigste ⟨Tag⟩)' },
    ],
  },
  exchange('jas-2-25-alt-1', 'Prostituierte', 'Hure'),
  exchange('jas-5-4-alt-2', 'des Herrn der Heerscharen', 'des Herrn Sebaoth'),
  { at: '1pe-1-1', text: [['Asien', 'Asia']] },
  {
    at: '1pe-3-6',
    parts: [
      {
        phrase: 'euch von keiner Angst einschüchtern lasst',
        id: '1pe-3-6-alt-2',
        alternative: 'euch durch nichts einschüchtern lasst',
      },
    ],
    text: [
      ['Sarah', 'Sara'],
      ['euch von keiner Angst einschüchtern lasst', 'keinen Schrecken fürchtet'],
    ],
  },
  { at: '2pe-1-3', text: [['Vortrefflichkeit', 'Güte']] },
];

/** Shows a part's alternative in the text, and its words as the alternative. */
function exchange(part: string, stored: string, shown: string): VersePatch {
  return {
    at: part.replace(/-(alt|term)-\d+$/, ''),
    parts: [{ part, alternative: stored }],
    text: [[stored, shown]],
  };
}
