import { oneThing, type Part, reshaped } from '../scene.ts';
import { ball, block, every, join, larger, limb, moved } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { bowl } from './bowl.ts';
import { cookingPot, jug, pot } from './clay-pots.ts';
import { wood } from './materials.ts';

const wide = 0.8;

/** Fruit heaped up in a bowl. */
function fruit(at: Vector, colour: string): Part[] {
  const heap = [0, 1, 2, 3, 4, 5].map((turn) =>
    ball(
      [at[0] + 0.075 * Math.cos(turn * 1.05), at[1] + 0.1, at[2] + 0.075 * Math.sin(turn * 1.05)],
      0.042,
    ),
  );
  const top = ball([at[0], at[1] + 0.15, at[2]], 0.042);
  return [
    ...bowl(at, { radius: 0.15, height: 0.1 }),
    { solid: join(...heap, top), colour, crease: 0.3 },
  ];
}

/** A table with goods under a cloth stretched over four poles; `at` is the middle of its front. */
export function marketStall(at: Vector): Part[] {
  const poles = [-wide, wide].flatMap((x) => [
    limb([x, 0, 0], [x, 1.42, 0], 0.022),
    limb([x, 0, -0.7], [x, 1.7, -0.7], 0.022),
  ]);
  const awning = (x: number, y: number, z: number) => {
    const sag = 0.05 * Math.cos((x / wide) * 1.5);
    const slope = 1.44 - z * 0.4 - sag;
    return (
      Math.max(Math.abs(y - slope) - 0.012, Math.abs(x) - wide - 0.06, Math.abs(z + 0.33) - 0.45) *
      0.8
    );
  };
  const stripes = (x: number) => every(0.2, x);
  return oneThing(
    reshaped(
      [
        { solid: join(...poles), colour: wood },
        { solid: awning, colour: '#d6bd8d', marks: stripes, markWidth: 1.6 },
        { solid: block([-wide, 0.55, -0.62], [wide, 0.6, -0.08]), colour: wood },
        {
          solid: block([-wide + 0.03, 0, -0.55], [wide - 0.03, 0.55, -0.12]),
          colour: '#c9ab7c',
          marks: (x) => every(0.16, x),
        },
        ...fruit([-0.45, 0.6, -0.3], '#8c3340'),
        ...fruit([-0.08, 0.6, -0.32], '#d3a24e'),
        pot([0.28, 0.6, -0.32], larger(cookingPot, 0.8)),
        pot([0.56, 0.6, -0.36], larger(jug, 0.8), '#b9805a'),
      ],
      (solid) => moved(solid, at),
    ),
  );
}
