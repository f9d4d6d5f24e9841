import { oneThing, type Part } from '../scene.ts';
import { egg, join, limb, melt, rod, rough, type Solid } from '../solids.ts';
import { add, between, minus, scaled, unit, type Vector } from '../vector.ts';

interface Ear {
  /** Foot of the stalk, beginning and tip of the ear. */
  stalk: readonly Vector[];
  tip: Vector;
  colour: string;
  green?: string;
  /** Length of the awns in units of one grain. */
  awns?: number;
  grains?: number;
  /** How thick a grain is. */
  grain?: number;
}

/** A stalk with an ear of plump grains left and right, like wheat. */
export function plumpEar({
  stalk,
  tip,
  colour,
  green = colour,
  awns = 0,
  grains = 7,
  grain = 0.06,
}: Ear): Part[] {
  const foot = stalk.at(-1) ?? tip;
  const along = unit(minus(tip, foot));
  const aside: Vector = [along[1], -along[0], 0];
  const rows: Solid[] = [];
  const beards: Solid[] = [];
  for (let index = 0; index < grains; index += 1) {
    const slim = 1 - 0.35 * (index / grains) ** 2;
    for (const side of [-1, 0, 1]) {
      const start = add(between(foot, tip, (index + (side ? 0 : 0.5)) / grains), [
        0,
        0,
        side ? 0 : grain * 0.8,
      ]);
      const lean = add(add(scaled(along, grain * 2.05), aside, side * grain * 1.3 * slim), [
        0,
        0,
        grain * 0.9,
      ]);
      const root = add(start, aside, side * grain * 0.75 * slim);
      const end = add(root, lean);
      rows.push(
        melt(
          0.01,
          limb(root, between(root, end, 0.5), grain * 0.3, grain * 0.62 * slim),
          limb(between(root, end, 0.5), end, grain * 0.62 * slim, grain * 0.08),
        ),
      );
      if (awns) beards.push(limb(end, add(end, lean, awns), grain * 0.1, grain * 0.04));
    }
  }
  return oneThing([
    { solid: rod(stalk, grain * 0.42, grain * 0.3), colour: green },
    { solid: join(...rows), colour, fold: 3 },
    ...(awns ? [{ solid: join(...beards), colour, castsNoShadow: true }] : []),
  ]);
}

/** A stalk with flat spikelets that stand apart left and right in turn, like darnel. */
export function slenderEar({ stalk, tip, colour, green = colour, grains = 11 }: Ear): Part[] {
  const foot = stalk.at(-1) ?? tip;
  const along = unit(minus(tip, foot));
  const aside: Vector = [along[1], -along[0], 0];
  const spikelets = Array.from({ length: grains }, (_, index) => {
    const side = index % 2 ? 1 : -1;
    const size = 1 - 0.4 * (index / grains);
    const root = add(between(foot, tip, index / grains), aside, side * 0.012);
    const end = add(add(root, along, 0.15 * size), aside, side * 0.055 * size);
    const middle = between(root, end, 0.45);
    return join(
      limb(root, middle, 0.01, 0.027 * size),
      limb(middle, end, 0.027 * size, 0.006),
      limb(end, add(end, minus(end, root), 0.45), 0.005, 0.002),
    );
  });
  return oneThing([
    { solid: rod([...stalk, tip], 0.02, 0.008), colour: green },
    { solid: join(...spikelets), colour, fold: 3 },
  ]);
}

/** A long leaf that hangs over to one side. */
export const leaf = (at: Vector, length: number, colour: string): Part => ({
  solid: rod(
    [
      at,
      add(at, [length * 0.35, Math.abs(length) * 0.5, 0.03]),
      add(at, [length * 0.8, Math.abs(length) * 0.52, 0.06]),
      add(at, [length * 1.15, Math.abs(length) * 0.2, 0.08]),
    ],
    0.024,
    0.005,
  ),
  colour,
});

/** Young corn: a few blades from one root. */
export function youngBlades(at: Vector, height: number, colour: string, turn = 1): Part[] {
  const blades = [
    { aside: -0.36, high: 0.62, out: 0.06 },
    { aside: -0.17, high: 0.9, out: -0.05 },
    { aside: 0.05, high: 1, out: 0.05 },
    { aside: 0.24, high: 0.8, out: -0.04 },
    { aside: 0.4, high: 0.5, out: 0.08 },
  ].map(({ aside, high, out }) => {
    const place = (side: number, up: number): Vector =>
      add(at, [side * height * turn, up * height, out * height]);
    const line: Vector[] = [
      add(at, [aside * 0.08 * height * turn, 0, 0]),
      place(aside * 0.25, high * 0.5),
      place(aside * 0.62, high * 0.92),
      place(aside * 1.05, high * (1.08 - Math.abs(aside))),
    ];
    return rod(line, height * 0.031, height * 0.006);
  });
  return oneThing(blades.map((solid): Part => ({ solid, colour })));
}

/** A low heap of earth from which something grows. */
export const soil = (x: number, halfWidth: number): Part => ({
  solid: rough(egg([x, -0.03, 0], [halfWidth, 0.1, 0.2]), 0.012, 16),
  colour: '#94745a',
});

/** An ear lying flat, its grains in two close rows; barley has slim ones with very long awns. */
export function lyingEar({
  stalk,
  tip,
  colour,
  green = colour,
  awns = 14,
  grains = 9,
  grain = 0.06,
}: Ear): Part[] {
  const foot = stalk.at(-1) ?? tip;
  const along = unit(minus(tip, foot));
  const aside: Vector = [along[1], -along[0], 0];
  const kernels: Solid[] = [];
  const bristles: Solid[] = [];
  for (let index = 0; index < grains * 2; index += 1) {
    const side = index % 2 ? 1 : -1;
    const share = index / grains / 2;
    const slim = 1 - 0.4 * share * share;
    const root = add(between(foot, tip, share), aside, side * grain * 0.34);
    const end = add(add(root, along, grain * 2.5), aside, side * grain * 0.8 * slim);
    const middle = between(root, end, 0.5);
    kernels.push(
      melt(
        0.01,
        limb(root, middle, grain * 0.3, grain * 0.52 * slim),
        limb(middle, end, grain * 0.52 * slim, grain * 0.1),
      ),
    );
    const reach = grain * awns * (1 - 0.35 * share);
    const spread = side * (0.62 - 0.56 * share);
    bristles.push(
      limb(end, add(add(end, along, reach), aside, reach * spread), grain * 0.13, grain * 0.07),
    );
  }
  return oneThing([
    { solid: rod(stalk, grain * 0.42, grain * 0.3), colour: green },
    { solid: join(...kernels), colour, fold: 3 },
    { solid: join(...bristles), colour, castsNoShadow: true },
  ]);
}
