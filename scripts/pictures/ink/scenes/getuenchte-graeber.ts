import { floor, type Scene } from '../scene.ts';
import { whitewashedTomb } from '../things/tombs.ts';

export default {
  title: 'Ein weiß getünchtes Grab; eine offene Ecke zeigt den dunklen, leeren Raum darin',
  camera: { eye: [5.2, 4.6, 12], at: [0, 1.15, 0], width: 7 },
  light: { sun: [-0.5, 0.8, 0.7] },
  parts: [floor, ...whitewashedTomb()],
} satisfies Scene;
