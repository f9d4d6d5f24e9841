import { floor, type Scene } from '../scene.ts';
import { limb } from '../solids.ts';
import { beast } from '../things/beasts.ts';
import { greatMill } from '../things/mills.ts';

export default {
  title: 'Ein Esel dreht am Balken den Oberstein einer großen Mühle',
  camera: { eye: [0.6, 2.2, 7.6], at: [0.95, 0.72, 0], width: 4.9 },
  parts: [
    floor,
    ...greatMill([0, 0, 0], -24, 0.1),
    ...beast('donkey', [1.52, 0, 0.72], 54, { step: 0.13, collar: true }),
    { solid: limb([1.57, 1.2, 0.7], [1.82, 1.2, 0.94], 0.017), colour: '#6f4a33' },
  ],
  words: [
    { text: 'Oberstein', at: [60, 110], to: [-0.14, 1.45, 0.3] },
    { text: 'Unterstein', at: [40, 970], to: [-0.28, 0.56, 0.36] },
    { text: 'Balken', at: [820, 170], to: [1, 1.24, 0.45] },
  ],
} satisfies Scene;
