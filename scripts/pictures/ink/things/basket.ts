import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { every, join, moved, rod, type Solid, smooth, turned } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { pouredGrain } from './poured-grain.ts';

const { atan2, floor, hypot, max, min, round } = Math;

interface Basket {
  radius?: number;
  height?: number;
  /** Heaped with grain. */
  full?: boolean;
  /** Colour of two coils below the rim. */
  band?: string;
}

/** A round basket sewn of straw coils, with two handles. */
export function basket(
  at: Vector,
  { radius = 0.25, height = 0.3, full, band }: Basket = {},
): Part[] {
  const wall = radius * 0.09;
  const outline = (thicker = 0) =>
    smooth<readonly [number, number]>(
      [
        [0, 0],
        [radius * 0.74 + thicker, 0],
        [radius * 0.95 + thicker, height * 0.5],
        [radius + thicker, height],
        [radius - wall, height],
        [radius * 0.95 - wall, height * 0.5],
        [radius * 0.7, wall],
        [0, wall],
      ],
      3,
    );
  const coil = height / round(height / 0.034);
  /** Stitches slant across the coils and show only here and there. */
  const sewn: Solid = (x, y, z) => {
    const around = atan2(z, x);
    const row = floor(y / coil);
    const stitch = every(0.05, around * radius + y * 0.8 + row * 0.021);
    return min(every(coil, y), noise(around * 1.8, row * 2.3) > 0.16 ? stitch : 1);
  };
  const handle = (side: 1 | -1) =>
    rod(
      [
        [side * radius * 0.97, height * 0.72, -0.07],
        [side * (radius + 0.045), height * 0.95, -0.045],
        [side * (radius + 0.045), height * 0.95, 0.045],
        [side * radius * 0.97, height * 0.72, 0.07],
      ],
      0.012,
    );
  const placed = (solid: Solid) => moved(solid, at);
  const straw = '#c99f5e';
  const parts: Part[] = [
    {
      solid: placed(turned(outline(), wall * 0.2)),
      colour: straw,
      marks: placed(sewn),
      hatch: [0, 1, 0],
      crease: 0.5,
    },
    { solid: placed(join(handle(1), handle(-1))), colour: '#94704a' },
  ];
  if (band) {
    const shape = turned(outline(0.004), wall * 0.2);
    const between: Solid = (x, y, z) =>
      max(
        shape(x, y, z),
        height - coil * 4 - y,
        y - height + coil * 2,
        radius * 0.85 - hypot(x, z),
      );
    parts.push({ solid: placed(between), colour: band, hatch: [0, 1, 0], crease: -1 });
  }
  if (full) {
    const heap = pouredGrain([0, height * 0.93, 0], radius * 0.94, radius * 0.6);
    parts.push({ ...heap, solid: placed(heap.solid), marks: heap.marks && placed(heap.marks) });
  }
  return oneThing(parts);
}
