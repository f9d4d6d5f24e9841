import { oneThing, type Part } from '../scene.ts';
import { block, cut, join } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { plaster } from './houses.ts';
import { masonry, onFaces } from './masonry.ts';
import { wood } from './materials.ts';

interface House {
  /** Ends of the wall, counted from the middle of the door. */
  from: number;
  to: number;
  height?: number;
  colour?: string;
}

/**
 * The front of a house with an open door, one step before it; `at` is the ground at the middle of
 * the threshold. The wall looks towards the viewer, the room behind it is dark.
 */
export function doorway(at: Vector, { from, to, height = 2.25, colour = plaster }: House): Part[] {
  const [x, y, z] = at;
  const [halfWidth, high, thick] = [0.44, 1.86, 0.32];
  const place = (a: Vector, b: Vector) =>
    block([x + a[0], y + a[1], z + a[2]], [x + b[0], y + b[1], z + b[2]]);
  const wall = cut(
    place([from, 0, -thick], [to, height, 0]),
    place([-halfWidth, -1, -1], [halfWidth, high, 1]),
  );
  return oneThing([
    { solid: wall, colour, marks: onFaces(masonry(0.31, 0.62), z) },
    { solid: place([from - 0.07, height, -thick - 0.05], [to + 0.07, height + 0.1, 0.09]), colour },
    {
      solid: join(
        place([-halfWidth - 0.08, high, -0.1], [halfWidth + 0.08, high + 0.11, 0.035]),
        place([-halfWidth - 0.005, 0, -0.12], [0.075 - halfWidth, high, 0.025]),
        place([halfWidth - 0.075, 0, -0.12], [halfWidth + 0.005, high, 0.025]),
      ),
      colour: wood,
    },
    {
      solid: place([-halfWidth - 0.1, 0, -thick], [halfWidth + 0.1, 0.07, 0.22]),
      colour: '#c6b99f',
    },
    {
      solid: place([-halfWidth - 0.1, 0, -thick - 0.06], [halfWidth + 0.1, high + 0.1, -thick]),
      colour: '#5a4a40',
    },
  ]);
}
