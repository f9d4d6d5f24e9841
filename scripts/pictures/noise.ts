/** Slow irregular change between about -1 and 1, the same for the same place in every run. */
export function noise(x: number, y: number): number {
  const [column, row] = [Math.floor(x), Math.floor(y)];
  const [u, v] = [x - column, y - row];
  const slope = (right: number, down: number) => {
    const direction = chance(column + right, row + down) * 2 * Math.PI;
    return Math.cos(direction) * (u - right) + Math.sin(direction) * (v - down);
  };
  const upper = mix(slope(0, 0), slope(1, 0), ease(u));
  const lower = mix(slope(0, 1), slope(1, 1), ease(u));
  return 1.4 * mix(upper, lower, ease(v));
}

const mix = (a: number, b: number, share: number) => a + (b - a) * share;
const ease = (t: number) => t * t * t * (t * (t * 6 - 15) + 10);

/** A number from 0 to 1 that looks random but belongs to its place. */
function chance(x: number, y: number): number {
  let hash = Math.imul(x, 374761393) ^ Math.imul(y, 668265263);
  hash = Math.imul(hash ^ (hash >>> 13), 1274126177);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}
