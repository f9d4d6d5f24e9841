import { oneThing, type Part, reshaped } from '../scene.ts';
import { egg, larger, melt, moved, rod, type Solid, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';

const pod = '#6f432f';

/** A long, flat, slightly bent pod, lying; its seeds bulge out in a row. */
export function carobPod(at: Vector, long: number, turn: number): Part[] {
  const bend = (x: number) => 0.12 * (1 - 4 * x * x);
  const line = [-0.5, -0.3, -0.1, 0.1, 0.3, 0.5].map((x): Vector => [x, 0, bend(x)]);
  const seeds = Array.from({ length: 9 }, (_, index) => {
    const x = -0.42 + index * 0.105;
    return egg([x, 0.02, bend(x)], [0.036, 0.042, 0.045]);
  });
  const shell = rod(line, 0.064, 0.058);
  const flat: Solid = (x, y, z) => shell(x, y / 0.5, z) * 0.5;
  const seam: Solid = (x, _y, z) => Math.abs(Math.abs(z - bend(x)) - 0.05);
  const stalk = rod(
    [
      [-0.54, 0, 0],
      [-0.62, 0.02, -0.03],
      [-0.68, 0.03, -0.08],
    ],
    0.014,
    0.01,
  );
  const place = (solid: Solid) =>
    moved(spun(larger(moved(solid, [0, 0.035, 0]), long), 'y', turn), at);
  return oneThing(
    reshaped(
      [
        { solid: melt(0.015, flat, ...seeds), colour: pod, marks: seam, crease: 0.6 },
        { solid: stalk, colour: '#8f775c' },
      ],
      place,
    ),
  );
}
