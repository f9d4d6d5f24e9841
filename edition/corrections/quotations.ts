import type { TextEdits } from '../../src/review/text-edits.ts';
import type { VersePatch } from '../../src/review/verse-patches.ts';

/**
 * Quotation marks that the screen sets although the text has none, or others than the text has.
 * After a change here or in one of these verses run `npm run edition:freeze`.
 */
export const quotations: readonly VersePatch[] = [
  { at: 'mat-9-3', text: spoken('Der lästert Gott.') },
  { at: 'mat-9-21', text: spoken('Wenn ich nur', 'gerettet.') },
  // One prayer over two verses.
  { at: 'mat-11-25', text: opens('Ich preise dich') },
  { at: 'mat-11-26', text: closes('vor dir].') },
  { at: 'mat-21-3', text: spoken('Der Herr', 'braucht sie.') },
  { at: 'mat-21-21', text: spoken('Erheb dich', 'ins Meer') },
  {
    at: 'mat-21-25',
    text: [
      [': Vom Himmel, wird', ': »Vom Himmel, wird'],
      ['Himmel, wird', 'Himmel«, wird'],
      ...spoken('Warum', 'geglaubt?'),
    ],
  },
  { at: 'mat-21-26', text: spoken('Von Menschen') },
  { at: 'mat-22-4', text: spoken('Seht, ich habe', 'Hochzeit!') },
  { at: 'mat-23-16', text: spoken('Wenn jemand', 'gebunden.') },
  { at: 'mat-23-18', text: spoken('Wenn jemand', 'gebunden.') },
  { at: 'mat-23-30', text: spoken('Hätten wir', 'geworden.') },
  { at: 'mat-24-5', text: spoken('Ich bin', 'Christus.') },
  { at: 'mat-24-23', text: [...spoken('Siehe, hier', 'Christus'), ...spoken('Da ist er')] },
  {
    at: 'mat-24-26',
    text: [...spoken('Siehe, er ist in der', 'Wüste'), ...spoken('Siehe, er ist in den', 'Kammern')],
  },
  { at: 'mat-24-48', text: spoken('Mein Herr', 'warten') },
  {
    at: 'mat-26-18',
    text: [...opens('Der Lehrer'), ['Meine Zeit', '›Meine Zeit'], ['Jüngern.', 'Jüngern.‹«']],
  },
  { at: 'mat-26-39', text: spoken('Mein Vater', 'du willst.') },
  { at: 'mat-26-42', text: spoken('Mein Vater', 'Wille.') },
  { at: 'mat-26-61', text: spoken('Ich kann', 'aufbauen.') },
  { at: 'mat-26-75', text: spoken('Bevor ein Hahn', 'verleugnen.') },
  { at: 'mat-27-43', text: spoken('Ich bin Gottes Sohn.') },
  { at: 'mat-27-63', text: spoken('Nach drei Tagen', 'auferweckt.') },
  { at: 'mat-27-64', text: spoken('Er ist von den Toten', 'worden.') },
  { at: 'mat-28-13', text: spoken('Seine Jünger', 'schliefen.') },
  { at: 'mrk-5-41', text: spoken('Mädchen', 'Steh auf!') },
  { at: 'mrk-7-34', text: spoken('Öffne dich', 'geöffnet]!') },
  { at: 'mrk-12-37', text: spoken('Herr') },
  {
    at: 'mrk-14-14',
    text: [
      ['Wo ist', '›Wo ist'],
      ['kann?', 'kann?‹'],
    ],
  },
  { at: 'mrk-14-36', text: spoken('Abba', 'du willst.') },
  { at: 'mrk-14-72', text: spoken('Bevor ein Hahn', 'verleugnen.') },
  { at: 'mrk-15-34', text: spoken('Mein Gott', 'verlassen?') },
  { at: 'mrk-16-7', text: spoken('Er geht', 'gesagt hat.') },
  // Another prayer over two verses.
  { at: 'acts-1-24', text: opens('Du, Herr') },
  { at: 'acts-1-25', text: closes('zu gehen.') },
  { at: 'rom-3-8', text: spoken('Lasst uns das Böse tun', 'das Gute kommt') },
  { at: 'rom-4-9', text: spoken('Dem Abraham wurde', 'angerechnet.') },
  { at: 'rom-11-19', text: spoken('Zweige wurden ausgebrochen', 'eingepfropft werde.') },
  { at: '2th-3-10', text: spoken('Wenn jemand', 'essen.') },
  { at: 'jas-1-13', text: spoken('Ich werde', 'versucht.') },
  { at: 'jas-2-3', text: [...spoken('Setz du', 'Platz!'), ...spoken('Stell du', 'Fußschemel!')] },
  { at: 'jas-2-16', text: spoken('Geht in Frieden', 'satt!') },
  { at: '2pe-3-4', text: spoken('Wo bleibt', 'Schöpfung an.') },
  ...quotedInside(
    'mat-13-30 mrk-2-9 mrk-7-6 mrk-7-7 mrk-7-10 mrk-7-11 mrk-9-23 mrk-10-6 mrk-10-7 mrk-10-8 ' +
      'mrk-10-19 mrk-11-3 mrk-11-9 mrk-11-17 mrk-11-23 mrk-11-31 mrk-11-32',
  ),
];

/** Speech without marks that quotes in ‚ ‘: on the screen these are the only marks. */
function quotedInside(verses: string): VersePatch[] {
  return verses.split(' ').map((at) => ({ at, singleMarks: true }));
}

/** Speech from its first to its last words. */
function spoken(first: string, last = first): TextEdits {
  return [...opens(first), ...closes(last)];
}

function opens(first: string): TextEdits {
  return [[first, `»${first}`]];
}

function closes(last: string): TextEdits {
  return [[last, `${last}«`]];
}
