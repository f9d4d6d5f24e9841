import { noise } from '../noise.ts';
import type { Solid } from '../solids.ts';
import type { Vector } from '../vector.ts';

/** Hair that falls from one place to all sides: in locks, with single hairs drawn on them. */
export function strands(solid: Solid, [fromX, fromY, fromZ]: Vector) {
  /** Which lock a place belongs to; they wave a little on their way down. */
  const lock = (x: number, y: number, z: number) =>
    Math.atan2(x - fromX, z - fromZ) * 3.4 + 0.35 * noise(x * 30, (y - fromY) * 42, z * 30);
  const body: Solid = (x, y, z) => {
    const distance = solid(x, y, z);
    if (distance > 0.02) return distance - 0.004;
    return distance + 0.0045 * noise(lock(x, y, z) * 1.6 + 7, y * 12) - 0.001;
  };
  const lines: Solid = (x, y, z) => {
    const across = lock(x, y, z) * 1.5;
    const away = Math.hypot(x - fromX, z - fromZ);
    return (Math.abs(across - Math.round(across)) * away) / 5.1 + 0.0008;
  };
  return { body, lines };
}
