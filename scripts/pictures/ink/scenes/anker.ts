import { floor, type Scene } from '../scene.ts';
import { rod, rough } from '../solids.ts';
import { anchor } from '../things/anchor.ts';

export default {
  title: 'Ein hölzerner Anker mit einem Ankerstock aus Blei',
  camera: { eye: [4.4, 2.5, 6.6], at: [0.15, 1.24, 0], width: 4.5 },
  parts: [
    floor,
    ...anchor(),
    {
      solid: rough(
        rod(
          [
            [0, 2.3, 0],
            [0.14, 2.54, -0.05],
            [0.42, 2.36, -0.22],
            [0.74, 1.3, -0.5],
            [0.95, 0.25, -0.62],
            [1.3, 0.04, -0.7],
            [1.8, 0.04, -0.9],
            [2.5, 0.04, -1.1],
          ],
          0.04,
        ),
        0.006,
        40,
      ),
      colour: '#c2a56f',
    },
  ],
  words: [
    { text: 'Ankerstock aus Blei', at: [60, 170], to: [0, 2, 0.8] },
    { text: 'Schaft', at: [250, 520], to: [-0.05, 1.2, 0.08] },
    { text: 'Arme', at: [200, 900], to: [-0.45, 0.32, 0.1] },
  ],
} satisfies Scene;
