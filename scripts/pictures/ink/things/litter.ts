import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { every, join, limb, rod, type Solid } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { coiledRope } from './well.ts';

const { abs, max, min } = Math;
const [long, wide] = [0.95, 0.36];

/** A woven mat between two poles, a rope tied to each of its four corners. */
export function litterWithRopes(): Part[] {
  const height = 0.075;
  const hang = (x: number, z: number) =>
    height - 0.035 * (1 - min(1, (z / wide) ** 2)) + 0.008 * noise(x * 3, z * 4);
  const mat: Solid = (x, y, z) =>
    max(abs(y - hang(x, z)) - 0.012, abs(x) - long, abs(z) - wide - 0.01) * 0.8;
  /** Rushes side by side, bound by three cords. */
  const weave: Solid = (x, _y, z) => min(every(0.055, x), max(every(0.25, z), 0.002));
  const poles = [-1, 1].map((side) =>
    limb([-long - 0.2, height, side * wide], [long + 0.2, height, side * wide], 0.028, 0.026),
  );
  const corners = [-1, 1].flatMap((end) => [-1, 1].map((side) => [end, side] as const));
  const wound = corners.flatMap(([end, side]) =>
    [0.05, 0.085, 0.12].map((along): Solid => {
      const x = end * (long + along);
      return (px, y, z) =>
        Math.hypot(Math.hypot(y - height, z - side * wide) - 0.034, px - x) - 0.016;
    }),
  );
  const ropes = corners.map(([end, side]) => {
    const [x, z] = [end * (long + 0.09), side * wide];
    const coil: Vector = [end * (long + 0.34), 0, side * (wide + 0.3)];
    return coiledRope(
      [
        [x, height + 0.035, z],
        [x + end * 0.06, height + 0.03, z + side * 0.05],
        [x + end * 0.13, 0.03, z + side * 0.1],
        [coil[0] - end * 0.02, 0.018, coil[2] - side * 0.13],
      ],
      coil,
    );
  });
  return [
    ...oneThing([
      { solid: mat, colour: '#d6bd8d', marks: weave, markWidth: 1.3, hatch: [1, 0, 0] },
      { solid: join(...poles), colour: '#94745a' },
      { solid: join(...wound), colour: '#b3935f', crease: 0 },
    ]),
    ...ropes,
    {
      solid: rod(
        [
          [-0.78, 0.1, -0.25],
          [-0.8, 0.11, 0],
          [-0.78, 0.1, 0.25],
        ],
        0.075,
      ),
      colour: '#b4694a',
    },
  ];
}
