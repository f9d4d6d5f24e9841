import { noise } from '../noise.ts';
import { floor, oneThing, type Part, type Scene } from '../scene.ts';
import { block, box, cut, join, type Solid } from '../solids.ts';
import { masonry } from '../things/masonry.ts';
import { stone } from '../things/materials.ts';
import { type Clump, grownWood, leafyCrown } from '../things/trees.ts';
import type { Vector } from '../vector.ts';

/** Short strokes that tell earth from stone. */
const pebbles = (x: number, y: number) => {
  const [row, column] = [
    Math.round(y / 0.15),
    Math.round(x / 0.24 + (Math.round(y / 0.15) % 2) / 2),
  ];
  const middle = (column - (row % 2) / 2) * 0.24 + 0.08 * noise(column * 3.3, row * 2.7);
  const aside = Math.max(0, Math.abs(x - middle) - 0.03);
  return Math.hypot(aside, y - row * 0.15 - 0.04 * noise(column * 1.9, row * 4.1));
};

/** Cut open in front, so that one sees what is below the ground. */
const earth: Part[] = oneThing([
  {
    solid: block([-2.35, -1.28, -1.5], [2.35, 0, 0]),
    colour: '#a5835f',
    marks: (x, y, z) => (y > -0.03 || z < -0.05 ? 9 : pebbles(x, y)),
    markWidth: 0.8,
  },
  { solid: block([-2.36, -0.05, -1.5], [2.36, 0.03, 0.012]), colour: '#9aa160' },
]);

const x = -1.2;
const root = (from: number, to: number, ...places: [number, number][]) => ({
  line: places.map(([aside, up]): Vector => [x + aside, up, 0.0]),
  from,
  to,
});
const wood = grownWood([
  {
    line: [
      [x, -0.1, -0.06],
      [x + 0.02, 0.4, -0.08],
      [x - 0.01, 0.95, -0.1],
    ],
    from: 0.16,
    to: 0.11,
  },
  root(0.13, 0.05, [0, 0], [-0.06, -0.5], [0.03, -0.95], [-0.04, -1.18]),
  root(0.1, 0.025, [-0.04, -0.02], [-0.32, -0.28], [-0.6, -0.62], [-0.95, -0.8]),
  root(0.1, 0.025, [0.04, -0.02], [0.3, -0.25], [0.52, -0.6], [0.85, -0.74]),
  root(0.06, 0.02, [-0.04, -0.45], [-0.25, -0.75], [-0.42, -1.1]),
  root(0.06, 0.02, [0.02, -0.5], [0.26, -0.85], [0.36, -1.12]),
  root(0.05, 0.018, [-0.3, -0.26], [-0.62, -0.28], [-0.98, -0.4]),
  root(0.05, 0.018, [0.28, -0.23], [0.56, -0.27], [0.85, -0.36]),
]);
const crown: Clump[] = [
  { at: [x - 0.42, 1.14, -0.1], radius: 0.4 },
  { at: [x + 0.42, 1.14, -0.1], radius: 0.4 },
  { at: [x, 1.48, -0.15], radius: 0.44 },
  { at: [x, 1.1, 0.1], radius: 0.36 },
];

const door = box([1.0, 0.36, 0], [0.17, 0.4, 0.12]);
const window = box([1.62, 0.72, 0], [0.09, 0.1, 0.12]);
const walls: Solid = cut(block([0.45, 0, -1.3], [1.95, 1.15, -0.02]), join(door, window));
const house: Part[] = oneThing([
  { solid: walls, colour: '#e0d2b4' },
  { solid: block([0.4, 1.12, -1.34], [2.0, 1.28, 0.02]), colour: '#c4ab83' },
  {
    solid: join(
      block([0.83, 0, -0.13], [1.17, 0.76, -0.1]),
      block([1.53, 0.62, -0.13], [1.71, 0.82, -0.1]),
    ),
    colour: '#6a4a38',
  },
]);
const joints = masonry(0.2375, 0.46);
const footing: Part = {
  solid: join(
    block([0.36, -0.5, -1.3], [2.04, 0.02, 0.04]),
    block([0.22, -0.95, -1.3], [2.18, -0.5, 0.07]),
  ),
  colour: stone,
  marks: (px, py, pz) => (pz > 0.03 ? joints(px, py, 0) : 9),
  markWidth: 1.5,
};

export default {
  title: 'Links ein Baum mit tiefen Wurzeln, rechts ein Haus auf einem Fundament aus Stein',
  camera: { eye: [0, 2.5, 9.5], at: [0, 0.3, 0], width: 5.5 },
  light: { nearness: 0.06 },
  pen: { parting: 0.1 },
  parts: [
    { ...floor, solid: (_x, y) => y + 1.28 },
    ...earth,
    wood,
    ...leafyCrown(
      crown,
      { long: 0.26, width: 0.3, colours: ['#8b9f58', '#75894a'], shade: '#6a7d44' },
      28,
    ),
    ...house,
    footing,
  ],
  words: [
    { text: 'Wurzeln', at: [400, 985], centred: true },
    { text: 'Fundament', at: [1130, 985], centred: true },
  ],
} satisfies Scene;
