import { oneThing, type Part, reshaped } from '../scene.ts';
import { ball, both, every, join, limb, melt, moved, type Solid, spun } from '../solids.ts';
import { add, dot, minus, unit, type Vector } from '../vector.ts';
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
  return head(
    (solid) => frame((x, y, z) => solid(x / 1.08, y / 0.9, z / 0.93) * 0.9),
    { young: true, ...face },
    false,
  );
};

/** A newborn wrapped in linen bands, as it lies in an arm: from its feet to its head, looking to `face`. */
export function newborn(
  feet: Vector,
  neck: Vector,
  face: number,
  look: Omit<Look, 'dress'>,
): Part[] {
  const along = unit(minus(neck, feet));
  const at = (ahead: number) => add(neck, along, ahead);
  const wrapped = melt(0.03, limb(feet, at(-0.02), 0.05, 0.078), ball(at(-0.06), 0.082));
  const bands: Solid = (x, y, z) => {
    const ahead = dot(minus([x, y, z], neck), along);
    return every(0.055, ahead + 0.3 * (y - neck[1]));
  };
  const hood = roundHead(at(0.085), 0.68, look, face);
  return oneThing([...hood, { solid: wrapped, colour: '#efe6d2', marks: bands, hatch: along }]);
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
    {
      solid: limb([0, 0.6, 0], [0, 0.69, 0.01], 0.045, 0.043),
      colour: skin,
      hatch: false,
      seamless: true,
    },
    { solid: arms, colour: skin, hatch: false },
    { solid: legs, colour: skin, hatch: false },
    { solid: hemmed, colour: dress, crease: 0.62 },
  ]);
}

const placed = (at: Vector, turn: number, parts: Part[]) =>
  oneThing(reshaped(parts, (solid) => moved(spun(solid, 'y', turn), at)));
