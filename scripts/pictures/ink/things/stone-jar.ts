import type { Point } from '../../geometry.ts';
import { oneThing, type Part } from '../scene.ts';
import { both, half, moved, type Solid, smooth, turned } from '../solids.ts';
import type { Vector } from '../vector.ts';

/** Jars for water, turned from soft limestone: hip-high, with a foot and a strong rim. */
const outside: Point[] = [
  [0.15, 0],
  [0.16, 0.05],
  [0.115, 0.1],
  [0.14, 0.15],
  [0.225, 0.26],
  [0.26, 0.42],
  [0.262, 0.6],
  [0.252, 0.68],
];
const rim: Point[] = [
  [0.278, 0.7],
  [0.278, 0.76],
  [0.232, 0.76],
];
const inside: Point[] = [
  [0.222, 0.66],
  [0.222, 0.44],
  [0.19, 0.31],
  [0.12, 0.22],
  [0, 0.2],
];
const jar: Solid = turned([[0, 0], ...smooth(outside, 3), ...rim, ...smooth(inside, 3)], 0.003);

/** Two lines run round the jar below its rim. */
const grooves: Solid = (_x, y) => Math.min(Math.abs(y - 0.6), Math.abs(y - 0.57));

export const stoneJar = (at: Vector, colour = '#d3c8b4'): Part => ({
  solid: moved(jar, at),
  colour,
  hatch: [0, 1, 0],
  marks: moved(grooves, at),
  crease: 0.4,
});

/** The jar cut down the middle, its wall lighter where it is cut. */
export const stoneJarCutOpen = (): Part[] =>
  oneThing([
    {
      solid: both(jar, half([0, 0, 1], -0.004)),
      colour: '#c4b79f',
      hatch: [0, 1, 0],
      crease: 0.4,
    },
    {
      solid: both(both(jar, half([0, 0, 1], 0)), half([0, 0, -1], 0.006)),
      colour: '#e8ddc8',
      seamless: true,
    },
  ]);
