import { oneThing, type Part } from '../scene.ts';
import { box, join, limb, moved, type Solid, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { wood } from './materials.ts';

/** A plain wooden stool; its seat lies as high as `sitting` is told. */
export function stool(at: Vector, height = 0.42, turn = 0): Part[] {
  const placed = (solid: Solid) => moved(spun(solid, 'y', turn), at);
  const legs = [-1, 1].flatMap((x) =>
    [-1, 1].map((z) =>
      limb([x * 0.15, height - 0.04, z * 0.13], [x * 0.19, 0.01, z * 0.16], 0.024),
    ),
  );
  const rungs = [-1, 1].map((z) => limb([-0.17, 0.15, z * 0.15], [0.17, 0.15, z * 0.15], 0.014));
  return oneThing([
    { solid: placed(join(...legs, ...rungs)), colour: '#94704a' },
    { solid: placed(box([0, height - 0.025, 0], [0.21, 0.028, 0.18], 0.012)), colour: wood },
  ]);
}
