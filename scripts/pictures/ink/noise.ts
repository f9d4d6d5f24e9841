export const clamp = (value: number, low = 0, high = 1) => Math.max(low, Math.min(high, value));

const mix = (a: number, b: number, share: number) => a + (b - a) * share;
const ease = (t: number) => t * t * (3 - 2 * t);

/** A number from 0 to 1 that looks random but belongs to its place. */
function chance(x: number, y: number, z: number): number {
  let hash = Math.imul(x, 374761393) ^ Math.imul(y, 668265263) ^ Math.imul(z, 2147443144);
  hash = Math.imul(hash ^ (hash >>> 13), 1274126177);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

/**
 * Slow irregular change in space, between -1 and 1: the unsteadiness of hand, cloth and stone. It is
 * asked for millions of times, so it is written out without inner functions.
 */
export function noise(x: number, y: number, z = 0): number {
  const i = Math.floor(x);
  const j = Math.floor(y);
  const k = Math.floor(z);
  const u = ease(x - i);
  const v = ease(y - j);
  return mix(layer(i, j, k, u, v), layer(i, j, k + 1, u, v), ease(z - k)) * 2 - 1;
}

function layer(i: number, j: number, k: number, u: number, v: number): number {
  const near = mix(chance(i, j, k), chance(i + 1, j, k), u);
  const far = mix(chance(i, j + 1, k), chance(i + 1, j + 1, k), u);
  return mix(near, far, v);
}
