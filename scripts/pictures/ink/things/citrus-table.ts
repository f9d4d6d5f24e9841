import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { both, drum, egg, join, melt, ring, rod, type Solid, spun, thicker } from '../solids.ts';

const { exp, hypot } = Math;

/** Knots of the root wood, close together, each with rings round it like an eye. */
const knots = Array.from({ length: 110 }, (_, index) => {
  const turn = index * 2.4;
  const out = 0.56 * Math.sqrt((index + 0.6) / 110);
  return {
    x: out * Math.cos(turn) + 0.03 * noise(index * 2.3, 1),
    z: out * Math.sin(turn) + 0.03 * noise(index * 1.7, 6),
    strong: noise(index * 3.1, 4) > -0.4 ? 0.62 + 0.3 * noise(index * 1.9, 9) : 0,
  };
});

const height = (x: number, z: number) => {
  let sum = 2.2 * noise(x * 2.2, z * 3.4, 2) + x * 2;
  for (const knot of knots) {
    if (knot.strong === 0) continue;
    const away = ((x - knot.x) ** 2 + (z - knot.z) ** 2) / 0.0016;
    if (away < 9) sum += knot.strong * 4.4 * exp(-away);
  }
  return sum;
};

const grain: Solid = (x, _y, z) => {
  const here = height(x, z);
  const step = 0.002;
  const slope = hypot(height(x + step, z) - here, height(x, z + step) - here) / step;
  const line = Math.abs(here - Math.round(here));
  return line / Math.max(slope, 2);
};

/** The wood is darker in the middle of each eye. */
const eye = (share: number): Solid => {
  const places = knots.filter(({ strong }) => strong > 0);
  return (x, _y, z) => {
    let nearest = 1;
    for (const knot of places) {
      const away = hypot(x - knot.x, z - knot.z);
      if (away > nearest + 0.05) continue;
      const wave = 1 + 0.25 * noise(x * 30, z * 30, knot.x);
      nearest = Math.min(nearest, away * wave - 0.045 * share * knot.strong);
    }
    return nearest;
  };
};

const top = drum([0, 0.69, 0], 0.62, 0.03, 0.014);
const inlaid = (shape: Solid, height: number): Solid =>
  both(
    thicker(top, height),
    both(shape, (_x, y) => 0.7 - y),
  );

/** Three legs of ivory, curved like those of a lion, with a ring between them. */
const legs = join(
  ...[90, 210, 330].map((turn) =>
    spun(
      melt(
        0.03,
        rod(
          [
            [0.3, 0.62, 0],
            [0.37, 0.56, 0],
            [0.31, 0.34, 0],
            [0.27, 0.16, 0],
            [0.31, 0.05, 0],
          ],
          0.05,
          0.03,
        ),
        egg([0.345, 0.03, 0], [0.07, 0.035, 0.045]),
      ),
      'y',
      turn,
    ),
  ),
  ring([0, 0.3, 0], 0.29, 0.016),
);

const wood = '#bd7c45';

/** All but the rim; no paper shows between the colours of what `glows`. */
const polished: Solid = (x, _y, z) => hypot(x, z) - 0.6;
const inlay = {
  marks: grain,
  markWidth: 1.8,
  seamless: true,
  castsNoShadow: true,
  glows: true,
} satisfies Partial<Part>;

/** A round table on three legs of ivory, its top cut from a single slice of wood. */
export const citrusTable = (): Part[] =>
  oneThing([
    // Their shadow falls into that of the top.
    { solid: legs, colour: '#e9ddbf', hatch: [0, 1, 0], castsNoShadow: true },
    { solid: top, colour: wood, hatch: [0, 1, 0] },
    { ...inlay, solid: inlaid(polished, 0.0004), colour: wood },
    { ...inlay, solid: inlaid(eye(0.85), 0.0008), colour: '#a5612f' },
    { ...inlay, solid: inlaid(eye(0.4), 0.0012), colour: '#7d4322' },
  ]);
