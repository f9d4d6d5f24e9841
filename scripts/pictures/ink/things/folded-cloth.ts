import { noise } from '../noise.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import { every, moved, type Solid, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';

const { abs, hypot, max, min } = Math;

interface FoldedCloth {
  /** Width and depth of the pile. */
  size: readonly [width: number, depth: number];
  folds: number;
  /** Height of one fold, which is two layers of cloth. */
  thick: number;
  colour: string;
  turn?: number;
}

/** A cloth laid together several times: round in front where it is folded, open at its sides. */
export function foldedCloth(at: Vector, look: FoldedCloth): Part[] {
  const { size, folds, thick, colour, turn = 0 } = look;
  const parts = Array.from({ length: folds }, (_, index): Part => {
    const seed = index * 2.7 + at[0] * 9;
    const aside = (place: number) => noise(seed, place) * thick * 0.35;
    const [halfWidth, halfDepth] = [size[0] / 2 + aside(7), size[1] / 2 + aside(9)];
    const round = thick * 0.5;
    /** Soft hills and dents; the pile lies flat on the ground all the same. */
    const sag = (x: number, z: number) => {
      const hills = noise((x * 2.3) / size[0], (z * 2.3) / size[1], index * 0.25 + at[0]);
      const rim = max(abs(x) / halfWidth, abs(z) / halfDepth);
      return thick * (0.3 * hills - 0.22 * min(1, rim) ** 6) * min(1, index * 0.6 + 0.2);
    };
    const middle = thick * (index + 0.5);
    const solid: Solid = (px, py, pz) => {
      const x = px - aside(1) - thick * 0.16 * noise((pz * 9) / size[1], seed);
      const z = pz - aside(4) - thick * 0.16 * noise((px * 9) / size[0], seed, 5);
      const corner = thick * 1.1;
      const a = abs(x) - halfWidth + corner;
      const b = abs(z) - halfDepth + corner;
      const plan = hypot(max(a, 0), max(b, 0)) + min(max(a, b), 0) - corner + round;
      const up = abs(py - middle - sag(px, pz)) - thick * 0.5 + round;
      return (hypot(max(plan, 0), max(up, 0)) + min(max(plan, up), 0) - round) * 0.8;
    };
    /** At the sides both layers of the fold are seen, along the edge the hem is sewn. */
    const marks: Solid = (x, y, z) => {
      if (abs(x) > halfWidth - thick * 0.45) return abs(y - middle - sag(x, z));
      const seam = abs(abs(x) - halfWidth + thick * 0.85);
      return every(thick * 0.5, z) < thick * 0.16 ? 1 : seam;
    };
    return { solid, colour, marks, markWidth: 1.3, crease: 0.5 };
  });
  return reshaped(oneThing(parts), (solid) => moved(spun(solid, 'y', turn), at));
}
