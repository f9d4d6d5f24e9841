import { folded } from '../people/cloth.ts';
import { head, headFrame } from '../people/head.ts';
import { oneThing, type Part } from '../scene.ts';
import {
  ball,
  both,
  cut,
  egg,
  join,
  limb,
  melt,
  moved,
  rod,
  type Solid,
  spun,
  turned,
} from '../solids.ts';
import type { Vector } from '../vector.ts';

export const mirrorRadius = 0.172;

const disc = turned(
  [
    [0, 0],
    [0.184, 0],
    [0.188, 0.008],
    [0.184, 0.016],
    [0.176, 0.016],
    [mirrorRadius, 0.008],
    [0, 0.008],
  ],
  0.001,
);

const handle = melt(
  0.012,
  limb([0, -0.185, 0.008], [0, -0.37, 0.008], 0.0125, 0.0155),
  ball([0, -0.2, 0.008], 0.022),
  ball([0, -0.222, 0.008], 0.018),
  ball([0, -0.352, 0.008], 0.019),
  ball([0, -0.378, 0.008], 0.024),
);

/** Large enough to need more than the two strokes of other faces: lids, eyes, brows and lips. */
const features = join(
  ...[1, -1].flatMap((side) => [
    ball([0.0295 * side, 0.0005, 0.092], 0.0062),
    rod(
      [
        [0.0155 * side, -0.0005, 0.09],
        [0.0285 * side, 0.0075, 0.095],
        [0.044 * side, 0.001, 0.086],
      ],
      0.0017,
      0.0022,
    ),
    rod(
      [
        [0.019 * side, -0.0045, 0.09],
        [0.03 * side, -0.0072, 0.094],
        [0.041 * side, -0.0035, 0.088],
      ],
      0.0007,
    ),
    rod(
      [
        [0.013 * side, 0.021, 0.092],
        [0.03 * side, 0.0265, 0.092],
        [0.046 * side, 0.0195, 0.088],
      ],
      0.0026,
      0.0012,
    ),
  ]),
  rod(
    [
      [-0.021, -0.05, 0.092],
      [-0.007, -0.0485, 0.096],
      [0, -0.05, 0.096],
      [0.007, -0.0485, 0.096],
      [0.021, -0.05, 0.092],
    ],
    0.0018,
  ),
  rod(
    [
      [-0.009, -0.0605, 0.096],
      [0, -0.0615, 0.096],
      [0.009, -0.0605, 0.096],
    ],
    0.0013,
  ),
);

/** Pressed flat, so that it lies on the disc like an image. */
const flat =
  (solid: Solid): Solid =>
  (x, y, z) =>
    solid(x, y, (z - 0.008) / 0.3) * 0.3;

/** A round hand mirror of bronze, seen from the front, with the image of somebody's face. */
export function handMirror(at: Vector, turn: number): Part[] {
  const within: Solid = (x, y) => Math.hypot(x, y) - mirrorRadius;
  const image = (solid: Solid) => moved(both(flat(solid), within), at);
  const onHead = headFrame([0, 0.026, 0], 1.02, {}, 0);
  const [skin, hair] = head(onHead, { skin: '#e0b978', hair: '#7d5a30' }, false);
  const shoulders = melt(
    0.04,
    egg([0, -0.2, -0.03], [0.17, 0.08, 0.06]),
    limb([-0.09, -0.16, -0.03], [0.09, -0.16, -0.03], 0.036),
  );
  /** A cloth over the hair that falls on both shoulders. */
  const veil = cut(
    melt(
      0.05,
      egg([0, 0.045, -0.02], [0.107, 0.117, 0.1]),
      limb([0, -0.02, -0.05], [0, -0.2, -0.06], 0.1, 0.155),
    ),
    melt(
      0.02,
      egg([0, -0.008, 0.1], [0.068, 0.098, 0.2]),
      limb([0, -0.06, 0.1], [0, -0.2, 0.1], 0.05, 0.03),
    ),
  );
  const neck = melt(
    0.02,
    limb([0, -0.04, 0], [0, -0.13, 0], 0.042, 0.046),
    egg([0, -0.135, 0.01], [0.056, 0.03, 0.05]),
  );
  const soft = { castsNoShadow: true, hatch: [0, 1, 0] as Vector };
  return [
    ...oneThing([
      { solid: moved(spun(spun(disc, 'x', 90), 'z', turn), at), colour: '#dbb46c', crease: 0.5 },
      { solid: moved(spun(handle, 'z', turn), at), colour: '#a3762f', shiny: true, crease: 0.2 },
      ...[skin, hair].flatMap((part) =>
        part ? [{ ...part, ...soft, marks: undefined, solid: image(part.solid) }] : [],
      ),
      { ...soft, solid: image(onHead(features)), colour: '#76502c', seamless: true, crease: -1 },
      { ...soft, solid: image(neck), colour: '#d6ac6a', crease: -1 },
      { ...soft, solid: image(shoulders), colour: '#a06f3a', crease: -1 },
      {
        ...soft,
        solid: image(folded(veil, { depth: 0.004, seed: 2, perMetre: 30 })),
        colour: '#c99a55',
      },
    ]),
  ];
}
