import type { Part } from '../scene.ts';
import { ball, join } from '../solids.ts';
import { add, type Vector } from '../vector.ts';
import { type Clump, grownWood, type Leaves, leafyCrown } from './trees.ts';

const leaves: Leaves = {
  long: 0.3,
  width: 0.3,
  colours: ['#8b9f58', '#75894a'],
  shade: '#6a7d44',
};

/** The boughs of a small tree, two metres high, from its foot; they fork twice. */
function boughs(at: Vector) {
  const line = (...places: Vector[]) => places.map((place) => add(at, place));
  return [
    { line: line([0, -0.05, 0], [0.03, 0.4, 0], [0, 0.8, 0]), from: 0.13, to: 0.09 },
    { line: line([0, 0.75, 0], [-0.25, 1.1, 0.05], [-0.5, 1.5, 0.05]), from: 0.08, to: 0.03 },
    { line: line([0, 0.75, 0], [0.28, 1.05, 0.05], [0.52, 1.45, 0.05]), from: 0.08, to: 0.03 },
    { line: line([0, 0.7, 0], [0.02, 1.2, 0], [-0.05, 1.8, 0]), from: 0.08, to: 0.025 },
  ];
}

/** In leaf, with ripe fruit. */
export function fruitTree(at: Vector): Part[] {
  const clumps: Clump[] = [
    { at: add(at, [-0.45, 1.45, 0.05]), radius: 0.42 },
    { at: add(at, [0.45, 1.42, 0.05]), radius: 0.43 },
    { at: add(at, [0, 1.85, 0]), radius: 0.46 },
    { at: add(at, [0, 1.4, 0.25]), radius: 0.4 },
  ];
  const fruit = [
    [-0.62, 1.3, 0.4],
    [-0.38, 1.7, 0.36],
    [-0.2, 1.28, 0.62],
    [0.12, 1.62, 0.58],
    [0.3, 1.2, 0.5],
    [0.62, 1.5, 0.4],
    [0.05, 2.05, 0.42],
    [0.72, 1.22, 0.3],
    [-0.3, 2.02, 0.3],
  ].map(([x = 0, y = 0, z = 0]) => ball(add(at, [x, y, z]), 0.085));
  return [
    grownWood(boughs(at)),
    ...leafyCrown(clumps, leaves, 30),
    { solid: join(...fruit), colour: '#b5523b' },
  ];
}

/** The same tree without a leaf. */
export function bareTree(at: Vector): Part {
  const twig = (from: Vector, to: Vector) => {
    const [foot, end] = [add(at, from), add(at, to)];
    const middle = add(
      add(foot, [(to[0] - from[0]) * 0.6, (to[1] - from[1]) * 0.4, 0]),
      [0, 0, 0.04],
    );
    return { line: [foot, middle, end], from: 0.032, to: 0.012 };
  };
  return grownWood([
    ...boughs(at),
    twig([-0.25, 1.1, 0.05], [-0.72, 1.3, 0.1]),
    twig([-0.4, 1.32, 0.05], [-0.36, 1.85, 0.05]),
    twig([-0.5, 1.48, 0.05], [-0.78, 1.78, 0.05]),
    twig([0.28, 1.05, 0.05], [0.75, 1.22, 0.1]),
    twig([0.42, 1.28, 0.05], [0.4, 1.85, 0.05]),
    twig([0.52, 1.43, 0.05], [0.82, 1.72, 0.05]),
    twig([0.02, 1.3, 0], [0.22, 1.78, 0.05]),
    twig([0, 1.5, 0], [-0.22, 2.05, 0]),
    twig([-0.04, 1.75, 0], [0.1, 2.15, 0]),
  ]);
}
