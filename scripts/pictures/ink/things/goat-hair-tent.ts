/*
 * Builds the tent as a thin sheet around a height function, then adds poles, pegs and ropes as
 * simple limbs. The height function gives the level of the cloth at a place on the ground, and a
 * second function cuts its ragged outline. The places of poles, standing pegs and ropes are
 * written out by hand to match the ridge, so a change to one has to be carried over to the others.
 */
import { clamp, noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { every, join, limb, type Solid } from '../solids.ts';
import type { Vector } from '../vector.ts';

const { abs, max } = Math;
const ease = (share: number) => share * share * (3 - 2 * share);

/** Height of the cloth: on the left it still stands over its poles, on the right it lies on the ground. */
function cloth(x: number, z: number): number {
  // 0 up to x = -0.15 and 1 from x = 1.35 on; `ease` keeps both ends of the fall free of a kink.
  const fallen = ease(clamp((x + 0.15) / 1.5));
  // The ridge sags between the two poles, deepest by 0.16 at x = -1.05.
  const sag = 0.16 * Math.sin(clamp((x + 1.9) / 1.7) * Math.PI);
  const ridge = (1.85 - sag) * (1 - fallen);
  const aside = clamp(abs(z) / 1.5);
  // The sine makes the cloth hang hollow: halfway to the side it has 0.28 of the ridge height, not
  // 0.5.
  const slope = 1 - aside - 0.22 * Math.sin(aside * Math.PI);
  const creases = 0.13 * fallen * (1 + noise(x * 2.4 + z * 1.1, z * 2.6 - x, 3));
  return 0.03 + ridge * slope + creases + 0.02 * noise(x * 2, z * 2, 7);
}

/** A tent of dark goat hair, half taken down; poles and pegs lie beside it. */
export function tentHalfTakenDown(): Part[] {
  const ragged = (x: number, z: number) =>
    max(
      -1.95 - x,
      x - 2.35 - 0.15 * noise(z * 1.5, 2),
      abs(z) - 1.52 - 0.08 * noise(x * 1.6, z > 0 ? 4 : 9),
    );
  const solid: Solid = (x, y, z) => {
    // Beyond the tent the height of the nearest place is used, so the formula is not followed far
    // outside the cloth.
    const [cx, cz] = [clamp(x, -2.2, 2.7), clamp(z, -1.8, 1.8)];
    // Measured straight up and down, the gap is larger than the true distance on a slope; halving
    // shrinks it.
    return max(abs(y - cloth(cx, cz)) - 0.022, ragged(x, z)) * 0.5;
  };
  const strips: Solid = (x, _y, z) => (abs(z) < 0.02 ? 1 : every(0.5, z + 0.02 * noise(x * 2, z)));
  const pole = (from: Vector, to: Vector) => limb(from, to, 0.035, 0.03);
  const peg = (x: number, z: number, turn: number) =>
    limb([x, 0.03, z], [x + 0.26 * Math.cos(turn), 0.035, z + 0.26 * Math.sin(turn)], 0.028, 0.012);
  // Each rope's lower end is set to the leaning top of one of these pegs, such as x = -2.8, z =
  // -0.1.
  const standing = [-2.75, -2.45].map((x, index) =>
    limb([x, -0.05, index ? 1.35 : -0.1], [x - 0.05, 0.2, index ? 1.4 : -0.1], 0.022, 0.026),
  );
  return [
    { solid, colour: '#6f5a4b', marks: strips, markWidth: 1.3, crease: 0.35, hatch: [0, 1, 0.2] },
    ...oneThing([
      {
        solid: join(pole([-1.85, 0, 0], [-1.85, 1.95, 0]), pole([-0.2, 0, 0], [-0.2, 1.95, 0])),
        colour: '#a97f50',
      },
      {
        solid: join(
          pole([0.1, 0.035, 2.15], [2, 0.035, 1.85]),
          pole([0.25, 0.035, 2.32], [2.1, 0.035, 2.08]),
          pole([0.35, 0.1, 2.05], [1.9, 0.1, 2.25]),
        ),
        colour: '#b58a5a',
      },
      {
        solid: join(
          peg(-0.75, 2.15, 0.3),
          peg(-0.7, 2.3, -0.2),
          peg(-0.85, 2.4, 0.6),
          peg(-0.45, 2.42, 2.6),
        ),
        colour: '#a97f50',
      },
      { solid: join(...standing), colour: '#a97f50' },
    ]),
    {
      solid: join(
        limb([-1.85, 1.9, 0], [-2.8, 0.15, -0.1], 0.012),
        limb([-1.9, 0.12, 1.45], [-2.5, 0.15, 1.4], 0.012),
      ),
      colour: '#8d7448',
    },
  ];
}
