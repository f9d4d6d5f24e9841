import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { both, cut, egg, join, limb, moved, rough, type Solid } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { thrown } from './clay-pots.ts';

/** One unit is a hand's breadth. */
const vessel = cut(
  thrown(
    [
      [0.3, 0],
      [0.48, 0.12],
      [0.62, 0.45],
      [0.72, 0.95],
    ],
    0.085,
  ),
  limb([0.3, 1.06, 0.3], [0.9, 1.04, 0.9], 0.17),
  0.06,
);

/** A small clay pot with molten gold; what is not gold swims on it as a dark crust. */
export function crucible(at: Vector): Part[] {
  const surface = 0.7;
  const room: Solid = (x, y, z) =>
    Math.max(Math.hypot(x, z) - 0.6, Math.abs(y - surface + 0.04) - 0.04);
  const crust = [
    [-0.24, -0.16, 0.2],
    [-0.02, -0.26, 0.16],
    [0.16, -0.16, 0.17],
    [-0.34, 0.04, 0.13],
    [0.02, 0.02, 0.08],
  ].map(([x = 0, z = 0, size = 0]) => egg([x, surface, z], [size * 1.2, 0.045, size]));
  return oneThing([
    { solid: moved(vessel, at), colour: '#b98f6c', hatch: [0, 1, 0], crease: 0.4 },
    { solid: moved(room, at), colour: '#f6c544', glows: true, crease: -1 },
    { solid: moved(rough(join(...crust), 0.02, 6), at), colour: '#6a5547', crease: 0.3 },
  ]);
}

/** Glowing charcoal, heaped in a ring of stones. */
export function charcoalFire(radius: number): Part[] {
  const coals = (every: number) =>
    Array.from({ length: 150 }, (_, index): Solid => {
      const turn = index * 2.4;
      const reach = radius * Math.sqrt((index + 0.5) / 150);
      const size = 0.105 + 0.025 * noise(index * 4.3, 2);
      const height = 0.16 + 0.1 * (1 - reach / radius) + 0.04 * noise(index * 1.7, 6);
      const place: Vector = [reach * Math.cos(turn), height, reach * Math.sin(turn)];
      return egg(place, [size * 1.15, size * 0.8, size]);
    }).filter((_, index) => Math.round(noise(index * 5.3, 9) * 50 + 60) % 3 === every);
  const stones = Array.from({ length: 17 }, (_, index) => {
    const turn = (index / 17) * 2 * Math.PI;
    const reach = radius + 0.2;
    return egg(
      [reach * Math.cos(turn), 0.13, reach * Math.sin(turn)],
      [0.25 + 0.03 * noise(index * 3.1, 1), 0.2 + 0.04 * noise(index * 2.3, 4), 0.23],
    );
  });
  const below = both(egg([0, 0, 0], [radius * 1.05, 0.3, radius * 1.05]), (_x, y) => -y);
  return [
    {
      solid: rough(join(...stones), 0.02, 3),
      colour: '#bdb2a0',
      hatch: [0.9, 0.45, 0],
      crease: 0.3,
    },
    { solid: below, colour: '#8f3d24', glows: true, crease: -1 },
    {
      solid: rough(join(...coals(0)), 0.02, 8),
      colour: '#d9622e',
      glows: true,
      crease: 0.6,
      fold: 2,
    },
    {
      solid: rough(join(...coals(1)), 0.02, 8),
      colour: '#a5482c',
      glows: true,
      crease: 0.6,
      fold: 2,
    },
    {
      solid: rough(join(...coals(2)), 0.02, 8),
      colour: '#5b4238',
      glows: true,
      crease: 0.6,
      fold: 2,
    },
  ];
}
