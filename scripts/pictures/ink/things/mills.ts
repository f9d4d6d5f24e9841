import { oneThing, type Part } from '../scene.ts';
import {
  both,
  box,
  cut,
  drum,
  egg,
  every,
  half,
  join,
  limb,
  moved,
  rough,
  type Solid,
  smooth,
  spun,
  thicker,
  turned,
} from '../solids.ts';
import type { Vector } from '../vector.ts';
import { basalt, wheat, wood } from './materials.ts';

const { atan2, floor, min } = Math;

/** Two round stones; the upper one is turned by an upright handle. */
export function handMill(at: Vector, radius = 0.22): Part[] {
  const mouth = turned([
    [0, 0.05],
    [0.035, 0.05],
    [0.04, 0.14],
    [0.1, 0.2],
    [0, 0.2],
  ]);
  const runner = rough(
    cut(drum([0, 0.135, 0], radius * 0.97, 0.05, 0.018), mouth, 0.008),
    0.004,
    28,
  );
  const bed = rough(drum([0, 0.04, 0], radius * 1.04, 0.042, 0.015), 0.005, 24);
  const handle = limb([0, 0.16, radius * 0.68], [0, 0.43, radius * 0.68], 0.017, 0.014);
  return [
    { solid: moved(runner, at), colour: '#bdb2a0', hatch: [0, 1, 0] },
    { solid: moved(bed, at), colour: '#a99d8b', hatch: [0, 1, 0] },
    { solid: moved(handle, at), colour: wood },
  ];
}

/**
 * The large mill: a hollow stone like an hourglass turns on a cone. `turn` is the direction of its
 * beam; `gap` shows the two stones further apart than they lie.
 */
export function greatMill(at: Vector, turn = -24, gap = 0): Part[] {
  const base = turned(
    [
      [0, 0],
      [0.66, 0],
      [0.66, 0.36],
      [0.72, 0.38],
      [0.72, 0.46],
      [0.62, 0.46],
      [0.6, 0.42],
      [0, 0.42],
    ],
    0.005,
  );
  const bed = turned(
    [
      [0, 0.4],
      [0.46, 0.4],
      [0.46, 0.62],
      [0.4, 0.64],
      [0.13, 1.12],
      [0, 1.14],
    ],
    0.005,
  );
  const runner = turned(
    smooth(
      [
        [0.44, 0.68],
        [0.3, 0.95],
        [0.25, 1.1],
        [0.3, 1.25],
        [0.44, 1.5],
        [0.38, 1.5],
        [0.24, 1.27],
        [0.16, 1.16],
        [0.16, 1.05],
        [0.22, 0.95],
        [0.37, 0.68],
      ],
      3,
      true,
    ),
    0.004,
  );
  const sockets = box([0, 1.1, 0], [0.36, 0.09, 0.09], 0.02);
  const beam = join(
    limb([-0.55, 1.1, 0], [1.72, 1.1, 0], 0.05, 0.045),
    limb([1.62, 1.12, 0], [1.66, 0.92, 0.02], 0.03),
  );
  const raised = (solid: Solid) => moved(solid, [at[0], at[1] + gap, at[2]]);
  const masonry: Solid = (x, y, z) => {
    const [dx, dy, dz] = [x - at[0], y - at[1], z - at[2]];
    return min(every(0.12, dy), every(0.3, atan2(dz, dx) * 0.66 + floor(dy / 0.12) * 0.15));
  };
  return [
    { solid: moved(base, at), colour: '#b9a98f', hatch: [0, 1, 0], marks: masonry },
    { solid: moved(rough(bed, 0.006, 14), at), colour: '#8f867b', hatch: [0, 1, 0] },
    ...oneThing([
      {
        solid: raised(join(rough(runner, 0.006, 14), spun(sockets, 'y', turn))),
        colour: basalt,
        hatch: [0, 1, 0],
      },
    ]),
    { solid: raised(spun(beam, 'y', turn)), colour: wood },
  ];
}

/** A hand mill cut down the middle: grain falls through the runner, flour comes out at the rim. */
export function handMillCutOpen(): Part[] {
  const socket = limb([0.165, 0.13, 0], [0.165, 0.3, 0], 0.0185);
  const runner = cut(
    turned([
      [0.026, 0.112],
      [0.22, 0.084],
      [0.215, 0.168],
      [0.2, 0.178],
      [0.1, 0.182],
      [0.03, 0.13],
    ]),
    socket,
  );
  const bed = turned([
    [0, 0],
    [0.232, 0],
    [0.228, 0.066],
    [0, 0.1],
  ]);
  const behind = half([0, 0, 1], 0);
  const cutFace = half([0, 0, -1], 0.004);
  const stone = (solid: Solid, colour: string, face: string): Part[] =>
    oneThing([
      {
        solid: both(both(rough(solid, 0.003, 30), behind), half([0, 0, 1], -0.004)),
        colour,
        hatch: [0, 1, 0],
      },
      { solid: both(both(solid, behind), cutFace), colour: face, seamless: true },
    ]);
  const heap = rough(egg([0, 0.168, 0], [0.086, 0.05, 0.086]), 0.004, 70);
  const funnel = turned([
    [0, 0.1],
    [0.024, 0.1],
    [0.024, 0.132],
    [0.092, 0.18],
    [0.09, 0.24],
    [0, 0.24],
  ]);
  // Grains get smaller on their way out.
  const grains = [-1, 1].flatMap((side) =>
    Array.from({ length: 9 }, (_, index) => {
      const reach = 0.03 + index * 0.021;
      const size = 0.0062 - index * 0.0004;
      return egg([side * reach, 0.105 - reach * 0.135, 0], [size * 1.4, size, size]);
    }),
  );
  /** It falls out all round the lower stone and slides down in a soft slope. */
  const flour = cut(
    both(
      turned(
        smooth(
          [
            [0.2, -0.01],
            [0.37, -0.01],
            [0.362, 0.003],
            [0.32, 0.016],
            [0.28, 0.044],
            [0.25, 0.066],
            [0.225, 0.074],
          ],
          3,
          true,
        ),
      ),
      half([0, 0, 1], -0.002),
    ),
    thicker(join(bed, runner), 0.002),
  );
  return [
    ...stone(runner, '#bdb2a0', '#d8cfbf'),
    ...stone(bed, '#a99d8b', '#c6bba9'),
    {
      solid: both(limb([0.165, 0.13, 0], [0.165, 0.36, 0], 0.0155, 0.013), half([0, 0, 1], 0.003)),
      colour: wood,
    },
    { solid: both(both(heap, funnel), behind), colour: wheat, crease: 0.3 },
    { solid: join(...grains), colour: wheat, crease: 0.3 },
    { solid: flour, colour: '#f3e6c8', crease: 0.2, glows: true },
  ];
}
