/*
 * Turns a wall profile into a closed kiln, adds a pierced floor and keeps only the half behind z =
 * 0, so that one looks into it. Embers, coals, flames and pots are set into that half by hand.
 * Their heights depend on the floors: the pots stand at 0.545, the top of the grate, and the fire
 * lies on the bottom.
 */
import type { Point } from '../../geometry.ts';
import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import {
  both,
  cut,
  drum,
  egg,
  half,
  join,
  limb,
  rough,
  type Solid,
  smooth,
  turned,
} from '../solids.ts';
import { cookingPot, jug, pot } from './clay-pots.ts';
import { flames } from './fire.ts';
import { clay } from './materials.ts';

/**
 * Outer side of the wall from the grate upwards, as distance from the axis and height.
 */
const dome: Point[] = [
  [0.72, 0.55],
  [0.69, 0.92],
  [0.56, 1.2],
  [0.36, 1.38],
  [0.2, 1.46],
];
/**
 * Inner side, listed downwards, since the outline goes up outside and returns inside; another
 * order would make it cross itself.
 */
const vault: Point[] = [
  [0.13, 1.36],
  [0.3, 1.28],
  [0.47, 1.11],
  [0.585, 0.88],
  [0.61, 0.55],
];
const outline: Point[] = [
  [0, 0],
  [0.72, 0],
  ...smooth(dome, 5),
  [0.2, 1.53],
  [0.13, 1.53],
  ...smooth(vault, 5),
  [0.61, 0.06],
  [0, 0.06],
];

/** Fire burns below; its heat rises through holes in the floor, on which the pots stand. */
export function kilnCutOpen(): Part[] {
  // Longer than the grate is thick, so they pass right through. Those at z = 0 are halved by the
  // cut and show in section.
  const holes = [-0.48, -0.24, 0, 0.24, 0.48].flatMap((x) =>
    [-0.3, 0].map((z) => limb([x, 0.3, z], [x, 0.8, z], 0.042)),
  );
  const stokeHole = limb([-1.2, 0.2, -0.1], [-0.4, 0.2, -0.1], 0.15);
  const walls = cut(turned(outline, 0.004), stokeHole, 0.02);
  // Its radius of 0.63 is more than the 0.61 of the inside, so the floor is set into the wall
  // without a gap.
  const grate = cut(drum([0, 0.5, 0], 0.63, 0.045), join(...holes));
  const body = join(walls, grate);
  const daubed: Solid = (x, y, z) => Math.abs(noise(x * 5 + 2, y * 11, z * 5)) * 0.12 + 0.004;
  // Kept behind -0.02, so the embers do not stand out of the cut face.
  const embers = both(egg([0, 0.06, -0.1], [0.54, 0.1, 0.42]), half([0, 0, 1], -0.02));
  // Five rows of twelve, odd rows shifted by half a place. Each row lies further back and 0.012
  // higher, so it shows over the one before: index 13 is column 1, row 1, near x = -0.33 and z =
  // -0.11.
  const coals = Array.from({ length: 60 }, (_, index): Solid => {
    const [column, row] = [index % 12, Math.floor(index / 12)];
    const x = (column - 5.5 + (row % 2) * 0.5) * 0.083 + 0.014 * noise(index * 2.9, 1);
    const size = 0.036 + 0.008 * noise(index * 4.3, 2);
    return egg([x, 0.1 + row * 0.012, -0.04 - row * 0.07], [size * 1.15, size, size]);
  });
  // The body comes in two parts: everything behind -0.012, and a thin slice from -0.016 to 0 that
  // gives the cut face its lighter colour. They overlap by 0.004, so no gap opens between them.
  return [
    ...oneThing([
      {
        solid: both(body, half([0, 0, 1], -0.012)),
        colour: '#c39a72',
        hatch: [0, 1, 0],
        marks: daubed,
        crease: 0.4,
      },
      {
        solid: both(both(body, half([0, 0, 1], 0)), half([0, 0, -1], 0.016)),
        colour: '#e3bd92',
        seamless: true,
      },
    ]),
    { solid: rough(embers, 0.014, 18), colour: '#cf5a2c', glows: true, crease: -1 },
    { solid: rough(join(...coals), 0.008, 30), colour: '#85452f', glows: true, crease: 0 },
    ...flames(
      [
        [-0.4, 0.12, -0.12],
        [-0.24, 0.12, -0.06],
        [-0.08, 0.12, -0.1],
        [0.1, 0.12, -0.05],
        [0.26, 0.12, -0.1],
        [0.42, 0.12, -0.08],
      ],
      0.34,
    ),
    pot([-0.37, 0.545, -0.2], cookingPot, clay),
    pot([-0.08, 0.545, -0.2], jug, '#b97c50'),
    pot([0.14, 0.545, -0.3], jug, clay),
    pot([0.38, 0.545, -0.2], cookingPot, '#b97c50'),
  ];
}
