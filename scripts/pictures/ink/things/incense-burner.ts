/*
 * Builds stand, dish and coals round the origin with the ground at height 0, then moves them
 * together. The heights have to agree: the shaft ends at 0.96, where the underside of the dish
 * begins.
 */
import { oneThing, type Part, reshaped } from '../scene.ts';
import { ball, drum, join, limb, melt, moved, rough, turned } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { bronze } from './materials.ts';

/** A bronze dish with glowing coals on a slender stand with three feet; its rim is 1.1 metres high. */
export function incenseBurner(at: Vector): Part[] {
  // Three feet at 20, 140 and 260 degrees, each bent at the knee; `melt` rounds the joint between
  // its two limbs.
  const feet = [0, 120, 240].map((degrees) => {
    const turn = ((degrees + 20) * Math.PI) / 180;
    const [x, z] = [Math.cos(turn), Math.sin(turn)];
    return melt(
      0.03,
      limb([0, 0.24, 0], [x * 0.1, 0.17, z * 0.1], 0.022),
      limb([x * 0.1, 0.17, z * 0.1], [x * 0.2, 0.025, z * 0.2], 0.022, 0.024),
    );
  });
  const shaft = join(
    limb([0, 0.22, 0], [0, 0.96, 0], 0.024, 0.019),
    ball([0, 0.3, 0], 0.042),
    ball([0, 0.62, 0], 0.034),
    ball([0, 0.94, 0], 0.038),
  );
  // The profile runs up the outside, over the rim at 1.115 and back down the inside. The coals, up
  // to 1.095 before they are roughened, stay below that rim.
  const dish = turned([
    [0, 0.96],
    [0.06, 0.965],
    [0.15, 1.01],
    [0.18, 1.09],
    [0.2, 1.1],
    [0.19, 1.115],
    [0.165, 1.1],
    [0.13, 1.03],
    [0, 1.0],
  ]);
  return oneThing(
    reshaped(
      [
        { solid: join(...feet, shaft), colour: bronze },
        { solid: dish, colour: bronze, hatch: [0, 1, 0], crease: 0.4 },
        {
          solid: rough(drum([0, 1.06, 0], 0.15, 0.035, 0.02), 0.02, 22),
          colour: '#b5523b',
          glows: true,
        },
      ],
      (solid) => moved(solid, at),
    ),
  );
}
