import type { Point } from '../../geometry.ts';
import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import {
  area,
  ball,
  egg,
  every,
  join,
  limb,
  melt,
  nothing,
  rod,
  rough,
  type Solid,
  smooth,
} from '../solids.ts';

const { abs, hypot, max, min, sin } = Math;

const foreWing = area(
  smooth<Point>(
    [
      [-0.2, 0.04],
      [-0.14, 0.22],
      [0.06, 0.6],
      [0.22, 0.72],
      [0.34, 0.62],
      [0.24, 0.3],
      [0.06, 0.04],
    ],
    5,
    true,
  ),
);
const hindWing = area(
  smooth<Point>(
    [
      [-0.02, 0.04],
      [0.16, 0.36],
      [0.38, 0.5],
      [0.54, 0.4],
      [0.5, 0.16],
      [0.2, 0.03],
    ],
    5,
    true,
  ),
);

/** Both wings of a pair, rising a little to the sides. */
const pair =
  (shape: (x: number, y: number) => number, level: number): Solid =>
  (x, y, z) =>
    max(shape(x, abs(z)), abs(y - level - abs(z) * 0.12) - 0.013) * 0.85;

/** Veins run out from the body, short hairs stand along the outer edge. */
const veins =
  (shape: (x: number, y: number) => number): Solid =>
  (x, _y, z) => {
    const around = Math.atan2(abs(z), x + 0.3);
    const reach = hypot(x + 0.3, z);
    const edge = shape(x, abs(z));
    const vein = every(0.16, around) * reach + (edge < -0.05 && reach > 0.3 ? 0 : 1);
    const hair = every(0.05, around) * reach + (edge > -0.045 && reach > 0.5 ? 0 : 1);
    return min(vein + (noise(x * 7, z * 7) > -0.3 ? 0 : 1), hair);
  };

/** A clothes moth with open wings, its head to the left; one unit from head to wing tip. */
export function clothesMoth(): Part[] {
  const feeler = (side: 1 | -1) =>
    rod(
      [
        [-0.43, 0.12, side * 0.03],
        [-0.56, 0.16, side * 0.12],
        [-0.66, 0.13, side * 0.26],
        [-0.7, 0.08, side * 0.42],
      ],
      0.013,
      0.008,
    );
  const legs = [-0.32, -0.24].flatMap((x, index) =>
    ([1, -1] as const).map((side) =>
      rod(
        [
          [x, 0.08, side * 0.06],
          [x - 0.06, 0.1, side * (0.17 + index * 0.05)],
          [x - 0.13, 0.012, side * (0.26 + index * 0.09)],
        ],
        0.014,
        0.009,
      ),
    ),
  );
  return oneThing([
    { solid: join(...legs, feeler(1), feeler(-1)), colour: '#7a583c' },
    {
      solid: pair(hindWing, 0.08),
      colour: '#e5d3ac',
      marks: veins(hindWing),
      crease: 0.5,
    },
    {
      solid: pair(foreWing, 0.125),
      colour: '#d6ad62',
      marks: veins(foreWing),
      crease: 0.5,
    },
    {
      solid: rough(
        melt(
          0.05,
          egg([-0.2, 0.14, 0], [0.16, 0.085, 0.09]),
          egg([0.13, 0.12, 0], [0.27, 0.065, 0.068]),
        ),
        0.007,
        30,
      ),
      colour: '#b58a5a',
      marks: (x) => (x > 0 ? every(0.07, x) : 1),
      crease: 0.4,
    },
    { solid: rough(ball([-0.39, 0.13, 0], 0.075), 0.01, 34), colour: '#b4694a', crease: 0.4 },
    {
      solid: join(ball([-0.43, 0.15, 0.055], 0.022), ball([-0.43, 0.15, -0.055], 0.022)),
      colour: '#3d3022',
    },
  ]);
}

/** A caterpillar without hair, with rings and a brown head to the left; one unit long. */
export function mothLarva(): Part[] {
  const bend = (x: number) => 0.07 * sin(x * 5);
  const joints = Array.from({ length: 11 }, (_, index) => {
    const x = -0.36 + index * 0.083;
    const size = 0.09 - 0.0009 * (index - 4) ** 2;
    return egg([x, size * 0.95, bend(x)], [0.062, size, size]);
  });
  const feet = [-0.36, -0.28, -0.2].map((x) =>
    limb([x, 0.05, bend(x) + 0.05], [x - 0.03, 0.01, bend(x) + 0.13], 0.016, 0.009),
  );
  return oneThing([
    {
      solid: melt(0.025, nothing, ...joints),
      colour: '#f1e4c3',
      marks: (x) => every(0.083, x + 0.32),
      crease: 0.3,
    },
    { solid: join(...feet), colour: '#b58a5a' },
    { solid: egg([-0.45, 0.08, bend(-0.45)], [0.065, 0.068, 0.072]), colour: '#94572f' },
  ]);
}
