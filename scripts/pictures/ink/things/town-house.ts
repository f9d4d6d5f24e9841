import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { block, box, cut, every, join, larger } from '../solids.ts';
import { jug, pot } from './clay-pots.ts';
import { packedClay, plaster, stairs, wornPlaster } from './houses.ts';
import { clay } from './materials.ts';

const thick = 0.4;
const upper = 2.9;

/**
 * A house in the town, its near wall taken away: on the left the gatehouse on the street, then the
 * court with stairs along its back wall, on the right the house with one large room above.
 */
export function townHouseCutOpen(): Part[] {
  const [left, gatehouse, court, right] = [-6.6, -4.4, 0.2, 6.6];
  const [back, front] = [-4, 0];
  const walls = join(
    block([left, 0, back], [right, 2.6, back + thick]),
    block([court, 2.6, back], [right, 5.6, back + thick]),
    block([left, 0, back], [left + thick, 2.9, front]),
    block([gatehouse - thick, 0, back], [gatehouse, 2.9, front]),
    block([court, 0, back], [court + thick, 5.6, front]),
    block([right - thick, 0, back], [right, 5.6, front]),
    block([2.9, 0, back], [2.9 + thick, upper, front]),
  );
  const openings = join(
    block([left - 1, 0.06, -2.9], [left + 1, 2.2, -1.2]),
    block([gatehouse - 1, 0.06, -2.9], [gatehouse + 0.5, 2.2, -1.2]),
    block([court - 0.5, upper + 0.05, back + 0.55], [court + 1, upper + 2, back + 1.55]),
    block([court - 0.5, 0.06, -1.8], [court + 1, 1.95, -0.8]),
    ...[2.1, 4.3].map((x) => block([x, 4.2, back - 1], [x + 0.6, 4.95, back + 1])),
  );
  const floors = join(
    block([court, upper - 0.3, back], [right, upper, front]),
    block([left, 2.6, back], [gatehouse, 2.9, front]),
  );
  const roof = block([court - 0.15, 5.6, back - 0.15], [right + 0.15, 5.85, -2.7]);
  return [
    {
      solid: block([left - 2.2, -0.3, back - 0.2], [right + 0.2, 0.04, front + 0.3]),
      colour: '#d9c9a8',
      marks: (x, _y, z) =>
        x > left ? 1 : Math.min(every(0.7, x), every(0.9, z + 0.2 * noise(x, 3))),
    },
    ...oneThing([
      {
        solid: cut(walls, openings),
        colour: plaster,
        marks: wornPlaster([2.6, 2.9, 5.6]),
        markWidth: 1.3,
      },
      { solid: floors, colour: '#b58a5a' },
      { solid: roof, colour: packedClay },
      {
        solid: stairs({
          from: -3.9,
          to: court,
          height: upper,
          steps: 13,
          sides: [back + thick, back + 1.6],
        }),
        colour: '#d3c3a6',
      },
    ]),
    {
      solid: block([left, 0.06, -3], [left - 1.6, 2.15, -2.9]),
      colour: '#b5523b',
      marks: (x) => every(0.2, x),
    },
    {
      solid: block([1.2, upper, -3], [5.7, upper + 0.03, -0.8]),
      colour: '#b5523b',
      marks: (x, _y, z) =>
        Math.min(Math.abs(Math.abs(x - 3.45) - 2.05), Math.abs(Math.abs(z + 1.9) - 0.95)),
    },
    ...[1.9, 3.4, 4.9].map(
      (x): Part => ({
        solid: box([x, upper + 0.14, -3.25], [0.6, 0.12, 0.28], 0.07),
        colour: '#d6bd8d',
      }),
    ),
    pot([5.2, 0.04, -2.9], larger(jug, 2), clay),
    pot([4.4, 0.04, -3.1], larger(jug, 2), '#b5825a'),
  ];
}
