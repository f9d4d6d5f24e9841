import { noise } from '../noise.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import {
  block,
  board,
  both,
  cut,
  drum,
  egg,
  every,
  half,
  join,
  limb,
  moved,
  rough,
  type Solid,
  spun,
  thicker,
} from '../solids.ts';
import type { Vector } from '../vector.ts';
import { rope } from './materials.ts';
import { print } from './seals.ts';

/** Tombs cut into rock, in metres. */

const rock = '#cfc3ad';
const cutFace = '#dfc19c';

/** A stone disc standing on its rim, its flat sides towards the viewer. */
const disc = (radius: number, halfWidth: number): Solid =>
  rough(spun(drum([0, 0, 0], radius, halfWidth, 0.05), 'x', 90), 0.012, 2);

/** Short slanting strokes of the chisel, here and there. */
export const chiselled: Solid = (x, y, z) => {
  const row = Math.floor(y / 0.3);
  const along = x + z * 0.8 + y * 0.35 + row * 0.17;
  return every(0.19, along) + (noise(along * 1.4, row * 2.7) > 0.28 ? 0.004 : 1);
};

/** The layers in which the rock once formed, seen from the side. */
const layers = (x: number, y: number) => {
  const layer = y + 0.12 * noise(x * 0.6, y * 0.5) + 0.06 * x;
  return every(0.55, layer) + (noise(x * 0.9, Math.round(layer / 0.55) * 5) > 0 ? 0 : 1);
};

/** Where bushes grow on the rock, and how large. */
const shrubs = [
  [-3.1, -1.5, 0.34],
  [-2.5, -1.75, 0.26],
  [0.9, -2.2, 0.38],
  [1.5, -2.5, 0.28],
  [-0.7, -2.3, 0.2],
] as const;

/**
 * A rock sawn through along the way in: on the right the entrance with the stone rolled aside, on the
 * left the chamber. Whoever goes in has the bench on the right hand, as the arrow shows.
 */
export function rockTombCutOpen(): Part[] {
  /** Out of the hewn front, which looks half to the right and half at the viewer. */
  const outwards: Vector = [0.82, 0, 0.57];
  const front = half(outwards, 0.62);
  const hill: Solid = (x, y, z) => {
    const rise = 0.42 * Math.min(-z, 2.4) - 0.12 * Math.max(0, -z - 2.4) ** 2;
    const crags = 0.3 * noise(x * 0.7, z * 0.7) + 0.16 * Math.abs(noise(x * 2.1, z * 2.1, 4));
    const top = 2.75 + rise + crags - 0.03 * (x + 1) ** 2;
    const wild = Math.max(0, Math.hypot(z + 1.2, y - 0.6) - 1.9);
    const outside = front(x, y, z) + 0.3 * wild + 0.2 * Math.min(wild, 1) * noise(y * 1.1, z * 1.1);
    const left = -4.7 - x + 0.25 * y + 0.14 * noise(y * 1.3, z, 7);
    return Math.max(y - top, outside, left, z, -z - 4.4, -y - 0.55) * 0.8;
  };
  const passage = block([-0.6, 0, -1.05], [4, 1.45, 1]);
  const room = block([-4, 0, -2.9], [-0.45, 2.1, 1]);
  const bench = block([-4.1, -0.1, -3], [-0.3, 0.55, -1.85]);
  const carved = cut(hill, join(cut(room, bench), passage));
  const inside = thicker(join(room, passage), 0.03);
  const face = half([0, 0, 1], -0.03);
  const ground = block([-0.5, -0.55, -4.4], [4.3, 0, 0]);
  const arrow = board(
    [
      [3.2, -0.1],
      [-1.5, -0.1],
      [-1.5, -0.34],
      [-2.2, 0],
      [-1.5, 0.34],
      [-1.5, 0.1],
      [3.2, 0.1],
    ],
    0.02,
  );
  return [
    ...oneThing([
      {
        solid: both(both(carved, half([0, 0, 1], -0.02)), thicker(bench, 0.002)),
        colour: '#f3ead8',
      },
      {
        solid: cut(both(carved, half([0, 0, 1], -0.02)), inside),
        colour: rock,
        marks: (x, y, z) => layers(x + z, y),
        markWidth: 1.5,
        hatch: [0.1, 0.6, 0.8],
        crease: 0.6,
      },
      {
        solid: cut(both(both(carved, half([0, 0, 1], -0.02)), inside), bench),
        colour: '#95856f',
        marks: chiselled,
        markWidth: 1.5,
        hatch: [0.1, 0.6, 0.8],
        crease: 0.6,
      },
      {
        solid: both(carved, (x, y, z) => -face(x, y, z)),
        colour: cutFace,
        marks: layers,
        markWidth: 1.4,
      },
    ]),
    { solid: cut(ground, thicker(carved, 0.01)), colour: '#d9cbb0' },
    {
      solid: moved(spun(arrow, 'x', 90), [0, 0.02, -0.56]),
      colour: '#b5523b',
      glows: true,
      castsNoShadow: true,
    },
    {
      solid: moved(spun(disc(0.92, 0.19), 'y', 55), [2.1, 0.92, -1.72]),
      colour: '#a59b8d',
      hatch: [0, 1, 0],
      marks: moved(spun(chiselled, 'y', 55), [2.1, 0.92, -1.72]),
      markWidth: 1.6,
    },
    ...shrubs.map(([x, z, size], index): Part => {
      const bush = egg([x, 3 - 0.42 * z - 0.03 * (x + 1) ** 2, z], [size, size * 0.8, size]);
      return { solid: rough(bush, 0.1, 7), colour: index % 2 ? '#8d8f5f' : '#9a9b6c', crease: 0.2 };
    }),
  ];
}

/** The closed stone before the entrance, a cord across it, both ends pressed into clay. */
export function sealedStone(): Part[] {
  const wall: Solid = (x, y, z) => {
    const top = 2.95 - 0.04 * x * x + 0.34 * noise(x * 0.9, 3, z);
    const front =
      z + 0.34 * noise(x * 1.1, y * 1.1, 6) * Math.min(1, Math.max(0, Math.abs(x) - 1.9));
    return Math.max(y - top, Math.abs(x) - 6, front, -z - 1.4) * 0.8;
  };
  /** The stone hides all of it, as it stands in its groove. */
  const doorway = block([-0.55, -0.3, -0.6], [0.55, 1.6, 0.3]);
  const stone = moved(disc(1.2, 0.16), [0, 1.05, 0.2]);
  const kerb = rough(block([-2.3, -0.1, 0.42], [1.45, 0.17, 0.62]), 0.02, 3);
  const turns: Vector[] = [
    [-1.68, 1.5, 0.05],
    [-1.08, 1.46, 0.42],
    [0, 1.4, 0.43],
    [1.08, 1.46, 0.42],
    [1.68, 1.5, 0.05],
  ];
  const cord = join(...turns.slice(1).map((to, index) => limb(turns[index] ?? to, to, 0.035)));
  const seals = [-1.68, 1.68].flatMap((x) =>
    reshaped(print([0, 0, 0], 0.42), (solid) => moved(spun(solid, 'x', 90), [x, 1.5, 0.02])),
  );
  return [
    ...oneThing([
      {
        solid: cut(wall, doorway),
        colour: rock,
        marks: (x, y, z) => (z > -0.15 ? layers(x, y) : chiselled(x, y, z)),
        markWidth: 1.8,
        hatch: [0.2, 1, 0],
        crease: 0.5,
      },
    ]),
    { solid: stone, colour: '#b3a692', hatch: [0.6, 1, 0], marks: chiselled, markWidth: 1.8 },
    { solid: kerb, colour: rock, hatch: [0.2, 1, 0] },
    { solid: cord, colour: rope },
    ...seals,
  ];
}

/**
 * A tomb in a hillside, its front plastered white, the stone before its entrance. Its right corner is
 * sawn off: the wall is rock below the white, and the room behind it is dark and empty.
 */
export function whitewashedTomb(): Part[] {
  const hill: Solid = (x, y, z) => {
    const top = 3.5 - 0.09 * x * x + 0.22 * noise(x * 0.8, 3) + 0.3 * Math.min(-z, 2);
    const side = Math.abs(x + 0.35) - 3.9 + 0.32 * y + 0.16 * noise(y * 0.9, 8);
    const front = z + 0.2 + 0.3 * noise(x * 0.9, y * 0.9, 6);
    return Math.max(y - top, side, front, -z - 3.6, -y) * 0.75;
  };
  const gable: [number, number][] = [
    [-2.45, 0],
    [2.45, 0],
    [2.45, 2.62],
    [0, 3.5],
    [-2.45, 2.62],
  ];
  const frame: [number, number][] = [
    [-2.65, 2.5],
    [2.65, 2.5],
    [2.65, 2.72],
    [0, 3.68],
    [-2.65, 2.72],
  ];
  const field: [number, number][] = [
    [-1.95, 2.74],
    [1.95, 2.74],
    [0, 3.42],
  ];
  const front = join(
    board(gable, 0.32),
    cut(board(frame, 0.42), moved(board(field, 0.2), [0, 0, 0.5])),
    block([-2.6, 0, -0.3], [2.6, 0.16, 0.62]),
  );
  const doorway = block([-0.6, 0.16, -0.6], [0.45, 1.65, 1]);
  const room = block([-1.6, 0.16, -2.8], [2.55, 2.2, -0.45]);
  const bench = block([-2, 0, -3], [2.7, 0.72, -2.05]);
  const hollow = join(cut(room, bench), doorway);
  const corner = block([1.3, 0.16, -1.45], [6, 9, 3]);
  const whole = cut(join(hill, front), hollow);
  const plaster = cut(front, half([0, 0, 1], 0.2));
  const dark = thicker(room, 0.02);
  const left = cut(whole, corner);
  const sawn = thicker(corner, 0.02);
  const white = cut(both(left, plaster), dark);
  return [
    ...oneThing([
      { solid: both(left, dark), colour: '#5b493e', hatch: [0.3, 1, 0] },
      { solid: white, colour: '#fffdf8', hatch: [0, 1, 0] },
      { solid: cut(cut(both(left, sawn), plaster), dark), colour: cutFace },
    ]),
    {
      solid: cut(cut(cut(left, sawn), plaster), dark),
      colour: '#b7a688',
      marks: layersOf,
      markWidth: 1.6,
    },
    {
      solid: moved(disc(0.92, 0.13), [-0.62, 1.08, 0.5]),
      colour: '#a59b8d',
      hatch: [0.6, 1, 0],
      marks: chiselled,
      markWidth: 1.6,
    },
  ];
}

const layersOf: Solid = (x, y) => layers(x, y);
