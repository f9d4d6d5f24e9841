import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { block, cut, egg, join, limb, rough, type Solid } from '../solids.ts';
import { packedClay, plaster, stairs, wornPlaster } from './houses.ts';

const { abs, hypot, max, round } = Math;

const [long, deep] = [2.7, 1.9];
const roofTop = 2.74;
const beams = [-2.25, -1.35, -0.45, 0.45, 1.35, 2.25];

/** Branches side by side across the beams; those in the middle are broken off. */
const branches: Solid = (x, y, z) => {
  const gap = 0.125;
  const row = round(z / gap);
  const rod = hypot(y - 2.52, z - row * gap) - 0.06;
  const end = 0.68 + 0.16 * noise(row * 1.7, x > 0 ? 3 : 9);
  const gone = abs(row * gap - 0.05) < 0.72 ? end - abs(x) : -1;
  return max(rod, gone, abs(x) - long + 0.25, abs(z) - deep + 0.25) * 0.8;
};

/** The hole dug into the clay is wider than the one below it. */
const dug: Solid = (x, y, z) => {
  const away = ((abs(x) / 1.3) ** 3 + (abs(z - 0.02) / 1.08) ** 3) ** (1 / 3) - 1;
  return away * 0.9 + 0.07 * noise(x * 2.6, z * 2.6, 4) - (y - 2.6) * 0.25;
};

const lumps = [
  [1.75, 0.5, 0.17],
  [1.95, 0.15, 0.13],
  [1.72, 0.05, 0.1],
  [2, 0.62, 0.1],
  [1.62, 0.85, 0.09],
  [1.9, -0.25, 0.09],
] as const;

/** A house whose flat roof has been dug open; stairs lead up to it from outside. */
export function houseWithOpenedRoof(): Part[] {
  const outside = block([-long, 0, -deep], [long, 3.02, deep]);
  const room = block([0.35 - long, -1, 0.35 - deep], [long - 0.35, 4, deep - 0.35]);
  const door = block([long - 0.6, -1, -0.35], [long + 0.2, 1.75, 0.5]);
  const landing = block([0.35 - long, roofTop, deep - 0.5], [1.25 - long, 4, deep + 0.2]);
  const clay = block([0.3 - long, 2.55, 0.3 - deep], [long - 0.3, roofTop, deep - 0.3]);
  return [
    ...oneThing([
      {
        solid: cut(cut(outside, room), join(door, landing)),
        colour: plaster,
        marks: wornPlaster([3.02, roofTop]),
        markWidth: 1.4,
      },
      {
        solid: stairs({
          from: 1.9,
          to: -long,
          height: roofTop,
          steps: 12,
          sides: [deep, deep + 0.85],
        }),
        colour: '#d3c3a6',
      },
    ]),
    {
      solid: join(...beams.map((x) => limb([x, 2.39, -deep - 0.1], [x, 2.39, deep + 0.22], 0.085))),
      colour: '#8f6a45',
    },
    { solid: branches, colour: '#a98a52', crease: 0.2 },
    { solid: cut(clay, dug), colour: packedClay, hatch: [0, 1, 0] },
    {
      solid: rough(
        join(
          ...lumps.map(([x, z, size]) =>
            egg([x, roofTop + size * 0.5, z], [size * 1.15, size * 0.8, size]),
          ),
        ),
        0.02,
        9,
      ),
      colour: '#b98f66',
    },
    { solid: block([-long, 0, -deep], [long, 0.05, deep]), colour: '#7d6656' },
  ];
}
