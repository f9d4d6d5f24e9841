import { oneThing, type Part } from '../scene.ts';
import { block, box, cut, egg, join, limb, melt, rough, type Solid } from '../solids.ts';
import { masonry } from './masonry.ts';
import { stone, wine } from './materials.ts';

/** A treading floor hewn into the rock; the juice runs through a channel into the basin below it. */
export function winepress(): Part[] {
  const rock = rough(
    melt(
      0.12,
      box([-0.95, 0.35, 0.2], [1.5, 0.42, 1.15], 0.14),
      box([1.15, 0.15, 0.25], [1.25, 0.27, 1], 0.12),
      egg([-2.35, 0.1, 0.5], [0.5, 0.42, 0.8]),
      egg([-0.7, 0, 1.35], [1.3, 0.5, 0.35]),
      egg([1.7, 0, 1.2], [0.9, 0.28, 0.35]),
    ),
    0.05,
    2.2,
  );
  const hewn = join(
    block([-2.15, 0.56, -0.65], [0.15, 2, 1.05]),
    block([0.1, 0.54, 0.04], [0.84, 2, 0.38]),
    block([0.1, 0.63, -0.35], [0.9, 2, 0.8]),
    block([0.82, 0.08, -0.3], [1.95, 2, 0.85]),
  );
  const juice = join(
    block([-0.1, 0.5, 0.05], [0.64, 0.575, 0.37]),
    melt(
      0.06,
      limb([0.6, 0.51, 0.21], [0.84, 0.46, 0.21], 0.07),
      limb([0.84, 0.46, 0.21], [0.92, 0.2, 0.21], 0.06),
    ),
    block([0.8, 0, -0.32], [1.97, 0.24, 0.87]),
  );
  const grapes = rough(
    melt(
      0.1,
      egg([-1.25, 0.55, 0.1], [0.72, 0.17, 0.52]),
      egg([-0.65, 0.55, 0.35], [0.45, 0.1, 0.4]),
    ),
    0.04,
    11,
  );
  return oneThing([
    { solid: cut(rock, hewn, 0.02), colour: stone, crease: 0.5 },
    { solid: juice, colour: wine, crease: -1 },
    { solid: grapes, colour: '#75506a', crease: 0.45 },
  ]);
}

/** A low wall and a watchtower round the vineyard, with a few rows of vines. */
export function vineyard(): Part[] {
  const wall = join(
    block([-5, 0, -4.1], [4.3, 0.8, -3.7]),
    block([3.9, 0, -4.1], [4.3, 0.8, -1.4]),
  );
  const tower = join(
    block([-3.1, 0, -3.2], [-1.5, 2.3, -1.8]),
    block([-3.2, 2.15, -3.3], [-1.4, 2.3, -1.7]),
  );
  const battlement = cut(
    block([-3.15, 2.3, -3.25], [-1.45, 2.55, -1.75]),
    block([-3, 2.32, -3.1], [-1.6, 4, -1.9]),
  );
  const openings = join(
    block([-2.05, 0, -1.9], [-1.65, 1.05, -1.79]),
    block([-2.65, 1.4, -1.9], [-2.4, 1.8, -1.79]),
  );
  const places = [-0.6, 0.55, 1.7, 2.85].flatMap((x, index) => [
    [x, -1.75 - (index % 2) * 0.1],
    [x + 0.3, -2.9],
  ]);
  const trunk = ([x = 0, z = 0]: number[]) => limb([x, 0, z], [x + 0.06, 0.4, z], 0.06, 0.045);
  const crown = ([x = 0, z = 0]: number[]): Solid =>
    melt(
      0.1,
      egg([x - 0.2, 0.48, z], [0.36, 0.24, 0.28]),
      egg([x + 0.22, 0.56, z + 0.04], [0.34, 0.25, 0.28]),
    );
  const fruit = ([x = 0, z = 0]: number[]) =>
    join(
      egg([x - 0.22, 0.36, z + 0.25], [0.07, 0.13, 0.07]),
      egg([x + 0.3, 0.42, z + 0.28], [0.07, 0.13, 0.07]),
    );
  return [
    { solid: rough(wall, 0.02, 4), colour: '#bfb199', marks: masonry(0.23, 0.42) },
    ...oneThing([
      { solid: join(tower, battlement), colour: '#d6c6a8', marks: masonry(0.26, 0.52) },
      { solid: openings, colour: '#5b4636' },
    ]),
    { solid: join(...places.map(trunk)), colour: '#7a583c' },
    { solid: rough(join(...places.map(crown)), 0.07, 6), colour: '#8d9a62', crease: 0.3 },
    { solid: join(...places.map(fruit)), colour: '#75506a' },
  ];
}
