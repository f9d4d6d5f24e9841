import { floor, oneThing, type Scene } from '../scene.ts';
import { limb } from '../solids.ts';
import {
  brokenEnd,
  grownWood,
  leafyTwigs,
  leavesOf,
  type Twig,
  twigsAlong,
} from '../things/trees.ts';
import type { Vector } from '../vector.ts';

const roots: Vector[][] = [
  [
    [-0.1, 0.25, 0.1],
    [-0.4, 0.08, 0.2],
    [-0.75, 0.0, 0.2],
    [-0.95, -0.08, 0.2],
  ],
  [
    [0.1, 0.25, 0.1],
    [0.45, 0.1, 0.35],
    [0.8, 0.03, 0.6],
    [1.05, -0.08, 0.75],
  ],
  [
    [0, 0.25, 0.15],
    [-0.1, 0.1, 0.5],
    [-0.3, 0.02, 0.85],
    [-0.42, -0.08, 1.05],
  ],
  [
    [0.15, 0.25, 0],
    [0.6, 0.08, 0.02],
    [1.15, -0.02, 0],
    [1.4, -0.08, -0.05],
  ],
];
const boughs = [
  {
    line: [
      [-0.02, 0, 0],
      [-0.08, 0.35, 0],
      [0.05, 0.68, 0.02],
      [0, 0.9, 0],
    ] as Vector[],
    from: 0.24,
    to: 0.17,
  },
  {
    line: [
      [0.14, 0, 0.05],
      [0.17, 0.35, 0.1],
      [0.05, 0.8, 0.05],
    ] as Vector[],
    from: 0.18,
    to: 0.13,
  },
  {
    line: [
      [-0.03, 0.8, 0],
      [-0.32, 1.15, 0.05],
      [-0.58, 1.6, 0],
      [-0.72, 1.95, 0],
    ] as Vector[],
    from: 0.15,
    to: 0.05,
  },
  {
    line: [
      [0, 0.8, 0],
      [0.1, 1.3, 0.05],
      [0.02, 1.8, 0],
      [0.12, 2.3, 0],
    ] as Vector[],
    from: 0.14,
    to: 0.04,
  },
  {
    line: [
      [0.05, 0.8, 0],
      [0.45, 1.1, 0.05],
      [0.78, 1.28, 0.05],
    ] as Vector[],
    from: 0.13,
    to: 0.08,
  },
  {
    line: [
      [-0.2, 1, 0.02],
      [-0.6, 1.08, 0.12],
      [-0.98, 1.12, 0.18],
    ] as Vector[],
    from: 0.09,
    to: 0.07,
  },
  {
    line: [
      [0.06, 1.4, 0.03],
      [0.36, 1.68, 0.08],
      [0.52, 1.86, 0.1],
    ] as Vector[],
    from: 0.08,
    to: 0.055,
  },
  ...roots.map((line) => ({ line, from: 0.12, to: 0.04 })),
];
const fallen: Twig[] = [
  [
    [-1.72, 0.1, 0.8],
    [-2.15, 0.16, 0.7],
  ],
  [
    [-1.6, 0.1, 0.85],
    [-1.9, 0.16, 0.45],
  ],
  [
    [-1.5, 0.1, 0.85],
    [-1.85, 0.12, 1.2],
  ],
];

export default {
  title: 'Ein alter Ölbaum mit ausgebrochenen Zweigen und einem eingepfropften Zweig',
  camera: { eye: [-0.08, 2.9, 10.8], at: [-0.08, 1.5, 0], width: 5.75 },
  light: { nearness: 0.05 },
  pen: { parting: 0.1 },
  parts: [
    floor,
    ...oneThing([
      grownWood(boughs),
      brokenEnd([-1, 1.12, 0.18], [-0.9, 0.1, 0.15], 0.07),
      brokenEnd([0.54, 1.88, 0.1], [0.5, 0.5, 0.1], 0.055),
    ]),
    ...leafyTwigs(
      [
        ...twigsAlong(
          [
            [-0.52, 1.5, 0],
            [-0.72, 1.97, 0],
          ],
          0.55,
          12,
        ),
        ...twigsAlong(
          [
            [0.03, 1.8, 0],
            [0.12, 2.32, 0],
          ],
          0.55,
          13,
        ),
      ],
      leavesOf.olive,
    ),
    { solid: limb([0.72, 1.25, 0.05], [0.84, 1.32, 0.05], 0.1), colour: '#b5523b' },
    grownWood(
      [
        {
          line: [
            [0.8, 1.3, 0.05],
            [1.08, 1.5, 0.08],
            [1.32, 1.9, 0.05],
          ],
          from: 0.06,
          to: 0.035,
        },
      ],
      '#a58a64',
    ),
    ...leafyTwigs(
      twigsAlong(
        [
          [1.2, 1.68, 0.06],
          [1.32, 1.9, 0.05],
        ],
        0.55,
        11,
      ),
      leavesOf.wildOlive,
    ),
    grownWood([
      {
        line: [
          [-1.15, 0.09, 0.95],
          [-1.45, 0.1, 0.88],
          [-1.75, 0.1, 0.8],
        ],
        from: 0.07,
        to: 0.04,
      },
    ]),
    brokenEnd([-1.13, 0.09, 0.955], [1, 0, 0.25], 0.065),
    ...leafyTwigs(fallen, leavesOf.olive),
  ],
  words: [
    { text: 'edler Ölbaum', at: [60, 110], to: [-0.9, 2.3, 0.3] },
    { text: 'ausgebrochene Zweige', at: [40, 770], to: [-1.4, 0.14, 0.9] },
    { text: 'eingepfropfter Zweig', at: [985, 800], to: [1.08, 1.48, 0.1] },
    { text: 'Wurzel', at: [1300, 970], to: [0.75, 0.06, 0.6] },
  ],
} satisfies Scene;
