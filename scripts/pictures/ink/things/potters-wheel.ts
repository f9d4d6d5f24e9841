import { oneThing, type Part, reshaped } from '../scene.ts';
import { both, drum, join, limb, moved, rod, type Solid, thicker } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { thrown } from './clay-pots.ts';
import { clay, stone, wood } from './materials.ts';

/** A pot whose wall the hands are still drawing up. */
export const growingPot = thrown(
  [
    [0.075, 0],
    [0.105, 0.04],
    [0.122, 0.1],
    [0.108, 0.175],
    [0.1, 0.215],
  ],
  0.014,
);

/** Slender, with a foot, two handles and painted bands. */
export function fineJar(at: Vector): Part[] {
  const body = thrown(
    [
      [0.05, 0],
      [0.052, 0.014],
      [0.028, 0.04],
      [0.066, 0.1],
      [0.096, 0.2],
      [0.08, 0.275],
      [0.034, 0.325],
      [0.03, 0.395],
      [0.05, 0.425],
    ],
    0.007,
  );
  const handle = (side: 1 | -1) =>
    rod(
      [
        [side * 0.034, 0.395, 0],
        [side * 0.09, 0.4, 0],
        [side * 0.098, 0.34, 0],
        [side * 0.078, 0.272, 0],
      ],
      0.0085,
    );
  const band = (low: number, high: number): Solid =>
    both(thicker(body, 0.0012), (_x, y) => Math.max(low - y, y - high));
  return reshaped(
    oneThing([
      { solid: join(body, handle(1), handle(-1)), colour: clay, hatch: [0, 1, 0], crease: 0.4 },
      { solid: join(band(0.115, 0.13), band(0.185, 0.225)), colour: '#8a4232', crease: -1 },
    ]),
    (solid) => moved(solid, at),
  );
}

/** The clay turns on the upper disc; a foot pushes the heavy lower one. */
export const pottersWheel = (at: Vector, height: number): Part[] =>
  reshaped(
    oneThing([
      { solid: drum([0, height - 0.022, 0], 0.19, 0.022, 0.008), colour: wood, hatch: [0, 1, 0] },
      { solid: limb([0, 0.05, 0], [0, height - 0.05, 0], 0.03), colour: '#94745a' },
      { solid: drum([0, 0.13, 0], 0.34, 0.04, 0.012), colour: stone, hatch: [0, 1, 0] },
      { solid: drum([0, 0.045, 0], 0.08, 0.045, 0.01), colour: '#94745a' },
    ]),
    (solid) => moved(solid, at),
  );
