import { readLine } from '../earth.ts';
import type { MapPlan, NameOnMap } from '../plan.ts';
import type { SheetPlan } from '../sheets.ts';

const regionsOfFirstPeter: NameOnMap[] = [
  { name: 'Pontus', near: [40.7, 36.8], gap: 0.25 },
  { name: 'Galatien', near: [39.5, 33.0], gap: 0.25 },
  { name: 'Kappadokien', near: [38.3, 35.9], gap: 0.25 },
  { name: 'Asia', near: [38.7, 29.0], gap: 0.25 },
  { name: 'Bithynien', near: [40.45, 30.9], gap: 0.25 },
];

/** Asia Minor, Syria, Arabia. */
export const east: Record<string, MapPlan> = {
  'karte-gebiete-1-petrus': {
    title: 'Fünf Gebiete in Kleinasien',
    size: [1536, 1024],
    frame: [25.6, 35.6, 40.6, 42.6],
    regions: regionsOfFirstPeter,
    waters: [{ name: 'Schwarzes Meer', near: [42.1, 34.0] }],
  },

  'karte-lykostal': {
    title: 'Drei Städte im Lykostal',
    size: [1080, 960],
    frame: [28.93, 37.69, 29.43, 38.04],
    places: [
      { name: 'Kolossä', accent: true },
      { name: 'Laodizea', accent: true },
      { name: 'Hierapolis', accent: true },
    ],
    waters: [{ name: 'Lykos', near: [37.84, 29.2] }],
    rivers: [
      readLine(
        '37.775,29.50 37.79,29.38 37.80,29.27 37.83,29.20 37.86,29.13 37.895,29.04 37.955,28.93 37.98,28.86',
      ),
    ],
    hills: [
      { at: [37.68, 29.29], height: 2.2, radius: 7 },
      { at: [37.74, 29.0], height: 1.6, radius: 8 },
      { at: [38.03, 29.22], height: 1.2, radius: 8 },
      { at: [37.97, 29.38], height: 0.9, radius: 8 },
    ],
    insets: [
      {
        at: [664, 36],
        size: [380, 300],
        overview: true,
        frame: [25.6, 36.6, 30.4, 39.2],
        places: [{ name: 'Ephesus', side: 'N' }],
      },
    ],
  },

  'karte-paulus-arabien-syrien': {
    title: 'Damaskus, Arabien und Jerusalem',
    size: [1080, 1732],
    frame: [33.3, 30.0, 38.9, 37.6],
    places: [
      { name: 'Damaskus', accent: true },
      { name: 'Jerusalem', kind: 'city', bold: true, apart: [32.3, 33.95] },
      'Tarsus',
      'Antiochia',
    ],
    regions: [
      { name: 'Arabien', near: [31.0, 37.0], accent: true },
      { name: 'Syrien', near: [34.8, 37.4] },
      { name: 'Kilikien', near: [37.25, 35.3], gap: 0.2 },
    ],
  },
};

const peoplesOfPentecost = (
  [
    ['Parther', [36.3, 46.6]],
    ['Meder', [33.7, 48.9]],
    ['Elamiter', [31.3, 48.4]],
    ['Mesopotamien', [34.0, 41.6]],
    ['Kappadokien', [38.9, 37.0]],
    ['Pontus', [40.6, 36.8]],
    ['Asia', [39.2, 28.4]],
    ['Phrygien', [38.0, 31.2]],
    ['Pamphylien', [35.8, 30.6]],
    ['Ägypten', [28.7, 27.9]],
    ['Libyen', [29.4, 20.0]],
    ['Kreta', [34.3, 24.9]],
    ['Araber', [29.6, 39.5]],
  ] as const
).map(
  ([name, near]): NameOnMap => ({
    name,
    near,
    capitals: false,
    size: 35,
    gap: 0.02,
    freedom: 0.25,
    coast: 0.4,
  }),
);

/** Three maps below each other. */
export const dispersion: SheetPlan[] = [
  {
    heading: 'Apostelgeschichte 2,9–11',
    height: 760,
    map: {
      frame: [11.0, 27.0, 51.0, 44.0],
      letterSize: 34,
      scaleBar: 'SW',
      places: [
        { name: 'Rom', kind: 'city' },
        { name: 'Kyrene', apart: [34.2, 18.6] },
      ],
      regions: [
        ...peoplesOfPentecost,
        {
          name: 'Judäa',
          near: [32.8, 31.0],
          capitals: false,
          size: 35,
          gap: 0.02,
          freedom: 0.25,
          pointsTo: [31.7, 35.1],
        },
      ],
      arrows: [{ from: [36.35, 49.2], to: [36.0, 51.5], bend: 0 }],
    },
  },
  {
    heading: '1. Petrus 1,1',
    height: 880,
    map: {
      frame: [25.6, 35.0, 40.6, 43.4],
      regions: regionsOfFirstPeter.map((region) => ({ ...region, gap: 0.1 })),
    },
  },
  {
    heading: 'Apostelgeschichte 8,1 und 11,19',
    height: 1510,
    map: {
      frame: [32.0, 31.2, 37.2, 36.8],
      places: ['Antiochia', { name: 'Jerusalem', kind: 'city', apart: [32.0, 33.7] }],
      regions: [
        { name: 'Judäa', near: [31.3, 35.0], gap: 0.1 },
        { name: 'Samaria', near: [32.6, 33.8], gap: 0.1, pointsTo: [32.25, 35.15] },
        { name: 'Phönizien', near: [34.1, 34.2], gap: 0.1, coast: 3, pointsTo: [33.55, 35.4] },
        { name: 'Zypern', near: [35.0, 33.1], gap: 0.2 },
      ],
    },
  },
];
