import type { Solid } from './solids.ts';
import type { Vector } from './vector.ts';

export interface Bounds {
  low: Vector;
  high: Vector;
}

/** Parts have to lie within this many units of the middle. */
const stage = 32;

/** The box round a body: first coarse over the whole stage, then finer where the body is. */
export function boundsOf(solid: Solid): Bounds {
  let bounds = search(solid, [0, 0, 0], stage, 7);
  for (let pass = 0; pass < 2; pass++) {
    const { low, high } = bounds;
    const reach = Math.max(high[0] - low[0], high[1] - low[1], high[2] - low[2]) / 2;
    if (!(reach > 0) || reach > 8) break;
    const middle = low.map((value, axis) => (value + (high[axis] ?? 0)) / 2);
    bounds = search(solid, middle as unknown as Vector, reach, 5);
  }
  return bounds;
}

/** Halves a cube again and again and keeps the pieces that the surface may touch. */
function search(solid: Solid, middle: Vector, reach: number, halvings: number): Bounds {
  const low: [number, number, number] = [Infinity, Infinity, Infinity];
  const high: [number, number, number] = [-Infinity, -Infinity, -Infinity];
  const visit = (x: number, y: number, z: number, size: number, left: number) => {
    if (solid(x, y, z) > size * 1.9) return;
    if (left > 0) {
      const half = size / 2;
      for (const dx of [-half, half])
        for (const dy of [-half, half])
          for (const dz of [-half, half]) visit(x + dx, y + dy, z + dz, half, left - 1);
      return;
    }
    for (const [axis, value] of [x, y, z].entries()) {
      low[axis] = Math.min(low[axis] ?? value, value - size);
      high[axis] = Math.max(high[axis] ?? value, value + size);
    }
  };
  visit(...middle, reach, halvings);
  return { low, high };
}

/** How far a place lies outside of a box, squared. */
export function squaredDistance({ low, high }: Bounds, x: number, y: number, z: number): number {
  const dx = Math.max(low[0] - x, x - high[0], 0);
  const dy = Math.max(low[1] - y, y - high[1], 0);
  const dz = Math.max(low[2] - z, z - high[2], 0);
  return dx * dx + dy * dy + dz * dz;
}

const axes = [0, 1, 2] as const;

/** Between which distances a ray runs through a box, or null. */
export function throughBox({ low, high }: Bounds, from: Vector, towards: Vector) {
  let enter = 0;
  let leave = Infinity;
  for (const axis of axes) {
    const a = (low[axis] - from[axis]) / towards[axis];
    const b = (high[axis] - from[axis]) / towards[axis];
    enter = Math.max(enter, Math.min(a, b));
    leave = Math.min(leave, Math.max(a, b));
  }
  return enter <= leave ? { enter, leave } : null;
}
