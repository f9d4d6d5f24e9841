import type { Part } from '../scene.ts';
import { cut, egg, join, larger, limb, melt, moved, rough, type Solid, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';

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
}

/** Puts something modelled round the middle of the head where the head is. */
export type OnHead = (solid: Solid) => Solid;

export function headFrame(middle: Vector, scale: number, face: Face, turn: number): OnHead {
  const { nod = 0, tilt = 0 } = face;
  return (solid) =>
    moved(spun(spun(spun(larger(solid, scale), 'z', tilt), 'x', nod), 'y', turn), middle);
}

/** Nose, brow and two short strokes for the eyes: a face without portrait features. */
export function head(onHead: OnHead, face: Face, covered: boolean): Part[] {
  const { skin = '#c99873', hair = '#584536' } = face;
  const both = (part: (side: 1 | -1) => Solid) => join(part(1), part(-1));
  const skull = melt(
    0.045,
    egg([0, 0.022, -0.008], [0.074, 0.09, 0.092]),
    egg([0, -0.042, 0.026], [0.05, 0.062, 0.056]),
  );
  const withNose = melt(
    0.014,
    skull,
    limb([0, 0.014, 0.083], [0, -0.02, 0.103], 0.007, 0.0125),
    limb([-0.03, 0.026, 0.073], [0.03, 0.026, 0.073], 0.011),
  );
  const sockets = both((side) => egg([0.028 * side, 0.004, 0.092], [0.016, 0.011, 0.016]));
  const ears = both((side) => egg([0.073 * side, -0.004, -0.004], [0.012, 0.028, 0.018]));
  const bare = cut(withNose, sockets, 0.012);
  const eyes = both((side) =>
    limb([0.019 * side, 0.003, 0.0865], [0.039 * side, 0.003, 0.0795], 0.0033),
  );
  const parts: Part[] = [
    { solid: onHead(covered ? bare : melt(0.01, bare, ears)), colour: skin, fold: 9, crease: 0.4 },
    { solid: onHead(eyes), colour: '#4a382c', seamless: true, crease: -1, fold: 99 },
  ];
  const cap = cut(
    egg([0, 0.028, -0.018], [0.086, 0.1, 0.1]),
    egg([0, -0.035, 0.105], [0.066, 0.085, 0.085]),
    0.02,
  );
  if (!face.bald)
    parts.push({ solid: onHead(rough(cap, 0.006, 55)), colour: hair, fold: 12, crease: 0.2 });
  if (face.beard) parts.push(...beard(onHead, hair, face.beard));
  return parts;
}

/** Leaves mouth and cheeks free. */
function beard(onHead: OnHead, colour: string, length: number): Part[] {
  const side = (sign: 1 | -1) =>
    limb([0.066 * sign, -0.012, 0.002], [0.05 * sign, -0.078, 0.03], 0.014, 0.018);
  const chin = egg([0, -0.092, 0.034], [0.05, 0.046 + length * 0.018, 0.048]);
  const mouth = egg([0, -0.036, 0.098], [0.047, 0.036, 0.05]);
  const whiskers = (sign: 1 | -1) =>
    limb([0.004 * sign, -0.037, 0.089], [0.034 * sign, -0.052, 0.074], 0.0085, 0.006);
  return [
    {
      solid: onHead(rough(cut(melt(0.03, chin, side(1), side(-1)), mouth, 0.012), 0.005, 60)),
      colour,
      fold: 12,
      crease: 0.2,
    },
    {
      solid: onHead(join(whiskers(1), whiskers(-1))),
      colour,
      seamless: true,
      fold: 12,
      crease: 0.2,
    },
  ];
}
