import { oneThing, type Part, reshaped } from '../scene.ts';
import { ball, block, both, cut, drum, half, join, limb, moved, ring, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { bronze, wood } from './materials.ts';

const radius = 0.46;
const wheel = join(
  ring([0, 0, 0], radius - 0.03, 0.03),
  drum([0, 0, 0], 0.07, 0.07, 0.02),
  ...[0, 1, 2, 3].map((spoke) => {
    const [x, z] = [Math.cos((spoke * Math.PI) / 4), Math.sin((spoke * Math.PI) / 4)];
    return limb([-x * 0.42, 0, -z * 0.42], [x * 0.42, 0, z * 0.42], 0.022);
  }),
);

/** How high the driver stands. */
export const chariotFloor = 0.52;

/** A two-wheeled chariot that drives to the right, open at the back; the pole lies between the horses. */
export function chariot(at: Vector): Part[] {
  const shell = cut(drum([0, 0.94, 0], 0.52, 0.42), drum([0, 0.94, 0], 0.48, 1));
  const front = both(shell, half([-1, -0.35, 0], 0.22 - 0.35 * 0.94));
  const rail = both(ring([0, 1.36, 0], 0.5, 0.03), half([-1, 0, 0], -0.16));
  const parts: Part[] = [
    {
      solid: join(...[-0.6, 0.6].map((z) => moved(spun(wheel, 'x', 90), [0, radius, z]))),
      colour: wood,
    },
    {
      solid: join(
        block([-0.5, chariotFloor - 0.06, -0.48], [0.4, chariotFloor, 0.48]),
        limb([0, radius, -0.6], [0, radius, 0.6], 0.035),
        limb([0.4, 0.5, 0], [2.5, 0.98, 0], 0.035),
      ),
      colour: '#8a5a3c',
    },
    { solid: front, colour: '#b5523b', hatch: [0, 1, 0] },
    { solid: join(rail, ball([0.5, 1.0, 0], 0.09)), colour: bronze, shiny: true },
  ];
  return oneThing(reshaped(parts, (solid) => moved(solid, at)));
}
