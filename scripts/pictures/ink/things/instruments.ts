/*
 * Both instruments are assembled from simple solids in a plain position of their own, and a small
 * local function then turns each solid and moves it to its place. Every part has to pass through
 * that function, or it would stay behind at the origin. The lyre is drawn upright with its front
 * to +z, the pipes lie along x with the reeds at 0.
 */
import type { Point } from '../../geometry.ts';
import { oneThing, type Part } from '../scene.ts';
import {
  ball,
  board,
  both,
  box,
  join,
  limb,
  moved,
  rod,
  type Solid,
  smooth,
  spun,
} from '../solids.ts';
import type { Vector } from '../vector.ts';

/**
 * Seen from the front, y going up from the foot; the last argument closes the curve.
 */
const soundBox: Point[] = smooth(
  [
    [-0.15, 0.02],
    [-0.168, 0.14],
    [-0.15, 0.235],
    [-0.06, 0.215],
    [0.06, 0.215],
    [0.15, 0.235],
    [0.168, 0.14],
    [0.15, 0.02],
    [0, 0],
  ],
  6,
  true,
);

/**
 * `side` mirrors the arm in x. Its lower end lies inside the box, so that no gap shows at the
 * joint.
 */
const arm = (side: 1 | -1): Solid =>
  rod(
    [
      [0.13 * side, 0.2, 0],
      [0.168 * side, 0.31, 0],
      [0.165 * side, 0.41, 0],
      [0.125 * side, 0.5, 0],
      [0.128 * side, 0.59, 0],
    ],
    0.022,
    0.014,
  );

/**
 * Steps from -3 to 3, shared by strings, pegs and knots, so that these stay in line.
 */
const strings = Array.from({ length: 7 }, (_, index) => index - 3);

/** A lyre lying on its back, its foot towards the viewer: box, two arms, yoke and seven strings. */
export function lyre(at: Vector, turn: number): Part[] {
  // The tilt comes first: it turns the front upwards and the length away from the viewer. Only
  // then can `turn` swing the lyre flat on the ground.
  const lying = (solid: Solid) => moved(spun(spun(solid, 'x', -90), 'y', turn), at);
  // The strings spread towards the yoke: the outermost goes from 0.042 to 0.078 off the middle.
  const cords = strings.map((step) =>
    limb([0.014 * step, 0.055, 0.033], [0.026 * step, 0.54, 0.03], 0.0021),
  );
  const pegs = strings.map((step) => ball([0.014 * step, 0.052, 0.036], 0.006));
  const knots = strings.map((step) => ball([0.026 * step, 0.54, 0.016], 0.0115));
  return oneThing([
    { solid: lying(board(soundBox, 0.026)), colour: '#c4925a', crease: 0.3 },
    { solid: lying(join(arm(1), arm(-1))), colour: '#a06a3e', crease: 0.2 },
    {
      solid: lying(limb([-0.17, 0.54, 0.01], [0.17, 0.54, 0.01], 0.012)),
      colour: '#8a5a36',
      crease: 0,
    },
    { solid: lying(join(...knots)), colour: '#b5523b', crease: 0 },
    {
      solid: lying(
        join(
          limb([-0.075, 0.115, 0.028], [0.075, 0.115, 0.028], 0.0065),
          box([0, 0.048, 0.028], [0.062, 0.015, 0.008], 0.004),
        ),
      ),
      colour: '#7b4f30',
      crease: 0,
    },
    { solid: lying(join(...pegs)), colour: '#b5523b', crease: 0 },
    { solid: lying(join(...cords)), colour: '#4a3626', crease: -1, castsNoShadow: true },
  ]);
}

/** Two pipes, each with its own reed; their mouthpieces lie together. */
export function doublePipe(at: Vector, turn: number): Part[] {
  const pipe = (side: 1 | -1): Part[] => {
    // Each pipe is set 0.014 to its side and turned 4 degrees outwards, so the two stand 8 degrees
    // apart and are closest at the reeds.
    const placed = (solid: Solid) =>
      moved(spun(moved(solid, [0, 0, 0.014 * side]), 'y', turn - 4 * side), at);
    // Nothing is drilled: the holes are small dark balls that, once raised by 0.0085, stand 0.0017
    // out of the top of the pipe.
    const holes = [0.2, 0.26, 0.32, 0.38, 0.44].map((along) => ball([along, 0.0155, 0], 0.0062));
    // The limb is longer than the pipe, so that cutting at 0.54 takes off its round end and leaves
    // it flat.
    return [
      {
        solid: placed(both(limb([0.09, 0.015, 0], [0.56, 0.015, 0], 0.0135), (x) => x - 0.54)),
        colour: '#d3ab72',
      },
      {
        solid: placed(join(ball([0.07, 0.016, 0], 0.018), ball([0.1, 0.016, 0], 0.0165))),
        colour: '#9a6238',
      },
      { solid: placed(limb([0, 0.016, 0], [0.06, 0.016, 0], 0.0075, 0.006)), colour: '#e6cf92' },
      {
        solid: placed(moved(join(...holes), [0, 0.0085, 0])),
        colour: '#4a3428',
        seamless: true,
        crease: -1,
      },
    ];
  };
  return oneThing([...pipe(1), ...pipe(-1)]);
}
