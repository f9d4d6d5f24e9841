import type { Scene } from '../scene.ts';
import { block, rough } from '../solids.ts';
import { rolledCloth, strips } from '../things/linen.ts';
import { chiselled } from '../things/tombs.ts';

const front = 1.05;
const bench = block([-2.45, -0.9, -1.05], [2.45, 0, front]);

/** One unit is 40 centimetres. */
export default {
  title: 'Leinenbinden auf einer Steinbank, das Schweißtuch zusammengerollt für sich',
  camera: { eye: [0.3, 4.4, 7], at: [0, -0.12, 0.1], width: 5.9 },
  light: { sun: [-0.3, 1.4, 0.25] },
  parts: [
    {
      solid: rough(bench, 0.012, 1.2),
      colour: '#cfc3ad',
      marks: (x, y, z) => (y > -0.08 ? 1 : chiselled(x, y, z)),
      hatch: [0.6, 1, 0.8],
      crease: 0.5,
    },
    ...strips(bench, front, 0.34, [
      { x: -2.05, drift: 0.5, back: -0.6, down: 0.3, layer: 0 },
      { x: -0.2, drift: -0.8, back: -0.85, down: 0.5, layer: 0 },
      { x: 0.35, drift: -0.2, back: -0.55, down: 0.16, layer: 0 },
      { x: -1.35, drift: 0.5, back: -0.75, down: 0.36, layer: 1 },
      { x: -1.75, drift: 1.7, back: -0.9, down: 0.62, layer: 2 },
      { x: -0.1, drift: -1.5, back: -0.35, down: 0.24, layer: 3 },
    ]),
    rolledCloth([1.7, 0, 0.05], 0.27, 0.95, 28),
  ],
  words: [
    { text: 'Leinenbinden', at: [130, 150], to: [-1.32, 0.1, -0.45] },
    { text: 'Schweißtuch', at: [1120, 150], to: [1.6, 0.42, 0] },
  ],
} satisfies Scene;
