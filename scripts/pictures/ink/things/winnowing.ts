import type { Point } from '../../geometry.ts';
import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { join, limb, rod } from '../solids.ts';
import { add, cross, minus, scaled, unit, type Vector } from '../vector.ts';
import { wood } from './materials.ts';

/** A wooden fork with broad tines; `flat` points out of the side that carries the grain. */
export function winnowingFork(end: Vector, neck: Vector, flat: Vector): Part[] {
  const along = unit(minus(neck, end));
  const across = unit(cross(along, flat));
  const carry = cross(across, along);
  /** From the neck: sideways, towards the tips, out of the carrying side. */
  const at = (aside: number, ahead: number, out = 0) =>
    add(add(add(neck, across, aside), along, ahead), carry, out);
  const tines = [-2, -1, 0, 1, 2].map((index) =>
    rod(
      [at(index * 0.028, 0), at(index * 0.058, 0.16, -0.03), at(index * 0.07, 0.42, 0.05)],
      0.015,
      0.01,
    ),
  );
  return oneThing([
    { solid: limb(end, neck, 0.018, 0.021), colour: wood },
    {
      solid: join(...tines, limb(at(-0.1, 0.11, -0.02), at(0.1, 0.11, -0.02), 0.014)),
      colour: wood,
    },
  ]);
}

interface Cloud {
  from: Point;
  to: Point;
  /** How far pieces stray from the way, at its start and at its end. */
  spread: [start: number, end: number];
  count: number;
  length: number;
  colour: string;
  width: number;
  /** Bends the way upwards in its middle. */
  rise?: number;
}

/** Small things in the air, strewn along a way: grains, chaff. */
export function strewn(cloud: Cloud): string {
  const { from, to, spread, count, length, colour, width, rise = 0 } = cloud;
  const chance = (index: number, seed: number) => noise(index * 7.31 + seed, seed * 3.7, width);
  const pieces = Array.from({ length: count }, (_, index) => {
    const share = (index + 0.5 + chance(index, 1) * 0.5) / count;
    const wide = spread[0] + (spread[1] - spread[0]) * share;
    const x = from[0] + (to[0] - from[0]) * share + chance(index, 2) * wide * 1.6;
    const y =
      from[1] +
      (to[1] - from[1]) * share +
      chance(index, 5) * wide * 1.6 -
      rise * 4 * share * (1 - share);
    const turn = chance(index, 9) * 4;
    const step = scaled([Math.cos(turn), Math.sin(turn), 0], length);
    return `M${Math.round(x)} ${Math.round(y)}l${step[0].toFixed(1)} ${step[1].toFixed(1)}`;
  });
  return `<path d="${pieces.join('')}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`;
}
