import { floor, type Scene } from '../scene.ts';
import { crackedPotWithGold } from '../things/clay-pots.ts';

export default {
  title: 'Ein schlichtes Tongefäß voll Gold, das auch durch einen feinen Riss schimmert',
  camera: { eye: [0.08, 0.62, 1.25], at: [0.02, 0.14, 0], width: 0.62 },
  light: { nearness: 0.03 },
  pen: { parting: 0.015 },
  parts: [floor, ...crackedPotWithGold()],
} satisfies Scene;
