import { noise } from '../noise.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import {
  block,
  board,
  both,
  cut,
  drum,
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

/** The rock sawn through along its middle: a low entrance on the left, the chamber on the right. */
export function rockTombCutOpen(): Part[] {
  const hill: Solid = (x, y, z) => {
    const top = 3.15 + 0.22 * noise(x * 0.5, z * 0.5) + 0.1 * x;
    const front = (-2.55 - x + 0.8 * z) * 0.78 + 0.06 * noise(y * 1.2, z * 1.2);
    return Math.max(y - top, front, x - 5, z, -z - 4.6, -y - 0.9) * 0.85;
  };
  const rooms = join(
    block([-4.2, 0, -1.2], [-0.9, 1.3, 1]),
    block([-1, -0.35, -3.6], [4.1, 2.25, 1]),
  );
  const bench = block([-1.1, -0.4, -3.7], [4.2, 0.5, -2.45]);
  const hollow = cut(rooms, bench);
  const carved = cut(hill, hollow);
  const face = half([0, 0, 1], -0.03);
  /** The walls of the passage lie in the dark, so that one sees the way in beside the stone. */
  const passage = block([-4.2, 0.02, -1.24], [-0.96, 1.34, 1]);
  const behind = both(carved, half([0, 0, 1], -0.02));
  return [
    { solid: both(behind, passage), colour: '#7d6b5a', hatch: [0.1, 0.6, 0.8] },
    ...oneThing([
      {
        solid: cut(behind, passage),
        colour: rock,
        marks: (x, y, z) => (rooms(x, y, z) < 0.1 ? chiselled(x, y, z) : layers(x + z, y)),
        markWidth: 1.6,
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
    { solid: block([-6.4, -0.9, -4.6], [-2.5, 0, 0]), colour: '#d9cbb0', marks: undefined },
    {
      solid: moved(spun(disc(0.92, 0.15), 'y', -51), [-4.72, 0.93, -2.35]),
      colour: '#b9ad9a',
      hatch: [0, 1, 0],
    },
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
  /** Hewn flat around the entrance, which the stone hides. */
  const niche = join(
    block([-1.32, -0.3, -0.2], [1.32, 2.5, 0.3]),
    block([-0.7, -0.3, -0.6], [0.7, 1.75, 0.3]),
  );
  const stone = moved(disc(1.12, 0.16), [0, 1.12, 0.2]);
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
        solid: cut(wall, niche),
        colour: rock,
        marks: (x, y, z) => (z > -0.15 ? layers(x, y) : chiselled(x, y, z)),
        markWidth: 1.8,
        hatch: [0.2, 1, 0],
        crease: 0.5,
      },
    ]),
    { solid: stone, colour: '#b3a692', hatch: [0.6, 1, 0], marks: chiselled, markWidth: 1.8 },
    { solid: cord, colour: rope },
    ...seals,
  ];
}

/**
 * A tomb in a hillside, its front plastered white, with a round stone before the entrance. A piece of
 * the front is left out and shows the empty room behind it.
 */
export function whitewashedTomb(): Part[] {
  const hill: Solid = (x, y, z) => {
    const top = 4.2 - 0.1 * x * x + 0.22 * noise(x * 0.8, 3) - 0.12 * Math.abs(z);
    const side = Math.abs(x) - 4.5 + 0.32 * y + 0.16 * noise(y * 0.9, 8);
    const front = z + 0.2 + 0.3 * noise(x * 0.9, y * 0.9, 6);
    return Math.max(y - top, side, front, -z - 3.4, -y) * 0.75;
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
    moved(cut(board(frame, 0.42), moved(board(field, 0.2), [0, 0, 0.5])), [0, 0, 0]),
    block([-2.6, 0, -0.3], [2.6, 0.16, 0.62]),
  );
  const room = block([-1.9, 0.24, -2.7], [2.2, 2.15, -0.22]);
  const bench = block([-2, 0, -2.8], [2.3, 0.72, -1.9]);
  const gap: Solid = (x, y, z) => {
    const edge = 0.07 * noise(x * 3, y * 3, z * 3);
    return Math.max(0.62 - x + edge, x - 2.12 + edge, y - 2.05 + edge, 0.24 - y, -z - 0.4, z - 0.5);
  };
  const hollow = join(cut(room, bench), gap);
  const skin = thicker(room, 0.03);
  return [
    { solid: cut(cut(hill, hollow), skin), colour: '#b7a688', marks: layersOf, markWidth: 1.6 },
    ...oneThing([
      { solid: cut(front, hollow), colour: '#fffdf8', hatch: [0, 1, 0] },
      {
        solid: moved(disc(0.92, 0.13), [-0.95, 1.06, 0.47]),
        colour: '#f3ecdf',
        hatch: [0.6, 1, 0],
      },
    ]),
    { solid: both(cut(hill, hollow), skin), colour: '#5b493e', hatch: [0.3, 1, 0] },
  ];
}

const layersOf: Solid = (x, y) => layers(x, y);
