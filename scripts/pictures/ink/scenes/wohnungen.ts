import type { Scene } from '../scene.ts';
import { courtHouse } from '../things/court-house.ts';

export default {
  title: 'Ein großes Haus um einen Hof, darin viele gleiche Räume; in einem brennt Licht',
  camera: { eye: [5, 17.5, 27], at: [0, 2.35, -3.6], width: 18.4 },
  light: { sun: [-0.35, 0.8, 0.7], nearness: 0.3, fill: 0.35 },
  pen: { parting: 0.2 },
  parts: courtHouse(1),
  words: [
    { text: 'viele Wohnungen', at: [800, 70], to: [3.1, 3.9, -6.6] },
    { text: 'Platz', at: [330, 70], to: [-1.15, 4.2, -6.6] },
  ],
} satisfies Scene;
