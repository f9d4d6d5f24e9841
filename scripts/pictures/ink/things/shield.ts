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
  rod,
  type Solid,
  smooth,
} from '../solids.ts';
import type { Vector } from '../vector.ts';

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

/** Water that trickles down the shield, and the puddle at its foot. */
export function wetness(colour: string): Part[] {
  /** Where each trickle has got to, and how far up it began. */
  const trickles = [
    [-0.47, 1.5, 0.42],
    [-0.2, 1.72, 0.2],
    [0.08, 1.52, 0.36],
    [0.41, 1.28, 0.6],
    [-0.5, 0.5, 0.34],
    [-0.06, 0.36, 0.3],
    [0.3, 0.62, 0.44],
    [0.5, 0.34, 0.3],
  ].map(([x = 0, y = 0, long = 0]) => {
    const at = (aside: number, up: number): Vector => {
      const place = x + aside;
      return [place, y + up, Math.sqrt(bow * bow - place * place) - bow + 0.034];
    };
    const line = [at(0, 0), at(0.012, long * 0.35), at(-0.008, long * 0.7), at(0.006, long)];
    return join(ball(at(0, 0), 0.025), rod(line, 0.013, 0.003));
  });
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
    { solid: join(...trickles), colour, castsNoShadow: true, crease: -1 },
    { solid: (x, y, z) => Math.max(shore(x, z), Math.abs(y) - 0.012), colour, shiny: true },
  ];
}
