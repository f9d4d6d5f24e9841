import { clamp, noise } from '../noise.ts';
import { type Light, oneThing, type Part, reshaped } from '../scene.ts';
import {
  both,
  box,
  cut,
  every,
  join,
  limb,
  melt,
  moved,
  type Solid,
  smooth,
  spun,
  turned,
} from '../solids.ts';
import { add, minus, unit, type Vector } from '../vector.ts';
import { bronze, clay } from './materials.ts';
import { isaiah, type Pattern, type Script, script } from './script.ts';

/**
 * What people wrote with and on. One unit is ten centimetres; sheets lie on the ground, their lines
 * run along x and follow each other towards the viewer.
 */

const { abs, floor, hypot, max, min } = Math;

/** Stands high, so that sheets lie in full light. */
export const deskLight: Light = { sun: [-0.5, 1.05, 0.3] };

export const papyrus = '#e0c690';
export const parchment = '#efe3c8';
export const writingInk = '#3a302a';

/** For marks with letters among them: a pen that swells would make some of them bold. */
export const evenly = 0.3;

/** Fibres of papyrus, finer than writing: they show only here and there. */
export const fibres: Pattern = (across, down) => {
  const along = every(0.055, down + 0.02 * noise(across * 1.3, down * 3));
  const shown = noise(across * 1.7, floor(down / 0.055) * 3.1);
  return along + (shown > 0.25 ? -0.0008 : 1);
};

/** Fibres that keep clear of what is written, so that they cross out no word. */
export const fibresRound =
  ([left, top, right, bottom]: Script['column'], pattern = fibres): Pattern =>
  (across, down) =>
    across > left && across < right && down > top && down < bottom ? 1 : pattern(across, down);

export interface Sheet {
  colour?: string;
  /** How far the corners lift off the ground. */
  curl?: number;
  drawn?: Pattern;
}

/** A sheet on the ground about its middle. */
export function writingSheet(
  width: number,
  depth: number,
  { colour = papyrus, curl = 0.12, drawn }: Sheet = {},
): Part {
  const [halfWidth, halfDepth] = [width / 2, depth / 2];
  const solid: Solid = (x, y, z) => {
    const [towardsSide, towardsEnd] = [abs(x) / halfWidth, abs(z) / halfDepth];
    const corner = clamp(towardsSide * towardsEnd, 0, 1.2) ** 4;
    const height = 0.03 + 0.012 * noise(x * 1.1, z * 1.1, 2) + curl * corner;
    const ragged = 0.012 * noise(x * 9, z * 9, 5);
    const within = max(abs(x) - halfWidth, abs(z) - halfDepth) + ragged;
    return max(within, abs(y - height) - 0.013) * 0.8;
  };
  const marks: Solid = (x, y, z) => (y < 0.02 ? 1 : (drawn?.(x, z) ?? 1));
  return { solid, colour, marks, markWidth: evenly, crease: 0.3, hatch: [0.4, 0, 1] };
}

/** A reed cut to a point, its tip dark with ink. */
export function reedPen(tip: Vector, end: Vector, radius = 0.055): Part[] {
  const along = unit(minus(end, tip));
  const at = (reach: number) => add(tip, along, reach);
  const point = limb(at(0), at(0.34), radius * 0.25, radius);
  const joints = [0.8, 1.5].map((reach) => limb(at(reach), at(reach + 0.01), radius * 1.12));
  const shaft = join(melt(0.03, limb(at(0.34), end, radius, radius * 0.94), point), ...joints);
  const opening = limb(end, add(end, along), radius * 0.6);
  const dipped: Solid = (x, y, z) => hypot(x - tip[0], y - tip[1], z - tip[2]) - 0.2;
  return oneThing([
    { solid: cut(cut(shaft, opening), dipped), colour: '#c9a55f' },
    { solid: both(shaft, dipped), colour: writingInk, seamless: true },
  ]);
}

/** A small clay pot full of ink. */
export function inkPot(at: Vector): Part[] {
  const pot = turned(
    smooth(
      [
        [0, 0],
        [0.27, 0],
        [0.4, 0.14],
        [0.42, 0.34],
        [0.3, 0.52],
        [0.27, 0.58],
        [0.33, 0.64],
        [0.27, 0.65],
        [0.21, 0.58],
        [0.21, 0.5],
        [0, 0.5],
      ],
      3,
    ),
  );
  const filling = turned([
    [0, 0.4],
    [0.225, 0.4],
    [0.225, 0.56],
    [0, 0.56],
  ]);
  return oneThing([
    { solid: moved(pot, at), colour: clay, hatch: [0, 1, 0] },
    { solid: moved(filling, at), colour: writingInk },
  ]);
}

/** A roll lying along z on the ground; its ends show the turns. */
export function roll(at: Vector, radius: number, length: number, drawn?: Pattern): Part {
  const solid: Solid = (x, y, z) => {
    const away = hypot(x, y) + 0.006 * noise(x * 4, y * 4, z * 1.5);
    return max(away - radius, abs(z) - length / 2 - 0.02 * noise(x * 14, y * 14, 3)) * 0.9;
  };
  const marks: Solid = (x, y, z) => {
    if (abs(z) < length / 2 - 0.03) return drawn?.(Math.atan2(x, y) * radius, z) ?? 1;
    if (hypot(x, y) > radius - 0.025) return 1;
    const turn = Math.atan2(y, x) / (2 * Math.PI);
    const gap = radius / 5.5;
    return every(gap, hypot(x, y) - gap * (turn + 0.25));
  };
  const lifted = (shape: Solid) => moved(shape, [at[0], at[1] + radius, at[2]]);
  return { solid: lifted(solid), marks: lifted(marks), colour: papyrus, hatch: [1, 1, 0] };
}

/** A Hebrew scroll open between its two rolls, as thick as given; its first column is on the right. */
export function openScroll(
  [width, depth]: readonly [number, number],
  columns: number,
  [left, right]: readonly [number, number],
): Part[] {
  const drawn = script({
    column: [0.14 - width / 2, 0.16 - depth / 2, width / 2 - 0.17, depth / 2 - 0.14],
    columns,
    line: 0.125,
    text: isaiah,
  });
  return oneThing([
    writingSheet(width + 0.1, depth, { curl: 0, drawn }),
    roll([-width / 2 - 0.59 * left, 0, 0], left, depth + 0.01),
    roll([width / 2 + 0.59 * right, 0, 0], right, depth + 0.01),
  ]);
}

/** A small bound book lying open. */
export function openCodex(): Part[] {
  const [reach, depth] = [0.82, 0.62];
  const top = (x: number) => {
    const out = clamp(abs(x) / reach);
    return 0.06 + 0.2 * (1 - (1 - out) ** 5) - 0.1 * out * out;
  };
  const pages: Solid = (x, y, z) =>
    max(abs(x) - reach, abs(z) - depth, y - top(x), 0.04 - y) * 0.75;
  const text = script({
    column: [-0.73, 0.14 - depth, 0.73, depth - 0.1],
    columns: 2,
    gutter: 0.26,
    line: 0.105,
  });
  const marks: Solid = (x, y, z) => {
    if (abs(x) > reach - 0.01 || abs(z) > depth - 0.01) return every(0.032, y) - 0.002;
    return min(text(x, z), abs(x) - 0.002);
  };
  return oneThing([
    { solid: pages, colour: parchment, marks, markWidth: evenly, crease: 0.3, hatch: [0.4, 0, 1] },
    { solid: box([0, 0.025, 0], [reach + 0.05, 0.025, depth + 0.05], 0.015), colour: '#8b5a3c' },
  ]);
}

/** A wooden tablet with a sunk field of wax. */
export function waxTablet(width: number, depth: number, drawn: Pattern): Part[] {
  const [x, z] = [width / 2, depth / 2];
  const field = box([0, 0.16, 0], [x - 0.16, 0.09, z - 0.16], 0.01);
  const grain: Solid = (px, _py, pz) =>
    every(0.07, pz + 0.05 * noise(px * 0.8, pz * 2)) +
    (noise(px * 1.3, floor(pz / 0.07) * 2.7) > 0.1 ? 0.002 : 1);
  return [
    {
      solid: cut(box([0, 0.08, 0], [x, 0.08, z], 0.025), field),
      colour: '#b58a5a',
      marks: grain,
      hatch: [0, 1, 0.2],
    },
    {
      solid: box([0, 0.06, 0], [x - 0.15, 0.05, z - 0.15]),
      colour: '#7d5847',
      marks: (px, _py, pz) => drawn(px, pz),
      markWidth: evenly,
    },
  ];
}

/** Pointed for writing, flat at the other end for smoothing the wax again. */
export function stylus(at: Vector, turn: number): Part[] {
  const shaft = join(
    limb([-0.9, 0.05, 0], [-0.6, 0.05, 0], 0.008, 0.045),
    limb([-0.6, 0.05, 0], [0.75, 0.05, 0], 0.045, 0.035),
  );
  const whole = melt(0.06, shaft, box([0.88, 0.05, 0], [0.14, 0.022, 0.1], 0.02));
  return reshaped([{ solid: whole, colour: bronze }], (solid) => moved(spun(solid, 'y', turn), at));
}
