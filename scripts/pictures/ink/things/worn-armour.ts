import { oneThing, type Part, reshaped } from '../scene.ts';
import { ball, larger, limb, moved, type Solid, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { belt, breastplate } from './armour.ts';
import { helmet } from './helmet.ts';
import { wood } from './materials.ts';

/** Breastplate, belt and helmet on somebody of 1.68 metres who stands upright at this place. */
export function wornArmour(at: Vector, face: number, look = 0): Part[] {
  const onBody = (solid: Solid) =>
    moved(spun(moved(larger(solid, 0.68), [0, 0.2, 0]), 'y', face), at);
  const onHead = (solid: Solid) =>
    moved(spun(moved(spun(larger(solid, 0.108), 'y', 90), [0, 1.605, 0.02]), 'y', look), at);
  return [
    ...reshaped([...breastplate(), ...belt('#8a5a3c')], onBody),
    ...reshaped(helmet(), onHead),
  ];
}

/** A spear standing upright. */
export const spear = ([x, y, z]: Vector, long = 2): Part[] =>
  oneThing([
    { solid: limb([x, y, z], [x, y + long - 0.2, z], 0.016), colour: wood },
    {
      solid: limb([x, y + long - 0.22, z], [x, y + long, z], 0.032, 0.004),
      colour: '#b4b2a8',
      shiny: true,
    },
    { solid: ball([x, y + long - 0.23, z], 0.024), colour: '#b4b2a8' },
  ]);
