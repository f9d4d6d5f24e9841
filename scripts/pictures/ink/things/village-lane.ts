import { dyes, greyHair, skins } from '../people/person.ts';
import { walking } from '../people/postures.ts';
import { type Part, reshaped, type Scene } from '../scene.ts';
import { moved, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { smallHouse } from './houses.ts';

const house = (
  at: Vector,
  turn: number,
  size: readonly [number, number, number],
  colour?: string,
): Part[] =>
  reshaped(smallHouse({ size, door: 0.6, windows: [-0.9], ...(colour && { colour }) }), (solid) =>
    moved(spun(solid, 'y', turn), at),
  );

/** People walk towards the viewer between the houses of a village. */
export const villageLane = {
  camera: { eye: [0.2, 1.75, 10], at: [0, 1.32, 0], width: 4.9 },
  pen: { hatching: { gap: 12, from: 0.24 } },
  parts: [
    { ground: true, solid: (_x, y) => y, colour: '#e6d8b8' },
    ...house([-2.1, 0, -1.2], 80, [5, 2.7, 3.5]),
    ...house([2.3, 0, -2.6], -80, [5.4, 3, 3.5], '#d2c2a4'),
    ...house([-0.4, 0, -11], -9, [5, 2.8, 3.5], '#d9c9ab'),
    ...walking([-0.95, 0, 0.6], 14, { dress: dyes.brown, hem: 0.55, beard: 1, turn: 5 }),
    ...walking([-0.1, 0, -0.5], -6, {
      size: 1.6,
      dress: dyes.olive,
      veil: dyes.sand,
      hem: 0.8,
      skin: skins[2],
    }),
    ...walking([0.95, 0, 0.2], -12, {
      dress: dyes.rust,
      hem: 0.35,
      hair: greyHair,
      beard: 1.4,
      skin: skins[1],
    }),
    ...walking([0.5, 0, -4.5], 4, { dress: dyes.blue, hem: 0.5 }),
  ],
} satisfies Partial<Scene>;
