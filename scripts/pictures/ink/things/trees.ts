import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { ball, join, limb, melt, rod, type Solid } from '../solids.ts';
import { laid, manyPieces, type Piece } from '../strewn-pieces.ts';
import { add, between, cross, length, minus, scaled, unit, type Vector } from '../vector.ts';
import { pointedLeaf } from './wreath.ts';

export const bark = '#8f775c';
export const freshWood = '#e3c99a';

export interface Leaves {
  /** In metres; larger than life where the leaf tells the tree. */
  long: number;
  /** Half the width as a share of the length. */
  width: number;
  colours: [string, string];
  /** Between the leaves of a dense crown. */
  shade?: string;
  /** How many pairs grow on a twig. */
  pairs?: number;
}

export const leavesOf = {
  olive: { long: 0.27, width: 0.13, colours: ['#8f9b6c', '#a9b189'], pairs: 3 },
  wildOlive: { long: 0.24, width: 0.28, colours: ['#6f8f4c', '#86a258'], pairs: 3 },
  mulberry: { long: 0.32, width: 0.34, colours: ['#7d9150', '#6d8247'], shade: '#62763f' },
  sycomoreFig: { long: 0.29, width: 0.4, colours: ['#a3a766', '#8f9658'], shade: '#6f7644' },
} satisfies Record<string, Leaves>;

export type Twig = readonly [from: Vector, to: Vector];

/** Twigs with leaves in pairs, turned so that their faces can be seen. */
export function leafyTwigs(twigs: readonly Twig[], look: Leaves, wood = bark): Part[] {
  const { long, width, colours, pairs = 4 } = look;
  const leaves: Piece[][] = [[], []];
  for (const [index, [from, to]] of twigs.entries()) {
    const along = unit(minus(to, from));
    const towardsViewer: Vector = [0.25 * noise(index * 3.1, 2), 0.55, 1];
    const aside = unit(cross(along, towardsViewer));
    for (let at = 0; at <= pairs; at++)
      for (const side of at === pairs ? [0] : [-1, 1]) {
        const chance = noise(index * 5.3 + at * 1.7, side * 4.1 + 9);
        const foot = between(from, to, (at + 0.6) / (pairs + 0.6));
        const heading = unit(
          add(add(along, aside, side * (1.1 + 0.3 * chance)), [0, -0.25 + 0.3 * chance, 0.15]),
        );
        const size = long * (0.9 + 0.2 * chance);
        const face = add(towardsViewer, aside, 0.5 * chance);
        const body = laid(pointedLeaf(size, size * width, 0.5 / long), foot, heading, face);
        leaves[(index + at + (side > 0 ? 1 : 0)) % 2]?.push({
          solid: body,
          middle: add(foot, heading, size / 2),
          reach: size * 0.62,
          marks: laid((_x, _y, z) => Math.abs(z), foot, heading, face),
        });
      }
  }
  const wooden = manyPieces(
    twigs.map(([from, to]) => ({
      solid: limb(from, to, long * 0.07, long * 0.035),
      middle: between(from, to, 0.5),
      reach: length(minus(to, from)) / 2 + long * 0.08,
    })),
  );
  return oneThing([
    { solid: wooden.solid, colour: wood },
    ...leaves.map((pieces, index): Part => ({ ...manyPieces(pieces), colour: colours[index] })),
  ]);
}

/** Twigs to all sides but the far one, along the last piece of a bough. */
export function twigsAlong([from, to]: Twig, long: number, count: number): Twig[] {
  return Array.from({ length: count }, (_, index): Twig => {
    const level = 1 - (2 * (index + 0.5)) / count;
    const around = index * 2.39996 + to[0] * 3;
    const out = Math.sqrt(1 - level * level);
    const direction: Vector = [
      out * Math.cos(around),
      level + 0.3,
      Math.abs(out * Math.sin(around)) * 0.9 - 0.15,
    ];
    const foot = between(to, from, ((index * 0.618) % 1) * (1 - level) * 0.7);
    return [foot, add(foot, direction, long)];
  });
}

export interface Clump {
  at: Vector;
  radius: number;
}

/** A dense crown: leaves lie like shingles over clumps, their tips outward and down. */
export function leafyCrown(clumps: readonly Clump[], look: Leaves, perClump = 30): Part[] {
  const { long, width, colours } = look;
  const leaves: Piece[][] = [[], []];
  for (const { at, radius } of clumps)
    for (let index = 0; index < perClump; index++) {
      const level = 1 - (2 * (index + 0.5)) / perClump;
      const around = index * 2.39996 + at[0] * 5 + at[1] * 3;
      const out = Math.sqrt(1 - level * level);
      const outward: Vector = [out * Math.cos(around), level, out * Math.sin(around)];
      if (outward[2] < -0.35) continue;
      const place = add(at, outward, radius * 0.94);
      if (clumps.some((other) => length(minus(place, other.at)) < other.radius * 0.86)) continue;
      const chance = noise(index * 5.3, at[0] * 4 + 2);
      const hanging = add([outward[0] * 0.8 + chance * 0.9, -0.75, 0.1], outward, 0.35);
      const size = long * (1 + 0.2 * chance);
      const heading = unit(add(hanging, outward, 0.35));
      const foot = add(place, heading, -size * 0.4);
      const face = add(outward, [0, 0, 1], 0.3);
      leaves[chance > 0.05 ? 0 : 1]?.push({
        solid: laid(pointedLeaf(size, size * width, 0.6 / long), foot, heading, face),
        middle: add(foot, heading, size / 2),
        reach: size * 0.64,
        marks: laid((_x, _y, z) => Math.abs(z), foot, heading, face),
      });
    }
  const core = melt(0.1, ...(clumps.map(({ at, radius }) => ball(at, radius * 0.82)) as [Solid]));
  return oneThing([
    { solid: core, colour: look.shade ?? colours[0], crease: -1, fold: 99 },
    ...leaves.map((pieces, index): Part => ({ ...manyPieces(pieces), colour: colours[index] })),
  ]);
}

/** Wood that grew: each bough is a line of places that gets thinner. */
export function grownWood(
  boughs: readonly { line: readonly Vector[]; from: number; to: number }[],
  colour = bark,
): Part {
  const [first, ...others] = boughs.map(({ line, from, to }) => rod(line, from, to));
  const solid = first ? melt(0.12, first, ...others) : join();
  const furrows: Solid = (x, y, z) =>
    Math.abs(noise(x * 15 + noise(y * 2, z) * 2, y * 1.5, z * 15)) / 9 + 0.001;
  return { solid, colour, marks: furrows, markWidth: 1.1, crease: 0.5 };
}

/** The pale, splintered end of a bough that was broken off. */
export function brokenEnd(at: Vector, along: Vector, radius: number): Part {
  const [a, side] = [unit(along), unit(cross(along, [0, 0.2, 1]))];
  const splinters = [-0.6, -0.15, 0.25, 0.65].map((share, index) =>
    limb(
      add(at, side, share * radius),
      add(add(at, side, share * radius * 1.1), a, radius * (0.7 + 0.5 * ((index * 0.6) % 1))),
      radius * 0.38,
      radius * 0.05,
    ),
  );
  return {
    solid: join(limb(at, add(at, scaled(a, radius * 0.25)), radius * 0.9), ...splinters),
    colour: freshWood,
  };
}
