import { dyes, greyHair, skins } from '../people/person.ts';
import { walking } from '../people/postures.ts';
import { type Part, reshaped, type Scene } from '../scene.ts';
import { limb, moved, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { smallHouse } from './houses.ts';
import { rope } from './materials.ts';
import { leafyCrown, leavesOf } from './trees.ts';

const house = (
  at: Vector,
  turn: number,
  size: readonly [number, number, number],
  colour?: string,
): Part[] =>
  reshaped(smallHouse({ size, door: 0.6, windows: [-0.9], ...(colour && { colour }) }), (solid) =>
    moved(spun(solid, 'y', turn), at),
  );

/** Cut branches, carried home on the head. */
const branches = ([x, y, z]: Vector, look: keyof typeof leavesOf): Part[] => [
  ...leafyCrown(
    [
      { at: [x - 0.25, y + 0.02, z], radius: 0.15 },
      { at: [x, y + 0.06, z], radius: 0.18 },
      { at: [x + 0.25, y + 0.02, z], radius: 0.15 },
    ],
    { ...leavesOf[look], long: 0.2 },
    18,
  ),
  { solid: limb([x - 0.1, y - 0.1, z], [x + 0.1, y - 0.1, z], 0.05), colour: rope },
];

/** People walk towards the viewer between the houses of a village, with green branches on their heads. */
export const villageLane = {
  camera: { eye: [0.2, 1.75, 10], at: [0, 1.08, 0], width: 3.7 },
  pen: { hatching: { gap: 12, from: 0.24 } },
  parts: [
    { ground: true, solid: (_x, y) => y, colour: '#e6d8b8' },
    ...house([-2.5, 0, -2.2], 80, [5, 2.7, 3.5]),
    ...house([2.6, 0, -3.2], -80, [5.4, 3, 3.5], '#d2c2a4'),
    ...house([-0.4, 0, -12], -9, [5, 2.8, 3.5], '#d9c9ab'),
    ...walking([-1.02, 0, 0.3], 12, {
      dress: dyes.brown,
      hem: 0.55,
      beard: 1,
      left: { hand: [-0.74, 1.74, 0.36], curl: 0.5 },
      right: { hand: [-1.3, 1.74, 0.42], curl: 0.5 },
    }),
    ...branches([-1, 1.86, 0.36], 'olive'),
    ...walking([0.02, 0, -0.7], -4, {
      size: 1.58,
      dress: dyes.rust,
      veil: dyes.natural,
      hem: 0.8,
      skin: skins[2],
      left: { hand: [0.3, 1.64, -0.66], curl: 0.5 },
    }),
    ...branches([0.02, 1.75, -0.66], 'wildOlive'),
    ...walking([1.02, 0, 0.2], -12, {
      dress: dyes.grey,
      hem: 0.35,
      hair: greyHair,
      beard: 1.4,
      skin: skins[1],
      left: { hand: [1.3, 1.74, 0.3], curl: 0.5 },
      right: { hand: [0.74, 1.74, 0.26], curl: 0.5 },
    }),
    ...branches([1, 1.86, 0.26], 'mulberry'),
  ],
} satisfies Partial<Scene>;
