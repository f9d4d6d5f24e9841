import type { Point } from '../../geometry.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import {
  ball,
  board,
  join,
  larger,
  limb,
  moved,
  rod,
  type Solid,
  smooth,
  spun,
} from '../solids.ts';
import { add, scaled, type Vector } from '../vector.ts';
import { largeHand } from './large-hand.ts';

const green = '#8d8f5f';

const leafEdge: Point[] = [
  [0, 0.014],
  [0.2, 0.02],
  [0.29, 0.12],
  [0.38, 0.13],
  [0.5, 0.2],
  [0.6, 0.165],
  [0.74, 0.14],
];
const otherEdge = leafEdge.map(([x, y]): Point => [x, -y]).reverse();
const leafShape = board(smooth<Point>([...leafEdge, [0.92, 0], ...otherEdge], 3, true), 0.012);

function leaf(at: Vector, angle: number, size: number): Part {
  const place = (solid: Solid) => moved(spun(spun(larger(solid, size), 'x', 25), 'z', angle), at);
  const veins = place((x, y) => {
    const side = (x - Math.abs(y) * 0.9) / 0.12;
    return Math.min(Math.abs(y), Math.abs(side - Math.round(side)) * 0.12);
  });
  return { solid: place(leafShape), colour: '#a3a66d', marks: veins, markWidth: 1.5 };
}

/** Small yellow flowers at the end of a branch. */
function blossom(at: Vector, size: number): Part {
  const flowers = Array.from({ length: 9 }, (_, index) => {
    const angle = index * 2.4;
    const out = 0.026 * Math.sqrt(index) * size;
    const place: Vector = [out * Math.cos(angle), (0.05 - out * 0.5) * size, out * Math.sin(angle)];
    return ball(add(at, place), 0.027 * size);
  });
  return { solid: join(...flowers), colour: '#e3b53c', crease: 0.5, castsNoShadow: true };
}

/** A tall mustard plant with many branches, in flower. */
export function mustardPlant(at: Vector, height: number): Part[] {
  const top = add(at, [0.05, height, 0]);
  const stem = rod([at, add(at, [-0.03, height * 0.5, 0]), top], 0.036, 0.01);
  const branches = Array.from({ length: 10 }, (_, index): Part[] => {
    const share = 0.26 + index * 0.062;
    const side = index % 2 === 0 ? 1 : -1;
    const long = height * (0.45 - share * 0.34) * (1 + 0.16 * Math.sin(index * 5.3));
    const sway = Math.sin(index * 12.9);
    const foot = add(at, [-0.02, height * (share + 0.014 * sway), 0]);
    const depth = (index % 3) * 0.1 - 0.1;
    const middle = add(foot, [side * long * 0.55, long * 0.4, depth]);
    const end = add(foot, [side * long * 0.85, long * (1.1 + 0.22 * sway), depth * 1.6]);
    const twig = add(middle, [side * long * 0.55, long * 0.3, depth]);
    return [
      {
        solid: join(rod([foot, middle, end], 0.018, 0.008), limb(middle, twig, 0.01, 0.007)),
        colour: green,
      },
      blossom(end, 1),
      blossom(twig, 0.8),
      leaf(foot, 90 - side * (100 + 14 * sway), 0.62 - share * 0.45),
    ];
  });
  return oneThing([
    { solid: stem, colour: green },
    ...branches.flat(),
    blossom(top, 1.15),
    leaf(add(at, [0, height * 0.1, 0.03]), 12, 0.72),
    leaf(add(at, [0, height * 0.13, 0.03]), 166, 0.75),
  ]);
}

/** An open hand that comes in from the right, three seeds on the tip of its first finger. */
export function seedsOnFingertip(at: Vector): Part[] {
  const hand = largeHand({
    fingers: [
      [4, 8, 10],
      [10, 16, 12],
      [14, 22, 16],
      [18, 28, 20],
    ],
    spread: 6,
    thumb: [
      [0.42, 0.05, 0.44],
      [0.5, 0.1, 0.62],
      [0.56, 0.14, 0.74],
    ],
  });
  /** On the pad of the finger. */
  const pad: Vector = [1.73, 0.227, 0.393];
  const place = (solid: Solid) =>
    moved(spun(spun(larger(moved(solid, scaled(pad, -1)), 2), 'x', -38), 'y', 180), at);
  const seeds = [
    [-0.05, 0.014],
    [0.003, -0.03],
    [0.045, 0.024],
  ].map(([ahead = 0, aside = 0]) => ball(add(pad, [ahead, 0.4 * ahead, aside]), 0.017));
  return [
    ...reshaped(hand, place),
    { solid: place(join(...seeds)), colour: '#4a3226', shiny: true },
  ];
}
