import type { Point } from '../../geometry.ts';
import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { area, ball, every, melt, smooth } from '../solids.ts';

const { abs, max } = Math;

const breaker = area(
  smooth<Point>(
    [
      [1.9, -1.2],
      [1.9, -0.42],
      [1.25, -0.32],
      [0.85, -0.12],
      [0.5, 0.22],
      [0.12, 0.5],
      [-0.3, 0.52],
      [-0.62, 0.28],
      [-0.7, 0.04],
      [-0.5, 0.14],
      [-0.28, 0.2],
      [-0.08, 0.08],
      [-0.12, -0.2],
      [-0.45, -0.38],
      [-0.85, -0.4],
      [-1.3, -0.42],
      [-1.9, -0.4],
      [-1.9, -1.2],
    ],
    5,
    true,
  ),
);

/** Where the foam lies. */
const crest = smooth<Point>(
  [
    [0.3, 0.4],
    [0.12, 0.52],
    [-0.3, 0.54],
    [-0.62, 0.3],
    [-0.72, 0.04],
    [-0.78, -0.14],
  ],
  6,
);

/** A wave that breaks to the left, foam on its crest. */
export const breakingWave: Part[] = oneThing([
  {
    solid: (x, y, z) =>
      max(breaker(x + z * 0.1, y + 0.05 * z), abs(z) - 0.42, abs(x) - 1.33, -0.74 - y) * 0.9,
    colour: '#7fa3ab',
    marks: (x, y, z) => {
      if (z < 0.41) return 1;
      const depth = -breaker(x, y);
      return every(0.1, depth) + (depth < 0.36 && x > -0.8 && noise(x * 3, y * 3) > -0.1 ? 0 : 1);
    },
    markWidth: 1.5,
  },
  {
    solid: melt(
      0.05,
      ball([-0.47, 0.44, 0.15], 0.13),
      ...Array.from({ length: 120 }, (_, index) => {
        const along = (index % 30) / 29;
        const row = Math.floor(index / 30);
        const place = crest[Math.round(along * 30)] ?? [0, 0];
        const size = 0.075 + 0.03 * noise(index * 3.7, 1);
        return ball(
          [
            place[0] + 0.05 * noise(index * 2.9, 2),
            place[1] + 0.05 * noise(index * 1.7, 3),
            row * 0.13 + 0.06 * noise(index * 4.3, 5) + 0.14,
          ],
          size,
        );
      }),
      ...Array.from({ length: 16 }, (_, index) =>
        ball(
          [
            -0.98 + index * 0.05,
            -0.4 + 0.03 * noise(index * 3, 2),
            0.32 + 0.08 * noise(index * 2, 9),
          ],
          0.065 + 0.02 * noise(index * 5, 4),
        ),
      ),
    ),
    colour: '#f8f5ec',
    castsNoShadow: true,
    crease: 0.5,
  },
]);
