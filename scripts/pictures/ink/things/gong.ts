/*
 * Computes a standing frame and a disc from the disc's middle and radius, and returns them as two
 * separate things. The beam's height and the distance of the posts follow from the radius, while
 * the posts always reach down to the ground at height 0. So `at` must lie higher than the radius
 * if the disc is to hang free.
 */
import { oneThing, type Part } from '../scene.ts';
import { join, limb, moved, ring, rod, type Solid, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { bronze, rope, wood } from './materials.ts';

const { abs, hypot, max } = Math;

/** A disc of bronze hangs on two cords in a wooden frame; `at` is the middle of the disc. */
export function hangingDisc(at: Vector, radius: number): Part[] {
  const [x, y, z] = at;
  const top = y + radius + 0.2;
  const side = radius + 0.42;
  /** A little bulged towards the viewer, with a rim bent back. */
  const plate: Solid = (px, py, pz) => {
    // The bulge is 0.05 in the middle and 0 at the edge; further out the parabola would drop
    // without end, so it is held at -0.05.
    const out = hypot(px - x, py - y);
    const bulge = 0.05 * (1 - (out / radius) ** 2);
    return max(out - radius, abs(pz - z - max(bulge, -0.05)) - 0.012) * 0.85;
  };
  // Turned upright while still at the origin, and only then moved to its place.
  const rim = moved(spun(ring([0, 0, 0], radius, 0.017), 'x', 90), at);
  const rings: Solid = (px, py) => {
    const out = hypot(px - x, py - y);
    return Math.min(...[0.34, 0.38, 0.8].map((share) => abs(out - radius * share)));
  };
  // Points only, 0.94 of the radius from the middle, so the cords begin just inside the edge.
  const holes = [-1, 1].map((sign): Vector => [x + sign * radius * 0.5, y + radius * 0.8, z]);
  // The cords run at z + 0.045 at both ends, which keeps them in front of the disc and of the
  // beam, whose radius is 0.032.
  const cords = holes.map(([hx, hy]) =>
    rod(
      [
        [hx, hy, z + 0.045],
        [hx, (hy + top) / 2, z + 0.035],
        [hx, top, z + 0.045],
      ],
      0.011,
    ),
  );
  const post = (sign: number) => {
    const px = x + sign * side;
    return join(
      limb([px, 0.04, z], [px, top + 0.08, z], 0.035, 0.03),
      limb([px, 0.035, z - 0.26], [px, 0.035, z + 0.26], 0.035),
    );
  };
  return [
    ...oneThing([
      { solid: join(post(-1), post(1)), colour: wood },
      {
        solid: limb([x - side - 0.08, top, z], [x + side + 0.08, top, z], 0.032),
        colour: '#94745a',
      },
      { solid: join(...cords), colour: rope },
    ]),
    ...oneThing([
      {
        solid: join(plate, rim),
        colour: bronze,
        marks: rings,
        markWidth: 1.6,
        crease: 0.4,
        shiny: true,
      },
    ]),
  ];
}
