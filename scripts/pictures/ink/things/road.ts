import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { box, drum, join, moved, rough, type Solid } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { stone } from './materials.ts';
import { strokes } from './script.ts';

const size = 0.4;

/**
 * Distance to the joints between paving stones. Their middles stand unevenly, and each place belongs
 * to the nearest one; so the joints are straight, and no two stones are alike.
 */
const joints: Solid = (x, _y, z) => {
  const [column, row] = [Math.floor(x / size / 1.3), Math.floor(z / size)];
  let [nearest, second] = [9, 9];
  for (let c = column - 1; c <= column + 1; c++)
    for (let r = row - 1; r <= row + 1; r++) {
      const across = (c + 0.5 + 0.42 * noise(c * 3.7, r * 5.1, 2)) * size * 1.3;
      const down = (r + 0.5 + 0.42 * noise(c * 4.3, r * 2.9, 8)) * size;
      const away = Math.hypot(x - across, z - down);
      if (away < nearest) [nearest, second] = [away, nearest];
      else second = Math.min(second, away);
    }
  return (second - nearest) / 4;
};

/** A piece of road along x, paved with flat stones between two rows of kerb. */
export function pavedRoad(halfLength: number, halfWidth: number): Part[] {
  const stones = Math.round((halfLength * 2) / 0.4);
  const length = (halfLength * 2) / stones;
  const kerb = (side: 1 | -1) =>
    join(
      ...Array.from({ length: stones }, (_, index) =>
        box(
          [(index + 0.5) * length - halfLength, 0.01, side * (halfWidth + 0.08)],
          [length / 2 - 0.01, 0.07 + 0.015 * noise(index * 1.7, side), 0.08],
          0.03,
        ),
      ),
    );
  return oneThing([
    {
      solid: box([0, -0.06, 0], [halfLength, 0.08, halfWidth + 0.05], 0.02),
      colour: '#d8ccb4',
      marks: joints,
      markWidth: 1.7,
    },
    { solid: join(kerb(1), kerb(-1)), colour: '#bfb29b' },
  ]);
}

/** Eight miles, in strokes on a field as high as wide. */
const number = strokes(
  [0, 0, 0.19, 1, 0.19, 1, 0.38, 0, 0.56, 0, 0.56, 1, 0.78, 0, 0.78, 1, 1, 0, 1, 1],
  0,
);

/** A round stone as high as a man's shoulder on a square foot, with its number. */
export function milestone(at: Vector): Part[] {
  const pillar = rough(drum([0, 0.86, 0], 0.24, 0.62, 0.04), 0.008, 5);
  const [width, height] = [0.3, 0.17];
  const marks: Solid = (x, y, z) => {
    const [across, down] = [Math.atan2(x, z) * 0.24 + width / 2, 1.2 - y];
    return z > 0 ? number(across / width, down / height) * height : 1;
  };
  return oneThing([
    {
      solid: moved(pillar, at),
      colour: stone,
      marks: moved(marks, at),
      markWidth: 3.4,
      hatch: [0, 1, 0],
    },
    { solid: moved(box([0, 0.13, 0], [0.33, 0.13, 0.33], 0.03), at), colour: '#bfb29b' },
  ]);
}
