import type { Scene } from '../scene.ts';
import { stepsToPool } from '../things/pools.ts';

export default {
  title: 'Breite Stufen aus Stein führen hinunter zu stillem Wasser',
  camera: { eye: [2.2, 8.2, 22], at: [0, 0.5, 1.2], width: 12.6 },
  light: { nearness: 0.3, sun: [-0.5, 0.85, 0.4] },
  pen: { parting: 0.3 },
  parts: stepsToPool(),
} satisfies Scene;
