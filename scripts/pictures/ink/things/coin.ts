import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { moved, type Solid } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { silver } from './materials.ts';

const { atan2, cos, hypot, max, min, PI, round, sin, sqrt } = Math;

/** Something struck into a coin: how high it stands, and the distance to its engraved lines. */
export interface Relief {
  height(x: number, y: number): number;
  lines(x: number, y: number): number;
}

export interface Coin {
  /** Its middle; the radius is 1. */
  at: Vector;
  metal?: string;
  /** Coins of different seeds are worn differently. */
  seed?: number;
  relief?: Relief;
  /** Distance to the strokes of the letters. */
  letters?: (x: number, y: number) => number;
  /** Small models that are pressed flat onto the coin. */
  figures?: Part[];
  beads?: boolean;
}

/** A worn, hand-struck coin that faces the viewer. */
export function coin({ at, metal = silver, seed = 1, beads = true, ...struck }: Coin): Part[] {
  const { relief, letters, figures = [] } = struck;
  const edge = (x: number, y: number) => {
    const [c, s] = [cos(atan2(y, x)), sin(atan2(y, x))];
    return 1 + 0.018 * noise(c * 1.6 + seed, s * 1.6) + 0.008 * noise(c * 6 + seed, s * 6);
  };
  const surface = (x: number, y: number) => {
    const reach = hypot(x, y);
    const bead = beads ? max(0, 0.017 - toBead(x, y)) : 0;
    const letter = letters ? max(0, 0.019 ** 2 - letters(x, y) ** 2) : 0;
    return (
      0.012 * noise(x * 1.3 + seed, y * 1.3) +
      0.0012 * noise(x * 11, y * 11, seed) +
      sqrt(bead * 0.017) +
      1.15 * sqrt(letter) +
      max(0, relief?.height(x, y) ?? 0) -
      max(0, reach - 0.975) * 1.1
    );
  };
  const blank: Solid = (x, y, z) => {
    const outside = hypot(x, y) - edge(x, y);
    if (outside > 0.06 || z > 0.35 || z < -0.3) return max(outside * 0.9, z - 0.3, -z - 0.25, 0.02);
    return max(outside, (z - surface(x, y)) * 0.5, -z - 0.1);
  };
  const engraved: Solid = (x, y) =>
    max(0, min(letters ? letters(x, y) - 0.009 : 9, relief?.lines(x, y) ?? 9));
  const pressed = figures.map((part) => ({
    ...part,
    solid: moved((x, y, z) => part.solid(x, y, z / 0.3) * 0.3, at),
    colour: metal,
    crease: 0.5,
    fold: 5,
  }));
  return oneThing([
    {
      solid: moved(blank, at),
      colour: metal,
      crease: 0.1,
      fold: 40,
      hatch: [0.5, 0.8, 0.1],
      shiny: true,
      markWidth: 1.25,
      marks: moved(engraved, at),
    },
    ...pressed,
  ]);
}

/** Distance to the nearest of the 62 dots along the rim. */
function toBead(x: number, y: number): number {
  const place = (atan2(y, x) * 62) / 2 / PI;
  const along = ((place - round(place)) * 2 * PI * 0.955) / 62;
  return hypot(hypot(x, y) - 0.955, along);
}

/** Flat, engraved from all sides: a coin with light from the left and above. */
export const coinLight = {
  light: { sun: [-0.62, 0.6, 1] as Vector, nearness: 0.05, sharpness: 20 },
  pen: {
    shade: '#3f3a44',
    tones: [
      [0.72, 0.12],
      [0.56, 0.17],
      [0.38, 0.22],
      [0.2, 0.25],
    ] as [number, number][],
    hatching: { from: 0.34, gap: 6 },
  },
};

export const distanceToLine = (points: readonly (readonly [number, number])[]) => {
  const pieces = points.slice(1).map((to, index) => {
    const from = points[index] ?? to;
    return { from, dx: to[0] - from[0], dy: to[1] - from[1] };
  });
  return (x: number, y: number): number => {
    let nearest = 9;
    for (const { from, dx, dy } of pieces) {
      const px = x - from[0];
      const py = y - from[1];
      const share = min(1, max(0, (px * dx + py * dy) / (dx * dx + dy * dy || 1e-9)));
      nearest = min(nearest, hypot(px - dx * share, py - dy * share));
    }
    return nearest;
  };
};
