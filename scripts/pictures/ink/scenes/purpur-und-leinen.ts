import { floor, type Scene } from '../scene.ts';
import { foldedCloth } from '../things/folded-cloth.ts';
import { murex } from '../things/murex.ts';

export default {
  title: 'Gefalteter Stoff in Purpur und in hellem Leinen, davor drei Purpurschnecken',
  camera: { eye: [0.1, 1.05, 1.75], at: [0, 0.055, 0.06], width: 0.98 },
  light: { sun: [-0.5, 0.9, 0.5], nearness: 0.03 },
  pen: { parting: 0.015 },
  parts: [
    floor,
    ...foldedCloth([-0.21, 0, -0.08], {
      size: [0.38, 0.27],
      folds: 4,
      thick: 0.04,
      colour: '#7d3558',
      turn: 8,
    }),
    ...foldedCloth([0.23, 0, -0.06], {
      size: [0.36, 0.26],
      folds: 3,
      thick: 0.04,
      colour: '#efe4cb',
      turn: -7,
    }),
    ...murex([-0.2, 0, 0.24], 0.075, -18),
    ...murex([0.07, 0, 0.2], 0.07, 200, 20),
    ...murex([0.02, 0, 0.33], 0.062, 24, -20),
  ],
  words: [
    { text: 'Purpur', at: [160, 110], to: [-0.22, 0.16, -0.1] },
    { text: 'Leinen', at: [1230, 110], to: [0.24, 0.12, -0.1] },
    { text: 'Purpurschnecken', at: [1020, 900], to: [0.05, 0.03, 0.345] },
  ],
} satisfies Scene;
