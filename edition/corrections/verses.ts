import type { VersePatch } from '../../src/review/verse-patches.ts';

/**
 * What the screen shows otherwise than the text of the edition has it, verse by verse. After a
 * change here or in one of these verses run `npm run edition:freeze`.
 */
export const versePatches: readonly VersePatch[] = [
  ...worded('Bethphage', 'Betfage', 'mat-21-1 mrk-11-1 luk-19-29'),
  ...worded('Prostituierten', 'Huren', 'mat-21-31 mat-21-32 luk-15-30'),
  ...worded(
    'Asien',
    'Asia',
    'acts-2-9 acts-6-9 acts-16-6 acts-19-10 acts-19-22 acts-19-26 acts-19-27 acts-20-4 ' +
      'acts-20-16 acts-20-18 acts-21-27 acts-24-19 acts-27-2 rom-16-5 1co-16-19 2co-1-8 ' +
      '2ti-1-15 1pe-1-1 rev-1-4',
  ),
  { at: 'mat-1-1', labels: ['des Ursprungs'] },
  { at: 'mat-3-2', labels: ['Tut Buße'] },
  { at: 'mat-5-40', labels: ['das Obergewand'] },
  { at: 'mat-11-12', labels: ['wird die Königsherrschaft der Himmel gewaltsam bedrängt'] },
  { at: 'mat-20-20', labels: ['warf sich ⟨vor ihm⟩ nieder'] },
  { at: 'mrk-7-19', labels: ['die Latrine'], hint: 'alle Speisen reinigend' },
  exchange('mrk-10-45', 'für viele', 'anstelle vieler'),
  { at: 'mrk-16-15', labels: ['der ganzen Schöpfung'] },
  exchange('rom-9-29', 'Herr der Heerscharen', 'Herr Sebaoth'),
  {
    at: '1co-16-8',
    alternatives: [['Pentekoste', 'Pfingsten (wörtlich: der fünfzigste ⟨Tag⟩)']],
  },
  { at: '2co-6-16', alternatives: [['in ihnen', 'in ihrer Mitte']] },
  {
    // The literal hint becomes the text, and the text its alternative.
    at: 'php-4-17',
    alternatives: [
      [
        'den Ertrag, der sich zu euren Gunsten vermehrt',
        'den Ertrag, der sich zu euren Gunsten vermehrt',
      ],
    ],
    text: [
      [
        'den Ertrag, der sich zu euren Gunsten vermehrt [w. die Frucht, die sich zugunsten eurer Rechnung mehrt]',
        'die Frucht, die sich zugunsten eurer Rechnung mehrt',
      ],
    ],
  },
  { at: '1th-1-10', alternatives: [['aus', 'aus']], text: [['hat aus', 'hat von']] },
  exchange('jas-2-25', 'Prostituierte', 'Hure'),
  exchange('jas-5-4', 'des Herrn der Heerscharen', 'des Herrn Sebaoth'),
  {
    at: '1pe-3-6',
    alternatives: [
      ['euch von keiner Angst einschüchtern lasst', 'euch durch nichts einschüchtern lasst'],
    ],
    // Word for word, because readers mark single words.
    text: [
      ['euch', 'keinen'],
      ['von keiner Angst', 'Schrecken'],
      [' einschüchtern', ''],
      ['lasst', 'fürchtet'],
    ],
  },
  { at: '2pe-1-3', text: [['Vortrefflichkeit', 'Güte']] },
];

/** A word that the screen has in another form than the text. */
function worded(stored: string, shown: string, verses: string): VersePatch[] {
  return verses.split(' ').map((at) => ({ at, text: [[stored, shown]] }));
}

/** Other words in the text, and the stored ones as their alternative. */
function exchange(at: string, stored: string, shown: string): VersePatch {
  return { at, alternatives: [[stored, stored]], text: [[stored, shown]] };
}
