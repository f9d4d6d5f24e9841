import { dyes, skins } from '../people/person.ts';
import { sitting, walking } from '../people/postures.ts';
import { floor, oneThing, type Scene } from '../scene.ts';
import { block, cut, drum, join } from '../solids.ts';
import { backBag } from '../things/back-bag.ts';
import { bowl } from '../things/bowl.ts';
import { flatLoaf } from '../things/dough.ts';
import { stone, wood } from '../things/materials.ts';
import { cup } from '../things/tableware.ts';

/** The back wall of a room with an open door. */
const wall = cut(
  block([-1.75, 0, -0.75], [1.75, 2.12, -0.45]),
  join(block([-1.4, -1, -2], [-0.5, 1.86, 2]), block([0.2, 1.3, -2], [0.55, 1.72, 2])),
);

export default {
  title: 'Ein Sklave geht mit einem Bündel zur Tür hinaus, der Sohn sitzt am Tisch',
  camera: { eye: [0.3, 2.1, 8], at: [0, 0.92, 0], width: 3.9 },
  parts: [
    floor,
    { solid: wall, colour: '#ddd2bc' },
    { solid: block([-1.5, 1.86, -0.78], [-0.4, 1.95, -0.42]), colour: wood },
    ...walking([-0.95, 0, -0.6], -130, {
      dress: dyes.brown,
      hem: 0.05,
      lean: 9,
      nod: 14,
      right: { hand: [-0.95, 1.27, -0.83], curl: 0.9, elbow: [0.8, -1, 0] },
    }),
    ...backBag(
      [-0.76, 1.3, -0.42],
      [
        [-0.82, 1.41, -0.6],
        [-0.93, 1.36, -0.8],
      ],
      dyes.sand,
    ),
    ...oneThing([
      { solid: block([0.05, 0.57, -0.2], [0.8, 0.62, 0.35]), colour: wood },
      {
        solid: join(
          ...[0.1, 0.75].flatMap((x) =>
            [-0.15, 0.3].map((z) => block([x - 0.03, 0, z - 0.03], [x + 0.03, 0.57, z + 0.03])),
          ),
        ),
        colour: wood,
      },
    ]),
    ...bowl([0.4, 0.62, 0.05], { radius: 0.14, height: 0.08 }),
    flatLoaf([0.66, 0.63, 0.18], 0.09),
    cup([0.2, 0.62, 0.15], '#b9805a'),
    { solid: drum([1.3, 0.21, 0.1], 0.2, 0.21, 0.01), colour: stone },
    ...sitting([1.3, 0, 0.1], -80, 0.42, {
      dress: dyes.blue,
      skin: skins[2],
      nod: 8,
      left: { hand: [0.82, 0.69, 0.24], curl: 0.5 },
      right: { hand: [0.82, 0.7, -0.05], curl: 0.5 },
    }),
  ],
  words: [
    { text: 'Sklave', at: [400, 975], centred: true },
    { text: 'Sohn', at: [1190, 975], centred: true },
  ],
} satisfies Scene;
