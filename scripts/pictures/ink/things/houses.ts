import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { block, cut, every, join, limb, type Solid } from '../solids.ts';
import { masonry } from './masonry.ts';

/** Walls and stairs of houses, in metres. */

export const plaster = '#dccfb6';
export const packedClay = '#c7a27a';

/** Joints of stone where the plaster has worn off; none on tops and floors that lie at these heights. */
export function wornPlaster(levels: readonly number[], course = 0.26, stone = 0.6): Solid {
  const joints = masonry(course, stone);
  return (x, y, z) => {
    if (levels.some((level) => Math.abs(y - level) < 0.02)) return 1;
    const worn = noise(x * 0.8 + 3, y * 1.1, z * 0.8) > 0.08;
    return worn ? joints(x, y, z) : 1;
  };
}

interface Stairs {
  /** Where they begin on the ground and where the highest step ends, along x. */
  from: number;
  to: number;
  height: number;
  steps: number;
  /** Back and front. */
  sides: readonly [number, number];
}

/** Solid stairs along a wall. */
export function stairs({ from, to, height, steps, sides: [back, front] }: Stairs): Solid {
  const tread = (to - from) / steps;
  return join(
    ...Array.from({ length: steps }, (_, step) =>
      block([from + tread * step, 0, back], [to, (height * (step + 1)) / steps, front]),
    ),
  );
}

interface House {
  /** Length, height and depth; the middle of the front stands at the origin. */
  size: readonly [number, number, number];
  /** Where the door's middle is, counted from the middle of the front. */
  door: number;
  windows?: readonly number[];
  colour?: string;
}

/** A plain house with a flat roof, its door looking at the viewer. */
export function smallHouse({ size, door, windows = [], colour = plaster }: House): Part[] {
  const [long, high, deep] = size;
  const walls = block([-long / 2, 0, -deep], [long / 2, high, 0]);
  const roof = block([0.3 - long / 2, high - 0.3, 0.3 - deep], [long / 2 - 0.3, high + 1, -0.3]);
  const doorway = block([door - 0.45, -1, -0.22], [door + 0.45, 1.9, 1]);
  const holes = windows.map((x) =>
    block([x - 0.22, high * 0.62, -0.25], [x + 0.22, high * 0.62 + 0.5, 1]),
  );
  return oneThing([
    {
      solid: cut(walls, join(roof, doorway, ...holes)),
      colour,
      marks: wornPlaster([high, high - 0.3]),
    },
    {
      solid: block([door - 0.45, 0, -0.25], [door + 0.45, 1.9, -0.12]),
      colour: '#8a6242',
      marks: (x) => every(0.18, x),
    },
    {
      solid: join(
        ...[0.12, 0.35, 0.65, 0.88].map((share) => {
          const x = (share - 0.5) * long;
          return limb([x, high - 0.42, -0.2], [x, high - 0.42, 0.16], 0.07);
        }),
      ),
      colour: '#8f6a45',
    },
  ]);
}
