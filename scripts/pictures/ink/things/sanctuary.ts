import { clamp, noise } from '../noise.ts';
import { kneeling } from '../people/postures.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import {
  block,
  box,
  cut,
  drum,
  egg,
  every,
  join,
  limb,
  mirrored,
  moved,
  ring,
  rod,
  type Solid,
  spun,
} from '../solids.ts';
import { wood } from './materials.ts';

/** The tent of the old covenant and what stood in it. One unit is a cubit, for the tent five. */

const { abs, max, sin } = Math;

export const gold = '#d9ac4c';
const goldInShade = '#c4943c';

/** A board with a raised rim all round. */
const rimmed = (x: number, y: number, z: number, thickness: number): Solid =>
  cut(
    box([0, y, 0], [x, thickness, z], 0.02),
    box([0, y + thickness, 0], [x - 0.07, thickness * 0.7, z - 0.07]),
  );

export function breadTable(): Part[] {
  const [x, z, height] = [1.25, 0.7, 1.1];
  const legs = [-1, 1].flatMap((side) =>
    [-1, 1].map((end) =>
      limb(
        [side * (x - 0.12), 0.05, end * (z - 0.12)],
        [side * (x - 0.12), height - 0.14, end * (z - 0.12)],
        0.065,
        0.09,
      ),
    ),
  );
  const loaves = [-0.52, 0.52].flatMap((pile, side) =>
    Array.from({ length: 6 }, (_, level): Part => {
      const [dx, dz] = [0.03 * noise(level * 3.1, side), 0.03 * noise(level * 2.3, side + 5)];
      const loaf = drum([0, 0, 0], 0.42, 0.055, 0.05);
      const baked: Solid = (px, py, pz) =>
        loaf(px, py, pz) + 0.018 * noise(px * 5, level * 3, pz * 5);
      return {
        solid: moved(baked, [pile + dx, height + 0.13 + level * 0.108, dz]),
        colour: level % 2 ? '#d3a24e' : '#dcb168',
        crease: 0.4,
        hatch: [0, 1, 0],
      };
    }),
  );
  return [
    ...oneThing([
      { solid: join(...legs), colour: goldInShade, hatch: [0, 1, 0] },
      { solid: box([0, height - 0.14, 0], [x - 0.1, 0.09, z - 0.1], 0.01), colour: goldInShade },
      { solid: rimmed(x, height, z, 0.06), colour: gold },
    ]),
    ...oneThing(loaves),
  ];
}

/** A raised wing seen from its side: two rows of feathers, long ones only above the head. */
function wing(): Part[] {
  const row = (count: number, long: number, shortest: number, wide: number, out: number) =>
    Array.from({ length: count }, (_, index): Solid => {
      const share = index / (count - 1);
      const angle = ((14 - 74 * share) * Math.PI) / 180;
      const [c, s] = [Math.cos(angle), Math.sin(angle)];
      const [fromX, fromY] = [-0.1 * Math.sin(share * 3), 0.74 - 0.56 * share];
      const reach = max(shortest, long * (1 - 1.55 * share));
      const layer = out - 0.014 * index;
      return (x, y, z) => {
        const [px, py] = [x - fromX, y - fromY];
        const along = (px * c + py * s) / reach;
        const within = clamp(along);
        const half = wide * (0.55 + 0.45 * within) * Math.sqrt(1 - within ** 7);
        const end = (abs(along - 0.5) - 0.5) * reach;
        return max(abs(py * c - px * s) - half, end, abs(z - layer) - 0.012) * 0.7;
      };
    });
  const arm = rod(
    [
      [0.02, 0, 0],
      [-0.12, 0.3, 0],
      [-0.03, 0.7, 0],
      [0.3, 0.84, 0],
    ],
    0.05,
    0.03,
  );
  return [
    { solid: join(...row(12, 1.06, 0.2, 0.068, 0)), colour: gold, fold: 2, crease: 0.5 },
    { solid: join(...row(9, 0.55, 0.13, 0.055, 0.04)), colour: '#e3bd66', fold: 2, crease: 0.5 },
    { solid: arm, colour: '#e3bd66', seamless: true },
  ];
}

/** A figure all of gold that kneels at the left end of the lid and spreads its wings over it. */
function cherub(): Part[] {
  const figure = kneeling([-0.86, 0, 0], 90, {
    size: 1.45,
    lean: 10,
    nod: 22,
    skin: '#efd798',
    hair: '#b98a35',
    dress: gold,
    barefoot: true,
  }).map((part) => (part.colour === '#4a382c' ? { ...part, colour: '#94702f' } : part));
  const onBack = (side: 1 | -1) =>
    reshaped(wing(), (solid) =>
      moved(spun(side > 0 ? solid : mirrored(solid, 'z'), 'z', side > 0 ? 0 : 9), [
        -1.05,
        0.46,
        side * 0.12,
      ]),
    );
  return [...figure, ...onBack(1), ...onBack(-1)];
}

/** Chest, lid and poles; on the lid two cherubim face each other. */
export function ark(): Part[] {
  const [x, z, height] = [1.25, 0.75, 1.35];
  const onLid = (solid: Solid) => moved(solid, [0, height + 0.13, 0]);
  const cherubim = [
    ...oneThing(reshaped(cherub(), onLid)),
    ...oneThing(reshaped(cherub(), (solid) => onLid(mirrored(solid, 'x')))),
  ];
  const poles = [-1, 1].map((side) =>
    limb([-2.35, 0.42, side * (z + 0.13)], [2.35, 0.42, side * (z + 0.13)], 0.055),
  );
  const rings = [-1, 1].flatMap((side) =>
    [-0.95, 0.95].map((place) =>
      moved(spun(ring([0, 0, 0], 0.1, 0.028), 'z', 90), [place, 0.42, side * (z + 0.12)]),
    ),
  );
  return [
    ...oneThing([
      {
        solid: join(
          block([-x, 0.12, -z], [x, height, z]),
          box([0, 0.12, 0], [x + 0.06, 0.07, z + 0.06], 0.02),
        ),
        colour: goldInShade,
        hatch: [0, 1, 0],
      },
      { solid: box([0, height + 0.05, 0], [x + 0.08, 0.08, z + 0.08], 0.02), colour: gold },
    ]),
    ...cherubim,
    ...oneThing([
      { solid: join(...poles), colour: wood },
      { solid: join(...rings), colour: gold },
    ]),
  ];
}

/** Top of the hearth lies at 2.06. */
export function incenseAltar(): Part[] {
  const half = 0.5;
  const horn = (x: number, z: number) =>
    limb([x * 0.46, 1.95, z * 0.46], [x * 0.54, 2.2, z * 0.54], 0.1, 0.04);
  return oneThing([
    {
      solid: join(
        block([-half, 0.1, -half], [half, 1.9, half]),
        box([0, 0.08, 0], [half + 0.1, 0.08, half + 0.1], 0.02),
      ),
      colour: goldInShade,
      hatch: [0, 1, 0],
    },
    {
      solid: join(
        rimmed(half + 0.09, 1.94, half + 0.09, 0.07),
        ...[-1, 1].flatMap((x) => [-1, 1].map((z) => horn(x, z))),
      ),
      colour: gold,
    },
    { solid: egg([0, 1.97, 0], [0.33, 0.1, 0.33]), colour: '#5d4a40' },
  ]);
}

/** Cloth hanging in folds across the tent, or a part of it. */
const hanging = (place: number, from: number, to: number, height: number): Solid => {
  const middle = (from + to) / 2;
  return (x, y, z) => {
    const fold = 0.05 * sin(z * 17 + 0.6 * sin(y * 1.5)) * clamp(1.25 - y / height, 0.3);
    return (
      max(abs(x - place - fold) - 0.02, abs(z - middle) - (to - from) / 2, y - height, 0.02 - y) *
      0.6
    );
  };
};

/** The tent seen from the side without its near wall; its entrance looks to the left. */
export function tentCutOpen(): Part[] {
  const [east, west, wide, high] = [-3, 3, 1, 2];
  const curtainAt = 1;
  const planks: Solid = (x, _y, z) => (z > 0.02 - wide ? every(0.3, z) : every(0.3, x));
  const cover: Solid = (x, y, z) => {
    const torn = z + 0.25 + 0.12 * noise(x * 1.8, 4);
    const shell = block([east - 0.05, 0.1, -wide - 0.16], [west + 0.16, high + 0.1, wide]);
    const inner = block([east - 1, -1, -wide - 0.08], [west + 0.08, high + 0.02, wide + 1]);
    return max(shell(x, y, z), -inner(x, y, z), torn);
  };
  const fence = join(
    ...Array.from({ length: 7 }, (_, index) =>
      limb([-5.6 + index * 0.45, 0, -1.5], [-5.6 + index * 0.45, 1.1, -1.5], 0.035),
    ),
  );
  const posts = [-0.9, 0, 0.9].map((z) => limb([east, 0, z], [east, high, z], 0.05));
  return [
    { solid: block([-5.9, -0.14, -1.75], [3.35, 0, 1.45]), colour: '#e6d3aa' },
    ...oneThing([
      {
        solid: join(
          block([east, 0, -wide - 0.07], [west, high, -wide]),
          block([west, 0, -wide], [west + 0.07, high, wide]),
        ),
        colour: gold,
        marks: planks,
        hatch: [1, 0, 0.3],
      },
      { solid: cover, colour: '#94745a', castsNoShadow: true },
      { solid: join(...posts), colour: wood },
    ]),
    { solid: hanging(east, -wide, -0.25, high), colour: '#71889a', hatch: [0, 0, 1] },
    { solid: hanging(curtainAt, -wide, wide, high - 0.03), colour: '#b5523b', hatch: [0, 0, 1] },
    ...oneThing([
      { solid: fence, colour: wood },
      {
        solid: (x, y, z) =>
          max(
            abs(z + 1.55 + 0.03 * sin(x * 14)) - 0.015,
            abs(x + 4.25) - 1.4,
            abs(y - 0.52) - 0.48,
          ) * 0.7,
        colour: '#f3ead8',
        hatch: [1, 0, 0],
      },
    ]),
  ];
}
