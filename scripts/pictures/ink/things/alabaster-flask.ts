import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { both, moved, type Solid, smooth, turned } from '../solids.ts';
import type { Vector } from '../vector.ts';

const flask = turned(
  [
    [0, 0],
    ...smooth(
      [
        [0.022, 0],
        [0.024, 0.006],
        [0.035, 0.022],
        [0.043, 0.045],
        [0.041, 0.07],
        [0.028, 0.098],
        [0.0135, 0.118],
        [0.0115, 0.14],
        [0.012, 0.163],
      ] as [number, number][],
      4,
    ),
    [0.024, 0.17],
    [0.024, 0.175],
    [0.007, 0.175],
    [0.006, 0.12],
    [0, 0.12],
  ],
  0.0006,
);

/** Height counted along the slanting layers of the stone. */
const layer: Solid = (x, y, z) =>
  y +
  0.22 * x +
  0.1 * z +
  0.007 * noise(x * 22 + 3, y * 22, z * 22) +
  0.002 * noise(x * 90, y * 90);

const bands: [from: number, to: number][] = [
  [0.018, 0.027],
  [0.047, 0.052],
  [0.06, 0.074],
  [0.098, 0.102],
  [0.126, 0.134],
];

/** A small flask of banded stone, 17 cm high. */
export function alabasterFlask(at: Vector): Part[] {
  const banded: Solid = (x, y, z) => {
    const level = layer(x, y, z);
    return Math.min(
      ...bands.map(([from, to]) => Math.abs(level - (from + to) / 2) - (to - from) / 2),
    );
  };
  const pale = both(flask, (x, y, z) => -banded(x, y, z) * 0.8);
  const dark = both(flask, (x, y, z) => banded(x, y, z) * 0.8);
  return oneThing([
    { solid: moved(pale, at), colour: '#efe5d0', hatch: [0, 1, 0], crease: -0.2, seamless: true },
    { solid: moved(dark, at), colour: '#d8b98c', hatch: [0, 1, 0], crease: -0.2, seamless: true },
  ]);
}
