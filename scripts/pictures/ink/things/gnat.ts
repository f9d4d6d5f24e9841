import type { Point } from '../../geometry.ts';
import { oneThing, type Part } from '../scene.ts';
import { area, ball, egg, every, join, limb, melt, rod, type Solid, smooth } from '../solids.ts';

const wing = area(
  smooth<Point>(
    [
      [-0.08, 0.03],
      [0.12, 0.13],
      [0.42, 0.24],
      [0.6, 0.2],
      [0.56, 0.09],
      [0.25, 0.03],
    ],
    5,
    true,
  ),
);

/** A gnat with long legs, its head to the left; its body is one unit long. */
export function gnat(): Part[] {
  const wings: Solid = (x, y, z) =>
    Math.max(wing(x, Math.abs(z)), Math.abs(y - 0.24 - Math.abs(z) * 0.2) - 0.008) * 0.85;
  const legs = [-0.2, -0.08, 0.03].flatMap((x, index) =>
    ([1, -1] as const).map((side) => {
      const ahead = (index - 1) * 0.42;
      return rod(
        [
          [x, 0.17, side * 0.05],
          [x + ahead * 0.5, 0.3, side * 0.28],
          [x + ahead * 0.85, 0.1, side * 0.44],
          [x + ahead * 1.25, 0.01, side * 0.6],
        ],
        0.016,
        0.009,
      );
    }),
  );
  const feelers = ([1, -1] as const).map((side) =>
    rod(
      [
        [-0.36, 0.18, side * 0.03],
        [-0.5, 0.22, side * 0.1],
        [-0.64, 0.17, side * 0.2],
      ],
      0.011,
      0.007,
    ),
  );
  return oneThing([
    {
      solid: join(...legs, ...feelers, limb([-0.38, 0.15, 0], [-0.6, 0.04, 0], 0.013, 0.007)),
      colour: '#4e3d30',
    },
    {
      solid: melt(
        0.04,
        egg([-0.12, 0.2, 0], [0.14, 0.1, 0.09]),
        limb([0.02, 0.18, 0], [0.55, 0.1, 0], 0.058, 0.035),
      ),
      colour: '#7a6650',
      marks: (x) => (x > 0.06 ? every(0.075, x) : 1),
      markWidth: 1.6,
    },
    { solid: ball([-0.33, 0.17, 0], 0.065), colour: '#4e3d30' },
    {
      solid: wings,
      colour: '#ddd8c8',
      marks: (x, _y, z) => every(0.055, Math.abs(z) - x * 0.25),
      castsNoShadow: true,
    },
  ]);
}
