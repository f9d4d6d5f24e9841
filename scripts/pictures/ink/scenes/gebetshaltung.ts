import { dyes, greyHair, skins } from '../people/person.ts';
import { praying } from '../people/postures.ts';
import { floor, type Scene } from '../scene.ts';

export default {
  title: 'Drei Männer verschiedenen Alters beten im Stehen mit erhobenen, offenen Händen',
  camera: { eye: [0.3, 1.7, 8], at: [0.05, 0.9, 0], width: 3.1 },
  parts: [
    floor,
    ...praying([-0.98, 0, 0], 42, {
      size: 1.66,
      dress: dyes.blue,
      skin: skins[1],
      hem: 0.3,
      folds: 3,
    }),
    ...praying([0.02, 0, 0.1], 30, { size: 1.74, beard: 1, dress: dyes.sand, nod: -17, folds: 11 }),
    ...praying([1, 0, 0], 36, {
      size: 1.62,
      beard: 1.6,
      hair: greyHair,
      dress: dyes.rust,
      hem: 0.85,
      nod: -4,
      folds: 19,
    }),
  ],
} satisfies Scene;
