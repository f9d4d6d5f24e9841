import { clamp, noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { box, limb, melt, moved, type Solid, smooth, spun, turned } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { wheat, wood } from './materials.ts';

const { cos, floor, hypot, sin } = Math;

/** Single grains that can be told apart here and there, one in each square of this size. */
const grains =
  (size: number): Solid =>
  (x, y, z) => {
    const [column, row] = [floor(x / size), floor((z - y) / size)];
    if (noise(column * 2.7, row * 3.1, 5) < 0.12) return 1;
    const turn = 3 * noise(column * 5.3, row * 1.9, 2);
    const [dx, dz] = [x / size - column - 0.5, (z - y) / size - row - 0.5];
    const along = clamp(dx * cos(turn) + dz * sin(turn), -0.17, 0.17);
    return hypot(dx - along * cos(turn), dz - along * sin(turn)) * size;
  };

/** A heap as grain forms it when poured: steep, with a soft tip. */
export function pouredGrain(at: Vector, radius: number, height: number): Part {
  const cone = turned(
    smooth<readonly [number, number]>(
      [
        [0, -0.05],
        [radius, -0.05],
        [radius * 0.97, 0.01],
        [radius * 0.55, height * 0.52],
        [radius * 0.2, height * 0.92],
        [0, height],
      ],
      4,
    ),
  );
  return { solid: moved(cone, at), colour: wheat, marks: grains(0.055), markWidth: 2, crease: 0.3 };
}

/** A wooden shovel that sticks in a heap; `at` is where its handle meets the blade. */
export function grainShovel(at: Vector, aside: number, back: number): Part[] {
  const shape = melt(
    0.04,
    box([0, -0.17, 0], [0.12, 0.15, 0.012], 0.012),
    limb([0, -0.12, 0], [0, 0.05, 0], 0.016, 0.02),
  );
  const placed = (solid: Solid) => moved(spun(spun(solid, 'x', -back), 'z', aside), at);
  return oneThing([
    { solid: placed(shape), colour: wood },
    { solid: placed(limb([0, 0, 0], [0, 0.88, 0], 0.019, 0.017)), colour: wood, seamless: true },
  ]);
}
