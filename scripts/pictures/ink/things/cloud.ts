import type { Part } from '../scene.ts';
import { ball, both, egg, melt } from '../solids.ts';

/** Heavy above, flat below, and nothing falls out of it. */
export const cloud: Part = {
  solid: both(
    melt(
      0.05,
      egg([0, 0.1, 0.05], [0.85, 0.24, 0.3]),
      ball([-0.84, 0.1, 0], 0.19),
      ball([-0.56, 0.24, 0.05], 0.26),
      ball([-0.2, 0.42, 0], 0.33),
      ball([0.2, 0.5, -0.08], 0.3),
      ball([0.5, 0.32, 0], 0.29),
      ball([0.84, 0.12, 0], 0.21),
      ball([0.12, 0.18, 0.22], 0.25),
      ball([-0.36, 0.1, 0.25], 0.2),
    ),
    (_x, y) => -0.06 - y,
    0.1,
  ),
  colour: '#eceeea',
  hatch: [0, 1, 0.2],
  crease: 0.6,
};
