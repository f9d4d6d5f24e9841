import { floor, type Scene } from '../scene.ts';
import { join, limb, rod, rough } from '../solids.ts';
import { anchor } from '../things/anchor.ts';
import type { Vector } from '../vector.ts';

/** The rope goes through the ring, comes back and is bound to itself. */
const cable = rod(
  [
    [0.5, 2.3, -0.02],
    [0.36, 2.47, -0.1],
    [0.16, 2.5, -0.12],
    [0.02, 2.44, 0],
    [0.16, 2.42, 0.13],
    [0.36, 2.4, 0.08],
    [0.58, 2.27, 0],
    [0.96, 1.7, -0.15],
    [1.2, 0.9, -0.35],
    [1.42, 0.16, -0.6],
    [1.8, 0.04, -0.8],
    [2.5, 0.04, -1.1],
  ],
  0.04,
);
const twine = join(
  ...[0, 0.05, 0.1, 0.15].map((along) => {
    const at: Vector = [0.4 + along * 0.75, 2.4 - along * 0.6, 0];
    return limb([at[0], at[1], -0.07], [at[0], at[1], 0.07], 0.065);
  }),
);

export default {
  title: 'Ein hölzerner Anker mit einem Ankerstock aus Blei',
  camera: { eye: [4.4, 2.5, 6.6], at: [0.15, 1.24, 0], width: 4.5 },
  parts: [
    floor,
    ...anchor(),
    { solid: rough(cable, 0.006, 40), colour: '#c2a56f' },
    { solid: twine, colour: '#7d5f3a', crease: 0.3 },
  ],
  words: [
    { text: 'Ankerstock aus Blei', at: [60, 170], to: [0, 2, 0.8] },
    { text: 'Schaft', at: [250, 520], to: [-0.05, 1.2, 0.08] },
    { text: 'Arme', at: [200, 900], to: [-0.45, 0.32, 0.1] },
  ],
} satisfies Scene;
