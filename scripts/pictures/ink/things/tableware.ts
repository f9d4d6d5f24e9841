import { oneThing, type Part } from '../scene.ts';
import { join, larger, melt, moved, rod, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { jug, pot, thrown } from './clay-pots.ts';

const footedCup = thrown(
  [
    [0.034, 0],
    [0.036, 0.007],
    [0.02, 0.018],
    [0.022, 0.026],
    [0.052, 0.046],
    [0.064, 0.078],
    [0.067, 0.118],
  ],
  0.005,
);

/** A drinking cup on a small foot, 12 cm high. */
export const cup = (at: Vector, colour: string): Part => pot(at, footedCup, colour);

const jugHandle = rod(
  [
    [0.045, 0.395, 0],
    [0.1, 0.405, 0],
    [0.142, 0.34, 0],
    [0.1, 0.225, 0],
  ],
  0.012,
  0.01,
);

/** A jug for water or wine, its handle to the right unless turned. */
export const handledJug = (at: Vector, height: number, turn: number, colour: string): Part =>
  pot(at, spun(larger(melt(0.012, jug, jugHandle), height / 0.43), 'y', turn), colour);

const kettle = thrown(
  [
    [0.07, 0],
    [0.115, 0.02],
    [0.148, 0.08],
    [0.142, 0.15],
    [0.118, 0.19],
    [0.135, 0.212],
  ],
  0.005,
);

const bail = rod(
  [
    [-0.128, 0.2, 0],
    [-0.132, 0.27, 0],
    [-0.085, 0.35, 0],
    [0, 0.38, 0],
    [0.085, 0.35, 0],
    [0.132, 0.27, 0],
    [0.128, 0.2, 0],
  ],
  0.007,
);

/** A cooking kettle of beaten copper with a bow to hang it up. */
export const copperKettle = (at: Vector, turn: number, colour: string): Part[] =>
  oneThing([
    { ...pot(at, kettle, colour), shiny: true },
    { solid: moved(spun(bail, 'y', turn), at), colour: '#8d5034', crease: -1 },
  ]);

const saucepan = join(
  thrown(
    [
      [0.06, 0],
      [0.075, 0.008],
      [0.086, 0.04],
      [0.092, 0.07],
    ],
    0.005,
  ),
  rod(
    [
      [0.09, 0.062, 0],
      [0.15, 0.068, 0],
      [0.225, 0.072, 0],
    ],
    0.0075,
    0.011,
  ),
);

/** A small copper pan with a long handle. */
export const copperPan = (at: Vector, turn: number, colour: string): Part => ({
  ...pot(at, spun(saucepan, 'y', turn), colour),
  shiny: true,
});
