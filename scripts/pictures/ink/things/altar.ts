import { oneThing, type Part } from '../scene.ts';
import { block, box, egg, join, melt, rough, type Solid } from '../solids.ts';
import { masonry } from './masonry.ts';
import { stone } from './materials.ts';

/** A plain altar of hewn stones, a metre high, with a step below and a slab on top. */
export function altar(x: number): Part[] {
  const body = block([x - 0.42, 0.1, -0.36], [x + 0.42, 0.86, 0.36]);
  const joints = masonry(0.19, 0.4);
  const onSides: Solid = (px, py, pz) =>
    Math.abs(pz) > 0.35 ? joints(px, py - 0.1, 0) : joints(0, py - 0.1, pz);
  return oneThing([
    { solid: body, colour: stone, marks: onSides, markWidth: 1.5 },
    {
      solid: join(
        box([x, 0.05, 0], [0.52, 0.05, 0.46], 0.012),
        box([x, 0.92, 0], [0.5, 0.065, 0.44], 0.012),
      ),
      colour: '#ddd2bd',
    },
  ]);
}

/** Wine that was poured on the slab and runs down over its front edge. */
export const spiltWine = (x: number, colour: string): Part => ({
  solid: rough(
    melt(
      0.03,
      egg([x, 0.985, 0.1], [0.23, 0.014, 0.17]),
      box([x + 0.02, 0.985, 0.3], [0.07, 0.012, 0.15], 0.01),
      box([x + 0.03, 0.9, 0.443], [0.05, 0.09, 0.012], 0.01),
      box([x - 0.03, 0.93, 0.443], [0.025, 0.06, 0.012], 0.01),
    ),
    0.006,
    14,
  ),
  colour,
  shiny: true,
  castsNoShadow: true,
});
