import { dyes, skins } from '../people/person.ts';
import { stooping, walking } from '../people/postures.ts';
import type { Scene } from '../scene.ts';
import { larger } from '../solids.ts';
import { jug, pot } from '../things/clay-pots.ts';
import { stepsToPool } from '../things/pools.ts';

const jar = larger(jug, 1.15);

export default {
  title: 'Breite Stufen aus Stein führen hinunter zu stillem Wasser, zwei Frauen holen Wasser',
  camera: { eye: [2.2, 7.8, 22], at: [0, 0.7, 1.2], width: 11.8 },
  light: { nearness: 0.3, sun: [-0.5, 0.85, 0.4] },
  pen: { parting: 0.3 },
  parts: [
    ...stepsToPool(),
    ...walking([-1.7, 0.7, 0.4], 30, {
      dress: dyes.rust,
      veil: dyes.natural,
      hem: 0.7,
      left: { hand: [-1.5, 2.44, 0.42], curl: 0.4, elbow: [1, 0, 0.2] },
    }),
    pot([-1.66, 2.36, 0.42], jar),
    ...stooping([1.5, 0.1, 2], 12, {
      dress: dyes.blue,
      veil: dyes.sand,
      skin: skins[1],
      hem: 0.7,
      left: { hand: [1.78, 0.52, 2.48], curl: 0.6 },
      right: { hand: [1.48, 0.52, 2.54], curl: 0.6 },
    }),
    pot([1.64, -0.08, 2.6], jar),
  ],
} satisfies Scene;
