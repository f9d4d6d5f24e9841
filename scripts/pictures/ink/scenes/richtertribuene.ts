import type { Part, Scene } from '../scene.ts';
import { block, every, join } from '../solids.ts';
import { masonry } from '../things/masonry.ts';
import { stone } from '../things/materials.ts';

const [left, right, back, height] = [-3.4, 3.4, -3.2, 2];

/** A layer that stands out over the walls of the platform. */
const layer = (low: number, high: number, out: number) =>
  block([left - out, low, back - out], [right + out, high, out]);

const steps = Array.from({ length: 7 }, (_, step) =>
  block([left - (step + 1) * 0.36, 0, back + 0.5], [left, height - (step + 1) * 0.25, -0.5]),
);

const square: Part = {
  ground: true,
  solid: (_x, y) => y,
  colour: '#e6dcc6',
  marks: (x, _y, z) => Math.min(every(1.5, x), every(1.5, z)),
  edge: (x, _y, z) => 6 - Math.hypot(x + 1.3, (z - 0.6) * 1.25),
  markWidth: 2,
  grain: 0.4,
};

export default {
  title: 'Eine leere, erhöhte Gerichtsbühne aus Stein mit Stufen',
  camera: { eye: [-9, 9, 17], at: [-1.6, 0.8, 0.2], width: 13.3 },
  light: { sun: [-0.25, 0.7, 0.65] },
  parts: [
    square,
    { solid: layer(0, height, 0), colour: stone, marks: masonry(0.5, 1.2), markWidth: 1.3 },
    {
      solid: join(layer(0, 0.22, 0.16), layer(height - 0.2, height + 0.04, 0.2)),
      colour: '#ddd2bc',
    },
    { solid: join(...steps), colour: '#ddd2bc' },
    {
      solid: join(
        block([left, height, back], [right, height + 0.9, back + 0.3]),
        block([right - 0.3, height, back], [right, height + 0.9, -1.2]),
      ),
      colour: stone,
    },
  ],
} satisfies Scene;
