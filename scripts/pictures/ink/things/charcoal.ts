import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { egg, join, moved, rough, type Solid, turned } from '../solids.ts';
import type { Vector } from '../vector.ts';

/** Glowing charcoal heaped up in a shallow iron pan on a low foot. */
export function brazier(at: Vector): Part[] {
  const pan = turned(
    [
      [0, 0.12],
      [0.16, 0.12],
      [0.2, 0],
      [0.24, 0],
      [0.22, 0.14],
      [0.4, 0.22],
      [0.46, 0.32],
      [0.42, 0.32],
      [0.36, 0.25],
      [0, 0.22],
    ],
    0.004,
  );
  const coals = Array.from({ length: 60 }, (_, index): Solid => {
    const turn = index * 2.4;
    const reach = 0.37 * Math.sqrt(index / 60);
    const height = 0.31 + 0.13 * (1 - (reach / 0.37) ** 2);
    const size = 0.05 + 0.015 * noise(index * 3.7, 2);
    return egg([reach * Math.cos(turn), height, reach * Math.sin(turn)], [size * 1.25, size, size]);
  });
  const placed = (solid: Solid) => moved(solid, at);
  return oneThing([
    { solid: placed(pan), colour: '#6b5a50', hatch: [0, 1, 0] },
    {
      solid: placed(egg([0, 0.28, 0], [0.4, 0.145, 0.4])),
      colour: '#ffb347',
      glows: true,
      crease: -1,
      castsNoShadow: true,
    },
    {
      solid: placed(rough(join(...coals), 0.008, 24)),
      colour: '#cf4a22',
      glows: true,
      crease: 0.2,
      castsNoShadow: true,
    },
  ]);
}
