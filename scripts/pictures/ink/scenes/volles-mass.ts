import { folded } from '../people/cloth.ts';
import { dyes, person, skins } from '../people/person.ts';
import { floor, oneThing, type Part, reshaped, type Scene } from '../scene.ts';
import { box, cut, egg, join, larger, limb, melt, moved, spun } from '../solids.ts';
import { openSack } from '../things/cargo.ts';
import { grainHeap } from '../things/grain-heap.ts';
import { grainMeasure } from '../things/grain-measure.ts';
import { wood } from '../things/materials.ts';
import type { Vector } from '../vector.ts';

const [radius, height] = [0.165, 0.24];

/** The measure with grain up to `heaped` above its rim. */
const filled = ([x, y, z]: Vector, heaped: number): Part[] => [
  ...grainMeasure([x, y, z], radius, height, { whole: true }),
  ...grainHeap([x, y + height - 0.012, z], {
    radius: radius - 0.012,
    height: heaped,
    grain: 0.038,
  }),
];

const table = oneThing([
  {
    solid: join(
      box([-0.88, 0.74, 0.1], [0.3, 0.025, 0.26], 0.008),
      ...[-1.13, -0.63].flatMap((x) =>
        [-0.1, 0.3].map((z) => limb([x, 0, z], [x, 0.73, z], 0.026, 0.03)),
      ),
    ),
    colour: wood,
  },
]);

const lap: Vector = [0.84, 0.86, 0.3];

/** A fold of the dress held up like a bowl. */
const fold: Part = {
  solid: folded(
    cut(
      melt(
        0.1,
        egg([lap[0], 0.95, lap[2] - 0.02], [0.33, 0.17, 0.25]),
        limb([0.56, 1.05, 0.22], [1.12, 1.05, 0.22], 0.03),
        limb([lap[0], 0.86, 0.16], [lap[0], 0.66, 0.02], 0.13, 0.1),
      ),
      egg([lap[0], 1.07, lap[2]], [0.31, 0.21, 0.24]),
      0.01,
    ),
    { depth: 0.008, seed: 4, perMetre: 20 },
  ),
  colour: dyes.blue,
  crease: 0.62,
};

/** Grain that ran over lies round the measure. */
const spilt = grainHeap([lap[0], 0.94, lap[2] - 0.01], { radius: 0.2, height: 0.06, grain: 0.038 });

/** Short strokes beside the measure that is shaken. */
const shaking =
  '<path d="M560 520q-20 34 -2 72M528 504q-30 52 -2 106M908 520q20 34 2 72M940 504q30 52 2 106" fill="none" stroke="#b5523b" stroke-width="7" stroke-linecap="round"/>';

export default {
  title: 'Dreimal dasselbe Maß: gefüllt, geschüttelt, gehäuft und überlaufend in ein Gewand',
  camera: { eye: [0, 2.9, 6.2], at: [0, 0.865, 0.1], width: 2.7 },
  light: { nearness: 0.04 },
  pen: { parting: 0.03 },
  parts: [
    floor,
    ...table,
    ...reshaped(openSack([0, 0, 0]), (solid) => moved(larger(solid, 0.72), [-0.88, 0, 0.1])),
    ...filled([-0.88, 0.765, 0.12], 0.04),
    ...reshaped(filled([0, 0, 0], 0.04), (solid) =>
      moved(spun(solid, 'z', -9), [-0.07, 0.86, 0.34]),
    ),
    ...person({
      hip: [-0.05, 0.89, 0],
      face: 0,
      dress: dyes.sand,
      skin: skins[1],
      beard: 1,
      nod: 16,
      hem: 0.4,
      left: { hand: [0.16, 0.95, 0.3], curl: 0.3, palm: [-1, 0, 0.2], elbow: [1, -0.2, -0.3] },
      right: { hand: [-0.27, 1.0, 0.3], curl: 0.3, palm: [1, 0, 0.2], elbow: [-1, -0.2, -0.3] },
    }),
    ...filled(lap, 0.13),
    ...spilt,
    fold,
    ...person({
      size: 1.62,
      hip: [0.84, 0.86, 0],
      face: 0,
      dress: dyes.blue,
      veil: dyes.natural,
      nod: 12,
      hem: 0.7,
      belt: null,
      left: { hand: [1.14, 1.06, 0.2], curl: 0.9, elbow: [1, -0.2, -0.3] },
      right: { hand: [0.54, 1.06, 0.2], curl: 0.9, elbow: [-1, -0.2, -0.3] },
    }),
  ],
  front: shaking,
} satisfies Scene;
