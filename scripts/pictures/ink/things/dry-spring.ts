import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { cut, drum, egg, every, half, join, limb, melt, rough, type Solid } from '../solids.ts';
import { unit, type Vector } from '../vector.ts';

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

/** A rock with flat broken sides. */
function boulder(at: Vector, [rx, ry, rz]: Vector, seed: number): Solid {
  const directions: Vector[] = [
    [0, 0.12, 1],
    [-0.75, 0.1, 0.6],
    [0.75, 0.15, 0.65],
    [-0.35, 0.75, 0.5],
    [0.45, 0.8, 0.35],
    [0, 1, -0.1],
    [-1, 0.2, -0.2],
    [1, 0.25, -0.2],
    [0, 0, -1],
    [0, -1, 0],
  ];
  const sides = directions.map(([x, y, z], index) => {
    const turned = unit([x + 0.14 * noise(seed, index * 3.3), y, z]);
    return half(turned, 0.95 + 0.12 * noise(seed * 1.7, index * 5.1));
  });
  const small = Math.min(rx, ry, rz);
  return (x, y, z) => {
    const [px, py, pz] = [(x - at[0]) / rx, (y - at[1]) / ry, (z - at[2]) / rz];
    return max(...sides.map((side) => side(px, py, pz))) * small;
  };
}

/** A basin below a rock; where water once ran out, only a dark trace is left. */
export function drySpring(): Part[] {
  const cliff = join(
    boulder([0.2, 1.1, -1.35], [1.35, 1.55, 0.75], 3),
    boulder([-1.45, 0.65, -1.25], [0.95, 0.95, 0.7], 8),
    boulder([1.75, 0.75, -1.3], [0.95, 1.1, 0.7], 14),
    boulder([-0.8, 1.5, -1.9], [0.9, 1.2, 0.6], 21),
  );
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
      { solid: cut(cliff, spout, 0.05), colour: '#c8b899', hatch: [0.2, 1, 0], crease: 0.9 },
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
