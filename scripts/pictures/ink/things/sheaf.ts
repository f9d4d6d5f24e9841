import { noise } from '../noise.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import { drum, every, join, larger, limb, moved, type Solid, spun, turned } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { rope, wheat } from './materials.ts';

const { atan2, cos, hypot, PI, sin } = Math;

/** A tied bundle of cut corn, about a metre high; `tip` lays it over to the left, in degrees. */
export function sheaf(at: Vector, { size = 1, tip = 0, face = 0 } = {}): Part[] {
  const straw = turned(
    [
      [0, 0],
      [0.17, 0],
      [0.1, 0.42],
      [0.19, 0.8],
      [0, 0.86],
    ],
    0.01,
  );
  const stalks: Solid = (x, _y, z) => every((2 * PI) / 34, atan2(z, x)) * hypot(x, z);
  const ears = Array.from({ length: 22 }, (_, index) => {
    const around = index * 2.4;
    const out = 0.05 + 0.15 * Math.sqrt((index + 0.5) / 22);
    const high = 0.84 + 0.05 * noise(index * 3.3, 1.7) - out * 0.3;
    const [dx, dz] = [cos(around), sin(around)];
    const at = (share: number): Vector => [
      dx * out * (1 + 0.5 * share),
      high + 0.19 * share,
      dz * out * (1 + 0.5 * share),
    ];
    return join(limb(at(0), at(0.4), 0.014, 0.027), limb(at(0.4), at(1), 0.027, 0.007));
  });
  const place = (solid: Solid) => moved(spun(spun(larger(solid, size), 'z', tip), 'y', face), at);
  return oneThing(
    reshaped(
      [
        { solid: straw, colour: '#d9b364', marks: stalks, markWidth: 1.2 },
        { solid: join(...ears), colour: wheat },
        { solid: drum([0, 0.42, 0], 0.122, 0.026, 0.01), colour: rope },
      ],
      place,
    ),
  );
}
