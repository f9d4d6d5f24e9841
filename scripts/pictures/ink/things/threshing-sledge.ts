import { clamp, noise } from '../noise.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import { board, box, egg, every, join, type Solid } from '../solids.ts';
import { basalt, wood } from './materials.ts';

const halfWidth = 0.42;

/** Rows of sharp stones; far from a stone, only the nearest one counts. */
const stones: Solid = (() => {
  const [rows, columns, gap] = [13, 6, 0.126];
  const all = Array.from({ length: rows * columns }, (_, index) => {
    const [row, column] = [Math.floor(index / columns), index % columns];
    const aside = (row % 2 ? 0.014 : -0.014) + 0.016 * noise(index * 2.3, 7.7);
    const size = 0.03 + 0.01 * noise(index * 1.9, 4.2);
    return egg(
      [-0.58 + row * gap, -0.075, -0.315 + column * gap + aside],
      [size * 1.2, 0.05, size * 0.7],
    );
  });
  return (x, y, z) => {
    const row = clamp(Math.round((x + 0.58) / gap), 0, rows - 1);
    const column = clamp(Math.round((z + 0.315) / gap), 0, columns - 1);
    return (all[row * columns + column]?.(x, y, z) ?? Infinity) * 0.8;
  };
})();

/**
 * A heavy board of planks, two metres long, bent up at its front on the left, with stones in its
 * underside. `place` puts it where it lies; its upper side is at y = 0.
 */
export function threshingSledge(place: (solid: Solid) => Solid): Part[] {
  const planks = board(
    [
      [1, 0],
      [-0.62, 0],
      [-0.82, 0.05],
      [-1.02, 0.22],
      [-1.07, 0.17],
      [-0.85, -0.02],
      [-0.64, -0.07],
      [1, -0.07],
    ],
    halfWidth,
  );
  const joints: Solid = (_x, _y, z) => (Math.abs(z) < 0.3 ? every(0.21, z) : 1);
  const bars = [-0.48, 0.72].map((x) => box([x, 0.035, 0], [0.055, 0.035, halfWidth], 0.01));
  return oneThing(
    reshaped(
      [
        { solid: planks, colour: wood, marks: joints, markWidth: 1.6 },
        { solid: join(...bars), colour: '#94704a' },
        { solid: stones, colour: basalt, crease: -1 },
      ],
      place,
    ),
  );
}
