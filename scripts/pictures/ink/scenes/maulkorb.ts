import { floor, type Scene } from '../scene.ts';
import { beast } from '../things/beasts.ts';
import { muzzleBasket } from '../things/muzzle.ts';

export default {
  title: 'Ein Ochse mit einem geflochtenen Korb vor dem Maul',
  camera: { eye: [1.2, 1.7, 4], at: [0.76, 1.2, 0.4], width: 1.64 },
  parts: [floor, ...beast('ox', [0, 0, 0], 62), ...muzzleBasket([0, 0, 0], 62)],
} satisfies Scene;
