import type { Part } from '../scene.ts';
import { ball, both, box, egg, join, larger, limb, melt, moved, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';

/** A fish of the lake, one metre long before `size`; its head looks as with people. */
export function fish(at: Vector, face: number, size: number, colour = '#8fa0a0'): Part[] {
  const tail = (up: 1 | -1) => limb([-0.36, 0, 0], [-0.52, 0.17 * up, 0], 0.035, 0.02);
  const flat = box([0, 0, 0], [1, 1, 0.05]);
  const body = melt(
    0.05,
    egg([0.08, 0, 0], [0.4, 0.15, 0.09]),
    limb([0, 0, 0], [-0.38, 0, 0], 0.07, 0.035),
    both(join(tail(1), tail(-1)), flat),
    limb([0.12, 0.12, 0], [-0.12, 0.17, 0], 0.04, 0.015),
  );
  const eyes = join(ball([0.36, 0.035, 0.05], 0.025), ball([0.36, 0.035, -0.05], 0.025));
  const thing = Symbol();
  return [
    { solid: body, colour },
    { solid: eyes, colour: '#33271f', seamless: true },
  ].map((part) => ({
    ...part,
    thing,
    castsNoShadow: true,
    solid: moved(spun(larger(part.solid, size), 'y', face - 90), at),
  }));
}
