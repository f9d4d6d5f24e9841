import { oneThing, type Part } from '../scene.ts';
import { ball, drum, every, join, limb, rod, type Solid } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { rope } from './materials.ts';

const { abs, atan2, cos, hypot, max, min, PI, sin } = Math;

interface Net {
  /** Where its two ends are, and where its half circle begins. */
  from: number;
  bend: number;
  radius: number;
  /** Height of the ground below it. */
  bedAt: (x: number) => number;
}

/**
 * A long net that stands in the water as a half circle open towards -x. Floats hold its upper rope at
 * height 0, stones weigh down the lower one.
 */
export function dragNet({ from, bend, radius, bedAt }: Net): Part[] {
  const straight = bend - from;
  const half = straight + (PI / 2) * radius;
  /** A place on the net, counted from its middle. */
  const along = (way: number): [x: number, z: number] => {
    const side = way < 0 ? -1 : 1;
    const rest = abs(way) - (PI / 2) * radius;
    if (rest > 0) return [bend - rest, side * radius];
    return [bend + radius * cos(way / radius), radius * sin(way / radius)];
  };
  const mesh: Solid = (x, y, z) => {
    const round = x > bend;
    const away = abs(round ? hypot(x - bend, z) - radius : abs(z) - radius);
    const outside = max(from - x, y, bedAt(x) - y, away - 0.012);
    if (outside > 0.1) return outside * 0.8;
    const way = round
      ? radius * atan2(z, x - bend)
      : ((PI / 2) * radius + bend - x) * (z < 0 ? -1 : 1);
    const cord = min(every(0.4, way + y), every(0.4, way - y)) * 0.7 - 0.008;
    return max(outside, cord) * 0.7;
  };
  const places = (gap: number) => {
    const count = Math.round((2 * half) / gap);
    return Array.from({ length: count + 1 }, (_, index) =>
      along((2 * index * half) / count - half),
    );
  };
  const line = (heightAt: (x: number) => number) =>
    rod(
      places(0.5).map(([x, z]): Vector => [x, heightAt(x), z]),
      0.026,
    );
  return oneThing([
    { solid: mesh, colour: '#8d7a58', crease: -1, castsNoShadow: true },
    {
      solid: join(
        line(() => 0),
        line((x) => bedAt(x) + 0.05),
      ),
      colour: rope,
      castsNoShadow: true,
    },
    {
      solid: join(...places(0.62).map(([x, z]) => drum([x, 0.04, z], 0.11, 0.055, 0.03))),
      colour: '#b5523b',
      castsNoShadow: true,
    },
    {
      solid: join(...places(0.62).map(([x, z]) => ball([x, bedAt(x) + 0.07, z], 0.08))),
      colour: '#8d8478',
      castsNoShadow: true,
    },
    {
      solid: join(
        ...[-radius, radius].map((z) => limb([from, 0.12, z], [from, bedAt(from), z], 0.035)),
      ),
      colour: '#94745a',
    },
  ]);
}
