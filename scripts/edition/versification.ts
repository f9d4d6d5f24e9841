import { positionMarkers } from '../../src/display/omitted-verses.ts';

/** How many verse positions each chapter has; the count runs through, also over positions without main text. */
export const verseCounts: Readonly<Record<string, readonly number[]>> = {
  mat: [
    25, 23, 17, 25, 48, 34, 29, 34, 38, 42, 30, 50, 58, 36, 39, 28, 27, 35, 30, 34, 46, 46, 39, 51,
    46, 75, 66, 20,
  ],
  mrk: [45, 28, 35, 41, 43, 56, 37, 38, 50, 52, 33, 44, 37, 72, 47, 20],
  luk: [
    80, 52, 38, 44, 39, 49, 50, 56, 62, 42, 54, 59, 35, 35, 32, 31, 37, 43, 48, 47, 38, 71, 56, 53,
  ],
  jhn: [51, 25, 36, 54, 47, 71, 53, 59, 41, 42, 57, 50, 38, 31, 27, 33, 26, 40, 42, 31, 25],
  act: [
    26, 47, 26, 37, 42, 15, 60, 40, 43, 48, 30, 25, 52, 28, 41, 40, 34, 28, 40, 38, 40, 30, 35, 27,
    27, 32, 44, 31,
  ],
  rom: [32, 29, 31, 25, 21, 23, 25, 39, 33, 21, 36, 21, 14, 23, 33, 27],
  '1co': [31, 16, 23, 21, 13, 20, 40, 13, 27, 33, 34, 31, 13, 40, 58, 24],
  '2co': [24, 17, 18, 18, 21, 18, 16, 24, 15, 18, 33, 21, 13],
  gal: [24, 21, 29, 31, 26, 18],
  eph: [23, 22, 21, 32, 33, 24],
  php: [30, 30, 21, 23],
  col: [29, 23, 25, 18],
  '1th': [10, 20, 13, 18, 28],
  '2th': [12, 17, 18],
  '1ti': [20, 15, 16, 16, 25, 21],
  '2ti': [18, 26, 17, 22],
  tit: [16, 15, 15],
  phm: [25],
  heb: [14, 18, 19, 16, 14, 20, 28, 13, 28, 39, 40, 29, 25],
  jas: [27, 26, 18, 17, 20],
  '1pe': [25, 25, 22, 19, 14],
  '2pe': [21, 22, 18],
  '1jn': [10, 29, 24, 21, 21],
  '2jn': [13],
  '3jn': [15],
  jud: [25],
  rev: [20, 29, 22, 11, 14, 17, 17, 13, 21, 11, 19, 18, 18, 20, 8, 21, 18, 24, 21, 15, 27, 21],
};

/** Whether the New Testament has a verse position. */
export function hasVerse(bookId: string, chapter: number, verse: number): boolean {
  const last = verseCounts[bookId]?.[chapter - 1] ?? 0;
  return verse >= 1 && verse <= last;
}

/**
 * Positions that only later manuscripts fill. Their whole text is a marker, and inside a chapter
 * they belong to the section of the verse before.
 */
const positions: readonly { marker: string; verses: readonly string[] }[] = [
  {
    marker: positionMarkers.dash,
    verses: [
      'mat 16:3',
      'mat 17:21',
      'mat 18:11',
      'mat 21:44',
      'mat 23:14',
      'luk 17:36',
      'luk 22:43',
      'luk 22:44',
      'luk 23:17',
      'rom 16:24',
    ],
  },
  {
    marker: positionMarkers.mark,
    verses: ['mrk 7:16', 'mrk 9:44', 'mrk 9:46', 'mrk 11:26', 'mrk 15:28'],
  },
  {
    marker: positionMarkers.john,
    verses: ['jhn 5:4', 'jhn 7:53', ...Array.from({ length: 11 }, (_, i) => `jhn 8:${i + 1}`)],
  },
  {
    marker: positionMarkers.acts,
    verses: ['act 8:37', 'act 15:34', 'act 24:7', 'act 28:29'],
  },
];

/** Marker by "book chapter:verse". */
export const markersWithoutText: ReadonlyMap<string, string> = new Map(
  positions.flatMap(({ marker, verses }) => verses.map((verse) => [verse, marker] as const)),
);
