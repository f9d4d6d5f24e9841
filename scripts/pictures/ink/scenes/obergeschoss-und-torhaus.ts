import type { Scene } from '../scene.ts';
import { townHouseCutOpen } from '../things/town-house.ts';

export default {
  title: 'Ein Stadthaus ohne vordere Wand: Tor, Hof, Treppe und ein großer Raum im Obergeschoss',
  camera: { eye: [-18, 13.5, 20], at: [-0.9, 2.35, -2], width: 18.6 },
  light: { sun: [-0.3, 0.75, 0.6], nearness: 0.3, fill: 0.3 },
  pen: { parting: 0.2 },
  parts: townHouseCutOpen(),
  words: [
    { text: 'Tor', at: [70, 430], to: [-7.4, 1.9, -2.9] },
    { text: 'Hof', at: [860, 985], to: [-2.2, 0.04, -0.6] },
    { text: 'Treppe', at: [430, 250], to: [-1.6, 2.1, -3] },
    { text: 'Obergeschoss', at: [900, 70], to: [3.4, 2.95, -1.9] },
  ],
} satisfies Scene;
