import { floor, type Scene } from '../scene.ts';
import { whitewashedTomb } from '../things/tombs.ts';

export default {
  title: 'Ein weiß getünchtes Grab; die aufgeschnittene Ecke zeigt den dunklen, leeren Raum darin',
  camera: { eye: [7.6, 4.6, 14.5], at: [-0.1, 1.75, -0.6], width: 8.9 },
  light: { sun: [-0.35, 0.7, 1] },
  parts: [floor, ...whitewashedTomb()],
} satisfies Scene;
