import type { Point } from '../../geometry.ts';
import { oneThing, type Part } from '../scene.ts';
import { join, moved, type Solid, smooth, spun, turned } from '../solids.ts';
import type { Vector } from '../vector.ts';

const bell: Point[] = smooth(
  [
    [0.013, 0.86],
    [0.016, 0.98],
    [0.024, 1.08],
    [0.042, 1.16],
    [0.078, 1.215],
  ],
  5,
);

/** Standing on its mouthpiece: a tube that widens only at its end. */
const tube = turned(
  [
    [0, 0.04],
    [0.01, 0.04],
    ...bell,
    ...bell.map(([x, y]): Point => [x - 0.004, y + 0.002]).reverse(),
    [0, 0.87],
  ],
  0.0008,
);

const mouthpiece = turned(
  [
    [0, 0],
    [0.008, 0],
    [0.0085, 0.03],
    [0.012, 0.045],
    [0.02, 0.058],
    [0.024, 0.07],
    [0.019, 0.07],
    [0.008, 0.05],
    [0, 0.05],
  ],
  0.0008,
);

const sleeve = (height: number): Solid =>
  moved(
    turned(
      [
        [0, -0.014],
        [0.016, -0.014],
        [0.019, 0],
        [0.016, 0.014],
        [0, 0.014],
      ],
      0.001,
    ),
    [0, height, 0],
  );

/** A straight signal trumpet of the army, 1.2 m long; it lies with its bell to the right. */
export function signalTrumpet(at: Vector, turn: number): Part[] {
  const lying = (solid: Solid) =>
    moved(spun(spun(moved(solid, [0, -0.6, 0]), 'z', -90 + 3), 'y', turn), at);
  return oneThing([
    { solid: lying(tube), colour: '#c79a48', shiny: true, crease: 0.3 },
    {
      solid: lying(join(sleeve(0.3), sleeve(0.58), sleeve(0.86))),
      colour: '#a87d38',
      crease: 0.2,
    },
    {
      solid: lying(moved(spun(mouthpiece, 'x', 180), [0, 0.05, 0])),
      colour: '#a87d38',
      shiny: true,
      crease: 0.3,
    },
  ]);
}
