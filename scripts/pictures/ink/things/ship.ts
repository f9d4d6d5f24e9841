import { clamp, noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import {
  both,
  box,
  cut,
  egg,
  every,
  join,
  larger,
  limb,
  melt,
  moved,
  rod,
  type Solid,
  spun,
} from '../solids.ts';
import { add, dot, minus, unit, type Vector } from '../vector.ts';
import { deckAt, openHull, planks, wales } from './hull.ts';
import { rope } from './materials.ts';

const { abs, cos, hypot, max, min, PI, sin, sqrt } = Math;

const timber = '#a9784c';
const darkTimber = '#7b5536';
const spar = '#8c6440';
const canvas = '#e9dcc0';

/** Everything that a picture may leave out. */
export type ShipPart =
  | 'hull'
  | 'ornaments'
  | 'house'
  | 'mast'
  | 'yard'
  | 'sail'
  | 'foremast'
  | 'foresail'
  | 'ropes'
  | 'oars';

const mastAt = 0.8;
const mastTop = 21.4;
const yardHeight = 18.2;
const sailFoot = 8.6;
/** The yards are braced round, so that the sails show their face from the side. */
const braced = 44;

const aroundMast = (solid: Solid) => moved(spun(solid, 'y', braced), [mastAt, 0, 0]);
const aroundForemast = (solid: Solid) => moved(spun(solid, 'y', braced), [16.5, 11.7, 0]);

export function grainShip({ without = [] }: { without?: ShipPart[] } = {}): Part[] {
  const parts: Record<ShipPart, () => Part[]> = {
    hull,
    ornaments,
    house,
    mast,
    yard,
    sail,
    foremast,
    foresail,
    ropes,
    oars: () => [steeringOar(1), steeringOar(-1)],
  };
  const names = Object.keys(parts) as ShipPart[];
  return oneThing(names.filter((name) => !without.includes(name)).flatMap((name) => parts[name]()));
}

const hull = (): Part[] => [
  { solid: openHull, colour: timber, crease: 0.75, fold: 4, hatch: [0, 1, 0], marks: planks },
  { solid: wales, colour: darkTimber, crease: 0.6 },
  {
    solid: moved(spun(box([0, 0, 0], [1.7, 0.4, 1.5], 0.04), 'z', 10), [5.6, deckAt(5.6), 0]),
    colour: '#c3976a',
    marks: (_x, _y, z) => every(0.5, z),
  },
];

/** A goose neck rises over the stern, a post at the bow. */
function ornaments(): Part[] {
  const neck = rod(
    [
      [-10.5, 1.6, 0],
      [-12.6, 4, 0],
      [-14.4, 6.9, 0],
      [-15.9, 9.6, 0],
      [-16.4, 11.8, 0],
      [-15.4, 13.4, 0],
      [-14, 13.2, 0],
      [-13.5, 12.1, 0],
    ],
    0.4,
    0.24,
  );
  const head = egg([-13.35, 11.9, 0], [0.42, 0.3, 0.26]);
  const bill = limb([-13.2, 11.7, 0], [-12.6, 11.2, 0], 0.15, 0.07);
  const stem = rod(
    [
      [9, 1.1, 0],
      [11.6, 3.5, 0],
      [13.4, 6, 0],
      [14.6, 8.3, 0],
      [15.2, 10.2, 0],
    ],
    0.32,
    0.26,
  );
  return [
    { solid: melt(0.3, neck, head, bill), colour: '#c39a4e', hatch: [0.3, 1, 0] },
    { solid: stem, colour: darkTimber },
  ];
}

const house = (): Part[] => [
  { solid: box([-9.6, 7.1, 0], [2.1, 1.65, 2.1], 0.05), colour: '#c3976a', hatch: [0, 1, 0] },
  { solid: box([-9.6, 8.85, 0], [2.4, 0.13, 2.4], 0.04), colour: darkTimber },
  { solid: box([-7.48, 6.4, 0.2], [0.04, 1.1, 0.5]), colour: '#54392a' },
];

const mast = (): Part[] => [
  { solid: limb([mastAt, 3, 0], [mastAt, mastTop, 0], 0.36, 0.22), colour: spar },
];

const top: Vector = [mastAt, mastTop - 0.4, 0];

/** A place on the yard or, lower down, at the corner of its sail. */
function onYard(aside: number, ahead = 0.5, height = yardHeight + 0.2): Vector {
  const [c, s] = [cos((braced * PI) / 180), sin((braced * PI) / 180)];
  return [mastAt + c * ahead + s * aside, height, c * aside - s * ahead];
}

/** The yard with the ropes that hold and turn it. */
function yard(): Part[] {
  const arms = [9.6, -9.6].map((end) =>
    limb([0.5, yardHeight, 0], [0.5, yardHeight + 0.25, end], 0.26, 0.14),
  );
  return [
    { solid: aroundMast(join(...arms)), colour: spar },
    ropesBetween([
      [onYard(9.5), [-11.5, 8, 3]],
      [onYard(-9.5), [-11.5, 8, -3]],
      [onYard(5), top],
      [onYard(-5), top],
      [onYard(8.6, 1, sailFoot + 0.1), [-7, 6, 3.9]],
    ]),
  ];
}

/** A square sail bellies most in its middle, and its foot is cut out. */
function sail(): Part[] {
  const cloth: Solid = (x, y, z) => {
    const height = clamp((y - sailFoot) / (yardHeight - 0.2 - sailFoot));
    const aside = clamp(z / 9, -1, 1);
    const belly =
      1.7 * sqrt(max(0, sin(PI * min(1, height * 0.86 + 0.07)))) * (1 - 0.55 * aside * aside);
    const front = 0.8 + belly * (1 - 0.25 * height);
    const halfWidth = 9.1 - 0.5 * (1 - height) + 0.35 * (2 * height - 1) ** 2;
    const foot = sailFoot + 0.9 * (1 - aside * aside);
    return max(
      abs(x - front) * 0.62 - 0.05,
      (abs(z) - halfWidth) * 0.8,
      (y - yardHeight + 0.15) * 0.8,
      (foot - y) * 0.8,
    );
  };
  const seams: Solid = (_x, y, z) => min(every(1.65, z), every(1.9, y));
  return [
    {
      solid: aroundMast(cloth),
      colour: canvas,
      crease: 0.7,
      hatch: [0.35, 0.5, 1],
      marks: aroundMast(seams),
    },
  ];
}

const foremast = (): Part[] => [
  stays([[top, [17.3, 12.5, 0]]]),
  {
    solid: join(
      limb([10.6, 6, 0], [17.4, 12.6, 0], 0.24, 0.14),
      aroundForemast(limb([0, 0, -3], [0, 0, 3], 0.12)),
    ),
    colour: spar,
  },
];

function foresail(): Part[] {
  const cloth: Solid = (x, y, z) => {
    const height = clamp((y + 3.4) / 3.4);
    const aside = clamp(z / 2.8, -1, 1);
    const front = 0.15 + 0.8 * sin(PI * (height * 0.85 + 0.1)) * (1 - 0.5 * aside * aside);
    return max(
      abs(x - front) * 0.62 - 0.05,
      (abs(z) - 2.75) * 0.8,
      y * 0.8,
      (0.4 * (1 - aside * aside) - 3.4 - y) * 0.8,
    );
  };
  return [{ solid: aroundForemast(cloth), colour: canvas, crease: 0.86, hatch: [0.35, 0.5, 1] }];
}

/** Shrouds to both sides and stays to bow and stern hold the mast. */
function ropes(): Part[] {
  const shrouds = [-1, 1].flatMap((side) =>
    [-2.6, -1.3, 0, 1.3].map((x): [Vector, Vector] => [
      [mastAt, mastTop - 1.4, 0],
      [mastAt + x - 1, 5.5, side * 4.05],
    ]),
  );
  return [ropesBetween([...shrouds, [top, [-13.6, 8.4, 0]]]), stays([[top, [14.8, 9, 0]]])];
}

/** They pass before the sail; inked all over, they stay visible on it. */
const stays = (ends: [Vector, Vector][]): Part => ({
  ...ropesBetween(ends),
  marks: () => 0,
  markWidth: 2.4,
});

const ropesBetween = (ends: [Vector, Vector][]): Part => ({
  solid: join(...ends.map(([from, to]) => limb(from, to, 0.06))),
  colour: rope,
  seamless: true,
});

/** One of the two oars that steer the ship, on its left (1) or right (-1) from the stern. */
export function steeringOar(
  side: 1 | -1,
  handle: Vector = [-11.2, 9.2, side * 2.7],
  tip: Vector = [-13.6, -0.4, side * 4.3],
): Part {
  const down = unit(minus(tip, handle));
  const long = hypot(...minus(tip, handle));
  const shoulder = add(handle, down, long * 0.55);
  const blade: Solid = (x, y, z) => {
    const from = minus([x, y, z], shoulder);
    const share = dot(from, down);
    const across = from[1] * down[0] - from[0] * down[1];
    const aside = from[2] - down[2] * share;
    const width = 0.35 + 0.75 * sqrt(clamp(share / (long * 0.45)));
    return 0.8 * max(abs(aside) - 0.09, abs(across) - width, -share, share - long * 0.45);
  };
  const tiller = limb(handle, add(handle, [1.7, -0.3, -side * 1.2]), 0.09);
  return {
    solid: join(limb(handle, tip, 0.17, 0.13), blade, tiller),
    colour: '#9b7045',
    crease: 0.6,
  };
}

/** The small boat that a ship tows or carries. */
export function shipsBoat(at: Vector, turn = 0, size = 1): Part {
  const edgeAt = (x: number) => 1 + 0.35 * (x / 3.1) ** 2;
  /** Open above, like the sides of the great hull. */
  const sides: Solid = (x, y, z) => {
    const share = min(1, abs(x / 3.1));
    const bottom = max(0, share - 0.45) ** 2 * 3.4;
    const height = clamp((y - bottom) / (edgeAt(x) - bottom));
    const width = 0.95 * sqrt(1 - share ** 2.2) * (1 - (1 - height) ** 2.4) ** 0.6;
    return max((abs(z) - max(width, 0.05)) * 0.65, (bottom - y) * 0.6, abs(x) - 3.1);
  };
  const shell: Solid = (x, y, z) => max(sides(x, y, z), (y - edgeAt(x)) * 0.8);
  const benches = join(...[-1.5, 0, 1.5].map((x) => box([x, 0.78, 0], [0.18, 0.04, 0.9])));
  const boat = join(
    cut(shell, (x, y, z) => max(sides(x, y, z) + 0.07, 0.3 - y)),
    both(benches, sides),
  );
  return {
    solid: moved(spun(larger(boat, size), 'y', turn), at),
    colour: '#b98a58',
    crease: 0.7,
  };
}

export interface Sea {
  height: number;
  middle: readonly [x: number, z: number];
  /** How far it is drawn from there. */
  reach: readonly [x: number, z: number];
  /** Height of the waves and distance between them. */
  swell?: number;
  waves?: number;
}

/** A piece of sea that ends in a loose edge. */
export function sea({ height, middle, reach, swell = 0.3, waves = 8 }: Sea): Part {
  return {
    open: true,
    colour: '#a9c0c0',
    crease: 0.2,
    fold: 14,
    hatch: [0, 1, 0.12],
    grain: 6,
    castsNoShadow: true,
    marks: (x, _y, z) => {
      const row = z / 1.9 + 1.4 * noise(x * 0.16, z * 0.2, 4);
      const broken = noise(x * 0.22, Math.round(row) * 3.7, 9) > 0.12;
      return broken ? abs(row - Math.round(row)) * 0.66 : 9;
    },
    edge: (x, _y, z) => 1 - ((x - middle[0]) / reach[0]) ** 2 - ((z - middle[1]) / reach[1]) ** 2,
    solid: (x, y, z) => {
      if (y > height + swell * 6) return y - height - swell * 3;
      const way = ((x * 0.95 + z * 0.3) * 2 * PI) / waves;
      const ripples = 0.55 * noise(x * 0.5, z * 0.9, 2) + 0.3 * noise(x * 1.3, z * 2.1, 5);
      return (y - height - swell * (sin(way + 1.1 * sin(z * 0.3)) + ripples)) * 0.7;
    },
  };
}

/** Ships are large: shadows and lines between their parts follow other measures. */
export const atSea = {
  light: { sun: [-0.6, 0.66, 0.62] as Vector, nearness: 0.5 },
  pen: { parting: 1.2 },
};
