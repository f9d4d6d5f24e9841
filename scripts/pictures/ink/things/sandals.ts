import type { Point } from '../../geometry.ts';
import { oneThing, type Part } from '../scene.ts';
import {
  ball,
  board,
  both,
  cut,
  egg,
  join,
  limb,
  melt,
  rod,
  type Solid,
  smooth,
  spun,
  thicker,
} from '../solids.ts';

const { abs, hypot, max } = Math;

/** Seen from above, a foot long, with the toes on the right: right and towards the viewer. */
const outline: Point[] = smooth(
  [
    [-0.515, 0],
    [-0.45, 0.118],
    [-0.25, 0.135],
    [0, 0.125],
    [0.22, 0.175],
    [0.38, 0.16],
    [0.48, 0.07],
    [0.5, -0.03],
    [0.44, -0.12],
    [0.25, -0.165],
    [0.02, -0.12],
    [-0.25, -0.13],
    [-0.45, -0.112],
  ],
  3,
  true,
);

/** The upper side of the sole is at y = 0. */
const sole: Part = {
  solid: spun(board(outline, 0.025), 'x', 90),
  colour: '#9a6b42',
};

/** Only the room a foot takes: straps lie on it. */
const foot = melt(
  0.12,
  egg([-0.335, 0.12, 0], [0.128, 0.15, 0.098]),
  limb([-0.28, 0.2, 0], [0.16, 0.08, 0], 0.12, 0.08),
  egg([0.24, 0.05, 0.005], [0.22, 0.075, 0.15]),
  limb([-0.31, 0.2, 0], [-0.31, 0.8, 0], 0.115, 0.125),
);

/** Leather on the foot wherever `where` is below zero. */
const leather = (where: Solid, thickness = 0.016) =>
  both(both(cut(thicker(foot, thickness), foot), where), (_x, y) => -y);

/** A soldier's sandal: cut from one piece of leather, so that it is a net of straps. */
export function soldiersSandal(): Part[] {
  const across: Solid = (x, y) => {
    const place = x + 0.55 * y;
    const nearest = Math.min(...[0.01, 0.13, 0.25, 0.37].map((at) => abs(place - at)));
    return max(nearest / 1.14 - 0.024, y - 0.33, -0.22 - x);
  };
  const ridge: Solid = (x, y, z) => max(abs(z) - 0.026, y - 0.575, -0.28 - x, x - 0.31);
  const heel: Solid = (x, y) => max(x + 0.3 + 0.5 * y, y - 0.2);
  const back: Solid = (x, y, z) => max(abs(z) - 0.028, x + 0.33, y - 0.58);
  const sides: Solid = (x, y) => max(abs(x + 0.19 + 0.28 * y) - 0.024, y - 0.56);
  const rings: Solid = (x, y) => {
    const high = y + 0.12 * (x + 0.31);
    return Math.min(...[0.3, 0.43, 0.56].map((at) => abs(high - at))) - 0.024;
  };
  const upper = leather((x, y, z) =>
    Math.min(
      across(x, y, z),
      ridge(x, y, z),
      heel(x, y, z),
      back(x, y, z),
      sides(x, y, z),
      rings(x, y, z),
    ),
  );
  return oneThing([
    sole,
    { solid: upper, colour: '#b07a4a' },
    { solid: nails, colour: '#8b8d8c', crease: -1, castsNoShadow: true },
  ]);
}

/** Round heads below the sole: one row along its edge, others within. */
const nails: Solid = (() => {
  const places: Point[] = [-0.34, -0.24, -0.14, -0.04, 0.06].map((x) => [x, 0.003]);
  places.push([0.16, -0.045], [0.16, 0.05], [0.26, -0.045], [0.26, 0.05], [0.36, 0.005]);
  for (const [x, z] of smooth(outline, 4, true)) {
    const place: Point = [x * 0.9, z * 0.74];
    if (places.every(([px, pz]) => hypot(px - place[0], pz - place[1]) > 0.07)) places.push(place);
  }
  return join(...places.map(([x, z]) => ball([x, -0.05, z], 0.02)));
})();

/** A plain sandal of a sole and straps; with `loose` the one around the ankle is untied. */
export function sandal(loose = false): Part[] {
  const toes: Solid = (x, _y, z) =>
    max(abs(abs(z) - 0.36 * (0.31 - x)) - 0.018, x - 0.32, -0.1 - x);
  const instep: Solid = (x, y) => max(abs(x + 0.5 * y - 0.04) / 1.12 - 0.03, y - 0.3);
  const sides: Solid = (x, y) => max(abs(x + 0.27 - 0.2 * y) - 0.022, y - 0.24);
  const ankle: Solid = (x, y) =>
    max(abs(y - 0.25 - 0.25 * (x + 0.31)) - 0.024, loose ? x + 0.24 : -9);
  const ends = join(
    rod(
      [
        [-0.25, 0.265, 0.125],
        [-0.18, 0.23, 0.17],
        [-0.13, 0.08, 0.23],
        [-0.07, -0.03, 0.29],
        [0.08, -0.035, 0.34],
        [0.24, -0.035, 0.29],
        [0.4, -0.035, 0.34],
      ],
      0.019,
      0.013,
    ),
    rod(
      [
        [-0.25, 0.265, -0.125],
        [-0.19, 0.24, -0.17],
        [-0.15, 0.1, -0.2],
        [-0.1, -0.03, -0.22],
        [0, -0.035, -0.24],
      ],
      0.019,
      0.013,
    ),
  );
  const tie = leather(ankle, 0.02);
  return oneThing([
    sole,
    {
      solid: leather((x, y, z) => Math.min(toes(x, y, z), instep(x, y, z), sides(x, y, z))),
      colour: '#b07a4a',
    },
    { solid: loose ? join(tie, ends) : tie, colour: '#b5523b' },
  ]);
}
