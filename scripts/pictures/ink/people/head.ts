import type { Part } from '../scene.ts';
import { cut, egg, join, larger, limb, melt, moved, type Solid, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { drawnFace } from './drawn-face.ts';
import { strands } from './strands.ts';

export interface Face {
  skin?: string;
  hair?: string;
  bald?: boolean;
  /** 1 is a short beard, more a longer one. */
  beard?: number;
  /** Degrees: down to the work, to the left, sideways. */
  nod?: number;
  turn?: number;
  tilt?: number;
  /** A child's head is larger for its body: about 1.2. */
  headSize?: number;
  asleep?: boolean;
  /** Larger eyes and hardly any brows; small children always have them. */
  young?: boolean;
}

/** Puts something modelled round the middle of the head where the head is. */
export type OnHead = (solid: Solid) => Solid;

export function headFrame(middle: Vector, scale: number, face: Face, turn: number): OnHead {
  const { nod = 0, tilt = 0 } = face;
  return (solid) =>
    moved(spun(spun(spun(larger(solid, scale), 'z', tilt), 'x', nod), 'y', turn), middle);
}

const both = (part: (side: 1 | -1) => Solid) => join(part(1), part(-1));

/** Modelled nose, brow and cheeks; eyes and mouth are drawn on them with the pen. */
export function head(onHead: OnHead, face: Face, covered: boolean): Part[] {
  const { skin = '#c99873', hair = '#644a38' } = face;
  const skull = melt(
    0.045,
    egg([0, 0.022, -0.008], [0.074, 0.09, 0.092]),
    egg([0, -0.044, 0.03], [0.052, 0.066, 0.057]),
  );
  const withNose = melt(
    0.012,
    skull,
    limb([0, 0.012, 0.084], [0, -0.021, 0.1], 0.0065, 0.0122),
    limb([-0.03, 0.026, 0.073], [0.03, 0.026, 0.073], 0.011),
  );
  const sockets = both((side) => egg([0.028 * side, 0.002, 0.094], [0.017, 0.012, 0.016]));
  const ears = both((side) => egg([0.075 * side, -0.006, -0.004], [0.012, 0.028, 0.018]));
  const bare = cut(withNose, sockets, 0.012);
  const parts: Part[] = [
    {
      solid: onHead(covered ? bare : melt(0.01, bare, ears)),
      colour: skin,
      hatch: false,
      fold: 9,
      crease: 0.3,
      marks: onHead(drawnFace(face)),
      markWidth: 1.25,
    },
  ];
  if (!face.bald) parts.push({ ...hairOn(onHead, hair), seamless: covered });
  if (face.beard) parts.push(...beard(onHead, hair, face.beard));
  return parts;
}

/** Full at the back, parted from the forehead by a soft line, in front of the ears a little longer. */
function hairOn(onHead: OnHead, colour: string): Part {
  const cap = melt(
    0.03,
    egg([0, 0.032, -0.02], [0.087, 0.1, 0.1]),
    egg([0, -0.03, -0.05], [0.07, 0.055, 0.055]),
  );
  const forehead = melt(
    0.03,
    egg([0, -0.03, 0.105], [0.064, 0.086, 0.09]),
    both((side) => egg([0.085 * side, -0.035, 0.012], [0.03, 0.045, 0.03])),
  );
  return locks(onHead, cut(cap, forehead, 0.014), colour, [0, 0.1, -0.045]);
}

/** Leaves mouth and cheeks free. */
function beard(onHead: OnHead, colour: string, length: number): Part[] {
  const side = (sign: 1 | -1) =>
    limb([0.068 * sign, -0.01, 0.006], [0.05 * sign, -0.078, 0.032], 0.013, 0.019);
  const chin = melt(
    0.03,
    egg([0, -0.09, 0.038], [0.05, 0.044, 0.046]),
    limb([0, -0.09, 0.045], [0, -0.09 - length * 0.034, 0.05], 0.036, 0.022),
  );
  const mouth = egg([0, -0.042, 0.1], [0.042, 0.027, 0.05]);
  const whiskers = (sign: 1 | -1) =>
    limb([0.005 * sign, -0.0375, 0.09], [0.034 * sign, -0.056, 0.076], 0.0078, 0.0055);
  const below = cut(melt(0.03, chin, side(1), side(-1)), mouth, 0.012);
  return [
    locks(onHead, below, colour, [0, 0.02, 0.03]),
    { solid: onHead(both(whiskers)), colour, seamless: true, crease: -1 },
  ];
}

function locks(onHead: OnHead, solid: Solid, colour: string, from: Vector): Part {
  const { body, lines } = strands(solid, from);
  return { solid: onHead(body), colour, marks: onHead(lines), fold: 12, crease: 0.1 };
}
