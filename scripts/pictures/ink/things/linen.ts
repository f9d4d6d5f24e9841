import type { Point } from '../../geometry.ts';
import { clamp, noise } from '../noise.ts';
import type { Part } from '../scene.ts';
import { every, moved, type Solid, smooth, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';

const { abs, floor, hypot, max } = Math;

export const linen = '#f1e8d6';

/** A narrow band of cloth lying along a line on the ground, `level` above it. */
export function band(line: readonly Point[], width: number, level: number, colour = linen): Part {
  const path = smooth(line, 5);
  const ends = path.slice(1).map((to, index) => {
    const from = path[index] ?? to;
    return { from, along: [to[0] - from[0], to[1] - from[1]] as const };
  });
  /** How far aside of the line a place lies, and how far along it. */
  const placeOn = (x: number, z: number) => {
    let [aside, along] = [Infinity, 0];
    let beyond = 0;
    for (const [index, { from, along: step }] of ends.entries()) {
      const [px, pz] = [x - from[0], z - from[1]];
      const share = (px * step[0] + pz * step[1]) / (step[0] ** 2 + step[1] ** 2 || 1e-9);
      const away = hypot(px - clamp(share) * step[0], pz - clamp(share) * step[1]);
      if (away >= aside) continue;
      [aside, along] = [away, index + clamp(share)];
      const over = max(index === 0 ? -share : 0, index === ends.length - 1 ? share - 1 : 0);
      beyond = over * hypot(...step);
    }
    return [aside, along, beyond] as const;
  };
  const solid: Solid = (x, y, z) => {
    if (y > level + 0.3) return y - level - 0.15;
    const [aside, along, beyond] = placeOn(x, z);
    const wave = level + 0.02 * noise(along * 0.3, level * 40);
    return max(aside - width / 2, beyond - 0.01, abs(y - wave) - 0.01) * 0.7;
  };
  const marks: Solid = (x, _y, z) => {
    const [aside] = placeOn(x, z);
    return abs(aside - width * 0.41) + (noise(x * 3, z * 3, level * 9) > -0.35 ? 0.001 : 1);
  };
  return { solid, colour, marks, crease: 0.45, hatch: [0, 1, 0] };
}

/** A cloth rolled up, with a loose end; it lies along x. */
export function rolledCloth(at: Vector, radius: number, length: number, turn: number): Part {
  const solid: Solid = (x, y, z) => {
    const folds = 0.02 * noise(x * 2.2, Math.atan2(y, z) * 3.1, 4);
    const round = hypot(y * 1.18, z) - radius + folds + 0.05 * (x / length) ** 2;
    const rim = abs(x) - length / 2 - 0.03 * noise(y * 9, z * 9, x > 0 ? 2 : 7);
    return max(round, rim) * 0.8;
  };
  const marks: Solid = (x, y, z) => {
    const reach = hypot(y * 1.18, z);
    const around = Math.atan2(y, z);
    if (abs(x) < length / 2 - 0.06) {
      const fold = every(0.5, around + 0.25 * noise(x * 1.5, 2));
      const shown = noise(x * 2.1, floor(around / 0.5 + 0.5) * 3);
      return fold * radius + (shown > 0.1 ? 0.002 : 1);
    }
    const gap = radius / 4;
    return reach > radius * 0.9 ? 1 : every(gap, reach - (gap * around) / (2 * Math.PI));
  };
  const placed = (shape: Solid) =>
    moved(spun(shape, 'y', turn), [at[0], at[1] + radius * 0.82, at[2]]);
  return {
    solid: placed(solid),
    marks: placed(marks),
    colour: linen,
    crease: 0.4,
    hatch: [0, 1, 0],
  };
}
