import type { Point } from '../../geometry.ts';
import { oneThing, type Part } from '../scene.ts';
import {
  both,
  cut,
  half,
  larger,
  limb,
  melt,
  moved,
  ring,
  rod,
  rough,
  type Solid,
  smooth,
  spun,
  thicker,
  turned,
} from '../solids.ts';
import type { Vector } from '../vector.ts';
import { bronze, clay } from './materials.ts';

/** A clay lamp on the ground without its holes; the nozzle looks to the right. */
const closedLamp: Solid = (() => {
  // One unit is the radius of the body.
  const body = turned(
    smooth(
      [
        [0, 0],
        [0.55, 0],
        [0.6, 0.06],
        [0.92, 0.3],
        [1, 0.48],
        [0.9, 0.66],
        [0.66, 0.74],
        [0.6, 0.7],
        [0.42, 0.64],
        [0.2, 0.63],
        [0, 0.64],
      ],
      3,
    ),
  );
  return melt(0.28, body, limb([0.7, 0.42, 0], [1.75, 0.46, 0], 0.38, 0.27));
})();

const lampBody: Solid = (() => {
  const handle = moved(spun(ring([0, 0, 0], 0.34, 0.1), 'x', 90), [-1.12, 0.62, 0]);
  const wickHole = limb([1.78, 0.5, 0], [1.78, 1.2, 0], 0.15);
  const fillingHole = limb([0, 0.3, 0], [0, 1.2, 0], 0.17);
  return melt(0.12, cut(cut(closedLamp, wickHole, 0.05), fillingHole, 0.06), handle);
})();

/**
 * The lamp cut lengthwise, one unit for the radius of its body: oil stands in its hollow, and the
 * wick draws it to the flame.
 */
export function lampCutOpen(): Part[] {
  const hollow = thicker(closedLamp, -0.1);
  const backHalf = half([0, 0, 1], 0);
  const cutFace = both(backHalf, half([0, 0, -1], 0.02));
  const wall = cut(lampBody, hollow, 0.03);
  const wick = rod(
    [
      [-0.35, 0.15, 0],
      [0.3, 0.17, 0.01],
      [1, 0.3, 0.01],
      [1.55, 0.46, 0.01],
      [1.78, 0.62, 0],
      [1.8, 0.86, 0],
    ],
    0.065,
  );
  return [
    ...oneThing([
      { solid: both(wall, half([0, 0, 1], -0.02)), colour: clay, hatch: [0, 1, 0] },
      { solid: both(wall, cutFace), colour: '#e3b083', seamless: true },
    ]),
    {
      solid: both(both(hollow, backHalf), (_x, y) => y - 0.42),
      colour: '#dcb04c',
    },
    {
      solid: rough(wick, 0.01, 18),
      colour: '#f3ead8',
    },
  ];
}

export interface Lamp {
  parts: Part[];
  /** Where the flame stands. */
  wick: Vector;
}

export function clayLamp(at: Vector, radius: number, turn = 0): Lamp {
  const angle = (turn * Math.PI) / 180;
  const reach = 1.78 * radius;
  return {
    parts: [
      {
        solid: moved(spun(larger(lampBody, radius), 'y', turn), at),
        colour: clay,
        hatch: [0, 1, 0],
      },
    ],
    wick: [at[0] + reach * Math.cos(angle), at[1] + 0.72 * radius, at[2] - reach * Math.sin(angle)],
  };
}

/** A bronze stand on three feet. */
export function lampStand(at: Vector, height: number): Part {
  const shaft = turned(
    smooth(
      [
        [0, height],
        [0.13, height],
        [0.135, height - 0.012],
        [0.07, height - 0.035],
        [0.035, height - 0.06],
        [0.05, height - 0.085],
        [0.03, height - 0.11],
        [0.02, height - 0.14],
        [0.017, height * 0.55],
        [0.022, 0.2],
        [0.045, 0.17],
        [0.03, 0.14],
        [0, 0.13],
      ],
      3,
    ),
  );
  const foot = melt(
    0.02,
    limb([0.02, 0.15, 0], [0.12, 0.13, 0], 0.022, 0.018),
    limb([0.12, 0.13, 0], [0.17, 0.035, 0], 0.018, 0.016),
    limb([0.17, 0.02, 0], [0.215, 0.016, 0], 0.02, 0.015),
  );
  const feet = [90, 210, 330].map((turn) => spun(foot, 'y', turn));
  return { solid: moved(melt(0.03, shaft, ...feet), at), colour: bronze, hatch: [0, 1, 0] };
}

/** A flame in plain SVG, standing on a point of the picture; its glow is wider in the dark. */
export function flame([x, y]: Point, height: number, glow = 2.6): string {
  const tongue = (share: number, width: number) => {
    const [w, h] = [width * height, share * height];
    const bends = [
      [-w, -0.12 * h, -1.05 * w, -0.42 * h, -0.25 * w, -0.68 * h],
      [0.2 * w, -0.14 * h, 0.12 * w, -0.22 * h, 0.3 * w, -0.32 * h],
      [0.12 * w, 0.2 * h, 1.15 * w, 0.42 * h, 0.95 * w, 0.74 * h],
      [-0.1 * w, 0.16 * h, -0.5 * w, 0.24 * h, -w, 0.26 * h],
    ];
    return `M${x} ${y}${bends.map((bend) => `c${bend.map((step) => step.toFixed(1)).join(' ')}`).join('')}z`;
  };
  return `<radialGradient id="glow"><stop offset="0" stop-color="#ffe6a6" stop-opacity=".85"/><stop offset=".25" stop-color="#ffcf7a" stop-opacity=".4"/><stop offset="1" stop-color="#ffb85a" stop-opacity="0"/></radialGradient>
<circle cx="${x}" cy="${y - height * 0.4}" r="${height * glow}" fill="url(#glow)"/>
<path d="${tongue(1, 0.24)}" fill="#ee9a34"/><path d="${tongue(0.78, 0.17)}" fill="#ffcf5e"/><path d="${tongue(0.5, 0.1)}" fill="#fff5cf"/>`;
}
