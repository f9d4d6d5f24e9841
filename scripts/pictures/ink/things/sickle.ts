import { oneThing, type Part } from '../scene.ts';
import { limb, rod } from '../solids.ts';
import { add, cross, scaled, unit, type Vector } from '../vector.ts';
import { wood } from './materials.ts';

/** A sickle held in a fist: its blade goes out along `ahead` and bends round towards `inward`. */
export function sickle(fist: Vector, ahead: Vector, inward: Vector): Part[] {
  const a = unit(ahead);
  const b = unit(cross(cross(a, inward), a));
  const at = (along: number, aside: number) => add(add(fist, a, along), b, aside);
  return oneThing([
    { solid: limb(add(fist, scaled(a, -0.08)), at(0.08, 0), 0.018), colour: wood },
    {
      solid: rod(
        [at(0.08, 0), at(0.18, -0.06), at(0.32, -0.02), at(0.38, 0.12), at(0.32, 0.25)],
        0.016,
        0.005,
      ),
      colour: '#8b8a86',
    },
  ]);
}
