import { floor, type Scene } from '../scene.ts';
import { bronze } from '../things/materials.ts';
import { print, signetRing } from '../things/seals.ts';

export default {
  title: 'Ein Siegelring und sein Abdruck in Ton, beide mit drei Balken',
  camera: { eye: [0.1, 5.2, 5.4], at: [0, 0.34, 0.2], width: 3.7 },
  light: { sun: [-0.3, 1, 0.12] },
  parts: [floor, ...signetRing([-0.75, 0, 0], 28, bronze), ...print([0.88, 0, 0.15], 1.15)],
  words: [
    { text: 'Siegelring', at: [250, 975] },
    { text: 'Abdruck', at: [1000, 975] },
  ],
} satisfies Scene;
