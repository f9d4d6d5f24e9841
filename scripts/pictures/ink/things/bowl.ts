import type { Point } from '../../geometry.ts';
import { oneThing, type Part } from '../scene.ts';
import { both, moved, smooth, turned } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { clay } from './materials.ts';

interface Bowl {
  radius: number;
  height: number;
  colour?: string;
  /** What stands in it, up to a share of its height. */
  filling?: { colour: string; level: number };
}

/** An open bowl with a small foot. */
export function bowl(at: Vector, { radius, height, colour = clay, filling }: Bowl): Part[] {
  const wall = radius * 0.05 + 0.002;
  const side: Point[] = [
    [radius * 0.46, height * 0.1],
    [radius * 0.82, height * 0.42],
    [radius * 0.96, height * 0.78],
    [radius, height],
  ];
  const inner = side.map(([x, y]): Point => [x - wall, y + (height - y) * 0.08]).reverse();
  const vessel = turned(
    [
      [0, 0],
      [radius * 0.44, 0],
      ...smooth(side, 3),
      ...smooth(inner, 3),
      [0, inner.at(-1)?.[1] ?? 0],
    ],
    wall * 0.15,
  );
  const parts: Part[] = [{ solid: moved(vessel, at), colour, hatch: [0, 1, 0], crease: 0.4 }];
  if (filling) {
    const room = turned([[0, height * 0.14], ...smooth(side, 3), [0, height]], -wall * 0.5);
    const surface = height * filling.level;
    parts.push({
      solid: moved(
        both(room, (_x, y) => y - surface),
        at,
      ),
      colour: filling.colour,
    });
  }
  return oneThing(parts);
}
