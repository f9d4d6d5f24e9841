import type { Point } from '../../geometry.ts';
import { oneThing, type Part } from '../scene.ts';
import {
  area,
  ball,
  both,
  box,
  cut,
  egg,
  every,
  join,
  limb,
  type Solid,
  smooth,
} from '../solids.ts';

const [halfWidth, halfHeight] = [0.74, 1.12];
const bow = 1.15;

/** The curved sheet of the shield, bulging towards the viewer. */
const sheet =
  (thickness: number): Solid =>
  (x, _y, z) =>
    Math.max(Math.abs(Math.hypot(x, z + bow) - bow) - thickness, -0.6 - z);

const within = (margin: number, round: number): Solid => {
  const plate = box([0, halfHeight, 0], [halfWidth - margin, halfHeight - margin, 9], round);
  return (x, y) => plate(x, y, 0);
};

/** A soldier's tall shield covered with leather, standing on its lower edge. */
export function shield(leather: string): Part[] {
  const inside = within(0, 0.12);
  const seam: Solid = (x, y, z) => {
    const depth = inside(x, y, z);
    const stitch = Math.max(Math.abs(depth + 0.17), every(0.09, x + y) - 0.028);
    return Math.min(Math.abs(depth + 0.1), stitch);
  };
  const frame = box([0, halfHeight, 0], [0.24, 0.24, 0.2], 0.05);
  return oneThing([
    { solid: both(sheet(0.035), inside), colour: leather, marks: seam, hatch: [0, 1, 0] },
    { solid: both(sheet(0.05), cut(inside, within(0.07, 0.08))), colour: '#8a5a3c' },
    { solid: both(sheet(0.055), frame), colour: '#b4b2a8', shiny: true },
    { solid: egg([0, halfHeight, 0.04], [0.17, 0.17, 0.16]), colour: '#b4b2a8', shiny: true },
  ]);
}

/** Drops that run down the shield, and the puddle at its foot. */
export function wetness(colour: string): Part[] {
  const drops: Point[] = [
    [-0.45, 1.75],
    [-0.2, 1.55],
    [0.12, 1.82],
    [0.42, 1.6],
    [-0.5, 1.12],
    [0.46, 1.05],
    [-0.3, 0.62],
    [0.08, 0.5],
    [0.36, 0.42],
    [-0.08, 0.28],
  ];
  const drop = ([x, y]: Point) => {
    const z = Math.sqrt(bow * bow - x * x) - bow + 0.035;
    return join(ball([x, y, z], 0.034), limb([x, y, z], [x, y + 0.085, z], 0.03, 0.004));
  };
  const shore = area(
    smooth<Point>(
      [
        [-0.92, 0.1],
        [-0.5, 0.36],
        [-0.05, 0.34],
        [0.4, 0.46],
        [0.9, 0.2],
        [0.7, -0.3],
        [-0.6, -0.3],
      ],
      5,
      true,
    ),
  );
  return [
    { solid: join(...drops.map(drop)), colour, shiny: true, castsNoShadow: true },
    { solid: (x, y, z) => Math.max(shore(x, z), Math.abs(y) - 0.012), colour, shiny: true },
  ];
}
