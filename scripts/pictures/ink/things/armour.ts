import { oneThing, type Part } from '../scene.ts';
import {
  ball,
  block,
  board,
  both,
  box,
  cut,
  egg,
  every,
  join,
  limb,
  type Solid,
  thicker,
} from '../solids.ts';
import { bronze, wood } from './materials.ts';

const iron = '#b4b2a8';
const trunk = egg([0, 1.5, 0], [0.33, 0.62, 0.22]);
const between =
  (low: number, high: number): Solid =>
  (_x, y) =>
    Math.max(low - y, y - high);

/** A post with two arms that carries armour. */
export const armourStand = (): Part => ({
  solid: join(
    limb([0, 0.05, 0], [0, 2.2, 0], 0.045),
    limb([-0.8, 1.62, 0], [0.8, 1.62, 0], 0.035),
    box([0, 0.04, 0], [0.34, 0.04, 0.24], 0.015),
  ),
  colour: wood,
});

/** A breastplate of iron bands with plates on the shoulders. */
export function breastplate(): Part[] {
  const shoulder = (side: number) =>
    both(egg([side * 0.27, 1.72, 0], [0.16, 0.15, 0.19]), between(1.66, 2));
  return oneThing([
    {
      solid: cut(both(trunk, between(1.16, 1.86)), ball([0, 1.98, 0.06], 0.17)),
      colour: iron,
      shiny: true,
      marks: (_x, y) => every(0.085, y),
      markWidth: 1.5,
    },
    {
      solid: join(shoulder(-1), shoulder(1)),
      colour: iron,
      shiny: true,
      marks: (x) => every(0.07, x),
    },
    {
      solid: join(
        box([0, 1.68, 0.21], [0.03, 0.02, 0.02]),
        box([0, 1.5, 0.22], [0.03, 0.02, 0.02]),
      ),
      colour: bronze,
    },
  ]);
}

/** A belt round the breastplate, studded straps hanging from it. */
export function belt(colour: string): Part[] {
  const straps = [-0.12, -0.04, 0.04, 0.12];
  return oneThing([
    { solid: both(thicker(trunk, 0.025), between(1.13, 1.22)), colour },
    {
      solid: join(...straps.map((x) => block([x - 0.03, 0.84, 0.2], [x + 0.03, 1.15, 0.225]))),
      colour,
    },
    {
      solid: join(
        box([0, 1.175, 0.23], [0.05, 0.045, 0.02], 0.01),
        ...straps.flatMap((x) => [0.9, 0.98, 1.06].map((y) => ball([x, y, 0.225], 0.016))),
      ),
      colour: bronze,
    },
  ]);
}

/** A short sword, its point down; the knob is at the origin. */
export function shortSword(): Part[] {
  const blade = board(
    [
      [-0.045, -0.2],
      [0.045, -0.2],
      [0.04, -0.68],
      [0, -0.82],
      [-0.04, -0.68],
    ],
    0.012,
  );
  return oneThing([
    { solid: blade, colour: '#d5d1c4', shiny: true, marks: (x) => Math.abs(x) },
    {
      solid: join(ball([0, 0, 0], 0.045), box([0, -0.185, 0], [0.085, 0.025, 0.035], 0.012)),
      colour: wood,
    },
    {
      solid: limb([0, -0.03, 0], [0, -0.17, 0], 0.024),
      colour: '#e6dabf',
      marks: (_x, y) => every(0.035, y),
    },
  ]);
}
