import { noise } from '../noise.ts';
import type { Part } from '../scene.ts';
import { egg, join, melt, moved, rough, type Solid, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';

interface Heap {
  radius: number;
  height: number;
  count: number;
  grain: number;
  /** Each piece is a lump of several drops. */
  lumpy?: boolean;
  colours: readonly string[];
}

/** A heap of hardened resin in drops and lumps; a few have rolled away. */
export function resin([x, y, z]: Vector, heap: Heap): Part[] {
  const { radius, height, count, grain, colours } = heap;
  const lumps = Array.from({ length: count }, (_, index): Solid => {
    const turn = index * 2.4;
    const stray = index > count - 6;
    const share = stray ? 1.12 + 0.3 * Math.abs(noise(index * 2.2, 5)) : Math.sqrt(index / count);
    const size = grain * (0.85 + 0.4 * noise(index * 3.7, 2));
    const level = stray ? size * 0.6 : height * (1 - share * share) + size * 0.5;
    const long = size * (1.25 + 0.3 * noise(index * 1.3, 8));
    const drop = heap.lumpy
      ? melt(
          size * 0.25,
          egg([0, 0, 0], [long * 0.8, size * 0.7, size * 0.8]),
          egg([size * 0.6, size * 0.25, size * 0.2], [size * 0.6, size * 0.5, size * 0.55]),
          egg([-size * 0.4, size * 0.2, -size * 0.5], [size * 0.55, size * 0.55, size * 0.5]),
        )
      : egg([0, 0, 0], [long, size * 0.78, size]);
    const lying = spun(spun(drop, 'z', 30 * noise(index * 1.9, 3)), 'y', index * 77);
    return moved(lying, [
      x + radius * share * Math.cos(turn),
      y + level,
      z + radius * share * Math.sin(turn) * 0.8,
    ]);
  });
  return colours.map((colour, place) => ({
    solid: rough(
      join(...lumps.filter((_, index) => index % colours.length === place)),
      grain * (heap.lumpy ? 0.2 : 0.08),
      (heap.lumpy ? 2 : 0.9) / grain,
    ),
    colour,
    crease: 0.35,
  }));
}
