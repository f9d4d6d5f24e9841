import type { ArrowPlan, MapPlan } from '../plan.ts';

const toKnidos: ArrowPlan[] = [
  {
    from: 'Cäsarea',
    to: 'Sidon',
    via: [
      [32.85, 34.7],
      [33.3, 34.95],
    ],
  },
  {
    from: 'Sidon',
    to: 'Myra',
    via: [
      [34.5, 34.75],
      [35.7, 34.95],
      [35.98, 33.9],
      [35.95, 32.0],
      [35.95, 30.7],
    ],
    headAt: 0.55,
  },
  {
    from: 'Myra',
    to: 'Knidos',
    via: [
      [36.0, 29.4],
      [36.5, 28.35],
      [36.55, 27.7],
    ],
  },
];
const roundCrete: ArrowPlan[] = [
  { from: 'Knidos', to: 'Salmone', via: [[36.3, 26.95]], headAt: 0.6 },
  {
    from: 'Salmone',
    to: 'Gute Häfen',
    via: [
      [35.1, 26.42],
      [34.88, 26.0],
      [34.82, 25.2],
    ],
  },
  { from: 'Gute Häfen', to: 'Kauda', via: [[34.83, 24.6]] },
];
/** The large map passes Crete in one stroke; its inset shows the harbours. */
const pastCrete: ArrowPlan = {
  from: 'Knidos',
  to: 'Kauda',
  via: [
    [36.2, 26.95],
    [35.3, 26.75],
    [34.75, 25.9],
    [34.7, 24.9],
  ],
  headAt: 0.2,
};
const inTheStorm: ArrowPlan = { from: 'Kauda', to: 'Malta', dashed: true, bend: -0.08 };
const toRome: ArrowPlan[] = [
  { from: 'Malta', to: 'Syrakus', via: [[36.5, 15.3]] },
  { from: 'Syrakus', to: 'Rhegion', via: [[37.6, 15.55]] },
  {
    from: 'Rhegion',
    to: 'Puteoli',
    via: [
      [38.4, 15.6],
      [39.4, 15.2],
    ],
    headAt: 0.6,
  },
];
const sail = (legs: ArrowPlan[]) => legs.map((leg) => ({ ...leg, bySea: true, head: false }));

/** The voyage to Rome, and Crete. */
export const mediterranean: Record<string, MapPlan> = {
  'karte-seereise-rom': {
    title: 'Die Seereise nach Rom',
    size: [1536, 1024],
    frame: [11.3, 30.2, 39.0, 42.3],
    places: [
      { name: 'Cäsarea', side: 'SE' },
      'Sidon',
      'Myra',
      'Knidos',
      'Malta',
      'Syrakus',
      'Rhegion',
      'Puteoli',
      { name: 'Rom', kind: 'city', bold: true },
    ],
    regions: [{ name: 'Zypern', near: [34.95, 30.7], gap: 0.04, size: 47, capitals: false }],
    waters: [{ name: 'Große\nSyrte', near: [31.9, 18.3], gap: 0.02, freedom: 0.5, coast: 3 }],
    arrows: [
      ...sail([...toKnidos, pastCrete]),
      { ...inTheStorm, bySea: true },
      ...sail(toRome),
      { from: 'Puteoli', to: 'Rom', bend: 0.06 },
    ],
    insets: [
      {
        at: [566, 668],
        size: [684, 316],
        frame: [23.2, 34.4, 26.8, 35.9],
        places: [
          'Salmone',
          { name: 'Gute Häfen', side: 'SE' },
          'Phönix',
          { name: 'Kauda', side: 'S' },
        ],
        arrows: [...sail(roundCrete), inTheStorm],
      },
    ],
  },

  'karte-kreta': {
    title: 'Städte auf Kreta',
    size: [1536, 800],
    frame: [23.3, 34.55, 26.5, 35.9],
    places: ['Kydonia', 'Knossos', 'Gortyn', 'Gute Häfen', 'Phönix'],
    regions: [{ name: 'Kreta', near: [35.75, 25.0], gap: 0.8 }],
  },
};
