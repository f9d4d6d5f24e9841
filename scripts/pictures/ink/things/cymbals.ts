import type { Point } from '../../geometry.ts';
import { oneThing, type Part } from '../scene.ts';
import { ball, join, moved, rod, type Solid, smooth, spun, turned } from '../solids.ts';
import type { Vector } from '../vector.ts';

const top: Point[] = smooth(
  [
    [0.012, 0.05],
    [0.03, 0.044],
    [0.042, 0.031],
    [0.05, 0.021],
    [0.07, 0.0165],
    [0.096, 0.01],
    [0.12, 0],
  ],
  5,
);

/** A thin disc with a hollow boss in its middle, lying with the boss up; 24 cm across. */
const plate = turned(
  [[0, 0.051], ...top, ...top.map(([x, y]): Point => [x, y - 0.004]).reverse(), [0, 0.046]],
  0.0008,
);

/** Circles turned into the bronze. */
const circles: Solid = (x, _y, z) => {
  const reach = Math.hypot(x, z);
  return Math.min(Math.abs(reach - 0.054), Math.abs(reach - 0.107), Math.abs(reach - 0.111));
};

/** A loop of leather for the hand, knotted in the boss and fallen to one side. */
const loop = join(
  ball([0, 0.053, 0], 0.0085),
  rod(
    [
      [0, 0.055, 0.002],
      [0.024, 0.071, 0.012],
      [0.06, 0.056, 0.03],
      [0.094, 0.022, 0.032],
      [0.112, 0.0125, 0],
      [0.094, 0.022, -0.032],
      [0.06, 0.056, -0.03],
      [0.024, 0.071, -0.012],
      [0, 0.055, -0.002],
    ],
    0.0052,
  ),
);

/** One cymbal of bronze, tipped towards the viewer; its loop falls in the given direction. */
export function cymbal(at: Vector, tip: Vector, loopTurn: number): Part[] {
  const placed = (solid: Solid) => moved(spun(spun(solid, 'x', tip[0]), 'z', tip[2]), at);
  return oneThing([
    {
      solid: placed(plate),
      colour: '#c79a48',
      shiny: true,
      crease: 0.5,
      marks: placed(circles),
      markWidth: 1.2,
    },
    { solid: placed(spun(loop, 'y', loopTurn)), colour: '#8a4a32', crease: -1 },
  ]);
}
