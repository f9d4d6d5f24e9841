import { noise } from '../noise.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import {
  both,
  box,
  cut,
  drum,
  egg,
  join,
  melt,
  moved,
  ring,
  type Solid,
  spun,
  thicker,
} from '../solids.ts';
import type { Vector } from '../vector.ts';
import { rope } from './materials.ts';
import { script } from './script.ts';
import { evenly, roll } from './writing.ts';

export const sealingClay = '#b5523b';

/** A palm branch, as many seals had; it looks the same on ring and print. */
const branch = join(
  box([0, 0, 0.03], [0.024, 0.5, 0.27]),
  ...[-0.2, -0.09, 0.02, 0.13].flatMap((z) =>
    [-1, 1].map((side) => {
      const reach = 0.09 - 0.12 * Math.abs(z);
      const leaf = box([reach * side, 0, 0], [reach, 0.5, 0.032], 0.014);
      return moved(spun(leaf, 'y', 40 * side), [0, 0, z]);
    }),
  ),
);

/** A lump of clay with the print of a signet ring, lying flat; one unit wide. */
export function print(at: Vector, size = 1): Part[] {
  const lump: Solid = (x, y, z) =>
    drum([0, 0.12, 0], 0.6, 0.15, 0.13)(x, y, z) + 0.045 * noise(x * 2.6, y * 2, z * 2.6);
  const stamped = cut(lump, drum([0, 0.36, 0], 0.39, 0.15, 0.02), 0.02);
  const raised = both(both(branch, drum([0, 0.21, 0], 0.38, 0.065)), thicker(lump, 0.02));
  const placed = (solid: Solid): Solid => {
    const grown: Solid = (x, y, z) => solid(x / size, y / size, z / size) * size;
    return moved(grown, at);
  };
  return reshaped([{ solid: join(stamped, raised), colour: sealingClay, crease: 0.6 }], placed);
}

/** A signet ring leaning on its hoop, the plate with the pattern towards the viewer. */
export function signetRing(at: Vector, turn: number, colour: string): Part[] {
  const hoop = spun(ring([0, 0, 0], 0.62, 0.075), 'z', 90);
  const plate = drum([0, 0.68, 0], 0.42, 0.075, 0.03);
  const pattern = both(moved(branch, [0, 0.7, 0]), drum([0, 0.76, 0], 0.33, 0.05));
  const whole = cut(melt(0.12, hoop, plate), pattern);
  const leaning = moved(spun(spun(whole, 'x', 48), 'y', turn), [at[0], at[1] + 0.69, at[2]]);
  return [{ solid: leaning, colour, crease: 0.6, shiny: true, hatch: [0.88, 0, -0.47] }];
}

/** A closed scroll along x, written on the outside too; seven cords, each with its seal. */
export function sealedScroll(radius: number, length: number): Part[] {
  const written = script({
    column: [-1.2, 0.12 - length / 2, 1.2, length / 2 - 0.1],
    line: 0.15,
    // On the scroll of Ezekiel 2,10, written on both sides too.
    text: 'ΘΡΗΝΟΣΚΑΙΜΕΛΟΣΚΑΙΟΥΑΙ'.repeat(40),
  });
  const places = Array.from({ length: 7 }, (_, index) => ((index - 3) / 7.4) * length);
  const cords = places.map((z) => moved(spun(ring([0, 0, 0], radius, 0.024), 'x', 90), [0, 0, z]));
  const seals = places.map((z, index) => {
    const lump = egg([0, radius + 0.02, 0], [0.15, 0.075, 0.145]);
    const stamp = drum([0, radius + 0.13, 0], 0.085, 0.06, 0.01);
    return moved(spun(cut(lump, stamp), 'z', 42 + 5 * noise(index * 3.3, 1)), [0, 0, z]);
  });
  const lifted = (solid: Solid) => moved(solid, [0, radius, 0]);
  const parts = [
    { ...roll([0, 0, 0], radius, length, written), markWidth: evenly },
    ...oneThing([{ solid: lifted(join(...cords)), colour: rope }]),
    ...oneThing([{ solid: lifted(join(...seals)), colour: sealingClay, crease: 0.5 }]),
  ];
  return reshaped(parts, (solid) => spun(solid, 'y', 90));
}
