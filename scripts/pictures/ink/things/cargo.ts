import { noise } from '../noise.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import {
  both,
  box,
  drum,
  egg,
  every,
  half,
  join,
  limb,
  melt,
  moved,
  ring,
  rod,
  rough,
  type Solid,
  spun,
  turned,
} from '../solids.ts';
import type { Vector } from '../vector.ts';
import { rope, wheat, wood } from './materials.ts';

const linen = '#dcc596';

/** Cloth bulges between its creases, which run towards the tied neck. */
const sackBody: Solid = (() => {
  const body = melt(
    0.12,
    egg([0, 0.33, 0], [0.3, 0.34, 0.25]),
    egg([0, 0.16, 0], [0.33, 0.17, 0.28]),
  );
  return both(
    (x, y, z) => {
      const creases = noise(Math.atan2(z, x) * 3.4, y * 1.6, 5);
      return body(x, y, z) + 0.016 * Math.abs(creases);
    },
    half([0, -1, 0], 0),
  );
})();

/** A full sack of grain, tied at the top; 70 centimetres high. */
export function sack(at: Vector, turn = 0, lean = 0): Part[] {
  const neck = melt(0.06, sackBody, limb([0, 0.62, 0], [0, 0.7, 0], 0.07, 0.055));
  const frill = rough(
    turned([
      [0, 0.7],
      [0.05, 0.71],
      [0.13, 0.85],
      [0.115, 0.865],
      [0.03, 0.77],
      [0, 0.77],
    ]),
    0.016,
    15,
  );
  const place = (solid: Solid) => moved(spun(spun(solid, 'z', lean), 'y', turn), at);
  return oneThing(
    reshaped(
      [
        { solid: join(neck, frill), colour: linen, crease: 0.6 },
        { solid: ring([0, 0.715, 0], 0.062, 0.018), colour: rope },
      ],
      place,
    ),
  );
}

/** An open sack: the rim is rolled down, grain shows. */
export function openSack(at: Vector): Part[] {
  const body = both(sackBody, (_x, y) => y - 0.46);
  const rim = rough(ring([0, 0.46, 0], 0.26, 0.045), 0.012, 12);
  const grain = rough(egg([0, 0.44, 0], [0.25, 0.13, 0.22]), 0.008, 48);
  const place = (solid: Solid) => moved(solid, at);
  return oneThing(
    reshaped(
      [
        { solid: join(body, rim), colour: linen, crease: 0.6 },
        { solid: grain, colour: wheat, crease: 0.3 },
      ],
      place,
    ),
  );
}

/** A rope laid in rings on the ground. */
export function ropeCoil(at: Vector, radius = 0.34): Part[] {
  const rings = [0, 1, 2, 3].flatMap((layer) => [
    ring([0.012 * layer, 0.05 + layer * 0.085, 0.01 * layer], radius - (layer % 2) * 0.02, 0.05),
    ring([0, 0.05 + layer * 0.085, 0], radius - 0.095, 0.05),
  ]);
  const end = limb([radius * 0.9, 0.05, 0.15], [radius * 1.9, 0.05, 0.42], 0.05);
  const strands: Solid = (x, _y, z) =>
    every(
      0.075,
      Math.atan2(z - at[2], x - at[0]) * radius + Math.hypot(x - at[0], z - at[2]) * 0.8,
    );
  return [
    {
      solid: moved(join(...rings, end), at),
      colour: '#c2a56f',
      crease: 0.5,
      marks: strands,
    },
  ];
}

/** A wooden block: a rope runs over the wheel between its two cheeks. */
export function pulley(at: Vector, turn = 0): Part[] {
  const cheek = (side: 1 | -1) => egg([0, 0.24, side * 0.085], [0.17, 0.24, 0.035]);
  const bridge = join(
    box([0, 0.42, 0], [0.06, 0.035, 0.08], 0.01),
    box([0, 0.06, 0], [0.06, 0.03, 0.08], 0.01),
  );
  const wheel = moved(spun(drum([0, 0, 0], 0.135, 0.035, 0.01), 'x', 90), [0, 0.24, 0]);
  const axle = limb([0, 0.24, -0.14], [0, 0.24, 0.14], 0.024);
  const eye = moved(spun(ring([0, 0, 0], 0.055, 0.02), 'x', 90), [0, 0.51, 0]);
  const line = rod(
    [
      [-0.62, 0.03, 0],
      [-0.3, 0.05, 0],
      [-0.16, 0.24, 0],
      [0, 0.39, 0],
      [0.16, 0.24, 0],
      [0.3, 0.05, 0],
      [0.5, 0.03, 0],
    ],
    0.026,
  );
  const place = (solid: Solid) => moved(spun(solid, 'y', turn), at);
  return oneThing(
    reshaped(
      [
        { solid: join(cheek(1), cheek(-1), bridge), colour: wood, crease: 0.6 },
        { solid: wheel, colour: '#8b6a44' },
        { solid: join(axle, eye), colour: '#6f5a45' },
        { solid: line, colour: '#c2a56f' },
      ],
      place,
    ),
  );
}
