import { type Point, ringArea, thinRing } from '../geometry.ts';
import type { Field } from './field.ts';

type Side = 'top' | 'right' | 'bottom' | 'left';

/**
 * How a line runs through a square of four pixels: from side to side, so that the marked corners
 * stay on its left. The index has 1 for the upper left corner, 2, 4 and 8 for the next clockwise.
 */
const runs: [Side, Side][][] = [
  [],
  [['top', 'left']],
  [['right', 'top']],
  [['right', 'left']],
  [['bottom', 'right']],
  [
    ['top', 'left'],
    ['bottom', 'right'],
  ],
  [['bottom', 'top']],
  [['bottom', 'left']],
  [['left', 'bottom']],
  [['top', 'bottom']],
  [
    ['right', 'top'],
    ['left', 'bottom'],
  ],
  [['right', 'bottom']],
  [['left', 'right']],
  [['top', 'right']],
  [['left', 'top']],
  [],
];

/** Closed lines round all that is above zero. */
function outlines(field: Field): Point[][] {
  const { width, height } = field;
  const between = (a: number, b: number) => a / (a - b);
  // Each side of a square belongs to the next square too, so both need the same number for it.
  const rowLength = 2 * (width + 2);
  const joints = new Map<number, { place: Point; next: number }>();

  for (let y = -1; y < height; y++) {
    for (let x = -1; x < width; x++) {
      const [a, b, c, d] = [
        field.at(x, y),
        field.at(x + 1, y),
        field.at(x + 1, y + 1),
        field.at(x, y + 1),
      ];
      const corners = (a > 0 ? 1 : 0) + (b > 0 ? 2 : 0) + (c > 0 ? 4 : 0) + (d > 0 ? 8 : 0);
      if (corners === 0 || corners === 15) continue;
      const top = (y + 1) * rowLength + 2 * (x + 1);
      const ids = { top, left: top + 1, right: top + 3, bottom: top + rowLength };
      const places: Record<Side, Point> = {
        top: [x + between(a, b), y],
        left: [x, y + between(a, d)],
        right: [x + 1, y + between(b, c)],
        bottom: [x + between(d, c), y + 1],
      };
      for (const [from, to] of runs[corners] ?? [])
        joints.set(ids[from], { place: places[from], next: ids[to] });
    }
  }

  const lines: Point[][] = [];
  for (const start of joints.keys()) {
    const line: Point[] = [];
    let id = start;
    for (let joint = joints.get(id); joint; joint = joints.get(id)) {
      line.push(joint.place);
      joints.delete(id);
      id = joint.next;
    }
    if (line.length > 3) lines.push(line);
  }
  return lines;
}

export interface Tracing {
  /** Pixels of the full picture for one of the field. */
  scale: number;
  /** Smaller spots are left out; square pixels. */
  smallest: number;
  /** How far the line may leave the exact one. */
  tolerance?: number;
}

/** The path round all that is above zero, with steps in tenths of a pixel. */
export function trace(field: Field, { scale, smallest, tolerance = 0.42 }: Tracing): string {
  return outlines(field)
    .filter((line) => ringArea(line) * scale * scale >= smallest)
    .map((line) => thinRing(line, tolerance / scale))
    .filter((line) => line.length > 2)
    .map((line) => writeRing(line, scale))
    .join('');
}

function writeRing(line: Point[], scale: number): string {
  let [fromX, fromY] = [0, 0];
  const steps = line.map(([x, y]) => {
    const [toX, toY] = [Math.round((x + 0.5) * scale * 10), Math.round((y + 0.5) * scale * 10)];
    const step = [tenths(toX - fromX), tenths(toY - fromY)];
    [fromX, fromY] = [toX, toY];
    return step[1]?.startsWith('-') ? step.join('') : step.join(' ');
  });
  return `M${steps[0]}l${steps.slice(1).join(' ')}z`;
}

const tenths = (value: number) => String(value / 10).replace(/^(-?)0\./, '$1.');
