import { dyes, greyHair, person, skins } from '../people/person.ts';
import { type Part, reshaped, type Scene } from '../scene.ts';
import { driftingSmoke } from '../smoke.ts';
import { block, cut, drum, every, join, moved, spun } from '../solids.ts';
import { incenseBurner } from '../things/incense-burner.ts';
import { masonry } from '../things/masonry.ts';
import { stone } from '../things/materials.ts';

const street: Part = {
  ground: true,
  solid: (_x, y) => y,
  colour: '#d9cfba',
  marks: (x, _y, z) => {
    const row = Math.floor(z / 0.6);
    return Math.min(every(0.6, z), every(0.75, x + (row % 2 ? 0.37 : 0)));
  },
  edge: (x, _y, z) => Math.min(1.7 - Math.abs(x), z + 8.9, 1.2 - z),
  markWidth: 1.9,
  grain: 0.02,
};

const pavement = (side: 1 | -1): Part => ({
  solid: block([side * 1.35, 0, -8.5], [side * 3.8, 0.14, 1.2]),
  colour: '#e3d9c5',
});

/** A single gateway with a heavy top, far behind. */
const arch = join(
  cut(
    block([-1.9, 0, -10], [1.9, 3.2, -9]),
    join(
      block([-0.85, -1, -12], [0.85, 1.6, -7]),
      moved(spun(drum([0, 0, 0], 0.85, 2), 'x', 90), [0, 1.6, -9.5]),
    ),
  ),
  block([-2.05, 2.62, -10.1], [2.05, 2.76, -8.85]),
  block([-2.05, 3.1, -10.1], [2.05, 3.25, -8.85]),
);

/** Stands on the raised pavement. */
const onlooker = (look: Parameters<typeof person>[0]) =>
  reshaped(person(look), (solid) => moved(solid, [0, 0.14, 0]));

export default {
  title: 'Rauch zieht aus Räuchergefäßen über Menschen zu beiden Seiten einer römischen Straße',
  camera: { eye: [0, 1.95, 9.5], at: [0, 1.15, 0], width: 5 },
  parts: [
    street,
    pavement(-1),
    pavement(1),
    { solid: arch, colour: stone, marks: masonry(0.42, 0.9) },
    ...incenseBurner([-1.05, 0, 0.5]),
    ...incenseBurner([1.05, 0, 0.5]),
    ...onlooker({
      hip: [-2.05, 0.904, 0.3],
      folds: 3,
      face: 60,
      nod: -14,
      dress: dyes.blue,
      beard: 1,
    }),
    ...onlooker({
      folds: 7,
      hip: [-1.6, 0.861, -0.5],
      size: 1.6,
      face: 50,
      nod: -10,
      dress: dyes.madder,
      veil: dyes.natural,
      hem: 0.8,
    }),
    ...onlooker({
      folds: 23,
      hip: [2.05, 0.904, 0.3],
      face: -60,
      hem: 0.7,
      hair: greyHair,
      dress: dyes.natural,
      belt: null,
      cloak: { colour: dyes.olive },
    }),
    ...onlooker({
      folds: 19,
      hip: [1.6, 0.883, -0.5],
      size: 1.64,
      face: -50,
      nod: 12,
      dress: dyes.rust,
      skin: skins[1],
      right: { hand: [1.43, 1.38, -0.3], curl: 0.6 },
    }),
  ],
  front: driftingSmoke([430, 536], -520) + driftingSmoke([1106, 536], 520),
  words: [{ text: 'Räucherwerk', at: [600, 985], to: [-1.05, 1.07, 0.6] }],
} satisfies Scene;
