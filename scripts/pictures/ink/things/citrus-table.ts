import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { both, drum, egg, join, melt, ring, rod, type Solid, spun, thicker } from '../solids.ts';

const { exp, hypot } = Math;

/** Knots of the root wood, close together, each with rings round it like an eye. */
const knots = Array.from({ length: 36 }, (_, index) => {
  const turn = index * 2.4;
  const out = 0.56 * Math.sqrt((index + 0.6) / 36);
  return {
    x: out * Math.cos(turn) + 0.03 * noise(index * 2.3, 1),
    z: out * Math.sin(turn) + 0.03 * noise(index * 1.7, 6),
    strong: noise(index * 3.1, 4) > -0.4 ? 0.62 + 0.3 * noise(index * 1.9, 9) : 0,
  };
});

const height = (x: number, z: number) => {
  let sum = 2.6 * noise(x * 1.6, z * 2.4, 2) + x * 5;
  for (const knot of knots) {
    if (knot.strong === 0) continue;
    const away = ((x - knot.x) ** 2 + (z - knot.z) ** 2) / 0.0042;
    if (away < 9) sum += knot.strong * 4.8 * exp(-away);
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

/** Dark veins run along the wood and round its eyes. */
const vein: Solid = (x, y, z) => grain(x, y, z) - 0.017 - 0.008 * noise(x * 5, z * 5, 8);

/** The wood is darker in the middle of each eye. */
const eye = (share: number): Solid => {
  const places = knots.filter(({ strong }) => strong > 0);
  return (x, _y, z) => {
    let nearest = 1;
    for (const knot of places) {
      const away = hypot(x - knot.x, z - knot.z);
      if (away > nearest + 0.05) continue;
      const wave = 1 + 0.25 * noise(x * 20, z * 20, knot.x);
      nearest = Math.min(nearest, away * wave - 0.062 * share * knot.strong);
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

const wood = '#c88a4f';

/** All but the rim; no paper shows between the colours of what `glows`. */
const polished: Solid = (x, _y, z) => hypot(x, z) - 0.6;
const inlay = {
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
    { ...inlay, solid: inlaid(both(vein, polished), 0.0006), colour: '#b06c38' },
    { ...inlay, solid: inlaid(eye(0.8), 0.0009), colour: '#a05a2c' },
    { ...inlay, solid: inlaid(eye(0.4), 0.0012), colour: '#713b1f' },
  ]);
