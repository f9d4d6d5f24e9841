import { noise } from '../noise.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import { cut, egg, join, limb, melt, moved, rod, rough, type Solid, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';

/** Whorls that get smaller to the left, a long canal to the right, spines on the shoulder. */
const whorls = [
  [0, 0.42],
  [-0.36, 0.3],
  [-0.58, 0.2],
  [-0.73, 0.13],
  [-0.84, 0.075],
] as const;
const spines = whorls.slice(0, 3).flatMap(([x, radius], row) =>
  Array.from({ length: 7 }, (_, index): Solid => {
    const turn = ((index + row * 0.4) / 7) * 2 * Math.PI;
    const [up, near] = [Math.cos(turn), Math.sin(turn)];
    const out = radius * (1.42 + 0.1 * noise(index * 3, row));
    return limb(
      [x - 0.02, up * radius * 0.85, near * radius * 0.85],
      [x - radius * 0.35, up * out, near * out],
      radius * 0.14,
      radius * 0.03,
    );
  }),
);
const body = melt(
  0.05,
  join(...whorls.map(([x, radius]) => egg([x, 0, 0], [radius * 0.95, radius, radius]))),
  rod(
    [
      [0.2, 0, 0],
      [0.55, -0.02, 0.03],
      [1.15, 0.03, 0.06],
    ],
    0.2,
    0.05,
  ),
  ...spines,
);
const opening = egg([0.14, 0.12, 0.42], [0.3, 0.17, 0.2]);
const ribs: Solid = (x, y, z) => {
  const around = Math.atan2(y, z);
  return x < 0.3 ? Math.abs(Math.sin(x * 26 + around * 0.6)) * 0.03 + 0.004 : 1;
};

/** A murex lying on the ground, one unit for half its length. */
export function murex(at: Vector, size: number, turn: number, roll = 0): Part[] {
  const place = (solid: Solid): Solid => {
    const turned = moved(spun(spun(solid, 'x', roll), 'y', turn), [0, 0.44, 0]);
    return (x, y, z) =>
      turned((x - at[0]) / size, (y - at[1]) / size, (z - at[2]) / size) * size * 0.9;
  };
  return reshaped(
    oneThing([
      {
        solid: rough(cut(body, opening, 0.05), 0.01, 9),
        colour: '#d3bb95',
        marks: ribs,
        crease: 0.4,
      },
      { solid: egg([0.14, 0.09, 0.3], [0.26, 0.14, 0.12]), colour: '#b77f86', crease: -1 },
    ]),
    place,
  );
}
