import { dyes, person } from '../people/person.ts';
import { floor, oneThing, type Scene } from '../scene.ts';
import { box, join, limb } from '../solids.ts';
import { cookingPot, pot } from '../things/clay-pots.ts';
import { clay, wood } from '../things/materials.ts';
import { fineJar, growingPot, pottersWheel } from '../things/potters-wheel.ts';

const stool = box([-0.6, 0.24, 0], [0.17, 0.24, 0.2], 0.015);
const shelf = join(
  box([0.86, 0.6, -0.5], [0.36, 0.025, 0.17], 0.008),
  ...[-1, 1].flatMap((side) => [
    limb([0.86 + 0.28 * side, 0.59, -0.38], [0.86 + 0.31 * side, 0, -0.36], 0.03, 0.024),
    limb([0.86 + 0.16 * side, 0.59, -0.62], [0.86 + 0.17 * side, 0, -0.64], 0.03, 0.024),
  ]),
);

export default {
  title: 'Ein Töpfer formt ein Gefäß auf der Scheibe, dahinter ein feiner Krug und ein Topf',
  camera: { eye: [0.5, 1.75, 4.9], at: [0.15, 0.62, 0], width: 2.3 },
  parts: [
    floor,
    { solid: stool, colour: '#a98260' },
    ...pottersWheel([0.16, 0, 0], 0.62),
    pot([0.16, 0.62, 0], growingPot, '#ad6a45'),
    ...person({
      hip: [-0.58, 0.58, 0],
      face: 90,
      lean: 24,
      nod: 18,
      hem: 0.3,
      beard: 1,
      dress: dyes.blue,
      left: { hand: [0.03, 0.8, -0.13], foot: [0.02, 0.24, -0.17], palm: [0.1, 0, 1], curl: 0.25 },
      right: {
        hand: [0.045, 0.73, 0.155],
        foot: [-0.2, 0.07, 0.2],
        palm: [0.1, 0, -1],
        curl: 0.25,
      },
    }),
    ...oneThing([{ solid: shelf, colour: wood }]),
    ...fineJar([0.7, 0.625, -0.5]),
    pot([1.0, 0.625, -0.5], cookingPot, clay),
  ],
  words: [
    { text: 'Ton', at: [760, 170], to: [0.2, 0.8, 0.1] },
    { text: 'Töpferscheibe', at: [1020, 975], to: [0.42, 0.15, 0.15] },
  ],
} satisfies Scene;
