import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { cut, drum, egg, every, join, limb, melt, rough, type Solid } from '../solids.ts';

const { abs, hypot, max, min } = Math;

/** Cracks in dried mud: the borders between the nearest two of unevenly spread places. */
const cracks: Solid = (x, _y, z) => {
  const size = 0.2;
  let [first, second] = [9, 9];
  const [column, row] = [Math.floor(x / size), Math.floor(z / size)];
  for (let i = column - 1; i <= column + 1; i++) {
    for (let j = row - 1; j <= row + 1; j++) {
      const px = (i + 0.5 + 0.45 * noise(i * 3.7, j * 5.3, 1)) * size;
      const pz = (j + 0.5 + 0.45 * noise(i * 4.9, j * 2.7, 6)) * size;
      const away = hypot(x - px, z - pz);
      second = max(first, min(second, away));
      first = min(first, away);
    }
  }
  return (second - first) / 2;
};

/** The layers of the rock: each juts out a little more or less than the next. */
const layerAt = (x: number, y: number) => y / 0.46 + 0.3 * noise(x * 0.7, y * 0.6) + 0.13 * x;

const cliff: Solid = (x, y, z) => {
  const layer = layerAt(x, y);
  const jutting =
    0.17 * noise(Math.floor(layer) * 3.7, x * 0.9) + 0.16 * noise(x * 0.8, y * 0.7, 4);
  const top = 2.05 - 0.11 * (x - 0.3) ** 2 + 0.28 * noise(x * 1.3, 3);
  const ends = abs(x - 0.1) - 2.5 + 0.22 * noise(y * 1.4, x < 0 ? 8 : 3) + 0.3 * y;
  return max(y - top, z + 0.72 + 0.14 * y - jutting, ends, -z - 2.1) * 0.6;
};

const joints: Solid = (x, y, z) => {
  const layer = layerAt(x, y);
  const row = Math.floor(layer);
  const upright = every(2.3, x + 1.4 * noise(row * 5.1, 2) + 0.12 * noise(y * 3, row));
  const broken = noise(x * 1.1, row * 2.7, z * 0.4) > 0.15 ? 1 : 0;
  return min(every(1, layer) * 0.46, upright) + broken;
};

/** A basin below a rock; where water once ran out, only a dark trace is left. */
export function drySpring(): Part[] {
  const spout = melt(
    0.05,
    limb([0.15, 1.18, -1], [0.15, 1.14, 0.2], 0.1),
    limb([0.15, 1.14, -0.6], [0.15, 0.9, 0.2], 0.05),
  );
  const basin = cut(
    drum([0.15, 0.2, 0.25], 0.98, 0.2, 0.04),
    drum([0.15, 0.45, 0.25], 0.82, 0.32, 0.02),
    0.02,
  );
  const trace: Solid = (x, y, z) =>
    max(abs(x - 0.15) - 0.07 - 0.03 * noise(y * 4, 2), y - 1.1, 0.3 - y, cliff(x, y, z) - 0.006);
  const stones = [
    [-1.85, 0.95, 0.13],
    [-1.58, 1.1, 0.08],
    [1.5, 0.6, 0.15],
  ] as const;
  return [
    ...oneThing([
      {
        solid: cut(cliff, spout, 0.05),
        colour: '#cfc3ad',
        hatch: [0.1, 0.6, 0.8],
        crease: 0.6,
        marks: joints,
        markWidth: 1.5,
      },
      { solid: trace, colour: '#8f7d68', seamless: true, crease: -1 },
    ]),
    {
      solid: rough(basin, 0.008, 5),
      colour: '#b9ab96',
      marks: (x, y, z) => (y > 0.38 ? 1 : every(0.42, Math.atan2(z - 0.25, x - 0.15)) * 0.98),
    },
    { solid: drum([0.15, 0.1, 0.25], 0.84, 0.06), colour: '#d9bf94', marks: cracks, markWidth: 2 },
    {
      solid: rough(
        join(
          ...stones.map(([x, z, size]) => egg([x, size * 0.6, z], [size * 1.3, size * 0.8, size])),
        ),
        0.012,
        8,
      ),
      colour: '#b9ab96',
    },
  ];
}
