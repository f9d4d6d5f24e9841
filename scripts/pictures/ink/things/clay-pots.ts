import type { Point } from '../../geometry.ts';
import { oneThing, type Part } from '../scene.ts';
import {
  ball,
  both,
  drum,
  join,
  limb,
  moved,
  type Solid,
  smooth,
  spun,
  thicker,
  turned,
} from '../solids.ts';
import type { Vector } from '../vector.ts';
import { clay } from './materials.ts';

/** A pot thrown on the wheel, from its outline and the thickness of its wall. */
export function thrown(outline: Point[], wall: number): Solid {
  const side = smooth(outline, 9);
  const inner = side
    .slice(2)
    .map(([x, y]): Point => [Math.max(x - wall, wall * 0.2), Math.max(y, wall)])
    .reverse();
  return turned([[0, 0], ...side, ...inner, [0, wall]], wall * 0.12);
}

export const cookingPot = thrown(
  [
    [0.07, 0],
    [0.13, 0.035],
    [0.165, 0.11],
    [0.15, 0.19],
    [0.1, 0.235],
    [0.098, 0.255],
    [0.12, 0.275],
  ],
  0.011,
);

export const jug = thrown(
  [
    [0.055, 0],
    [0.06, 0.012],
    [0.1, 0.08],
    [0.115, 0.16],
    [0.09, 0.25],
    [0.042, 0.32],
    [0.036, 0.39],
    [0.06, 0.43],
  ],
  0.008,
);

export const pot = (at: Vector, shape: Solid, colour = clay): Part => ({
  solid: moved(shape, at),
  colour,
  hatch: [0, 1, 0],
  crease: 0.4,
});

/** A plain pot with a crack as fine as a hair; what is in it shines through, and out of its mouth. */
export function crackedPotWithGold(): Part[] {
  const path: Point[] = [
    [0.047, 0.252],
    [0.044, 0.233],
    [0.051, 0.218],
    [0.049, 0.196],
    [0.06, 0.178],
    [0.057, 0.152],
    [0.064, 0.136],
  ];
  const widths = [0.0012, 0.0017, 0.002, 0.002, 0.0018, 0.0015, 0.001];
  const crack = path.slice(1).map(([x, y], index) => {
    const [fromX, fromY] = path[index] ?? [x, y];
    const [from, to] = [widths[index] ?? 0, widths[index + 1] ?? 0];
    return limb([fromX, fromY, 0], [x, y, 0], from, to);
  });
  const branch = limb([0.05, 0.196, 0], [0.032, 0.176, 0], 0.0011, 0.0003);
  const line = join(...crack, branch);
  const throughWall: Solid = (x, y, z) => Math.max(line(x, y, 0), -z);
  const coins = Array.from({ length: 26 }, (_, index): Solid => {
    const turn = index * 2.4;
    const reach = 0.082 * Math.sqrt(index / 26);
    const height = 0.272 + 0.03 * (1 - reach / 0.082) + 0.004 * Math.sin(index * 5);
    const place: Vector = [reach * Math.cos(turn), height, reach * Math.sin(turn)];
    const coin = spun(drum([0, 0, 0], 0.021, 0.0022, 0.001), 'x', 26 * Math.sin(index * 3));
    return moved(spun(coin, 'y', index * 50), place);
  });
  return oneThing([
    { solid: cookingPot, colour: clay, hatch: [0, 1, 0], crease: 0.4 },
    {
      solid: both(thicker(cookingPot, 0.003), throughWall),
      colour: '#f8cb4c',
      glows: true,
      crease: -1,
    },
    { solid: join(ball([0, 0.2, 0], 0.09), ...coins), colour: '#eebb42', crease: 0.3 },
  ]);
}
