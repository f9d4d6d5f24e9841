import { noise } from '../noise.ts';
import { floor, oneThing, reshaped, type Scene } from '../scene.ts';
import { both, box, cut, every, type Solid, spun } from '../solids.ts';
import { writingInk } from '../things/writing.ts';

const { abs, hypot, max } = Math;
const [radius, bore, level] = [0.5, 0.33, 0.5];

const tube =
  (width: number): Solid =>
  (_x, y, z) =>
    hypot(y - level, z) - width;

/** The slanting cut takes the upper side away and leaves a narrowing tongue. */
const tongue: Solid = (x, y, z) => {
  const height = x > 1.55 ? 2 : 0.34 + 0.7 * max(0, (x - 0.3) / 1.25) ** 2.4;
  const width = x > 1.3 ? 1 : 0.085 + 0.42 * max(0, x / 1.3) ** 0.8;
  return max(y - height, abs(z) - width, -x, x - 4.2) * 0.45;
};
const reed = both(cut(tube(radius), tube(bore)), tongue);
const slit = box([0.4, 0.2, 0], [0.72, 0.4, 0.02]);
const pool = both(both(tube(bore + 0.01), tongue), (x, y) => max(y - 0.235 + 0.05 * x, x - 0.42));

export default {
  title: 'Die schräg geschnittene, gespaltene Spitze eines Schreibrohrs, im Schlitz Tinte',
  camera: { eye: [0.6, 4.4, 5.2], at: [1.5, 0.4, 0], width: 4.1 },
  parts: [
    floor,
    ...reshaped(
      oneThing([
        {
          solid: cut(reed, slit),
          colour: '#cfae6c',
          hatch: [0, 1, 0.4],
          marks: (x, y, z) => {
            const around = Math.atan2(y - level, z);
            const shown = noise(x * 1.6, Math.round(around / 0.16) * 3.3);
            return every(0.16, around) * radius + (shown > 0.2 ? 0.002 : 1);
          },
        },
        {
          solid: both(both(cut(tube(radius - 0.01), tube(bore + 0.012)), tongue), slit),
          colour: writingInk,
        },
        { solid: pool, colour: writingInk, shiny: true },
      ]),
      (solid) => spun(solid, 'y', 8),
    ),
  ],
  words: [
    { text: 'Schnitt', at: [560, 170], to: [1.25, 0.75, -0.35] },
    { text: 'Schlitz', at: [640, 930], to: [0.88, 0.18, -0.1] },
    { text: 'Tinte', at: [90, 260], to: [0.24, 0.22, -0.02] },
  ],
} satisfies Scene;
