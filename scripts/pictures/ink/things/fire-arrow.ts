import { oneThing, type Part } from '../scene.ts';
import { board, box, egg, every, join, limb, moved, rough, type Solid } from '../solids.ts';
import { flames } from './fire.ts';
import { wood } from './materials.ts';

/** An arrow with burning tow behind its point, lying in the forks of a stand; it points right. */
export function fireArrow(): Part[] {
  const height = 1.15;
  const fork = (x: number): Solid =>
    join(
      limb([x, 0.1, 0], [x, height - 0.17, 0], 0.045),
      limb([x, height - 0.17, 0], [x, height + 0.08, 0.12], 0.035, 0.028),
      limb([x, height - 0.17, 0], [x, height + 0.08, -0.12], 0.035, 0.028),
    );
  const feathers = board(
    [
      [-1.14, 0],
      [-1.22, 0.1],
      [-0.86, 0.1],
      [-0.7, 0],
      [-0.86, -0.1],
      [-1.22, -0.1],
    ],
    0.012,
  );
  return [
    ...oneThing([
      { solid: join(fork(-0.62), fork(0.2)), colour: wood },
      { solid: box([-0.21, 0.05, 0], [0.62, 0.05, 0.24], 0.02), colour: wood },
    ]),
    ...oneThing([
      { solid: limb([-1.2, height, 0], [0.8, height, 0], 0.03), colour: '#c9a878' },
      {
        solid: moved(feathers, [0, height, 0]),
        colour: '#e6dabf',
        marks: (x, y) => every(0.055, x + 0.8 * Math.abs(y - height)),
      },
      { solid: limb([0.78, height, 0], [1.06, height, 0], 0.06, 0.005), colour: '#8f8d86' },
      { solid: rough(egg([0.6, height, 0], [0.2, 0.1, 0.1]), 0.012, 30), colour: '#5d4a3a' },
    ]),
    ...flames(
      [
        [0.66, height + 0.08, 0],
        [0.55, height + 0.08, 0],
        [0.59, height + 0.1, 0],
      ],
      0.62,
    ),
  ];
}
