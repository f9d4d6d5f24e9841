import { clamp, noise } from '../noise.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import { block, both, moved, type Solid, thicker } from '../solids.ts';
import type { Vector } from '../vector.ts';

const { hypot } = Math;

/** A plain model of a piece of skin; a dark spot of this size spreads from its middle. */
export function skinPatch(at: Vector, half: number, spot: number): Part[] {
  const whole = block([-half, 0, -half], [half, half * 0.6, half]);
  const border: Solid = (x, y, z) => half * (0.36 + 0.035 * Math.sin((x + z) * 17)) - y;
  const upper = both(whole, border);
  const lower = both(whole, (x, y, z) => -border(x, y, z));
  const reach =
    (wider: number): Solid =>
    (x, _y, z) => {
      const [along, away] = [Math.atan2(z, x), hypot(x, z)];
      const uneven = 1 + 0.24 * noise(Math.cos(along) * 1.5, Math.sin(along) * 1.5, 4);
      return away - spot * uneven - wider;
    };
  const stained = (wider: number, height: number): Solid =>
    both(thicker(upper, height), reach(wider));
  /** Short hairs, each in a field of its own; none grows on the dark spot. */
  const gap = half / 2.6;
  const hairs: Solid = (x, y, z) => {
    if (y < half * 0.59) return 1;
    const [column, row] = [Math.round(x / gap), Math.round(z / gap)];
    const rootX = (column + 0.2 * noise(column * 3.1, row * 2.3, 1)) * gap;
    const rootZ = (row + 0.2 * noise(column * 2.7, row * 3.9, 6)) * gap;
    if (hypot(rootX, rootZ) < spot * 1.3 + 0.06) return 1;
    const share = clamp(((x - rootX) * 0.6 - (z - rootZ) * 0.8) / 0.075);
    return hypot(x - rootX - share * 0.045, z - rootZ + share * 0.06);
  };
  return reshaped(
    oneThing([
      { solid: lower, colour: '#e8c69c', crease: 0.4 },
      { solid: upper, colour: '#d3a67f', marks: hairs, markWidth: 1.8, crease: 0.4 },
      {
        solid: stained(half * 0.07, 0.002),
        colour: '#a5644f',
        glows: true,
        crease: -1,
        seamless: true,
      },
      { solid: stained(0, 0.004), colour: '#54363a', glows: true, crease: -1, seamless: true },
    ]),
    (solid) => moved(solid, at),
  );
}
