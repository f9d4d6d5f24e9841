import { oneThing, type Part, reshaped } from '../scene.ts';
import { both, cut, every, half, larger, limb, moved, rod, type Solid, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { rope } from './materials.ts';

const { atan2, hypot, PI } = Math;

/** A woven basket over the mouth of an ox that stands at the same place with the same `face`. */
export function muzzleBasket(at: Vector, face: number): Part[] {
  /** Middle of the muzzle and the way the face points, seen from the side. */
  const [ahead, high] = [0.95, 0.8];
  const [u, v] = [0.654, -0.757];
  const along = (way: number, side = 0, out = 0): Vector => [
    ahead + u * way - v * out,
    high + v * way + u * out,
    side,
  ];
  const depth = ahead * u + high * v;
  const below = half([-u, -v, 0], -(depth - 0.045));
  const bowl = (wider: number) => limb(along(-0.04), along(0.085), 0.126 + wider, 0.108 + wider);
  const weave: Solid = (x, y, z) => {
    const way = (x - ahead) * u + (y - high) * v;
    const out = (y - high) * u - (x - ahead) * v;
    const around = every((2 * PI) / 22, atan2(z, out)) * hypot(z, out);
    return Math.min(every(0.03, way), around);
  };
  const rim = both(both(bowl(0.012), below), half([u, v, 0], depth - 0.018));
  const strap = rod(
    [
      along(-0.03, 0.13),
      along(-0.13, 0.118, 0.01),
      along(-0.29, 0.13, -0.03),
      along(-0.37, 0.09, 0.05),
      along(-0.39, 0, 0.09),
      along(-0.37, -0.09, 0.05),
      along(-0.29, -0.13, -0.03),
      along(-0.13, -0.118, 0.01),
      along(-0.03, -0.13),
    ],
    0.011,
  );
  const place = (solid: Solid) => moved(spun(larger(solid, 1.22), 'y', face - 90), at);
  return oneThing(
    reshaped(
      [
        {
          solid: cut(both(bowl(0), below), bowl(-0.012)),
          colour: '#cfa869',
          marks: weave,
          markWidth: 1.6,
        },
        { solid: cut(rim, bowl(-0.012)), colour: '#a98149' },
        { solid: strap, colour: rope },
      ],
      place,
    ),
  );
}
