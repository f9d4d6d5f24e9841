import { floor, type Scene } from '../scene.ts';
import { houseWithOpenedRoof } from '../things/clay-roof.ts';

export default {
  title: 'Ein Haus mit einem Loch im flachen Dach und einer Treppe außen',
  camera: { eye: [6, 12, 14.5], at: [0.35, 1.2, 0.1], width: 10.4 },
  light: { sun: [-0.5, 0.85, 0.4], nearness: 0.15 },
  parts: [floor, ...houseWithOpenedRoof()],
  words: [
    { text: 'Zweige', at: [50, 110], to: [-0.95, 2.57, 0.1] },
    { text: 'Lehm', at: [1250, 110], to: [1.5, 2.74, -0.9] },
    { text: 'Balken', at: [1290, 420], to: [2.25, 2.39, 2.12] },
    { text: 'Treppe', at: [60, 960], to: [-0.6, 1.5, 2.6] },
  ],
} satisfies Scene;
