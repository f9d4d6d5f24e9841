import { colours } from '../../svg.ts';
import { lensOf } from '../camera.ts';
import { magnifier } from '../magnifier.ts';
import { type Camera, floor, type Part, type Scene } from '../scene.ts';
import { drum, moved, spun } from '../solids.ts';
import { figFruit, heartLeaf, mulberryFruit } from '../things/fruits.ts';
import { type Clump, grownWood, leafyCrown, leavesOf } from '../things/trees.ts';
import type { Vector } from '../vector.ts';

const mulberry: Clump[] = [
  { at: [-1.92, 2.75, 0], radius: 0.62 },
  { at: [-2.42, 2.25, 0.1], radius: 0.55 },
  { at: [-1.42, 2.3, 0.1], radius: 0.56 },
  { at: [-1.92, 2.1, 0.3], radius: 0.55 },
];
const fig: Clump[] = [
  { at: [0.1, 1.95, 0.1], radius: 0.5 },
  { at: [0.7, 2.35, 0], radius: 0.55 },
  { at: [1.4, 2.35, 0], radius: 0.55 },
  { at: [1.95, 1.9, 0.1], radius: 0.5 },
];

const line = (...places: Vector[]) => places;

const camera: Camera = { eye: [-0.04, 3.6, 13], at: [-0.04, 1.5, 0], width: 6.35 };
const { project } = lensOf({ camera });

/** Leaf and fruit of each, much larger than on the tree, on paper of their own. */
const besideMulberry: Vector = [-0.72, 0.62, 0.4];
const besideFig: Vector = [2.26, 0.58, 0.4];
const radius = 0.68;
const paper = (at: Vector): Part => ({
  solid: moved(spun(drum([0, 0, 0], radius, 0.01), 'x', 90), at),
  colour: colours.paper,
  open: true,
  glows: true,
});
const enlarged: Part[] = [
  paper(besideMulberry),
  ...heartLeaf([-1.06, 0.96, 0.5], { size: 0.76, turn: -62, colour: '#7d9150', toothed: true }),
  ...mulberryFruit([-0.4, 0.5, 0.5], 0.54, '#6b3247'),
  paper(besideFig),
  ...heartLeaf([1.93, 0.92, 0.5], { size: 0.74, turn: -62, colour: '#a3a766' }),
  figFruit([2.6, 0.48, 0.5], 0.58, '#c98a5a', 12),
].map((part) => ({ ...part, castsNoShadow: true }));
const seen = (from: Vector, at: Vector) =>
  magnifier({ from: project(from), at: project(at), radius: 171 });

export default {
  title: 'Links ein Maulbeerbaum, rechts eine Maulbeerfeige, mit Blatt und Frucht',
  camera,
  light: { fill: 0.08, nearness: 0.08 },
  pen: { parting: 0.12 },
  parts: [
    floor,
    grownWood([
      { line: line([-1.92, 0, 0], [-1.95, 0.8, 0], [-1.89, 1.6, 0]), from: 0.17, to: 0.12 },
      { line: line([-1.91, 1.3, 0], [-2.17, 1.8, 0.05], [-2.37, 2.1, 0.1]), from: 0.09, to: 0.05 },
      { line: line([-1.91, 1.35, 0], [-1.67, 1.8, 0.05], [-1.47, 2.1, 0.1]), from: 0.09, to: 0.05 },
    ]),
    ...leafyCrown(mulberry, leavesOf.mulberry),
    grownWood(
      [
        { line: line([1, -0.05, 0], [1, 0.4, 0], [1.05, 0.8, 0]), from: 0.36, to: 0.28 },
        { line: line([0.95, 0.75, 0], [0.5, 1.15, 0.1], [0.1, 1.6, 0.1]), from: 0.2, to: 0.09 },
        { line: line([1, 0.8, 0], [0.8, 1.5, 0], [0.75, 2, 0]), from: 0.17, to: 0.08 },
        { line: line([1.1, 0.8, 0], [1.3, 1.5, 0], [1.4, 2, 0]), from: 0.17, to: 0.08 },
        { line: line([1.1, 0.75, 0], [1.6, 1.1, 0.1], [1.95, 1.55, 0.1]), from: 0.2, to: 0.09 },
      ],
      '#b09a76',
    ),
    ...leafyCrown(fig, leavesOf.sycomoreFig),
    ...enlarged,
  ],
  front: seen([-1.5, 2.1, 0.6], besideMulberry) + seen([1.8, 1.85, 0.6], besideFig),
  words: [
    { text: 'Maulbeerbaum', at: [340, 985], centred: true },
    { text: 'Maulbeerfeige', at: [1130, 985], centred: true },
  ],
} satisfies Scene;
