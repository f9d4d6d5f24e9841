import type { Point } from '../../geometry.ts';
import { clamp } from '../noise.ts';

/** Letters as the die cutter made them: strokes in a box one unit high, and how wide it is. */
interface Letter {
  width: number;
  strokes: Point[][];
}

const letter = (width: number, ...strokes: Point[][]): Letter => ({ width, strokes });

const roundC: Point[] = [
  [0.66, 0.84],
  [0.5, 0.98],
  [0.3, 1],
  [0.1, 0.82],
  [0, 0.5],
  [0.1, 0.18],
  [0.3, 0],
  [0.5, 0.02],
  [0.66, 0.16],
];
const bowlP: Point[] = [
  [0, 0],
  [0, 1],
  [0.34, 1],
  [0.52, 0.87],
  [0.52, 0.64],
  [0.34, 0.5],
  [0, 0.5],
];

const alphabet: Record<string, Letter> = {
  ' ': letter(0.3),
  A: letter(
    0.7,
    [
      [0, 0],
      [0.35, 1],
      [0.7, 0],
    ],
    [
      [0.13, 0.33],
      [0.57, 0.33],
    ],
  ),
  C: letter(0.66, roundC),
  D: letter(0.68, [
    [0, 0],
    [0, 1],
    [0.36, 0.97],
    [0.62, 0.74],
    [0.68, 0.5],
    [0.62, 0.26],
    [0.36, 0.03],
    [0, 0],
  ]),
  E: letter(
    0.5,
    [
      [0.5, 1],
      [0, 1],
      [0, 0],
      [0.5, 0],
    ],
    [
      [0, 0.52],
      [0.42, 0.52],
    ],
  ),
  F: letter(
    0.5,
    [
      [0.5, 1],
      [0, 1],
      [0, 0],
    ],
    [
      [0, 0.52],
      [0.42, 0.52],
    ],
  ),
  G: letter(0.7, [...roundC, [0.66, 0.44], [0.46, 0.44]]),
  I: letter(0.04, [
    [0.02, 0],
    [0.02, 1],
  ]),
  M: letter(0.84, [
    [0, 0],
    [0.1, 1],
    [0.42, 0.2],
    [0.74, 1],
    [0.84, 0],
  ]),
  N: letter(0.64, [
    [0, 0],
    [0, 1],
    [0.64, 0],
    [0.64, 1],
  ]),
  O: letter(0.74, [
    [0.37, 1],
    [0.1, 0.85],
    [0, 0.5],
    [0.1, 0.15],
    [0.37, 0],
    [0.64, 0.15],
    [0.74, 0.5],
    [0.64, 0.85],
    [0.37, 1],
  ]),
  P: letter(0.52, bowlP),
  R: letter(0.58, bowlP, [
    [0.26, 0.5],
    [0.58, 0],
  ]),
  S: letter(0.52, [
    [0.5, 0.86],
    [0.34, 1],
    [0.14, 0.97],
    [0.03, 0.78],
    [0.12, 0.6],
    [0.4, 0.42],
    [0.52, 0.24],
    [0.42, 0.05],
    [0.2, 0],
    [0, 0.14],
  ]),
  T: letter(
    0.7,
    [
      [0, 1],
      [0.7, 1],
    ],
    [
      [0.35, 1],
      [0.35, 0],
    ],
  ),
  V: letter(0.7, [
    [0, 1],
    [0.35, 0],
    [0.7, 1],
  ]),
  Y: letter(
    0.66,
    [
      [0, 1],
      [0.33, 0.48],
      [0.66, 1],
    ],
    [
      [0.33, 0.48],
      [0.33, 0],
    ],
  ),
  K: letter(
    0.58,
    [
      [0, 0],
      [0, 1],
    ],
    [
      [0.56, 1],
      [0.04, 0.5],
      [0.58, 0],
    ],
  ),
  Σ: letter(0.6, [
    [0.58, 1],
    [0, 1],
    [0.34, 0.5],
    [0, 0],
    [0.6, 0],
  ]),
  Λ: letter(0.7, [
    [0, 0],
    [0.35, 1],
    [0.7, 0],
  ]),
  X: letter(
    0.62,
    [
      [0, 0],
      [0.62, 1],
    ],
    [
      [0, 1],
      [0.62, 0],
    ],
  ),
};

interface Arc {
  /** Degrees clockwise from the top. */
  from: number;
  to: number;
  /** Radius on which the letters stand, in radii of the coin, and how high they are. */
  radius?: number;
  height?: number;
}

/** Distance to the nearest stroke of words that run round a coin, heads outwards. */
function lettersAround(text: string, { from, to, radius = 0.79, height = 0.125 }: Arc) {
  const gap = 0.26;
  const letters = [...text].map((character) => alphabet[character] ?? letter(0.3));
  const total = letters.reduce((sum, { width }) => sum + width + gap, 0);
  const perUnit = ((to - from) * Math.PI) / 180 / total;
  let start = (from * Math.PI) / 180;
  const placed = letters.map(({ width, strokes }) => {
    const middle = start + (width * perUnit) / 2;
    start += (width + gap) * perUnit;
    const lines = strokes.flatMap((stroke) =>
      stroke.slice(1).map((end, index) => {
        const [ax, ay] = stroke[index] ?? end;
        const scaleX = perUnit * radius;
        return {
          x: (ax - width / 2) * scaleX,
          y: ay * height,
          dx: (end[0] - ax) * scaleX,
          dy: (end[1] - ay) * height,
        };
      }),
    );
    return { middle, reach: (width / 2 + gap) * perUnit, lines };
  });

  return (x: number, y: number): number => {
    const away = Math.hypot(x, y) - radius;
    if (away < -0.06 || away > height + 0.06) return Math.max(-away, away - height, 0.04);
    const angle = (Math.atan2(x, y) + 2 * Math.PI) % (2 * Math.PI);
    let nearest = 9;
    for (const { middle, reach, lines } of placed) {
      if (Math.abs(angle - middle) > reach) continue;
      const along = (angle - middle) * radius;
      for (const line of lines) {
        const px = along - line.x;
        const py = away - line.y;
        const long = line.dx * line.dx + line.dy * line.dy || 1e-9;
        const share = clamp((px * line.dx + py * line.dy) / long);
        nearest = Math.min(nearest, Math.hypot(px - line.dx * share, py - line.dy * share));
      }
    }
    return nearest;
  };
}

/** Several words on one coin. */
export function inscription(...words: [text: string, arc: Arc][]) {
  const placed = words.map(([text, arc]) => lettersAround(text, arc));
  return (x: number, y: number) => Math.min(...placed.map((word) => word(x, y)));
}
