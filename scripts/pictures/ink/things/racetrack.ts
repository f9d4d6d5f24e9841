import { oneThing, type Part, reshaped } from '../scene.ts';
import { ball, block, box, cut, egg, every, join, larger, limb, moved, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { stone, wood } from './materials.ts';
import { wreath } from './wreath.ts';

/** Three lanes of sand between kerbs; they begin towards the viewer at a sill of stone. */
export function racetrack(halfWidth: number, start: number, end: number): Part[] {
  const kerb = (side: number) =>
    block([side * halfWidth, 0, start], [side * (halfWidth + 0.2), 0.16, end]);
  const sill = box([0, 0.06, start + 0.3], [halfWidth + 0.2, 0.08, 0.3], 0.02);
  const holes = [-0.75, -0.25, 0.25, 0.75].map((share) =>
    ball([share * halfWidth, 0.16, start + 0.3], 0.07),
  );
  return oneThing([
    {
      solid: block([-halfWidth, -0.1, start], [halfWidth, 0.03, end]),
      colour: '#e0c893',
      marks: (x) => Math.abs(Math.abs(x) - halfWidth / 3),
      markWidth: 2.4,
    },
    { solid: join(kerb(-1), kerb(1)), colour: stone, marks: (_x, _y, z) => every(1, z) },
    {
      solid: cut(sill, join(...holes)),
      colour: '#d9d2c3',
      marks: (x, _y, z) =>
        Math.min(every(halfWidth / 2, x), Math.abs(Math.abs(z - start - 0.3) - 0.14)),
      markWidth: 2,
    },
  ]);
}

/** Where somebody has run down the middle lane: bare feet in the sand. */
export function footprints(from: number, to: number): Part {
  const stride = 0.62;
  const prints = Array.from({ length: Math.floor((from - to) / stride) }, (_, step) => {
    const side = step % 2 ? 0.11 : -0.11;
    const z = from - step * stride;
    return join(
      egg([side, 0.03, z + 0.1], [0.055, 0.012, 0.07]),
      egg([side * 1.1, 0.03, z - 0.09], [0.075, 0.012, 0.1]),
    );
  });
  return { solid: join(...prints), colour: '#b3925c', castsNoShadow: true, crease: -1 };
}

/** A small table on which a wreath hangs from a post. */
export function prizeTable([x, y, z]: Vector): Part[] {
  const leg = (side: number, depth: number) =>
    limb([side * 0.72, 0, depth * 0.3], [side * 0.66, 0.85, depth * 0.26], 0.05, 0.06);
  const placed = (parts: Part[]) => reshaped(parts, (solid) => moved(solid, [x, y, z]));
  return placed([
    ...oneThing([
      { solid: box([0, 0.9, 0], [0.85, 0.05, 0.42], 0.02), colour: wood },
      { solid: join(leg(-1, 1), leg(1, 1), leg(-1, -1), leg(1, -1)), colour: wood },
      { solid: limb([0, 0.9, -0.25], [0, 2.3, -0.25], 0.045), colour: wood },
    ]),
    ...reshaped(wreath([0, 0, 0], 'fresh'), (solid) =>
      moved(spun(larger(solid, 4), 'x', 78), [0, 1.78, 0]),
    ),
  ]);
}
