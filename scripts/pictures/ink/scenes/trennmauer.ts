import { dyes, greyHair, skins } from '../people/person.ts';
import { walking } from '../people/postures.ts';
import { floor, type Scene } from '../scene.ts';
import { block, join } from '../solids.ts';
import { masonry, onFaces } from '../things/masonry.ts';
import { stone } from '../things/materials.ts';

const course = 0.24;

/** From the gap outwards each course begins a little later, as if stones had been taken away. */
const wall = (side: 1 | -1) =>
  join(
    ...[1.55, 1.55, 1.82, 2.1].map((from, row) =>
      block([side * from, row * course, -0.45], [side * 5, (row + 1) * course, 0]),
    ),
  );

export default {
  title: 'Menschen von beiden Seiten gehen gemeinsam durch die Lücke einer Mauer',
  camera: { eye: [1.2, 3.2, 11], at: [0, 0.8, 0.1], width: 5 },
  parts: [
    floor,
    {
      solid: join(wall(-1), wall(1)),
      colour: stone,
      marks: onFaces(masonry(course, 0.55)),
      markWidth: 1.5,
    },
    ...walking([-1.06, 0, 0.1], 20, { dress: dyes.blue, hem: 0.6, beard: 1, turn: 18 }),
    ...walking([-0.34, 0, 0.45], 8, {
      size: 1.6,
      dress: dyes.madder,
      hem: 0.7,
      veil: dyes.sand,
      skin: skins[2],
      turn: 22,
      left: { hand: [0.01, 0.8, 0.55] },
    }),
    ...walking([0.4, 0, 0.4], -8, {
      dress: dyes.olive,
      hem: 0,
      skin: skins[1],
      turn: -12,
      right: { hand: [0.07, 0.8, 0.55] },
    }),
    ...walking([1.06, 0, 0.1], -20, {
      size: 1.62,
      dress: dyes.natural,
      hair: greyHair,
      beard: 1.4,
      turn: -15,
    }),
  ],
} satisfies Scene;
