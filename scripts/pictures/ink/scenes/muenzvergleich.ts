import type { Point } from '../../geometry.ts';
import { type Part, reshaped, type Scene } from '../scene.ts';
import { larger, moved } from '../solids.ts';
import { type Coin, coin, coinLight } from '../things/coin.ts';
import { largeHead, wreathedHead } from '../things/coin-head.ts';
import { inscription } from '../things/coin-letters.ts';
import { grainMeasureSign, starInRing } from '../things/coin-signs.ts';
import { copper } from '../things/materials.ts';

interface Example {
  name: string[];
  millimetres: number;
  /** Middle of the coin in pixels. */
  at: Point;
  struck: Partial<Coin>;
}

const examples: Example[] = [
  {
    name: ['Silberschekel', 'aus Tyrus'],
    millimetres: 25,
    at: [300, 400],
    struck: { relief: largeHead(1), seed: 2 },
  },
  {
    name: ['Denar'],
    millimetres: 18,
    at: [830, 190],
    struck: {
      relief: wreathedHead,
      seed: 3,
      letters: inscription(
        ['TI CAESAR DIVI', { from: 18, to: 168 }],
        ['AVG F AVGVSTVS', { from: 192, to: 344 }],
      ),
    },
  },
  {
    name: ['Drachme'],
    millimetres: 17,
    at: [1270, 190],
    struck: { relief: largeHead(-1), seed: 5 },
  },
  {
    name: ['Quadrans'],
    millimetres: 16,
    at: [830, 680],
    struck: { relief: grainMeasureSign, seed: 7, metal: copper },
  },
  {
    name: ['Lepton'],
    millimetres: 12,
    at: [1270, 680],
    struck: { relief: starInRing, seed: 9, metal: copper, beads: false },
  },
];

const pixelsPerMillimetre = 17;
/** A unit is the radius of the largest coin. */
const pixelsPerUnit = pixelsPerMillimetre * 12.5;

const placed = ({ millimetres, at, struck }: Example): Part[] =>
  reshaped(coin({ at: [0, 0, 0], ...struck }), (solid) =>
    moved(larger(solid, millimetres / 25), [
      (at[0] - 768) / pixelsPerUnit,
      (512 - at[1]) / pixelsPerUnit,
      0,
    ]),
  );

export default {
  ...coinLight,
  title: 'Fünf Münzen im gleichen Maßstab, vom Silberschekel bis zum Lepton',
  camera: { eye: [0, 0, 8], at: [0, 0, 0], width: 1536 / pixelsPerUnit, flat: true },
  pen: { ...coinLight.pen, width: 0.75 },
  parts: [{ ground: true, solid: (_x, _y, z) => z + 0.1 }, ...examples.flatMap(placed)],
  words: examples.flatMap(({ name, millimetres, at }) =>
    [...name, `etwa ${millimetres} mm`].map((text, line) => ({
      text,
      at: [at[0], at[1] + (millimetres * pixelsPerMillimetre) / 2 + 62 + line * 54] as const,
      centred: true,
    })),
  ),
} satisfies Scene;
