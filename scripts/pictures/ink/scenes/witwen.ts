import { dyes, greyHair, person, skins } from '../people/person.ts';
import { sitting } from '../people/postures.ts';
import { floor, type Part, type Scene } from '../scene.ts';
import { egg, larger, rough } from '../solids.ts';
import { basket } from '../things/basket.ts';
import { jug, pot } from '../things/clay-pots.ts';
import { doorway } from '../things/doorway.ts';
import { schoolTablet } from '../things/school-tablet.ts';
import { stool } from '../things/stool.ts';
import type { Vector } from '../vector.ts';

const loaf = (at: Vector): Part => ({
  solid: rough(egg(at, [0.13, 0.06, 0.12]), 0.004, 50),
  colour: '#c98f4e',
});
const loaves = [loaf([0.34, 0.24, 0.4]), loaf([0.51, 0.25, 0.36]), loaf([0.43, 0.3, 0.47])];

export default {
  title: 'Zwei ältere Frauen bekommen an einer Tür Brot und Öl, daneben führt ein Mann eine Liste',
  camera: { eye: [0.3, 2, 9.6], at: [0.34, 0.92, 0], width: 3.9 },
  parts: [
    floor,
    ...doorway([1.0, 0, -0.62], { from: -0.72, to: 4, height: 3.6 }),
    ...person({
      hip: [-0.98, 0.83, 0.05],
      size: 1.56,
      face: 78,
      lean: 10,
      nod: 14,
      dress: dyes.olive,
      veil: dyes.blue,
      hem: 0.85,
      sleeve: 1.4,
      left: { hand: [-0.74, 0.98, -0.02], curl: 0.6 },
      right: { hand: [-0.76, 0.9, 0.2], curl: 0.6 },
    }),
    pot([-0.66, 0.86, 0.1], larger(jug, 0.75)),
    ...person({
      hip: [-0.16, 0.85, 0],
      size: 1.58,
      face: 84,
      lean: 17,
      nod: 0,
      dress: dyes.brown,
      veil: dyes.rust,
      hem: 0.85,
      sleeve: 1.4,
      skin: skins[2],
      left: { hand: [0.26, 1.02, -0.08], curl: 0.3, palm: [0, 1, 0] },
      right: { hand: [0.26, 1.02, 0.1], curl: 0.3, palm: [0, 1, 0] },
    }),
    loaf([0.42, 1.1, 0.01]),
    ...basket([0.42, 0, 0.42], { radius: 0.24, height: 0.26 }),
    ...loaves,
    ...person({
      hip: [0.94, 0.9, -0.1],
      face: -80,
      lean: 6,
      nod: 14,
      dress: dyes.madder,
      hem: 0.5,
      beard: 1,
      left: { hand: [0.58, 1.1, 0.08], curl: 0.4, palm: [0, 1, 0] },
      right: { hand: [0.58, 1.1, -0.1], curl: 0.4, palm: [0, 1, 0] },
    }),
    ...stool([1.78, 0, 0.1], 0.42, 28),
    ...sitting([1.78, 0, 0.1], -62, 0.42, {
      dress: dyes.blue,
      hair: greyHair,
      beard: 1.3,
      nod: 24,
      left: { hand: [1.52, 0.82, 0.42], curl: 0.8 },
      right: { hand: [1.38, 0.86, 0.12], curl: 0.8 },
    }),
    ...schoolTablet([1.4, 0.86, 0.34], -10, true),
  ],
} satisfies Scene;
