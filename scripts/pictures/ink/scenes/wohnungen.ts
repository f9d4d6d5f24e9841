import type { Scene } from '../scene.ts';
import { block, board, cut, every, join, moved, type Solid, spun } from '../solids.ts';
import { wood } from '../things/materials.ts';

const [columns, rows] = [6, 3];
const [wide, high, wall] = [1.5, 1.3, 0.13];
const [right, top] = [(columns * wide) / 2, rows * high];

/** One of the equal rooms; the two in the middle of the lowest row are the entrance. */
const room = (column: number, row: number, deep = 0.5, front = 1) =>
  block(
    [column * wide - right + wall, row * high + wall, -deep],
    [(column + 1) * wide - right - wall, (row + 1) * high - wall, front],
  );
const places = Array.from({ length: columns * rows }, (_, index) => ({
  column: index % columns,
  row: Math.floor(index / columns),
})).filter(({ column, row }) => row > 0 || column < 2 || column > 3);

const doorway = block([-0.8, -1, -3], [0.8, high - wall, 1]);
const gable = board(
  [
    [-right - 0.45, top],
    [right + 0.45, top],
    [0, top + 1.7],
  ],
  0.4,
);
const tiles: Solid = (_x, y) => every(0.34, y - top);
const leaf = (side: 1 | -1) =>
  moved(spun(block([0, 0.02, 0], [side * 0.78, high - wall, 0.06]), 'y', side * -50), [
    side * 0.82,
    0,
    0.02,
  ]);

export default {
  title: 'Ein großes Haus mit vielen gleichen Räumen und offener Tür; ein Raum ist hervorgehoben',
  size: [1200, 800],
  camera: { eye: [0.7, 2.9, 17], at: [0.7, 2.65, 0], width: 13.4 },
  light: { fill: 0.5, nearness: 0.02, sun: [-0.2, 0.3, 1] },
  pen: { hatching: false },
  parts: [
    {
      solid: cut(
        block([-right - wall, 0, -1], [right + wall, top, 0]),
        join(doorway, ...places.map(({ column, row }) => room(column, row))),
      ),
      colour: '#d8c7a6',
    },
    ...places.map(({ column, row }) => ({
      solid: room(column, row, 0.45, -0.1),
      colour: column === 5 && row === 1 ? '#b5523b' : '#f3e4c2',
    })),
    { solid: gable, colour: '#bf8463', marks: tiles },
    { solid: join(leaf(1), leaf(-1)), colour: wood },
  ],
  words: [
    { text: 'Haus', at: [60, 110], to: [-1.6, 4.6, 0.4] },
    { text: 'viele Wohnungen', at: [90, 765], to: [-3.75, 0.5, 0] },
    { text: 'Platz', at: [1060, 560], to: [3.9, 1.95, 0] },
  ],
} satisfies Scene;
