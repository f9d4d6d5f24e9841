import { night } from '../night.ts';
import { dyes, person } from '../people/person.ts';
import { reshaped, type Scene } from '../scene.ts';
import { block, cut, every, join, limb, moved, turned } from '../solids.ts';
import { masonry } from '../things/masonry.ts';

const [sill, top] = [4.5, 6.6];
const basket = 2.1;
const merlons = Array.from({ length: 14 }, (_, index) =>
  block([index * 1.2 - 8.4, top, -0.5], [index * 1.2 - 7.75, top + 0.6, 0]),
);
const wall = cut(
  join(block([-9, 0, -0.9], [9, top, 0]), ...merlons),
  block([-0.45, sill, -2], [0.45, sill + 1.15, 1]),
);
const tower = join(
  block([4.1, 0, -1.5], [7.6, top + 1, 1.1]),
  ...[4.1, 5.35, 6.6].map((x) => block([x, top + 1, 0.6], [x + 0.7, top + 1.6, 1.1])),
);
const stones = masonry(0.42, 0.95);
const joints = (x: number, y: number, z: number) =>
  Math.abs(y - top) < 0.02 || y > top + 0.95 ? 1 : stones(x, y, z);

const wicker = turned([
  [0, 0],
  [0.36, 0],
  [0.46, 0.7],
  [0.43, 0.7],
  [0.34, 0.05],
  [0, 0.05],
]);

export default {
  title: 'Nachts hängt ein Korb an Seilen aus dem Fenster einer hohen Stadtmauer',
  ...night({ moon: [330, 62] }),
  camera: { eye: [-5, 4.8, 24], at: [0.6, 4.15, 0], width: 13 },
  parts: [
    { ground: true, solid: (_x, y) => y, colour: '#5d5a60' },
    { solid: wall, colour: '#9a938f', marks: joints, markWidth: 1.2 },
    { solid: tower, colour: '#9a938f', marks: joints, markWidth: 1.2 },
    {
      solid: block([-0.6, sill - 0.1, -1.2], [0.6, sill + 1.3, -0.95]),
      colour: '#f0b45c',
      glows: true,
    },
    ...person({
      hip: [0, sill - 0.05, -0.55],
      face: 0,
      lean: 24,
      nod: 20,
      dress: dyes.brown,
      beard: 1,
      left: { hand: [0.13, sill + 0.12, 0.1], curl: 0.9, foot: [0.1, sill - 0.85, -0.5] },
      right: { hand: [-0.13, sill + 0.12, 0.1], curl: 0.9, foot: [-0.1, sill - 0.85, -0.5] },
    }),
    {
      solid: join(
        ...[-1, 1].map((side) =>
          limb([side * 0.13, sill + 0.1, 0.16], [side * 0.44, basket + 0.68, 0.5], 0.03),
        ),
      ),
      colour: '#d9c08d',
    },
    {
      solid: moved(wicker, [0, basket, 0.5]),
      colour: '#c99a55',
      hatch: [0, 1, 0],
      marks: (_x, y) => every(0.1, y),
    },
    ...reshaped(
      person({
        hip: [0, basket + 0.42, 0.5],
        size: 1.5,
        face: -30,
        nod: 5,
        dress: dyes.sand,
        beard: 1,
        left: { hand: [0.38, basket + 0.72, 0.6], curl: 0.9, foot: [0.1, basket + 0.1, 0.6] },
        right: { hand: [-0.36, basket + 0.74, 0.6], curl: 0.9, foot: [-0.1, basket + 0.1, 0.6] },
      }),
      (solid) => cut(solid, block([-2, -1, -2], [2, basket + 0.6, 2])),
    ),
  ],
} satisfies Scene;
