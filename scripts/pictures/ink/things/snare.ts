import type { Point } from '../../geometry.ts';
import { noise } from '../noise.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import { area, join, larger, limb, moved, rod, type Solid, smooth, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { cord } from './cords.ts';

const { abs, cos, max, PI, sin } = Math;

/** A noose on the ground; its cord leads to a young tree, bent down, that would pull it shut. */
export function snare(radius: number): Part[] {
  const knot: Vector = [radius * 1.02, 0.05, -radius * 0.25];
  const loop = Array.from({ length: 13 }, (_, index): Vector => {
    const turn = -0.25 + (index / 12) * 2 * PI;
    const reach = radius * (1 + 0.05 * sin(index * 2.3));
    return [reach * cos(turn), 0.045, reach * sin(turn)];
  });
  const tip: Vector = [radius * 1.42, 1.35, -radius * 0.55];
  const tree = rod(
    [
      [3.2, 0, -1.3],
      [3.28, 0.9, -1.3],
      [3.15, 1.75, -1.2],
      [2.75, 2.2, -1.05],
      [2.2, 2.0, -0.9],
      tip,
    ],
    0.13,
    0.04,
  );
  const twigs = [
    rod(
      [
        [3.28, 1.1, -1.3],
        [3.5, 1.5, -1.25],
        [3.75, 1.7, -1.2],
      ],
      0.05,
      0.02,
    ),
    rod(
      [
        [3.12, 1.8, -1.2],
        [3.35, 2.2, -1.15],
        [3.4, 2.5, -1.1],
      ],
      0.045,
      0.018,
    ),
    rod(
      [
        [2.7, 2.2, -1.05],
        [2.6, 2.5, -1],
        [2.4, 2.65, -0.95],
      ],
      0.035,
      0.015,
    ),
  ];
  const peg = join(
    limb([knot[0] + 0.18, 0, knot[2] - 0.04], [knot[0] + 0.18, 0.42, knot[2] - 0.04], 0.06, 0.05),
    limb([knot[0] + 0.18, 0.4, knot[2] - 0.04], [knot[0] - 0.06, 0.3, knot[2]], 0.045, 0.035),
  );
  const rope = '#a5793f';
  return [
    ...oneThing([{ solid: join(tree, ...twigs), colour: '#8a6a48' }]),
    { solid: peg, colour: '#b58a5a' },
    ...cord([...loop, knot], 0.05, rope),
    { solid: limb(knot, tip, 0.035), colour: rope },
    {
      solid: join(
        limb([knot[0] - 0.05, 0.06, knot[2]], [knot[0] + 0.08, 0.08, knot[2]], 0.085),
        limb(tip, [tip[0] + 0.12, tip[1] + 0.1, tip[2]], 0.07),
      ),
      colour: rope,
    },
  ];
}

const leafShape = area(
  smooth<Point>(
    [
      [-0.46, 0],
      [-0.3, 0.15],
      [-0.05, 0.23],
      [0.2, 0.16],
      [0.52, 0],
      [0.2, -0.16],
      [-0.05, -0.23],
      [-0.3, -0.15],
    ],
    4,
    true,
  ),
);

/** Leaves that have fallen, each with its stalk and veins. */
export function fallenLeaves(
  places: readonly (readonly [x: number, z: number, turn: number])[],
): Part[] {
  return places.flatMap(([x, z, turn], index): Part[] => {
    const size = 0.95 + 0.14 * noise(index * 2.3, 1);
    const blade: Solid = (px, py, pz) =>
      max(leafShape(px, pz), abs(py - 0.1 - 0.1 * abs(pz)) - 0.012) * 0.85;
    const vein = (along: number, side: 1 | -1) =>
      limb([along, 0.115, 0], [along + 0.13, 0.125, side * 0.12], 0.009, 0.005);
    const veins = join(
      rod(
        [
          [-0.72, 0.04, 0.05],
          [-0.46, 0.11, 0],
          [0.44, 0.115, 0],
        ],
        0.016,
        0.008,
      ),
      ...[-0.28, -0.1, 0.08].flatMap((along) => [vein(along, 1), vein(along, -1)]),
    );
    return reshaped(
      oneThing([
        { solid: blade, colour: ['#a3a05a', '#b98f45', '#96994f'][index % 3] },
        { solid: veins, colour: '#6d5a2e', castsNoShadow: true },
      ]),
      (solid) => moved(spun(larger(solid, size), 'y', turn), [x, 0.01 * (index % 3), z]),
    );
  });
}
