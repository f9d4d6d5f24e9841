import { clamp, noise } from '../noise.ts';
import type { Solid } from '../solids.ts';
import { cross, dot, minus, unit, up, type Vector } from '../vector.ts';

/** Cloth stretched between three places. */
export function sheet(a: Vector, b: Vector, c: Vector, thickness: number): Solid {
  const normal = cross(minus(b, a), minus(a, c));
  const flat = dot(normal, normal) || 1e-12;
  const sides = [
    [a, b],
    [b, c],
    [c, a],
  ].map(([from = a, to = b]) => {
    const along = minus(to, from);
    return { from, along, inward: cross(along, normal), long: dot(along, along) || 1e-9 };
  });
  return (x, y, z) => {
    let within = 0;
    let nearest = Infinity;
    for (const { from, along, inward, long } of sides) {
      const px = x - from[0];
      const py = y - from[1];
      const pz = z - from[2];
      within += Math.sign(inward[0] * px + inward[1] * py + inward[2] * pz);
      const share = clamp((px * along[0] + py * along[1] + pz * along[2]) / long);
      const away =
        (along[0] * share - px) ** 2 + (along[1] * share - py) ** 2 + (along[2] * share - pz) ** 2;
      nearest = Math.min(nearest, away);
    }
    if (within >= 2) {
      const height = normal[0] * (x - a[0]) + normal[1] * (y - a[1]) + normal[2] * (z - a[2]);
      nearest = height ** 2 / flat;
    }
    return Math.sqrt(nearest) - thickness;
  };
}

interface Folds {
  depth: number;
  seed: number;
  /** How the cloth hangs. */
  along?: Vector;
  perMetre?: number;
  /** Where folds begin; above it they are shallow. */
  from?: Vector;
  /** How much wider the cloth gets per metre below that place: the folds spread with it. */
  flare?: number;
}

/** Folds change quickly sideways and slowly downwards. */
export function folded(
  solid: Solid,
  { depth, seed, along = up, perMetre = 17, from, flare = 0 }: Folds,
): Solid {
  const [wx, wy, wz] = unit(along);
  const top = from ? from[0] * wx + from[1] * wy + from[2] * wz : 0;
  return (x, y, z) => {
    const distance = solid(x, y, z);
    if (distance > 0.09) return distance - depth * 1.6;
    const height = x * wx + y * wy + z * wz;
    const deep = from ? depth * (0.55 + clamp((top - height) * 1.5)) : depth;
    const slow = height * 0.93;
    const spread = from && flare ? 1 - 1 / (1 + flare * Math.max(0, top - height)) : 0;
    const [fx, fy, fz] = from ?? [0, 0, 0];
    const aside = (height - top) * spread;
    const wave = noise(
      (x - wx * slow - (x - fx) * spread + wx * aside) * perMetre + seed,
      (y - wy * slow - (y - fy) * spread + wy * aside) * perMetre,
      (z - wz * slow - (z - fz) * spread + wz * aside) * perMetre,
    );
    return distance + deep * (1.1 - 2.6 * Math.abs(wave));
  };
}
