import { gripOf } from '../people/grip.ts';
import { dyes, person, skins } from '../people/person.ts';
import { floor, type Part, type Scene } from '../scene.ts';
import { driftingSmoke } from '../smoke.ts';
import { block, cut, drum, join, limb, moved, ring, rod, rough, spun } from '../solids.ts';
import { beast } from '../things/beasts.ts';
import { chariot, chariotFloor } from '../things/chariot.ts';
import { incenseBurner } from '../things/incense-burner.ts';
import { masonry, onFaces } from '../things/masonry.ts';
import { rope, stone } from '../things/materials.ts';

/** The gate through which the procession comes, across its way. */
const gate: Part = {
  solid: join(
    cut(
      block([-4.5, 0, -2.2], [-3.6, 3.2, 2]),
      join(
        block([-6, -1, -1.15], [-2, 1.6, 0.95]),
        moved(spun(drum([0, 0, 0], 1.05, 3), 'z', 90), [-4, 1.6, -0.1]),
      ),
    ),
    block([-4.6, 3, -2.32], [-3.48, 3.14, 2.12]),
  ),
  colour: stone,
  marks: onFaces(masonry(0.45, 0.95)),
};

const victor = {
  hip: [-2, chariotFloor + 0.9, 0],
  face: 78,
  turn: -16,
  dress: dyes.madder,
  hem: 0.8,
  cloak: { colour: '#7c4f66' },
  left: {
    hand: [-1.62, chariotFloor + 0.9, -0.2],
    curl: 0.9,
    foot: [-1.95, chariotFloor + 0.07, -0.1],
  },
  right: {
    hand: [-2.02, chariotFloor + 1.2, 0.52],
    curl: 0.9,
    foot: [-2.05, chariotFloor + 0.07, 0.1],
  },
} satisfies Parameters<typeof person>[0];
const [gripX, gripY, gripZ] = gripOf(victor, 'right');

const captive = (x: number, z: number, look: Parameters<typeof person>[0]) =>
  person({
    hip: [x, 0.88, z],
    face: 84,
    lean: 8,
    nod: 26,
    hem: 0.1,
    barefoot: true,
    belt: null,
    left: { hand: [x + 0.3, 0.93, z - 0.04], curl: 0.8 },
    right: { hand: [x + 0.3, 0.93, z + 0.04], curl: 0.8 },
    ...look,
  });

export default {
  title: 'Ein Sieger im Wagen, vor ihm Gefangene; über alle zieht der Rauch von Räucherwerk',
  camera: { eye: [7, 3.4, 11], at: [-0.35, 1.2, 0], width: 6.9 },
  pen: { hatching: { gap: 10, from: 0.24 } },
  parts: [
    floor,
    gate,
    ...chariot([-1.95, 0, 0]),
    ...person(victor),
    {
      solid: rough(ring([-1.98, chariotFloor + 1.63, 0], 0.1, 0.018), 0.012, 60),
      colour: '#6f824e',
    },
    {
      solid: limb([gripX, gripY - 0.3, gripZ], [gripX, gripY + 0.4, gripZ], 0.016),
      colour: '#e8dcc0',
    },
    ...beast('horse', [0.1, 0, -0.45], 90, { step: 0.16, collar: true }),
    ...beast('horse', [0.2, 0, 0.45], 90, { step: -0.14, collar: true }),
    ...captive(1.95, -0.3, { dress: dyes.olive, beard: 1 }),
    ...captive(2.55, 0.35, { dress: dyes.natural, skin: skins[1] }),
    {
      solid: rod(
        [
          [2.28, 0.92, -0.3],
          [2.5, 0.78, 0],
          [2.88, 0.92, 0.35],
        ],
        0.014,
      ),
      colour: rope,
    },
    ...incenseBurner([-1.2, 0, 1.8]),
    ...incenseBurner([2.1, 0, 1.7]),
  ],
  front: driftingSmoke([354, 572], 1400) + driftingSmoke([1073, 652], 620),
} satisfies Scene;
