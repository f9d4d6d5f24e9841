import type { Point } from '../../geometry.ts';
import { noise } from '../noise.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import { area, both, limb, moved, type Solid, smooth, spun, thicker } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { wood } from './materials.ts';

const { abs, max, min } = Math;

/** The owner's sign: a triangle with a bar through it. */
const triangle = area([
  [0, 0.36],
  [-0.34, -0.24],
  [0.34, -0.24],
]);
const sign = (x: number, y: number) =>
  min(abs(triangle(x, y)), max(abs(x), abs(y - 0.06) - 0.3)) - 0.045;

/** An iron with the sign at its end, glowing; from the sign it runs to the left and up. */
export function brandingIron(at: Vector, end: Vector): Part[] {
  const head: Solid = (x, y, z) => max(sign(x, -z), abs(y) - 0.022);
  const [dx, dy, dz] = [end[0] - at[0], end[1] - at[1], end[2] - at[2]];
  const along = (share: number): Vector => [
    at[0] + dx * share,
    at[1] + dy * share,
    at[2] + dz * share,
  ];
  const turn = (Math.atan2(dx, dz) * 180) / Math.PI;
  return oneThing([
    { solid: moved(spun(head, 'y', turn), at), colour: '#f2a13c', glows: true, crease: 0.5 },
    { solid: limb(along(0.1), along(0.3), 0.05), colour: '#c9552b', glows: true },
    { solid: limb(along(0.3), along(0.72), 0.05), colour: '#6d6a66' },
    { solid: limb(along(0.7), end, 0.1, 0.115), colour: wood },
    { solid: limb(along(0.69), along(0.71), 0.118), colour: '#6d6a66' },
  ]);
}

const hide = area(
  smooth<Point>(
    [
      [-0.85, -0.62],
      [-0.3, -0.7],
      [0.3, -0.6],
      [0.86, -0.72],
      [0.8, -0.1],
      [0.92, 0.5],
      [0.35, 0.62],
      [-0.2, 0.58],
      [-0.88, 0.7],
      [-0.8, 0.1],
    ],
    5,
    true,
  ),
);

/** A piece of leather into which the sign has been burnt. */
export function brandedLeather(at: Vector, turn: number): Part[] {
  const level = (x: number, z: number) => 0.06 + 0.035 * noise(x * 1.4, z * 1.4, 3);
  const skin: Solid = (x, y, z) => max(hide(x, z), abs(y - level(x, z)) - 0.035) * 0.85;
  const mark =
    (wider: number): Solid =>
    (x, _y, z) =>
      sign(x, -z) - wider;
  const burnt = (wider: number, height: number): Solid => both(thicker(skin, height), mark(wider));
  const stitches: Solid = (x, _y, z) => abs(hide(x, z) + 0.07);
  const grain: Solid = (x, y, z) => max(stitches(x, y, z), noise(x * 16, z * 16) > 0 ? 0 : 1);
  return reshaped(
    oneThing([
      { solid: skin, colour: '#b98052', marks: grain, crease: 0.4 },
      { solid: burnt(0.035, 0.003), colour: '#8a5230', crease: -1, seamless: true },
      { solid: burnt(0, 0.006), colour: '#3f2a20', crease: -1, seamless: true },
    ]),
    (solid) => moved(spun(solid, 'y', turn), at),
  );
}
