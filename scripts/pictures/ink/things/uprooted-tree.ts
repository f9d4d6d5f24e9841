import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { egg, join, rod, rough } from '../solids.ts';
import type { Vector } from '../vector.ts';

const { abs, max } = Math;

const branch = (places: readonly Vector[], from: number, to = 0.008) => rod(places, from, to);

/** Torn out of the ground, roots in the air, no leaf on it. */
export const uprootedTree: Part[] = oneThing([
  {
    solid: join(
      branch(
        [
          [-0.62, -0.3, 0],
          [-0.1, -0.22, 0],
          [0.4, -0.02, 0],
        ],
        0.1,
        0.06,
      ),
      branch(
        [
          [0.38, -0.03, 0],
          [0.72, 0.16, 0.05],
          [1.05, 0.22, 0.05],
        ],
        0.055,
      ),
      branch(
        [
          [0.3, -0.06, 0],
          [0.5, 0.25, 0],
          [0.55, 0.62, -0.05],
        ],
        0.05,
      ),
      branch(
        [
          [0.1, -0.14, 0],
          [0.2, 0.2, 0.05],
          [0.1, 0.5, 0.05],
        ],
        0.042,
      ),
      branch(
        [
          [0.5, -0.02, 0],
          [0.8, -0.1, 0.1],
          [1.08, -0.3, 0.15],
        ],
        0.04,
      ),
      branch(
        [
          [0.7, 0.15, 0.05],
          [0.85, 0.38, 0],
          [0.82, 0.56, 0],
        ],
        0.03,
      ),
      branch(
        [
          [0.5, 0.28, 0],
          [0.68, 0.46, 0],
          [0.74, 0.72, 0],
        ],
        0.026,
      ),
      branch(
        [
          [0.19, 0.18, 0.05],
          [0.34, 0.34, 0.05],
          [0.33, 0.56, 0.05],
        ],
        0.024,
      ),
      branch(
        [
          [0.85, 0.19, 0.05],
          [1, 0.34, 0.05],
          [1.12, 0.42, 0.05],
        ],
        0.022,
      ),
      branch(
        [
          [0.17, 0.12, 0.05],
          [0.02, 0.3, 0.1],
          [-0.08, 0.36, 0.1],
        ],
        0.022,
      ),
    ),
    colour: '#94745a',
    marks: (x, y, z) => abs(noise(x * 2.2, y * 22 - x * 7, z * 9)) * 0.09 + 0.003,
  },
  {
    solid: join(
      ...Array.from({ length: 15 }, (_, index) => {
        const turn = ((index / 15) * 230 + 65) * (Math.PI / 180);
        const long = 0.4 + 0.14 * noise(index * 3.1, 2);
        const [dx, dy] = [Math.cos(turn), Math.sin(turn)];
        const near = 0.18 * noise(index * 1.9, 6);
        const sway = 0.13 * noise(index * 4.7, 3);
        const at = (reach: number, aside: number): Vector => [
          -0.62 + dx * long * reach - dy * aside,
          max(-0.58, -0.3 + dy * long * reach + dx * aside),
          near * reach * 2,
        ];
        return branch(
          [at(0, 0), at(0.4, sway * 0.6), at(0.75, -sway * 0.4), at(1.05, sway)],
          0.042,
        );
      }),
    ),
    colour: '#7a583c',
  },
  { solid: rough(egg([-0.66, -0.3, 0], [0.12, 0.17, 0.18]), 0.05, 8), colour: '#8a6a48' },
]);
