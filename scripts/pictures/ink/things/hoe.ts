import { oneThing, type Part } from '../scene.ts';
import { box, limb, moved, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { wood } from './materials.ts';

/** A hoe from the upper end of its handle to its head, in a plane along x; the blade looks back. */
export function hoe(end: Vector, head: Vector): Part[] {
  const slope = (Math.atan2(head[1] - end[1], head[0] - end[0]) * 180) / Math.PI;
  const blade = box([0, -0.1, 0], [0.012, 0.13, 0.075], 0.008);
  return oneThing([
    { solid: limb(end, head, 0.017, 0.02), colour: wood },
    {
      solid: moved(spun(blade, 'z', slope + 8), head),
      colour: '#8d8f8c',
    },
  ]);
}
