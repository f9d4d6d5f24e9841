import { clamp } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { both, box, cut, every, join, limb, type Solid, thicker } from '../solids.ts';
import { add, dot, minus, unit, type Vector } from '../vector.ts';

/** An open boat of the lake, about eight metres long. The bow looks to -x, the keel lies at y = 0. */

const { abs, max, min, sqrt } = Math;

const halfLength = 4;
export const waterline = 0.42;

const bottomAt = (x: number) => 2.6 * max(0, abs(x / halfLength) - 0.55) ** 2;
export const edgeAt = (x: number) => 1.1 + 0.42 * (x / halfLength) ** 2 * (x < 0 ? 1.25 : 1);
export const halfBeamAt = (x: number) => {
  const share = min(1, abs(x / halfLength));
  return 1.18 * (x < 0 ? (1 - share ** 2.1) ** 0.8 : sqrt(1 - share ** 2.7));
};

const sides: Solid = (x, y, z) => {
  const height = clamp((y - bottomAt(x)) / (edgeAt(x) - bottomAt(x)));
  const width = halfBeamAt(x) * (1 - (1 - height) ** 2.5) ** 0.6;
  return max((abs(z) - max(width, 0.05)) * 0.65, (bottomAt(x) - y) * 0.6, abs(x) - halfLength);
};

export const boatShape: Solid = (x, y, z) => max(sides(x, y, z), (y - edgeAt(x)) * 0.8);

const hollow: Solid = (x, y, z) => max(sides(x, y, z) + 0.06, 0.26 - y);

const planks: Solid = (x, y, z) => {
  if (y < 0.3 && abs(z) < halfBeamAt(x) - 0.1) return every(0.24, z);
  const height = edgeAt(x) - bottomAt(x);
  return every(height / 5, y - bottomAt(x));
};

/** Rail, benches and ribs lie within the outline of the boat. */
export function fishingBoat(): Part[] {
  const rail: Solid = (x, y, z) =>
    max(
      abs(abs(z) - halfBeamAt(x) + 0.03) * 0.7 - 0.05,
      abs(y - edgeAt(x)) - 0.05,
      abs(x) - halfLength,
    ) * 0.8;
  const benches = join(...[-2.1, -0.5, 1.1].map((x) => box([x, 0.78, 0], [0.15, 0.035, 1.3])));
  const ribs: Solid = (x, y, z) =>
    max(every(0.8, x + 0.1) - 0.04, -sides(x, y, z) - 0.13, sides(x, y, z) + 0.03);
  const deck = box([3.3, 0.98, 0], [0.75, 0.04, 1.2]);
  const inside = thicker(sides, -0.04);
  return oneThing([
    { solid: cut(boatShape, hollow), colour: '#b98a58', marks: planks, crease: 0.7 },
    { solid: both(ribs, (x, y) => y - edgeAt(x) + 0.06), colour: '#9b7045', crease: 0.7 },
    { solid: both(join(benches, deck), inside), colour: '#c9a06c' },
    { solid: rail, colour: '#94683f', crease: 0.7 },
  ]);
}

interface Oar {
  handle: Vector;
  tip: Vector;
  /** Direction in which the blade is broad. */
  broad: Vector;
  blade?: readonly [long: number, halfWidth: number];
  colour?: string;
}

export function oar({ handle, tip, broad, blade = [0.95, 0.13], colour = '#b5523b' }: Oar): Part {
  const [bladeLength, halfWidth] = blade;
  const down = unit(minus(tip, handle));
  const across = unit(add(broad, down, -dot(broad, down)));
  const shoulder = add(tip, down, -bladeLength);
  const flat: Solid = (x, y, z) => {
    const from = minus([x, y, z], shoulder);
    const along = dot(from, down);
    const aside = dot(from, across);
    const thick = sqrt(max(0, dot(from, from) - along * along - aside * aside));
    const width = halfWidth * (0.35 + 0.65 * sqrt(clamp(along / (bladeLength * 0.6))));
    return 0.8 * max(thick - 0.025, abs(aside) - width, -along, along - bladeLength);
  };
  return {
    solid: join(limb(handle, add(shoulder, down, 0.3), 0.045, 0.035), flat),
    colour,
    crease: 0.6,
  };
}
