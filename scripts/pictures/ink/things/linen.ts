import { noise } from '../noise.ts';
import type { Part } from '../scene.ts';
import { every, moved, type Solid, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';

const { abs, floor, hypot, max, min } = Math;

export const linen = '#f1e8d6';

interface Strip {
  /** Where its middle crosses the back end, and how far it drifts aside on its way. */
  x: number;
  drift: number;
  /** How far back it begins and how far down it hangs. */
  back: number;
  down: number;
  /** Strips laid later lie higher. */
  layer: number;
}

/** Strips of linen laid over a bench, whose front edge is at `edge` and whose top is at height 0. */
export function strips(bench: Solid, edge: number, width: number, all: readonly Strip[]): Part[] {
  return all.map(({ x: from, drift, back, down, layer }, index): Part => {
    const whole = edge - back + down;
    /** Aside of the middle line, and along the strip from its back end. */
    const placeOn = (x: number, y: number, z: number) => {
      const along = Math.min(z, edge) - back + max(0, -y);
      const bent = 0.15 * Math.sin(along * 2.4 + index * 2.3);
      return [x - from - (drift * along) / whole - bent, along] as const;
    };
    const solid: Solid = (x, y, z) => {
      const away = bench(x, y, z);
      if (away > 0.4) return away - 0.2;
      const [aside, along] = placeOn(x, y, z);
      const wave = 0.006 * noise(aside * 5 + index * 5, along * 1.7, 3);
      const height = 0.025 + 0.035 * layer + wave;
      const fringe = 0.025 * noise(aside * 40, index, 2);
      return (
        max(
          abs(aside) - width / 2,
          -along + fringe,
          along - whole + fringe,
          abs(away - height) - 0.013,
        ) * 0.6
      );
    };
    const marks: Solid = (x, y, z) => {
      const [aside, along] = placeOn(x, y, z);
      const hem =
        abs(abs(aside) - width * 0.42) + (noise(along * 3, index * 9) > -0.35 ? 0.001 : 1);
      const crease = abs(aside - 0.2 * width * Math.sin(along * 1.3 + index));
      return min(hem, crease + (noise(along * 2.2, index * 4 + 1) > 0.1 ? 0.002 : 1));
    };
    return { solid, colour: linen, marks, crease: 0.45, hatch: [0.3, 1, 0] };
  });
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
