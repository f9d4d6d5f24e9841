import type { Point } from '../../geometry.ts';
import { lensOf } from '../camera.ts';
import { magnifier } from '../magnifier.ts';
import { folded } from '../people/cloth.ts';
import { type Camera, floor, oneThing, type Part, reshaped, type Scene } from '../scene.ts';
import { board, both, drum, egg, every, join, limb, moved, spun, thicker } from '../solids.ts';
import { weave } from '../things/weave.ts';
import type { Vector } from '../vector.ts';

const hair = '#94704d';
const leather = '#6e4327';

/** The right half of a tunic spread out, from its hem to its neck; the belt gathers it. */
const half: Point[] = [
  [0.2, 0],
  [0.185, 0.14],
  [0.155, 0.27],
  [0.155, 0.31],
  [0.17, 0.41],
  [0.3, 0.39],
  [0.315, 0.53],
  [0.11, 0.6],
  [0.06, 0.605],
  [0.03, 0.575],
];
const outline = [...half, ...half.map(([x, y]): Point => [-x, y]).reverse()];
const waist = 0.29;
const garment = folded(board(outline, 0.016), {
  depth: 0.009,
  seed: 6,
  perMetre: 24,
  from: [0, waist, 0],
  flare: 1.2,
});
const strap = both(thicker(garment, 0.009), (_x, y) => Math.abs(y - waist) - 0.019);
const knot = join(
  egg([0, waist, 0.035], [0.026, 0.024, 0.016]),
  limb([0.006, waist, 0.035], [0.05, 0.11, 0.03], 0.009, 0.011),
  limb([-0.006, waist, 0.035], [-0.02, 0.09, 0.03], 0.009, 0.011),
);
const clothes: Part[] = [
  {
    solid: garment,
    colour: hair,
    marks: (x, y) => Math.max(every(0.0125, x + y * 0.3), every(0.025, y + x * 0.5) - 0.0035),
    crease: 0.5,
  },
  { solid: join(strap, knot), colour: leather },
];

/** Between the threads it is dark. */
const backing: Part = { solid: drum([0, 0.004, 0], 0.161, 0.003), colour: '#5d4330' };

const camera: Camera = { eye: [0.05, 2, 1.15], at: [0.05, 0.03, 0], width: 1.22 };
const near: Vector = [0.44, 0.1, -0.13];
const tilt = 56;
const { project } = lensOf({ camera });

export default {
  title: 'Ein grobes braunes Gewand mit einem Gürtel aus Leder, sein Gewebe vergrößert',
  camera,
  light: { sun: [-0.5, 0.9, 0.5], nearness: 0.03 },
  pen: { parting: 0.012 },
  parts: [
    floor,
    ...reshaped(oneThing(clothes), (solid) =>
      moved(spun(spun(solid, 'x', -90), 'y', 6), [-0.2, 0.02, 0.29]),
    ),
    ...reshaped([...weave(0.162, 0.045, [hair, '#a98260']), backing], (solid) =>
      moved(spun(spun(solid, 'y', 12), 'x', 90 - tilt), near),
    ).map((part): Part => ({ ...part, castsNoShadow: true })),
  ],
  front: magnifier({
    from: project([0.02, 0.04, -0.15]),
    at: project([near[0], near[1] + 0.028, near[2] + 0.02]),
    radius: 226,
  }),
  words: [
    { text: 'Gewebe aus Kamelhaar', at: [1185, 640], centred: true },
    { text: 'Ledergürtel', at: [620, 940], to: [-0.08, 0.05, 0.02] },
  ],
} satisfies Scene;
