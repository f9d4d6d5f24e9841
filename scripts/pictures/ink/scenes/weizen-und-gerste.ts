import { floor, type Part, reshaped, type Scene } from '../scene.ts';
import { larger, moved, spun } from '../solids.ts';
import { coin } from '../things/coin.ts';
import { wreathedHead } from '../things/coin-head.ts';
import { flatLoaf } from '../things/dough.ts';
import { lyingEar } from '../things/ears.ts';
import { grainHeap } from '../things/grain-heap.ts';
import { grainMeasure } from '../things/grain-measure.ts';
import { wheat } from '../things/materials.ts';
import type { Vector } from '../vector.ts';

const barley = '#dcc07c';
const stalk: Vector[] = [
  [0.04, -0.62, 0],
  [0, -0.3, 0],
  [0, 0, 0],
];
const lying = (parts: Part[], turn: number, at: Vector) =>
  reshaped(parts, (solid) => moved(spun(spun(solid, 'x', -90), 'y', turn), at));

const measure = ([x, z]: readonly [number, number], colour: string, slim: boolean): Part[] => [
  ...grainMeasure([x, 0, z], 0.29, 0.38, { whole: true }),
  ...grainHeap([x, 0.365, z], { radius: 0.265, height: 0.09, grain: 0.09, colour, slim }),
];

/** The price of what stands on its left. */
const denarius = (x: number) =>
  reshaped(coin({ at: [0, 0, 0], relief: wreathedHead, seed: 3 }), (solid) =>
    moved(spun(larger(solid, 0.28), 'x', -62), [x, 0.17, -0.85]),
  );

export default {
  title:
    'Weizen und Gerste mit Ähre, Körnern und Brot; ein Maß Weizen, drei Maß Gerste, je für einen Denar',
  camera: { eye: [0, 5.6, 6.4], at: [0, 0.12, 0.02], width: 4.5 },
  light: { sun: [-0.5, 0.86, 0.36], nearness: 0.06 },
  parts: [
    floor,
    ...measure([-1.8, -0.95], wheat, false),
    ...denarius(-1.08),
    ...measure([-0.12, -0.95], barley, true),
    ...measure([0.52, -0.95], barley, true),
    ...measure([1.16, -0.95], barley, true),
    ...denarius(1.88),
    ...lying(
      lyingEar({ stalk, tip: [0, 0.66, 0], colour: wheat, grains: 8, grain: 0.09, awns: 1.8 }),
      -78,
      [-1.25, 0.1, 0.12],
    ),
    ...grainHeap([-1.66, 0, 0.9], {
      radius: 0.27,
      height: 0.1,
      grain: 0.11,
      colour: wheat,
      loose: 3,
    }),
    flatLoaf([-0.9, 0.02, 0.85], 0.38, '#dbb074', 0.006),
    ...lying(
      lyingEar({ stalk, tip: [0, 0.56, 0], colour: barley, grains: 6, grain: 0.08, awns: 7 }),
      -82,
      [0.52, 0.08, 0.14],
    ),
    ...grainHeap([0.5, 0, 0.9], {
      radius: 0.27,
      height: 0.1,
      grain: 0.11,
      colour: barley,
      slim: true,
      loose: 3,
    }),
    flatLoaf([1.35, 0.02, 0.85], 0.38, '#b98f5c', 0.006),
  ],
  words: [
    { text: 'Weizen', at: [345, 975], centred: true },
    { text: 'Gerste', at: [1090, 975], centred: true },
  ],
} satisfies Scene;
