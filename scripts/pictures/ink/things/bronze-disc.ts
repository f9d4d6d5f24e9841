import { noise } from '../noise.ts';
import type { Part } from '../scene.ts';
import { join, moved, rod, type Solid, spun } from '../solids.ts';
import { add, type Vector } from '../vector.ts';
import { bronze, rope } from './materials.ts';

const { abs, hypot, max } = Math;

/** A plain disc of bronze that hangs on a cord from this place; `turn` as for `spun`. */
export function hangingDisc(from: Vector, radius: number, turn: number): Part[] {
  const hole: Vector = [0, radius * 0.84, 0];
  const plate: Solid = (x, y, z) => {
    const out = hypot(x, y) + 0.004 * noise(x * 9, y * 9, 3);
    const pierced = 0.014 - hypot(x - hole[0], y - hole[1]);
    return max(out - radius, abs(z) - 0.011, pierced) * 0.9;
  };
  const middle = add(from, [0, -radius - 0.13, 0]);
  const place = (solid: Solid) => moved(spun(solid, 'y', turn), middle);
  const cord = [-0.012, 0.012].map((z) =>
    rod([[0, radius + 0.14, 0], hole, [0, hole[1], z]], 0.008),
  );
  return [
    { solid: place(plate), colour: bronze, shiny: true, hatch: [0.3, 1, 0] },
    { solid: place(join(...cord)), colour: rope },
  ];
}
