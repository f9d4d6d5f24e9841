import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import {
  block,
  both,
  cut,
  drum,
  half,
  join,
  limb,
  moved,
  type Solid,
  smooth,
  thicker,
  turned,
} from '../solids.ts';
import { stone, water } from './materials.ts';

const surface = 3;
const groundWater = 0.75;
const [wellAt, cisternAt] = [-1.65, 1.45];

/**
 * The ground cut open: a well reaches the water in its depth, a cistern is a plastered hollow in dry
 * rock, into which rain is led.
 */
export function wellAndCistern(): Part[] {
  const shaft = drum([wellAt, 2, 0], 0.34, 1.85);
  const hollow = moved(
    turned([
      [0, 0.95],
      ...smooth(
        [
          [0.75, 0.97],
          [0.9, 1.15],
          [0.9, 1.75],
          [0.66, 2.15],
          [0.3, 2.38],
          [0.26, 2.6],
        ] as [number, number][],
        4,
      ),
      [0.26, 3.5],
      [0, 3.5],
    ]),
    [cisternAt, 0, 0],
  );
  const channel = limb([3.35, 3.1, 0], [1.6, 2.7, 0], 0.09);
  const earth = cut(block([-3.3, 0, -1.5], [3.3, surface, 0]), join(shaft, hollow, channel));
  const level: Solid = (x, y) => y - groundWater - 0.05 * noise(x * 1.3, 4);
  const wet = both(earth, level);
  const dry = cut(earth, level);
  const plaster = both(cut(thicker(hollow, 0.07), hollow), block([-3, 0, -1.5], [3.3, 3, 0.012]));
  const layers: Solid = (x, y) =>
    Math.min(
      ...[1.25, 1.8, 2.3, 2.72].map((height, index) =>
        Math.abs(y - height - 0.09 * noise(x * 0.9 + index * 5, index)),
      ),
    );
  const rims = cut(
    join(drum([wellAt, 3.15, 0], 0.52, 0.17, 0.03), drum([cisternAt, 3.06, 0], 0.42, 0.08, 0.02)),
    join(shaft, hollow),
  );
  const behind = half([0, 0, 1], -0.02);
  const inShaft = both(
    both(drum([wellAt, 0.8, 0], 0.36, 0.74), behind),
    (_x, y) => y - groundWater,
  );
  const inHollow = both(both(thicker(hollow, 0.01), behind), (_x, y) => y - 1.62);
  const inflow = both(limb([3.28, 3, 0], [1.62, 2.66, 0], 0.05), behind);
  const falling = both(limb([1.62, 2.66, -0.03], [1.42, 1.6, -0.03], 0.045, 0.03), behind);
  return [
    ...oneThing([
      { solid: dry, colour: '#cbb08a', marks: layers },
      { solid: wet, colour: '#a3aa9b' },
      { solid: plaster, colour: '#efe5d2' },
      { solid: both(rims, half([0, 0, 1], 0)), colour: stone },
    ]),
    { solid: inShaft, colour: water },
    { solid: join(inHollow, inflow, falling), colour: water },
  ];
}
