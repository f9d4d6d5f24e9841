import { oneThing, type Part } from '../scene.ts';
import { board, egg, every, join, limb, moved, rough, spun } from '../solids.ts';
import { flames } from './fire.ts';

/** An arrow with tow wound round it behind its point; it flies to the right, its point at the origin. */
function arrow(tow: string): Part[] {
  const feathers = board(
    [
      [-1.62, 0],
      [-1.7, 0.085],
      [-1.38, 0.085],
      [-1.24, 0],
      [-1.38, -0.085],
      [-1.7, -0.085],
    ],
    0.01,
  );
  return oneThing([
    { solid: limb([-1.68, 0, 0], [-0.2, 0, 0], 0.024), colour: '#c9a878' },
    {
      solid: join(feathers, spun(feathers, 'x', 90)),
      colour: '#e6dabf',
      marks: (x, y, z) => every(0.05, x + 0.8 * Math.max(Math.abs(y), Math.abs(z))),
    },
    { solid: limb([-0.22, 0, 0], [0, 0, 0], 0.05, 0.005), colour: '#8f8d86' },
    {
      solid: rough(egg([-0.38, 0, 0], [0.17, 0.085, 0.085]), 0.01, 30),
      colour: tow,
      marks: (x, y) => every(0.05, x + 0.4 * y),
    },
  ]);
}

export const fireArrow = (): Part[] => [
  ...arrow('#5d4a3a'),
  ...flames(
    [
      [-0.32, 0.05, 0],
      [-0.44, 0.05, 0],
      [-0.39, 0.07, 0],
    ],
    0.55,
  ).map((part) => ({ ...part, solid: moved(part.solid, [0, 0, 0]) })),
];

export const burntOutArrow = (): Part[] => arrow('#3f342c');
