import type { Point } from '../../geometry.ts';
import { oneThing, type Part } from '../scene.ts';
import {
  ball,
  board,
  join,
  larger,
  moved,
  rod,
  type Solid,
  smooth,
  spun,
  turned,
} from '../solids.ts';
import type { Vector } from '../vector.ts';

interface Leaf {
  /** Length from the foot to the tip. */
  size: number;
  /** Degrees; 0 points to the right. */
  turn: number;
  colour: string;
  toothed?: boolean;
}

const edge: Point[] = [
  [0.02, 0.03],
  [-0.09, 0.14],
  [-0.06, 0.3],
  [0.1, 0.41],
  [0.3, 0.42],
  [0.52, 0.33],
  [0.74, 0.17],
];

/** Half of the outline, with teeth of a few hundredths where it has them. */
function side(toothed: boolean): Point[] {
  const line = smooth<Point>([...edge, [1, 0]], 4).slice(0, -1);
  return line.map(([x, y], index) => {
    const out = toothed && index > 3 && index % 2 === 0 ? 1.09 : 1;
    return [0.3 + (x - 0.3) * out, y * out];
  });
}

const shapes = [false, true].map((toothed) => {
  const half = side(toothed);
  const other = half.map(([x, y]): Point => [x, -y]).reverse();
  return board([...half, [1, 0], ...other], 0.015);
});

/** One heart-shaped leaf, drawn so large that its edge and veins can be seen. */
export function heartLeaf(at: Vector, { size, turn, colour, toothed = false }: Leaf): Part[] {
  const place = (solid: Solid) => moved(spun(larger(solid, size), 'z', turn), at);
  const veins = place((x, y) => {
    const branch = (x - Math.abs(y) * 0.75) / 0.17;
    const between = Math.abs(branch - Math.round(branch)) * 0.14;
    return Math.min(Math.abs(y), x > 0 ? between : 1);
  });
  const stalk = rod(
    [
      [-0.3, -0.05, 0],
      [-0.12, 0.01, 0],
      [0.04, 0, 0.01],
    ],
    0.02,
  );
  return oneThing([
    { solid: place(shapes[toothed ? 1 : 0] as Solid), colour, marks: veins, markWidth: 1.3 },
    { solid: place(stalk), colour },
  ]);
}

/** A mulberry: many small beads round a core, hanging from its stalk. */
export function mulberryFruit(at: Vector, size: number, colour: string): Part[] {
  const beads = Array.from({ length: 44 }, (_, index): Solid => {
    const level = 1 - (2 * (index + 0.5)) / 44;
    const out = Math.sqrt(1 - level * level) * 0.27;
    const around = index * 2.39996;
    return ball([out * Math.cos(around), level * 0.42, out * Math.sin(around)], 0.105);
  });
  const stalk = rod(
    [
      [0, 0.45, 0],
      [0.02, 0.62, 0],
      [0.08, 0.78, 0],
    ],
    0.03,
  );
  const place = (solid: Solid) => moved(larger(solid, size), at);
  return oneThing([
    { solid: place(join(...beads)), colour, crease: 0.6 },
    { solid: place(stalk), colour: '#8a9a58' },
  ]);
}

const figOutline: Point[] = [
  [0, -0.36],
  [0.12, -0.35],
  [0.32, -0.2],
  [0.37, 0.02],
  [0.26, 0.24],
  [0.1, 0.38],
  [0.06, 0.5],
  [0, 0.5],
];
const figBody = turned([...smooth(figOutline.slice(0, -1), 4), [0, 0.5]], 0.01);

/** A fig on its short stalk. */
export function figFruit(at: Vector, size: number, colour: string, tilt = 0): Part {
  return { solid: moved(spun(larger(figBody, size), 'z', tilt), at), colour, hatch: [0, 1, 0] };
}
