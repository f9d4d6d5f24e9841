import type { Solid } from '../solids.ts';
import type { Face } from './head.ts';

type Stroke = readonly [x1: number, y1: number, x2: number, y2: number, halfWidth: number];

/** Brow, eye and the corner of the mouth on one side; the other side is the same. */
const brow: Stroke[] = [
  [0.012, 0.021, 0.03, 0.026, 0.0024],
  [0.03, 0.026, 0.044, 0.021, 0.0014],
];
const openEye: Stroke[] = [
  [0.017, 0.003, 0.029, 0.007, 0.0008],
  [0.029, 0.007, 0.041, 0.002, 0.0008],
  [0.028, 0.0005, 0.0285, 0.002, 0.0052],
];
const closedEye: Stroke[] = [
  [0.017, 0, 0.028, -0.004, 0.001],
  [0.028, -0.004, 0.04, 0, 0.001],
];
const childsBrow: Stroke[] = [[0.02, 0.027, 0.038, 0.027, 0.0004]];
const childsEye: Stroke[] = [
  [0.019, 0.005, 0.029, 0.009, 0.0006],
  [0.029, 0.009, 0.04, 0.004, 0.0006],
  [0.029, -0.001, 0.0292, 0.003, 0.0066],
];
const nostril: Stroke[] = [[0.002, -0.034, 0.01, -0.031, 0.0009]];
const mouth: Stroke[] = [
  [0, -0.0535, 0.012, -0.0525, 0.0015],
  [0.012, -0.0525, 0.021, -0.0495, 0.0008],
];

/** Few strokes, as wide as the pen at least: so eyes and mouth hold in small pictures too. */
export function drawnFace({ asleep, headSize = 1, young = headSize > 1.15 }: Face): Solid {
  const eye = asleep ? closedEye : young ? childsEye : openEye;
  const strokes = [...(young ? childsBrow : brow), ...eye, ...nostril, ...mouth].map(
    ([x1, y1, x2, y2, halfWidth]) => {
      const [dx, dy] = [x2 - x1, y2 - y1];
      return { x1, y1, dx, dy, long: dx * dx + dy * dy, halfWidth };
    },
  );
  return (x, y, z) => {
    if (z < 0.03) return 1;
    const side = Math.abs(x);
    let nearest = 1;
    for (const { x1, y1, dx, dy, long, halfWidth } of strokes) {
      const [px, py] = [side - x1, y - y1];
      const share = Math.max(0, Math.min(1, (px * dx + py * dy) / long));
      const away = Math.hypot(px - dx * share, py - dy * share) - halfWidth;
      if (away < nearest) nearest = away;
    }
    return nearest;
  };
}
