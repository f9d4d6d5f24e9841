/*
 * Two slabs of ground with a roughened surface, one of them marked with cracks. The cracks run
 * along the borders between scattered points, which are worked out once when the module loads.
 */
import type { Point } from '../../geometry.ts';
import { noise } from '../noise.ts';
import type { Part } from '../scene.ts';
import { block, rough, type Solid } from '../solids.ts';

const { hypot, min } = Math;

/** Earth that has dried out and broken into pieces. */
const corners = Array.from({ length: 90 }, (_, index): Point => {
  // Index 20 is column 2, row 1. The grid reaches beyond the slab in x, so pieces at its ends have
  // neighbours too.
  const [column, row] = [index % 18, Math.floor(index / 18)];
  return [
    (column - 8.5) * 0.2 + 0.07 * noise(index * 3.3, 1),
    (row - 2) * 0.24 + 0.08 * noise(index * 2.1, 5),
  ];
});
/**
 * Half the difference between the nearest and the second nearest point: 0 on a border, 0.03 for
 * distances 0.08 and 0.14.
 */
const cracks: Solid = (x, _y, z) => {
  let [first, second] = [9, 9];
  for (const [px, pz] of corners) {
    const away = hypot(x - px, z - pz);
    if (away < first) [first, second] = [away, first];
    else second = min(second, away);
  }
  return (second - first) / 2;
};
export const crackedGround: Part = {
  solid: rough(block([-1.33, -0.76, -0.45], [1.33, -0.56, 0.45]), 0.01, 5),
  colour: '#d6b98a',
  // Only the top is cracked; on the sides 1 keeps every line away.
  marks: (x, y, z) => (y > -0.59 ? cracks(x, y, z) : 1),
  markWidth: 2.2,
};

/** Plain earth. */
export const bareGround: Part = {
  solid: rough(block([-1.33, -0.76, -0.45], [1.33, -0.6, 0.45]), 0.01, 5),
  colour: '#cdbb8e',
};
