import { oneThing, type Part, reshaped } from '../scene.ts';
import {
  ball,
  egg,
  every,
  join,
  larger,
  limb,
  melt,
  moved,
  rod,
  type Solid,
  spun,
} from '../solids.ts';
import type { Vector } from '../vector.ts';

const [body, wings, legs] = ['#b9a05a', '#a3844c', '#c2a862'];

const mirrored =
  (solid: Solid): Solid =>
  (x, y, z) =>
    solid(x, y, Math.abs(z));

/** The leg that jumps: a strong thigh up to the knee, a thin shin back to the ground. */
const hindLeg = join(
  rod(
    [
      [0.12, 0.2, 0.1],
      [0.32, 0.38, 0.17],
      [0.56, 0.52, 0.18],
    ],
    0.068,
    0.022,
  ),
  rod(
    [
      [0.56, 0.52, 0.18],
      [0.66, 0.28, 0.2],
      [0.74, 0.03, 0.22],
    ],
    0.02,
    0.014,
  ),
  limb([0.74, 0.02, 0.22], [0.86, 0.012, 0.24], 0.014, 0.01),
);
const frontLegs = join(
  rod(
    [
      [-0.1, 0.17, 0.08],
      [-0.2, 0.2, 0.19],
      [-0.24, 0.01, 0.22],
    ],
    0.02,
    0.011,
  ),
  rod(
    [
      [0.03, 0.16, 0.08],
      [0.1, 0.21, 0.2],
      [0.06, 0.01, 0.25],
    ],
    0.02,
    0.011,
  ),
);
const rings: Solid = (x, y) => (y < 0.2 && x > 0.1 ? every(0.075, x) : 9);
const veins: Solid = (x, y) => every(0.038, y + x * 0.05);

/** A locust a metre long that looks to the left; `turn` it and make it as large as needed. */
export function locust(at: Vector, { size = 1, turn = 0 } = {}): Part[] {
  const place = (solid: Solid) => moved(spun(larger(solid, size), 'y', turn), at);
  const trunk = melt(
    0.05,
    limb([0.1, 0.19, 0], [0.9, 0.13, 0], 0.1, 0.035),
    egg([0, 0.22, 0], [0.16, 0.12, 0.105]),
  );
  const head = melt(
    0.03,
    egg([-0.2, 0.24, 0], [0.085, 0.115, 0.085]),
    egg([-0.23, 0.15, 0], [0.05, 0.06, 0.055]),
  );
  const collar = egg([-0.04, 0.255, 0], [0.15, 0.115, 0.115]);
  const wing = egg([0.5, 0.235, 0.05], [0.56, 0.075, 0.045]);
  const feelers = rod(
    [
      [-0.25, 0.33, 0.035],
      [-0.38, 0.47, 0.07],
      [-0.55, 0.52, 0.1],
    ],
    0.011,
    0.006,
  );
  return oneThing(
    reshaped(
      [
        { solid: trunk, colour: body, marks: rings },
        { solid: head, colour: body },
        { solid: collar, colour: wings, crease: 0.5 },
        { solid: mirrored(wing), colour: wings, marks: veins, markWidth: 0.8 },
        { solid: mirrored(hindLeg), colour: legs },
        { solid: mirrored(frontLegs), colour: legs },
        { solid: mirrored(feelers), colour: wings },
        { solid: mirrored(ball([-0.235, 0.285, 0.066], 0.032)), colour: '#4a3238' },
      ],
      place,
    ),
  );
}
