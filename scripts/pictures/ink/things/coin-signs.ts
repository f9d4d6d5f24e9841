import type { Point } from '../../geometry.ts';
import { area, smooth } from '../solids.ts';
import { distanceToLine, type Relief } from './coin.ts';

const { cos, max, min, PI, sin, sqrt } = Math;

function distancesTo(lines: Point[][]) {
  const distances = lines.map(distanceToLine);
  return (x: number, y: number) => min(...distances.map((distance) => distance(x, y)));
}

/** Rises from an outline to a rounded top. */
function swelling(outline: Point[], height: number, reach: number) {
  const shape = area(smooth(outline, 3, true));
  return {
    shape,
    height: (x: number, y: number) =>
      height * sqrt(1 - (1 - min(1, max(0, -shape(x, y)) / reach)) ** 2),
  };
}

/** Rounded ridges along lines: how signs look that a small die was cut with. */
function ridges(lines: Point[][], halfWidth: number): Relief {
  const nearest = distancesTo(lines);
  return {
    height: (x, y) => 1.1 * sqrt(max(0, halfWidth ** 2 - nearest(x, y) ** 2)),
    lines: (x, y) => Math.abs(nearest(x, y) - halfWidth),
  };
}

const circle = (radius: number): Point[] =>
  Array.from({ length: 41 }, (_, index) => {
    const angle = (index * PI) / 20;
    return [radius * cos(angle), radius * sin(angle)];
  });

/** A star with eight rays in a ring, as on small bronze coins of Judea. */
export const starInRing = ridges(
  [
    circle(0.74),
    ...Array.from({ length: 8 }, (_, ray): Point[] => {
      const angle = ((ray + 0.3) * PI) / 4;
      return [
        [0.1 * cos(angle), 0.1 * sin(angle)],
        [0.56 * cos(angle), 0.56 * sin(angle)],
      ];
    }),
  ],
  0.065,
);

/** The anchor on the other side of the same coins. */
export const anchorSign = ridges(
  [
    [
      [0, -0.6],
      [0, 0.62],
    ],
    [
      [-0.34, 0.4],
      [0.34, 0.4],
    ],
    smooth<Point>(
      [
        [-0.56, -0.1],
        [-0.36, -0.46],
        [0, -0.6],
        [0.36, -0.46],
        [0.56, -0.1],
      ],
      3,
    ),
  ],
  0.08,
);

const measure = area(
  smooth(
    [
      [-0.42, 0.36],
      [0.42, 0.36],
      [0.34, -0.28],
      [-0.34, -0.28],
    ],
    1,
    true,
  ),
);
const feet = ridges(
  [
    [
      [-0.3, -0.3],
      [-0.38, -0.52],
    ],
    [
      [0, -0.3],
      [0, -0.52],
    ],
    [
      [0.3, -0.3],
      [0.38, -0.52],
    ],
    [
      [-0.46, 0.4],
      [0.46, 0.4],
    ],
    [
      [-0.38, 0.02],
      [0.38, 0.02],
    ],
  ],
  0.05,
);

/** A grain measure on three feet. */
export const grainMeasureSign: Relief = {
  height: (x, y) => {
    const depth = min(1, max(0, -measure(x, y)) / 0.1);
    return max(0.07 * sqrt(1 - (1 - depth) ** 2), feet.height(x, y) + (depth > 0 ? 0.05 : 0));
  },
  lines: (x, y) => min(Math.abs(measure(x, y)), feet.lines(x, y)),
};

const eagleBody = swelling(
  [
    [-0.4, 0.4],
    [-0.3, 0.5],
    [-0.18, 0.53],
    [-0.07, 0.46],
    [-0.03, 0.34],
    [0.1, 0.2],
    [0.2, 0.02],
    [0.27, -0.2],
    [0.4, -0.46],
    [0.3, -0.52],
    [0.18, -0.42],
    [0.06, -0.3],
    [-0.06, -0.27],
    [-0.18, -0.18],
    [-0.26, -0.02],
    [-0.26, 0.14],
    [-0.2, 0.26],
    [-0.2, 0.35],
    [-0.28, 0.39],
    [-0.37, 0.36],
  ],
  0.1,
  0.16,
);
const eagleWing = swelling(
  [
    [-0.1, 0.2],
    [0, 0.3],
    [0.1, 0.28],
    [0.24, 0.1],
    [0.34, -0.12],
    [0.46, -0.38],
    [0.34, -0.34],
    [0.16, -0.2],
    [0, -0.1],
    [-0.1, 0.04],
  ],
  0.05,
  0.05,
);
const feathers = distancesTo([
  [
    [-0.02, 0.14],
    [0.12, 0.04],
    [0.22, -0.12],
  ],
  [
    [0.06, 0.18],
    [0.2, 0.02],
    [0.32, -0.2],
  ],
  [
    [-0.04, 0.04],
    [0.06, -0.02],
    [0.18, -0.14],
  ],
  [
    [-0.27, 0.44],
    [-0.24, 0.445],
  ],
  [
    [0.22, -0.26],
    [0.34, -0.46],
  ],
]);
/** Legs, claws and the ground it stands on. */
const eagleLimbs = ridges(
  [
    [
      [-0.13, -0.2],
      [-0.17, -0.46],
      [-0.27, -0.48],
    ],
    [
      [0, -0.26],
      [-0.01, -0.46],
      [-0.1, -0.48],
    ],
    [
      [-0.46, -0.53],
      [0.24, -0.53],
    ],
  ],
  0.028,
);

/** An eagle that looks to the left, as on the silver coins of Tyre. */
export const eagle: Relief = {
  height: (x, y) => max(eagleBody.height(x, y) + eagleWing.height(x, y), eagleLimbs.height(x, y)),
  lines(x, y) {
    const [body, wing] = [eagleBody.shape(x, y), eagleWing.shape(x, y)];
    const limbs = body > 0 ? eagleLimbs.lines(x, y) : 9;
    return min(Math.abs(body), Math.abs(wing), feathers(x, y), limbs);
  },
};
