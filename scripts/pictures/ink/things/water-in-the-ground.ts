import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import {
  block,
  both,
  cut,
  drum,
  every,
  half,
  join,
  moved,
  rod,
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
  /** Sloping ground leads the rain to the mouth of the cistern. */
  const slope = (x: number) => surface + 0.17 * Math.max(0, x - cisternAt - 0.3);
  const gutter = block([cisternAt + 0.2, surface + 0.02, -0.16], [3.4, surface + 0.6, 0.1]);
  const land: Solid = (x, y, z) =>
    Math.max(Math.abs(x) - 3.3, -y, (y - slope(x)) * 0.98, z, -z - 1.5);
  const earth = cut(land, join(shaft, hollow));
  const level: Solid = (x, y) => y - groundWater - 0.05 * noise(x * 1.3, 4);
  const soil: Solid = (x, y) => slope(x) - 0.48 - y + 0.06 * noise(x * 1.7, 2);
  const wet = both(earth, level);
  const dry = cut(cut(earth, level), soil);
  const top = cut(earth, (x, y, z) => -soil(x, y, z));
  const plaster = both(cut(thicker(hollow, 0.07), hollow), block([-3, 0, -1.5], [3.3, 3, 0.012]));
  const rims = cut(
    join(drum([wellAt, 3.15, 0], 0.52, 0.17, 0.03), drum([cisternAt, 3.08, 0], 0.42, 0.12, 0.02)),
    join(shaft, hollow, gutter),
  );
  const behind = half([0, 0, 1], -0.02);
  const inShaft = both(
    both(drum([wellAt, 0.8, 0], 0.36, 0.74), behind),
    (_x, y) => y - groundWater,
  );
  const inHollow = both(both(thicker(hollow, 0.01), behind), (_x, y) => y - 1.62);
  const mouth = cisternAt + 0.24;
  const inflow: Solid = (x, y, z) =>
    Math.max(mouth - x, x - 3.3, Math.abs(y - slope(x) - 0.02) - 0.035, Math.abs(z + 0.06) - 0.08);
  const falling = rod(
    [
      [mouth + 0.05, surface + 0.02, -0.05],
      [mouth - 0.06, surface - 0.02, -0.05],
      [mouth - 0.13, surface - 0.3, -0.05],
      [mouth - 0.17, 2.3, -0.05],
      [mouth - 0.19, 1.6, -0.05],
    ],
    0.04,
    0.028,
  );
  const front =
    (marks: Solid): Solid =>
    (x, y, z) =>
      z > -0.03 ? marks(x, y, z) : 9;
  return [
    ...oneThing([
      { solid: top, colour: '#a5835f', marks: front(pebbles), markWidth: 0.9 },
      { solid: dry, colour: '#d3c5a8', marks: front(cracks), markWidth: 0.9 },
      { solid: wet, colour: '#a3aa9b', marks: front(cracks), markWidth: 0.9 },
      { solid: plaster, colour: '#f3ebdb' },
      { solid: both(rims, half([0, 0, 1], 0)), colour: stone },
    ]),
    { solid: inShaft, colour: water },
    { solid: join(inHollow, inflow, falling), colour: water },
  ];
}

/** Short strokes that tell earth from stone. */
const pebbles = (x: number, y: number) => {
  const row = Math.round(y / 0.13);
  const shift = (row % 2) / 2;
  const column = Math.round(x / 0.24 + shift);
  const middle = (column - shift) * 0.24 + 0.08 * noise(column * 3.3, row * 2.7);
  const aside = Math.max(0, Math.abs(x - middle) - 0.025);
  return Math.hypot(aside, y - row * 0.13 - 0.04 * noise(column * 1.9, row * 4.1));
};

/** Rock in thick beds, split upright here and there. */
const cracks = (x: number, y: number) => {
  const height = (y + 0.07 * noise(x * 0.8, y * 0.7)) / 0.42;
  const bed = Math.floor(height);
  const upright = every(0.95, x + bed * 0.4 + 0.12 * noise(y * 3, bed * 2.7));
  return Math.min(every(0.42, height * 0.42), upright);
};
