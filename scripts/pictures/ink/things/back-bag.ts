import { folded } from '../people/cloth.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import { larger, moved, rod } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { sack } from './cargo.ts';
import { rope } from './materials.ts';

/** A small tied sack on somebody's back; from its neck a cord runs over the shoulder to the hand. */
export function backBag(neck: Vector, cord: readonly Vector[], colour: string): Part[] {
  const [cloth, ...rest] = reshaped(sack([0, 0, 0], 20), (solid) =>
    moved(larger(solid, 0.38), [neck[0], neck[1] - 0.272, neck[2]]),
  );
  const bag = cloth && {
    ...cloth,
    solid: folded(cloth.solid, { depth: 0.009, seed: 4, perMetre: 24 }),
    colour,
  };
  return oneThing([
    ...(bag ? [bag] : []),
    ...rest,
    { solid: rod([neck, ...cord], 0.011), colour: rope },
  ]);
}
