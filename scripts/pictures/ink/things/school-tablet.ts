import { oneThing, type Part } from '../scene.ts';
import { box, cut, every, moved, type Solid, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { wood } from './materials.ts';

/** A wax tablet as pupils used, upright with its wax towards the viewer. */
export function schoolTablet(at: Vector, tilt = 0, written = false): Part[] {
  const placed = (solid: Solid) => moved(spun(solid, 'z', tilt), at);
  const field = box([0, 0, 0.02], [0.085, 0.125, 0.014], 0.003);
  /** Lines of unequal length. */
  const lines: Solid = (x, y, z) => {
    const row = Math.round(y / 0.03);
    const end = 0.06 - 0.025 * Math.abs(Math.sin(row * 2.3));
    return z > 0 && x > -0.07 && x < end && Math.abs(row) < 4 ? every(0.03, y) : 1;
  };
  return oneThing([
    { solid: placed(cut(box([0, 0, 0], [0.115, 0.155, 0.016], 0.006), field)), colour: wood },
    {
      solid: placed(box([0, 0, 0], [0.086, 0.126, 0.009])),
      colour: '#7d5847',
      ...(written && { marks: placed(lines) }),
    },
  ]);
}
