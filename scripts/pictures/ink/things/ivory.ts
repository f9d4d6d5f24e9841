/*
 * Three carved pieces, each shaped at the origin in easy measures and then moved to its place;
 * tusk and comb are enlarged and turned before that, so that `at` is neither scaled nor swung
 * round. Fine work on box and comb is drawn as marks, whose functions give the distance to the
 * nearest line, while teeth and hollow are really cut out.
 */
import { oneThing, type Part, reshaped } from '../scene.ts';
import {
  both,
  box,
  cut,
  drum,
  egg,
  every,
  join,
  larger,
  limb,
  moved,
  rod,
  type Solid,
  spun,
} from '../solids.ts';
import type { Vector } from '../vector.ts';

const ivory = '#f0e6cd';
const { abs, atan2, hypot, max, min, PI } = Math;

/** An elephant's tusk lying on its side, hollow at its thick end. */
export function tusk(at: Vector, size: number, turn: number): Part[] {
  const tooth = rod(
    [
      [-1, 0.13, 0.3],
      [-0.55, 0.13, 0.02],
      [0, 0.12, -0.1],
      [0.55, 0.13, -0.02],
      [1, 0.2, 0.25],
    ],
    0.13,
    0.016,
  );
  // A slanting plane through the first point of the rod; it takes off the round end, so the thick
  // end is flat.
  const end: Solid = (x, _y, z) => x * 0.85 - (z - 0.3) * 0.53 + 0.85;
  const whole = both(tooth, (x, y, z) => -end(x, y, z));
  // Begins outside that plane, so the hollow is open, and narrows from 0.085 to 0.03.
  const hollow = limb([-1.05, 0.13, 0.33], [-0.88, 0.13, 0.22], 0.085, 0.03);
  return reshaped(
    oneThing([{ solid: cut(whole, hollow), colour: ivory, hatch: [1, 0.2, 0], crease: 0.4 }]),
    (solid) => moved(spun(larger(solid, size), 'y', turn), at),
  );
}

/** A round box with a lid; a branch with leaves runs round it in low relief. */
export function ivoryBox(at: Vector, radius: number, height: number): Part[] {
  const wall = drum([0, height * 0.4, 0], radius, height * 0.4, radius * 0.03);
  const lid = join(
    drum([0, height * 0.86, 0], radius * 1.05, height * 0.07, radius * 0.05),
    drum([0, height * 0.94, 0], radius * 0.8, height * 0.035, radius * 0.04),
    egg([0, height * 1.05, 0], [radius * 0.14, height * 0.085, radius * 0.14]),
  );
  const foot = drum([0, height * 0.03, 0], radius * 1.05, height * 0.03, radius * 0.03);
  /** Unrolled, the branch is a wave with a leaf in each bend. */
  const branch: Solid = (x, y, z) => {
    // Twelve units go round the box, one for each bend. The number has to be even, or the wave
    // would not meet itself where the angle jumps from PI to -PI.
    const along = (atan2(z, x) / (2 * PI)) * 12;
    const step = radius * ((2 * PI) / 12);
    const up = y - height * 0.4;
    const stem = abs(up - height * 0.11 * Math.sin(along * PI));
    // Unit 0 runs from 0 to 1 and bends upwards, unit 1 bends downwards; `side` turns the leaves
    // over to match.
    const index = Math.round(along - 0.5);
    const side = index % 2 === 0 ? 1 : -1;
    // From units to length along the wall, so that leaves keep their shape.
    const across = (along - 0.5 - index) * step;
    // Two arcs that cross make a pointed leaf: a `size` of 0.01 gives 0.013 across and about 0.023
    // in height. Taking the distance to the arcs draws only its outline.
    const leaf = (middle: number, size: number) => {
      const bow = hypot(abs(across) + size * 0.7, up - middle);
      return abs(bow - size * 1.35);
    };
    return min(
      stem,
      leaf(-side * height * 0.045, height * 0.09),
      leaf(side * height * 0.2, height * 0.06),
    );
  };
  // Stem and leaves fit between these: they reach from about 0.13 to 0.67 of the height.
  const bands: Solid = (_x, y) => min(abs(y - height * 0.12), abs(y - height * 0.7));
  return reshaped(
    oneThing([
      {
        solid: wall,
        colour: ivory,
        marks: (x, y, z) => min(branch(x, y, z), bands(x, y, z)),
        markWidth: 2.3,
        hatch: [0, 1, 0],
      },
      { solid: join(lid, foot), colour: '#e8dabb', hatch: [0, 1, 0] },
    ]),
    (solid) => moved(solid, at),
  );
}

/** A flat comb with fine teeth on one side and coarse ones on the other. */
export function ivoryComb(at: Vector, size: number, turn: number): Part[] {
  const plate = box([0, 0.035, 0], [0.5, 0.035, 0.42], 0.02);
  // Gaps of 0.022 every 0.05 on the +z side and of 0.044 every 0.1 on the other. The strip between
  // stays whole, and so do both ends beyond 0.44.
  const gaps: Solid = (x, _y, z) => {
    const fine = max(every(0.05, x) - 0.011, 0.13 - z);
    const coarse = max(every(0.1, x) - 0.022, z + 0.13);
    return max(min(fine, coarse), abs(x) - 0.44);
  };
  // Two lines along the middle strip with a row of circles between them; `max` with 0 fills the
  // dot in each circle.
  const marks: Solid = (x, _y, z) =>
    min(
      abs(abs(z) - 0.115),
      abs(hypot(every(0.16, x), z) - 0.055),
      max(0, hypot(every(0.16, x), z) - 0.012),
    );
  return reshaped(
    [{ solid: cut(plate, gaps), colour: ivory, marks, markWidth: 2.4, crease: 0.4 }],
    (solid) => moved(spun(larger(solid, size), 'y', turn), at),
  );
}
