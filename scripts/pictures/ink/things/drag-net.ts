import { oneThing, type Part } from '../scene.ts';
import { ball, drum, every, join, limb, rod, type Solid } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { rope } from './materials.ts';

const { abs, max, min, sin, PI } = Math;

interface Net {
  /** Where it begins and ends from left to right. */
  from: number;
  to: number;
  top: number;
  bottom: number;
  /** How far its middle is away from the straight line between the ends. */
  belly: number;
}

/** A long net that stands in the water: floats hold its upper rope, stones weigh down the lower one. */
export function dragNet({ from, to, top, bottom, belly }: Net): Part[] {
  const away = (x: number) => -belly * sin((PI * (x - from)) / (to - from));
  const mesh: Solid = (x, y, z) => {
    const outside = max(from - x, x - to, y - top, bottom - y, abs(z - away(x)) * 0.6 - 0.012);
    if (outside > 0.1) return outside * 0.8;
    const cord = min(every(0.3, x + y), every(0.3, x - y)) * 0.7 - 0.008;
    return max(outside, cord) * 0.7;
  };
  const count = 9;
  const along = Array.from(
    { length: count },
    (_, index) => from + ((to - from) * index) / (count - 1),
  );
  const line = (y: number) =>
    rod(
      along.map((x): Vector => [x, y, away(x)]),
      0.024,
    );
  return oneThing([
    { solid: mesh, colour: rope, crease: -1, castsNoShadow: true },
    { solid: join(line(top), line(bottom)), colour: rope },
    {
      solid: join(...along.map((x) => drum([x, top + 0.04, away(x)], 0.1, 0.05, 0.03))),
      colour: '#b5523b',
    },
    {
      solid: join(...along.map((x) => ball([x, bottom, away(x)], 0.085))),
      colour: '#8d8478',
    },
    {
      solid: join(...[from, to].map((x) => limb([x, top, 0], [x, bottom, 0], 0.03))),
      colour: '#94745a',
    },
  ]);
}
