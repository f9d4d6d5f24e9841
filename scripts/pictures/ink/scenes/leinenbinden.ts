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
      hatch: [0.2, 1, 0],
      crease: 0.5,
    },
    ...strips(bench, front, 0.42, [
      { x: -1.95, drift: 0.35, back: -0.7, down: 0.42, layer: 0 },
      { x: -0.3, drift: -0.7, back: -0.8, down: 0.56, layer: 0 },
      { x: 0.45, drift: -0.3, back: -0.62, down: 0.34, layer: 0 },
      { x: -1.3, drift: 0.1, back: -0.5, down: 0.3, layer: 1 },
      { x: -1.6, drift: 1.5, back: -0.85, down: 0.68, layer: 2 },
    ]),
    rolledCloth([1.7, 0, 0.05], 0.27, 0.95, 28),
  ],
  words: [
    { text: 'Leinenbinden', at: [130, 150], to: [-1.32, 0.1, -0.45] },
    { text: 'Schweißtuch', at: [1120, 150], to: [1.6, 0.42, 0] },
  ],
} satisfies Scene;
