import { lensOf } from '../camera.ts';
import { magnifier } from '../magnifier.ts';
import { type Camera, floor, oneThing, type Part, reshaped, type Scene } from '../scene.ts';
import { both, box, cut, every, join, moved, spun, thicker } from '../solids.ts';
import { foldedCloth } from '../things/folded-cloth.ts';
import { bronze } from '../things/materials.ts';
import { weave } from '../things/weave.ts';
import type { Vector } from '../vector.ts';

const hair = '#94704d';
const leather = '#6e4327';

const cloth = foldedCloth([0, 0, 0], { size: [0.48, 0.36], folds: 3, thick: 0.05, colour: hair });
const threads = cloth.map(
  (part): Part => ({
    ...part,
    marks: (x, y, z) => Math.max(every(0.0125, x + y * 0.3), every(0.025, z + x * 0.5) - 0.0035),
  }),
);
const pile = join(...cloth.map(({ solid }) => solid));
const strap = both(thicker(pile, 0.007), (x) => Math.abs(x - 0.03) - 0.026);
const buckle = cut(
  box([0.03, 0.162, 0.07], [0.043, 0.007, 0.032], 0.006),
  box([0.03, 0.16, 0.07], [0.03, 0.05, 0.018], 0.006),
);
const belt: Part[] = [
  {
    solid: strap,
    colour: leather,
    marks: (x) => Math.abs(Math.abs(x - 0.03) - 0.02),
    markWidth: 1.2,
  },
  { solid: join(buckle, box([0.03, 0.168, 0.07], [0.004, 0.005, 0.03], 0.003)), colour: bronze },
];

const camera: Camera = { eye: [0.05, 1.45, 1.7], at: [0.05, 0.05, 0], width: 1.08 };
const near: Vector = [0.38, 0.19, -0.12];
const tilt = 40;
const { project } = lensOf({ camera });

export default {
  title: 'Ein grober brauner Stoff mit einem Gürtel aus Leder, sein Gewebe vergrößert',
  camera,
  light: { sun: [-0.5, 0.9, 0.5], nearness: 0.03 },
  pen: { parting: 0.012 },
  parts: [
    floor,
    ...reshaped(oneThing([...threads, ...belt]), (solid) =>
      moved(spun(solid, 'y', 8), [-0.185, 0, 0.03]),
    ),
    ...reshaped(weave(0.15, 0.04, [hair, '#a98260']), (solid) =>
      moved(spun(spun(solid, 'y', 12), 'x', 90 - tilt), near),
    ).map((part): Part => ({ ...part, castsNoShadow: true })),
  ],
  front: magnifier({
    from: project([-0.02, 0.14, -0.06]),
    at: project([near[0], near[1] + 0.017, near[2] + 0.02]),
    radius: 226,
  }),
  words: [
    { text: 'Gewebe aus Kamelhaar', at: [1185, 640], centred: true },
    { text: 'Ledergürtel', at: [620, 940], to: [-0.13, 0.1, 0.21] },
  ],
} satisfies Scene;
