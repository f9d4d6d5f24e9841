import { floor, type Scene } from '../scene.ts';
import { whitewashedTomb } from '../things/tombs.ts';

export default {
  title: 'Ein weiß getünchtes Felsgrab; eine offene Ecke zeigt den dunklen, leeren Raum darin',
  camera: { eye: [4, 3.6, 15], at: [0, 1.85, 0], width: 9.4 },
  light: { sun: [-0.5, 0.7, 1] },
  parts: [floor, ...whitewashedTomb()],
} satisfies Scene;
