import type { Point } from '../../geometry.ts';
import { noise } from '../noise.ts';
import { area, every, smooth } from '../solids.ts';
import { distanceToLine, type Relief } from './coin.ts';

const { abs, atan2, cos, hypot, max, min, PI, round, sin, sqrt } = Math;

/** A head with a laurel wreath that looks to the right, as on the denarius of Tiberius. */
const profile: Point[] = [
  [0.02, 0.6],
  [0.2, 0.54],
  [0.3, 0.43],
  [0.345, 0.32],
  [0.36, 0.26],
  [0.345, 0.215],
  [0.39, 0.13],
  [0.44, 0.065],
  [0.425, 0.04],
  [0.375, 0.03],
  [0.39, -0.005],
  [0.362, -0.03],
  [0.383, -0.06],
  [0.35, -0.1],
  [0.368, -0.16],
  [0.33, -0.215],
  [0.2, -0.235],
  [0.12, -0.31],
  [0.13, -0.45],
  [0.2, -0.58],
  [0.02, -0.67],
  [-0.25, -0.57],
  [-0.2, -0.4],
  [-0.24, -0.2],
  [-0.37, -0.06],
  [-0.45, 0.13],
  [-0.42, 0.35],
  [-0.29, 0.51],
  [-0.13, 0.59],
];
const hairline: Point[] = [
  [0.03, 0.63],
  [0.2, 0.56],
  [0.29, 0.44],
  [0.22, 0.36],
  [0.15, 0.22],
  [0.1, 0.2],
  [0.07, 0.04],
  [-0.02, -0.03],
  [-0.1, -0.1],
  [-0.22, -0.24],
  [-0.385, -0.07],
  [-0.475, 0.13],
  [-0.44, 0.36],
  [-0.3, 0.53],
  [-0.13, 0.62],
];
/** Brow, eye, nostril, mouth, jaw, ear, the ribbons of the wreath and the neck. */
const features: Point[][] = [
  [
    [0.2, 0.245],
    [0.27, 0.265],
    [0.345, 0.25],
  ],
  [
    [0.22, 0.185],
    [0.26, 0.205],
    [0.31, 0.19],
  ],
  [
    [0.235, 0.178],
    [0.27, 0.17],
    [0.3, 0.182],
  ],
  [
    [0.36, 0.05],
    [0.345, 0.075],
    [0.36, 0.1],
  ],
  [
    [0.365, -0.03],
    [0.32, -0.025],
    [0.29, -0.04],
  ],
  [
    [0.04, -0.07],
    [0.12, -0.17],
    [0.22, -0.21],
  ],
  [
    [-0.01, 0.12],
    [0.03, 0.135],
    [0.06, 0.09],
    [0.035, 0.03],
    [0.005, 0],
  ],
  [
    [0.005, 0.09],
    [0.03, 0.085],
    [0.02, 0.045],
  ],
  [
    [-0.42, 0.03],
    [-0.47, -0.1],
    [-0.43, -0.22],
    [-0.47, -0.31],
  ],
  [
    [-0.4, 0.02],
    [-0.4, -0.12],
    [-0.36, -0.2],
    [-0.385, -0.3],
  ],
  [
    [0.18, -0.2],
    [0.1, -0.32],
    [0.09, -0.46],
    [0.14, -0.55],
  ],
];
/** Cheekbone, nose and cheek stand out. */
const swellings = [
  { x: 0.26, y: 0.225, radius: 0.07, height: 0.016 },
  { x: 0.39, y: 0.075, radius: 0.04, height: 0.02 },
  { x: 0.25, y: 0.07, radius: 0.13, height: 0.02 },
];

/** Leaves in pairs along a band from the nape to the brow. */
const leaves = Array.from({ length: 8 }, (_, index) => index / 7.4).flatMap((share) => {
  const [x, y] = [0.69 * share - 0.4, 0.06 + 0.33 * share + 0.128 * sin(PI * share)];
  const direction = atan2(0.33 + 0.4 * cos(PI * share), 0.69);
  return [0.62, -0.62].map((aside) => {
    const at = (turn: number, length: number): Point => [
      x + cos(direction + aside + turn) * length,
      y + sin(direction + aside + turn) * length,
    ];
    const leaf = area(smooth([[x, y], at(0.4, 0.0625), at(0, 0.125), at(-0.4, 0.0625)], 3, true));
    // Far from a leaf, the distance to a circle round it is near enough and much quicker.
    return (px: number, py: number) => {
      const away = sqrt((px - x) ** 2 + (py - y) ** 2) - 0.13;
      return away > 0.03 ? away : leaf(px, py);
    };
  });
});

const face = area(smooth(profile, 3, true));
const hair = area(smooth(hairline, 3, true));
const lines = features.map((line) => distanceToLine(smooth(line, 4)));

/** Rises from its outline to a rounded top. */
const swell = (depth: number, height: number, reach: number) =>
  depth <= 0 ? 0 : height * sqrt(1 - (1 - min(1, depth / reach)) ** 2);

export const wreathedHead: Relief = {
  height(x, y) {
    if (abs(x) > 0.6 || abs(y) > 0.75) return 0;
    let height = swell(-face(x, y), 0.15, 0.24) + swell(-hair(x, y), 0.045, 0.04);
    const leaf = leaves.find((shape) => shape(x, y) < 0);
    if (leaf) height += 0.03 * sqrt(min(1, -leaf(x, y) / 0.018));
    for (const { x: cx, y: cy, radius, height: rise } of swellings) {
      const near = max(0, 1 - hypot(x - cx, y - cy) / radius);
      height += rise * near * near * (3 - 2 * near);
    }
    return height;
  },
  lines(x, y) {
    if (abs(x) > 0.6 || abs(y) > 0.75) return 9;
    const toLeaves = leaves.map((shape) => shape(x, y));
    const engraved = min(...toLeaves.map(abs), ...lines.map((line) => line(x, y)));
    if (toLeaves.some((distance) => distance < 0)) return engraved;
    const inHair = -hair(x, y);
    if (inHair <= 0) return min(engraved, -inHair);
    // Strands follow the outline of the hair and break off here and there.
    const depth = inHair + 0.012 * noise(x * 9, y * 9);
    const strand = round(depth / 0.036);
    const gap = noise(x * 7 + strand * 5.3, y * 7) > 0.25 ? 0.03 : 0;
    return min(engraved, every(0.036, depth) + gap);
  },
};

/** Without letters round it, the head fills the coin; the other way round it looks to the left. */
export const largeHead = (facing: 1 | -1): Relief => ({
  height: (x, y) => wreathedHead.height((x * facing) / 1.25, y / 1.25) * 1.25,
  lines: (x, y) => wreathedHead.lines((x * facing) / 1.25, y / 1.25) * 1.25,
});
