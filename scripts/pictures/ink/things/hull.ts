import { clamp } from '../noise.ts';
import { cut, every, join, type Solid } from '../solids.ts';

/**
 * The hull of a Roman grain ship, about 30 metres long. One unit is a metre, the bow looks to +x, the
 * keel lies at y = 0.
 */

const { abs, max, min, sqrt } = Math;

/** Height of the upper edge and of the bottom at each place of the length, and half the width. */
export const sheerAt = (x: number) =>
  5.6 + 0.0135 * (x + 1) ** 2 + (x < -9 ? 0.05 * (x + 9) ** 2 : 0);
const keelAt = (x: number) =>
  x > 5.6 ? 0.098 * (x - 5.6) ** 2 : x < -6.5 ? 0.108 * (x + 6.5) ** 2 : 0;
export const halfBeamAt = (x: number) =>
  4.3 * sqrt(max(0, 1 - abs(x / (x > 0 ? 14.2 : 15)) ** 2.7));

/** The sides alone: they go on above the edge, so that what is cut out by them is open to the sky. */
const sides: Solid = (x, y, z) => {
  const keel = keelAt(x);
  const height = clamp((y - keel) / (sheerAt(x) - keel), 0, 1.1);
  const width =
    halfBeamAt(x) * (1 - (1 - min(height, 1)) ** 2.6) ** 0.62 * (1 - 0.06 * height * height);
  return max((abs(z) - max(width, 0.12)) * 0.62, (keel - y) * 0.55, max(x - 14.3, -15.1 - x) * 0.8);
};

export const hullShape: Solid = (x, y, z) => {
  if (x < -17 || x > 16) return max(abs(x) - 15, abs(z) - 4.6, y - 14, -1 - y, 0.5);
  return max(sides(x, y, z), (y - sheerAt(x)) * 0.8);
};

/** The deck lies a metre below the edge, so that the sides stand round it like a low wall. */
export const deckAt = (x: number) => sheerAt(x) - 1;

export const openHull = cut(hullShape, (x, y, z) =>
  max(sides(x, y, z) + 0.2, (deckAt(x) - y) * 0.8),
);

/** The room below deck; cut it out where one looks into a broken ship. */
export const hold: Solid = (x, y, z) =>
  max(sides(x, y, z) + 0.2, y - deckAt(x) + 0.25, keelAt(x) + 0.25 - y);

/** Eleven strakes from keel to edge, each of several planks; on deck, planks run lengthwise. */
export const planks: Solid = (x, y, z) => {
  if (sides(x, y, z) < -0.24 && y < deckAt(x) + 0.1) return every(0.75, z);
  const height = sheerAt(x) - keelAt(x);
  const strake = ((y - keelAt(x)) / height) * 11;
  const seam = (abs(strake - Math.round(strake)) * height * 0.9) / 11;
  return min(seam, every(6.1, x + Math.floor(strake) * 2.37));
};

/** Strong timbers along the outside. */
export const wales = join(
  ...[0.62, 0.8, 0.985].map(
    (share): Solid =>
      (x, y, z) => {
        const height = keelAt(x) + (sheerAt(x) - keelAt(x)) * share;
        const side = sides(x, y, z);
        return max(side - 0.16, abs(y - height) - 0.17, -side - 0.24, x - 13.9);
      },
  ),
);

/** A rope laid round the hull at this place of its length, from rail to rail. */
export const ropeRoundHull =
  (at: number, thickness = 0.14): Solid =>
  (x, y, z) => {
    const side = sides(x, y, z);
    const above = y - sheerAt(x) - thickness * 0.9;
    return max((side - thickness * 0.9) * 0.9, -side - 0.26, above, abs(x - at) - thickness);
  };
