import { normalizeSearchWord } from './folds.ts';

/** Words that many know from other translations, each with the word that our edition has there. */
export const familiarWords = `
  Gemeinde Versammlung, Gemeinden Versammlungen, Kirche Versammlung, Bischof Aufseher,
  Reich Königsherrschaft, Himmelreich Königsherrschaft, Himmelreichs Königsherrschaft,
  Heiland Retter, Seligkeit Rettung, Verdammnis Verurteilung, Verklärung verwandelt,
  Zöllner Zolleinnehmer, Knecht Sklave, Knechte Sklaven, Weib Frau, Landpfleger Statthalter,
  Pfingsten Pentekoste, Ostern Passa, Osterlamm Passa, Abendmahl Mahl, Hosianna Hosanna,
  Krippe Futterkrippe, Windeln Tücher, Morgenland Osten, Silberlinge Silberstücke,
  Gruben Höhlen, Kerker Gefängnis, Kafarnaum Kapernaum, Getsemani Gethsemane,
  Schädelstätte Schädelort, Kreatur Schöpfung, Trübsal Bedrängnis, Tröster Beistand,
  Waffenrüstung Rüstung, Pfahl Dorn, Langmut Geduld, Keuschheit Selbstbeherrschung,
  Friedfertigen stiften, Friedensstifter stiften, mühselig müht, beladen Lasten,
  vollbracht vollendet
`
  .split(',')
  .map((pair) => pair.trim().split(' '));

const ownWords = new Map(
  familiarWords.flatMap(([familiar = '', own = '']) =>
    comparedForms(familiar).map((form) => [form, comparedForms(own)] as const),
  ),
);

/** How the words begin that our edition has instead of a familiar one; none for other words. */
export function ownWordsFor(word: string): readonly string[] {
  return ownWords.get(word) ?? [];
}

/** With umlauts as good as other letters, and with umlauts that count. */
function comparedForms(word: string): string[] {
  return [normalizeSearchWord(word), normalizeSearchWord(word, true)];
}
