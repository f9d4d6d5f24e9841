import { floor, reshaped, type Scene } from '../scene.ts';
import { moved, spun } from '../solids.ts';
import { soldiersSandal } from '../things/sandals.ts';

const standing = reshaped(soldiersSandal(), (solid) =>
  moved(spun(solid, 'y', 12), [-0.62, 0.05, 0]),
);
/** On its side, the sole towards the viewer. */
const lying = reshaped(soldiersSandal(), (solid) =>
  moved(spun(spun(solid, 'x', -78), 'z', 6), [0.62, 0.19, 0.2]),
);

export default {
  title: 'Eine Soldatensandale von der Seite und von unten, mit Nägeln in der Sohle',
  camera: { eye: [0, 1.5, 4.9], at: [0, 0.3, 0], width: 2.58 },
  parts: [floor, ...standing, ...lying],
  words: [
    { text: 'Riemen', at: [420, 230], to: [-0.52, 0.27, 0.12] },
    { text: 'Nägel', at: [1130, 900], to: [0.595, 0.1, 0.28] },
  ],
} satisfies Scene;
