import { oneThing, type Part } from '../scene.ts';
import { cut, egg, join, limb, moved, rough, type Solid } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { thrown } from './clay-pots.ts';

/** One unit is a hand's breadth. */
const vessel = cut(
  thrown(
    [
      [0.3, 0],
      [0.48, 0.12],
      [0.62, 0.45],
      [0.72, 0.95],
    ],
    0.085,
  ),
  limb([0.3, 1.06, 0.3], [0.9, 1.04, 0.9], 0.17),
  0.06,
);

/** A small clay pot with molten gold; what is not gold swims on it as a dark crust. */
export function crucible(at: Vector): Part[] {
  const surface = 0.7;
  const room: Solid = (x, y, z) =>
    Math.max(Math.hypot(x, z) - 0.6, Math.abs(y - surface + 0.04) - 0.04);
  const crust = [
    [-0.24, -0.16, 0.2],
    [-0.02, -0.26, 0.16],
    [0.16, -0.16, 0.17],
    [-0.34, 0.04, 0.13],
    [0.02, 0.02, 0.08],
  ].map(([x = 0, z = 0, size = 0]) => egg([x, surface, z], [size * 1.2, 0.045, size]));
  return oneThing([
    { solid: moved(vessel, at), colour: '#b98f6c', hatch: [0, 1, 0], crease: 0.4 },
    { solid: moved(room, at), colour: '#f6c544', glows: true, crease: -1 },
    { solid: moved(rough(join(...crust), 0.02, 6), at), colour: '#6a5547', crease: 0.3 },
  ]);
}
