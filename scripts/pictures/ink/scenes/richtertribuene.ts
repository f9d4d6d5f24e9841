import { dyes, person } from '../people/person.ts';
import { oneThing, type Part, reshaped, type Scene } from '../scene.ts';
import { block, box, every, join, larger, moved, rod } from '../solids.ts';
import { masonry } from '../things/masonry.ts';
import { stone } from '../things/materials.ts';

const [left, right, back, height] = [-2.7, 2.7, -2.7, 1.75];

/** A layer that stands out over the walls of the platform. */
const layer = (low: number, high: number, out: number) =>
  block([left - out, low, back - out], [right + out, high, out]);

const steps = Array.from({ length: 6 }, (_, step) =>
  block([left - (step + 1) * 0.34, 0, back + 0.4], [left, height - (step + 1) * 0.25, -0.5]),
);

const square: Part = {
  ground: true,
  solid: (_x, y) => y,
  colour: '#e6dcc6',
  marks: (x, _y, z) => Math.min(every(1.5, x), every(1.5, z)),
  edge: (x, _y, z) => 4.6 - Math.hypot(x + 0.75, (z - 0.6) * 1.25),
  markWidth: 2,
  grain: 0.4,
};

/** The folding seat of an official, its crossed legs towards the viewer. */
const legs = [-0.17, 0.17].flatMap((z) =>
  [-1, 1].map((side) =>
    rod(
      [
        [-0.27 * side, 0.03, z],
        [-0.13 * side, 0.12, z],
        [0.13 * side, 0.32, z],
        [0.25 * side, 0.46, z],
      ],
      0.027,
    ),
  ),
);
const seat: Part[] = reshaped(
  oneThing([
    { solid: join(...legs, box([0, 0.47, 0], [0.3, 0.025, 0.21], 0.01)), colour: '#a98445' },
    { solid: box([0, 0.525, 0], [0.27, 0.04, 0.19], 0.03), colour: '#b5523b' },
  ]),
  (solid) => moved(larger(solid, 1.5), [0.2, height + 0.04, -1.1]),
);

export default {
  title: 'Eine erhöhte Gerichtsbühne aus Stein mit einem leeren Stuhl, davor wartet ein Mann',
  camera: { eye: [-6, 7.4, 15], at: [-0.85, 0.95, 0], width: 10.2 },
  light: { sun: [-0.25, 0.7, 0.65] },
  parts: [
    square,
    { solid: layer(0, height, 0), colour: stone, marks: masonry(0.44, 1.1), markWidth: 1.3 },
    {
      solid: join(layer(0, 0.2, 0.14), layer(height - 0.18, height + 0.04, 0.18)),
      colour: '#ddd2bc',
    },
    { solid: join(...steps), colour: '#ddd2bc' },
    {
      solid: join(
        block([left, height, back], [right, height + 0.8, back + 0.3]),
        block([right - 0.3, height, back], [right, height + 0.8, -1]),
      ),
      colour: stone,
    },
    ...seat,
    ...person({
      hip: [-1.75, 0.9, 1.9],
      face: 150,
      nod: -10,
      hem: 0.5,
      dress: dyes.blue,
    }),
  ],
} satisfies Scene;
