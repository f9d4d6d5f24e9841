import { floor, oneThing, type Part, type Scene } from '../scene.ts';
import { both, box, every } from '../solids.ts';
import { cord } from '../things/cords.ts';
import type { Vector } from '../vector.ts';

const radius = 0.036;
const high = 0.092;

/** Where each cord lies behind the grip: right and towards the viewer. */
const ways: [x: number, z: number][][] = [
  [
    [-0.1, -0.2],
    [0.2, -0.42],
    [0.55, -0.46],
    [0.88, -0.66],
  ],
  [
    [-0.06, -0.1],
    [0.3, -0.22],
    [0.66, -0.18],
    [1.02, -0.32],
  ],
  [
    [0, 0],
    [0.34, 0.02],
    [0.68, 0.1],
    [1.06, 0.02],
  ],
  [
    [-0.06, 0.11],
    [0.26, 0.24],
    [0.62, 0.32],
    [0.98, 0.34],
  ],
  [
    [-0.12, 0.2],
    [0.12, 0.44],
    [0.46, 0.54],
    [0.8, 0.7],
  ],
];

const cords = ways.flatMap((way, index) => {
  const angle = (index * 2 * Math.PI) / 5 + 0.3;
  const [up, aside] = [high + 0.05 * Math.cos(angle), (index - 2) * 0.026];
  const grip: Vector[] = [
    [-1.13 + 0.02 * (index % 3), up, aside],
    [-0.75, up, aside],
    [-0.38, up, aside],
  ];
  const loose = way.map(([x, z]): Vector => [x, radius, z]);
  return cord([...grip, ...loose], radius, '#cfa978');
});

/** One thin cord wound around all others. */
const winding: Part = {
  solid: both(
    (x, y, z) => Math.hypot(Math.hypot(y - high, z) - 0.078, every(0.046, x)) - 0.0235,
    box([-0.713, high, 0], [0.322, 0.2, 0.2]),
  ),
  colour: '#a87c4c',
  crease: 0.8,
};

export default {
  title: 'Einige Stricke, an einem Ende zu einem Griff zusammengewickelt',
  camera: { eye: [0.1, 3.95, 3.18], at: [0, 0, 0.07], width: 2.64 },
  parts: [floor, ...oneThing([...cords, winding])],
} satisfies Scene;
