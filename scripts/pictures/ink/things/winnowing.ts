import type { Point } from '../../geometry.ts';
import { clamp, noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { area, every, limb, type Solid, smooth } from '../solids.ts';
import { add, cross, dot, minus, scaled, unit, type Vector } from '../vector.ts';
import { wood } from './materials.ts';

/** A wooden shovel, hollowed a little; `flat` points out of the side that carries the grain. */
export function winnowingShovel(end: Vector, neck: Vector, flat: Vector): Part[] {
  const along = unit(minus(neck, end));
  const across = unit(cross(along, flat));
  const carry = cross(across, along);
  const outline = area(
    smooth<Point>(
      [
        [-0.03, -0.02],
        [-0.115, 0.08],
        [-0.135, 0.22],
        [-0.125, 0.38],
        [0.125, 0.38],
        [0.135, 0.22],
        [0.115, 0.08],
        [0.03, -0.02],
      ],
      5,
      true,
    ),
  );
  /** From the neck: sideways, towards the front edge, out of the carrying side. */
  const onBlade = (solid: Solid): Solid => {
    return (x, y, z) => {
      const place = minus([x, y, z], neck);
      return solid(dot(place, across), dot(place, along), dot(place, carry));
    };
  };
  const blade: Solid = (aside, ahead, out) => {
    const hollow =
      out - 2.2 * clamp(aside, -0.14, 0.14) ** 2 - 0.5 * clamp(ahead - 0.2, -0.2, 0.2) ** 2;
    return Math.max(outline(aside, ahead), Math.abs(hollow) - 0.014) * 0.8;
  };
  return oneThing([
    { solid: limb(end, add(neck, along, 0.06), 0.018, 0.021), colour: wood },
    {
      solid: onBlade(blade),
      colour: '#c79a66',
      marks: onBlade((aside) => every(0.055, aside + 0.02)),
      markWidth: 1.2,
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
