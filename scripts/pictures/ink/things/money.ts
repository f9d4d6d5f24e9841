import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { drum, join, moved, type Solid, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { silver } from './materials.ts';

/** Coins that lie about; one unit is ten centimetres. */
const radius = 0.095;

function lyingCoin(at: Vector, lean = 0, turn = 0): Solid {
  return moved(spun(spun(drum([0, 0, 0], radius, 0.014, 0.006), 'x', lean), 'y', turn), at);
}

/** One coin on the ground. */
export const singleCoin = ([x, y, z]: Vector): Part => ({
  solid: lyingCoin([x, y + 0.014, z]),
  colour: silver,
  crease: 0.6,
});

/** About a hundred coins, poured out. */
export function coinHeap([x, y, z]: Vector, width = 0.43): Part[] {
  // Each coin goes round by the golden angle, so that they lie evenly without a pattern.
  const layers = [0, 1, 2].map((layer) =>
    Array.from({ length: 38 - layer * 9 }, (_, index) => {
      const share = (index + 0.5) / (38 - layer * 9);
      const away = Math.sqrt(share) * width * (1 - layer * 0.2);
      const angle = index * 2.4 + layer;
      const height = 0.27 * (1 - (away / width) ** 2) + 0.02;
      const tilt = 14 * noise(index * 1.7, layer * 3.1) + (away / width) * 24;
      return lyingCoin(
        [x + away * Math.cos(angle), y + height - layer * 0.03, z + away * Math.sin(angle)],
        tilt,
        90 - (angle * 180) / Math.PI,
      );
    }),
  );
  return oneThing(
    layers.map((coins) => ({ solid: join(...coins), colour: silver, crease: 0.6, fold: 3 })),
  );
}
