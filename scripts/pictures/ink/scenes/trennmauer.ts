import { dyes, greyHair, person, skins } from '../people/person.ts';
import { walking } from '../people/postures.ts';
import { floor, type Scene } from '../scene.ts';
import { block, join } from '../solids.ts';
import { masonry, onFaces } from '../things/masonry.ts';
import { stone } from '../things/materials.ts';

const course = 0.26;

/** From the gap outwards each course begins a little later, as if stones had been taken away. */
const wall = (side: 1 | -1) =>
  join(
    ...[0.85, 0.85, 1.12, 1.12].map((from, row) =>
      block([side * from, row * course, -0.45], [side * 5, (row + 1) * course, 0]),
    ),
  );

export default {
  title: 'In der Lücke einer Mauer geben sich zwei Männer die Hand, jeder von seiner Seite',
  camera: { eye: [0.8, 3, 10], at: [0, 0.82, -0.1], width: 3.95 },
  parts: [
    floor,
    {
      solid: join(wall(-1), wall(1)),
      colour: stone,
      marks: onFaces(masonry(course, 0.55)),
      markWidth: 1.5,
    },
    ...person({
      hip: [-0.48, 0.89, -0.24],
      face: 72,
      lean: 6,
      beard: 1.3,
      dress: dyes.natural,
      hem: 0.7,
      cloak: { colour: dyes.blue, over: 'right' },
      turn: 4,
      right: { hand: [-0.09, 1, -0.06], curl: 0.45, palm: [0, 0, -1] },
    }),
    ...person({
      hip: [0.48, 0.89, 0.06],
      face: -80,
      lean: 6,
      dress: dyes.rust,
      skin: skins[1],
      hem: 0,
      turn: 6,
      right: { hand: [0.09, 1, -0.1], curl: 0.45, palm: [0, 0, 1] },
    }),
    ...walking([-1.45, 0, -1], 40, {
      size: 1.6,
      dress: dyes.madder,
      veil: dyes.natural,
      skin: skins[2],
    }),
    ...walking([1.42, 0, 0.45], -62, {
      hair: greyHair,
      dress: dyes.olive,
      hem: 0.1,
    }),
  ],
} satisfies Scene;
