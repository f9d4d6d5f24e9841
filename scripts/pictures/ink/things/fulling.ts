import { noise } from '../noise.ts';
import { folded } from '../people/cloth.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import {
  box,
  cut,
  drum,
  egg,
  every,
  join,
  limb,
  melt,
  moved,
  type Solid,
  spun,
} from '../solids.ts';
import type { Vector } from '../vector.ts';
import { water, wood } from './materials.ts';

const { atan2, hypot, max, min, sin, PI } = Math;

const white = '#fbf8ef';

/** A low wooden tub, water in it. */
export function tub([x, y, z]: Vector, radius: number, height: number, liquid = water): Part[] {
  const wall = cut(
    drum([x, y + height / 2, z], radius, height / 2, 0.01),
    drum([x, y + height, z], radius - 0.035, height - 0.05),
  );
  const staves: Solid = (px, py, pz) => {
    const hoop = min(...[0.22, 0.78].map((share) => Math.abs(py - y - height * share)));
    return min(every((2 * PI) / 26, atan2(pz - z, px - x)) * hypot(px - x, pz - z), hoop);
  };
  return oneThing([
    { solid: wall, colour: wood, marks: staves, hatch: [0, 1, 0], crease: 0.4 },
    {
      solid: drum([x, y + height * 0.4, z], radius - 0.03, height * 0.32),
      colour: liquid,
      crease: -1,
    },
  ]);
}

/** Wet cloth pushed together, half out of the water. */
export function wetCloth([x, y, z]: Vector, reach: number, height: number, seed: number): Part {
  const heap = folded(egg([x, y, z], [reach, height, reach * 0.85]), {
    depth: 0.02,
    seed,
    along: [0.5, 0.3, 1],
    perMetre: 13,
  });
  return { solid: heap, colour: white, crease: 0.55 };
}

/** White cloth hangs over a pole between two posts, seen a little from its side. */
export function dryingCloth(at: Vector, width: number, height: number, turn: number): Part[] {
  const ends = width / 2 + 0.16;
  const post = (side: number) => limb([side, 0, 0], [side * 0.99, height + 0.07, 0], 0.034, 0.027);
  const flat = box([0, height * 0.64, 0.06], [width / 2, height * 0.38, 0.018], 0.015);
  /** The folds begin at the pole and get deeper on their way down. */
  const hanging: Solid = (x, y, z) => {
    const deep = 0.036 * min(1, max(0, height - y) * 2.2);
    return flat(x, y, z - deep * sin(x * 25 + 1.6 * noise(x * 3, y * 0.8, 4))) * 0.9;
  };
  const cloth = melt(
    0.03,
    cut(hanging, box([0, height * 0.27, 0], [width, 0.05, 0.3])),
    limb([-width / 2 + 0.03, height, 0], [width / 2 - 0.03, height, 0], 0.045),
  );
  return reshaped(
    [
      ...oneThing([
        { solid: join(post(-ends), post(ends)), colour: wood },
        {
          solid: limb([-ends - 0.1, height, 0], [ends + 0.1, height, 0], 0.025),
          colour: '#94745a',
        },
      ]),
      { solid: cloth, colour: white, crease: 0.62 },
    ],
    (solid) => moved(spun(solid, 'y', turn), at),
  );
}
