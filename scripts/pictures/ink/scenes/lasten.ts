import { dyes, greyHair, skins } from '../people/person.ts';
import { walking } from '../people/postures.ts';
import { floor, type Part, type Scene } from '../scene.ts';
import { block } from '../solids.ts';
import { backBag } from '../things/back-bag.ts';
import { wood } from '../things/materials.ts';

/** Carries the beam on the far shoulder, his own bag by its cord over the near one. */
const carrier = (x: number, look: Parameters<typeof walking>[2]): Part[] => [
  ...walking([x, 0, 0], 90, {
    lean: 9,
    nod: 4,
    left: { hand: [x + 0.36, 1.33, -0.1], curl: 0.6, palm: [0, 1, -0.6], elbow: [0.3, -1, 0.2] },
    right: { hand: [x + 0.2, 1.16, 0.17], curl: 0.95, palm: [-1, 0, 0], elbow: [-0.2, -1, 0.4] },
    ...look,
  }),
  ...backBag(
    [x - 0.2, 1.28, 0.1],
    [
      [x - 0.06, 1.41, 0.12],
      [x + 0.06, 1.425, 0.12],
      [x + 0.17, 1.33, 0.13],
      [x + 0.2, 1.22, 0.13],
    ],
    '#b5523b',
  ),
];

const grain = (x: number, y: number) =>
  Math.min(
    Math.abs(y - 1.39 - 0.008 * Math.sin(x * 4)),
    Math.abs(y - 1.45 + 0.01 * Math.sin(x * 3 + 1)),
  );

export default {
  title: 'Zwei Männer tragen gemeinsam einen Balken, jeder hat ein eigenes Säckchen auf dem Rücken',
  camera: { eye: [0.3, 1.7, 8], at: [0, 0.9, 0], width: 3.3 },
  parts: [
    floor,
    { solid: block([-1.45, 1.34, -0.32], [1.45, 1.5, -0.13]), colour: wood, marks: grain },
    ...carrier(-0.8, { dress: dyes.blue, beard: 1, folds: 11 }),
    ...carrier(0.65, {
      dress: dyes.natural,
      skin: skins[1],
      beard: 1.4,
      hair: greyHair,
      hem: 0.5,
      folds: 25,
    }),
  ],
  words: [
    { text: 'Last', at: [700, 170], to: [0, 1.46, -0.13] },
    { text: 'eigene Bürde', at: [590, 640], to: [0.42, 1.1, 0.15] },
  ],
} satisfies Scene;
