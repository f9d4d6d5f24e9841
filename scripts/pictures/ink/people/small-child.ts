import { oneThing, type Part, reshaped } from '../scene.ts';
import { ball, both, egg, join, limb, melt, moved, type Solid, spun } from '../solids.ts';
import { add, unit, type Vector } from '../vector.ts';
import { folded } from './cloth.ts';
import { type Face, head, headFrame } from './head.ts';
import { skins } from './person.ts';

interface Look extends Face {
  dress: string;
}

/** Both sides of a body that is the same on the left and the right. */
const pair = (side: (sign: 1 | -1) => Solid) => join(side(1), side(-1));

/** From the wrist to where the fingers point; the thumb lies on the side of `thumb`. */
function smallHand(wrist: Vector, fingers: Vector, thumb: Vector): Solid {
  const [along, aside] = [unit(fingers), unit(thumb)];
  const at = (ahead: number, side: number) => add(add(wrist, along, ahead), aside, side);
  const four = [-0.018, -0.006, 0.006, 0.018].map((side) =>
    limb(at(0.036, side), at(0.072 - Math.abs(side - 0.003) * 0.4, side * 1.35), 0.0085, 0.0065),
  );
  return melt(
    0.008,
    limb(at(0, 0), at(0.034, 0), 0.022, 0.02),
    join(...four),
    limb(at(0.012, 0.018), at(0.042, 0.036), 0.0095, 0.0075),
  );
}

/** Rounder than the head of an adult. */
const roundHead = (middle: Vector, scale: number, face: Face, turn: number): Part[] => {
  const frame = headFrame(middle, scale, face, turn + (face.turn ?? 0));
  return head((solid) => frame((x, y, z) => solid(x / 1.08, y / 0.9, z / 0.93) * 0.9), face, false);
};

/**
 * Babies have large heads and short, round limbs, so they are no smaller adults. This one crawls to
 * the right; `turn` it like other things.
 */
export function crawlingBaby(at: Vector, turn: number, { dress, ...face }: Look): Part[] {
  const skin = face.skin ?? skins[0];
  const arms = pair((sign) =>
    melt(
      0.02,
      limb([0.1, 0.23, 0.08 * sign], [0.14, 0.13, 0.11 * sign], 0.038, 0.033),
      limb([0.14, 0.13, 0.11 * sign], [0.17 + 0.03 * sign, 0.035, 0.1 * sign], 0.033, 0.024),
      smallHand([0.165 + 0.03 * sign, 0.024, 0.1 * sign], [1, -0.08, 0], [0, 0, -sign]),
    ),
  );
  const legs = pair((sign) =>
    melt(
      0.02,
      limb([-0.13, 0.17, 0.06 * sign], [-0.07 - 0.03 * sign, 0.052, 0.085 * sign], 0.062, 0.05),
      limb([-0.07 - 0.03 * sign, 0.05, 0.085 * sign], [-0.26, 0.038, 0.09 * sign], 0.046, 0.028),
      limb([-0.26, 0.035, 0.09 * sign], [-0.335, 0.03, 0.1 * sign], 0.026, 0.02),
    ),
  );
  const shirt = melt(
    0.05,
    egg([0.02, 0.225, 0], [0.15, 0.095, 0.1]),
    egg([-0.13, 0.205, 0], [0.115, 0.115, 0.115]),
    pair((sign) => limb([0.09, 0.24, 0.075 * sign], [0.12, 0.18, 0.1 * sign], 0.05, 0.046)),
  );
  return placed(at, turn, [
    ...roundHead([0.22, 0.36, 0], 0.9, { nod: -6, ...face }, 90),
    { solid: limb([0.12, 0.27, 0], [0.19, 0.31, 0], 0.042, 0.04), colour: skin, seamless: true },
    { solid: arms, colour: skin },
    { solid: legs, colour: skin },
    {
      solid: folded(shirt, { depth: 0.005, seed: 6, along: [1, 0.3, 0], perMetre: 26 }),
      colour: dress,
    },
  ]);
}

const toeAt = (toe: number, sign: 1 | -1) =>
  ball([(0.06 + toe * 0.0125) * sign, 0.016, 0.112 - toe * 0.005], 0.0125 - toe * 0.0012);

/** Stands on its own, the arms a little out to keep its balance; it looks at the viewer. */
export function standingToddler(at: Vector, turn: number, { dress, ...face }: Look): Part[] {
  const skin = face.skin ?? skins[0];
  const legs = pair((sign) =>
    melt(
      0.02,
      limb([0.055 * sign, 0.32, 0], [0.068 * sign, 0.05, 0], 0.058, 0.036),
      limb([0.068 * sign, 0.03, -0.01], [0.082 * sign, 0.026, 0.075], 0.031, 0.026),
      join(...[0, 1, 2, 3, 4].map((toe) => toeAt(toe, sign))),
    ),
  );
  const arms = pair((sign) =>
    melt(
      0.02,
      limb([0.1 * sign, 0.57, 0], [0.165 * sign, 0.46, 0.02], 0.038, 0.033),
      limb([0.165 * sign, 0.46, 0.02], [0.205 * sign, 0.37 + 0.02 * sign, 0.08], 0.032, 0.023),
      smallHand(
        [0.207 * sign, 0.36 + 0.02 * sign, 0.085],
        [0.25 * sign, -1, 0.3],
        [-sign, -0.2, 0.4],
      ),
    ),
  );
  const shirt = melt(
    0.05,
    limb([0, 0.55, 0], [0, 0.27, 0.01], 0.095, 0.145),
    pair((sign) => limb([0.08 * sign, 0.585, 0], [0.145 * sign, 0.525, 0.01], 0.05, 0.052)),
  );
  const hemmed = both(folded(shirt, { depth: 0.008, seed: 3, perMetre: 20 }), (_x, y) => 0.23 - y);
  return placed(at, turn, [
    ...roundHead([0, 0.745, 0.015], 1.05, face, 0),
    { solid: limb([0, 0.6, 0], [0, 0.69, 0.01], 0.045, 0.043), colour: skin, seamless: true },
    { solid: arms, colour: skin },
    { solid: legs, colour: skin },
    { solid: hemmed, colour: dress, crease: 0.62 },
  ]);
}

const placed = (at: Vector, turn: number, parts: Part[]) =>
  oneThing(reshaped(parts, (solid) => moved(spun(solid, 'y', turn), at)));
