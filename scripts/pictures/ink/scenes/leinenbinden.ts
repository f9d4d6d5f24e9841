import type { Scene } from '../scene.ts';
import { block, rough } from '../solids.ts';
import { band, rolledCloth } from '../things/linen.ts';
import { chiselled } from '../things/tombs.ts';

/** One unit is 40 centimetres. */
export default {
  title: 'Leinenbinden auf einer Steinbank, das Schweißtuch zusammengerollt für sich',
  camera: { eye: [0.3, 4.4, 7], at: [0, -0.12, 0.1], width: 5.9 },
  light: { sun: [-0.4, 1.05, 0.4] },
  parts: [
    {
      solid: rough(block([-2.45, -0.9, -1.05], [2.45, 0, 1.05]), 0.012, 1.2),
      colour: '#cfc3ad',
      marks: (x, y, z) => (y > -0.08 ? 1 : chiselled(x, y, z)),
      hatch: [0.2, 1, 0],
      crease: 0.5,
    },
    band(
      [
        [-2.05, -0.5],
        [-1.4, -0.7],
        [-0.6, -0.42],
        [0.2, -0.62],
        [0.75, -0.4],
      ],
      0.36,
      0.03,
    ),
    band(
      [
        [-2.1, 0.5],
        [-1.4, 0.3],
        [-0.7, 0.62],
        [0, 0.4],
        [0.65, 0.6],
      ],
      0.36,
      0.03,
    ),
    band(
      [
        [-1.9, -0.05],
        [-1.1, -0.2],
        [-0.4, 0.12],
        [0.3, -0.02],
        [0.8, 0.1],
      ],
      0.36,
      0.07,
    ),
    band(
      [
        [-1.75, 0.8],
        [-1.45, 0.2],
        [-1.5, -0.3],
        [-1.15, -0.85],
      ],
      0.36,
      0.11,
    ),
    band(
      [
        [-0.75, 0.85],
        [-0.35, 0.3],
        [-0.5, -0.2],
        [-0.05, -0.85],
      ],
      0.36,
      0.12,
    ),
    rolledCloth([1.7, 0, 0.05], 0.27, 0.95, 28),
  ],
  words: [
    { text: 'Leinenbinden', at: [130, 150], to: [-1.1, 0.2, -0.2] },
    { text: 'Schweißtuch', at: [1120, 150], to: [1.6, 0.42, 0] },
  ],
} satisfies Scene;
