import { oneThing, type Part } from '../scene.ts';
import { block, box, egg, join, limb, rough, type Solid } from '../solids.ts';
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

/** Wine that was poured on the slab runs over its front edge in thin streaks. */
export function spiltWine(x: number, colour: string): Part {
  const streaks = [
    [-0.1, 0.93],
    [-0.045, 0.885],
    [0.02, 0.87],
    [0.075, 0.915],
  ].flatMap(([aside = 0, end = 0]) => [
    limb([x + aside, 0.984, 0.3], [x + aside, 0.984, 0.437], 0.016, 0.012),
    limb([x + aside, 0.98, 0.438], [x + aside, end, 0.441], 0.009, 0.013),
  ]);
  return {
    solid: join(rough(egg([x, 0.985, 0.13], [0.23, 0.014, 0.2]), 0.006, 14), ...streaks),
    colour,
    shiny: true,
    castsNoShadow: true,
  };
}
