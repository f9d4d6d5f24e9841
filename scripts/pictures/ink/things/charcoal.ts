import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { both, egg, join, moved, rough, type Solid, turned } from '../solids.ts';
import type { Vector } from '../vector.ts';

/** Glowing charcoal heaped up in a shallow iron pan on a low foot. */
export function brazier(at: Vector): Part[] {
  const pan = turned(
    [
      [0, 0.12],
      [0.16, 0.12],
      [0.2, 0],
      [0.24, 0],
      [0.22, 0.14],
      [0.4, 0.22],
      [0.46, 0.32],
      [0.42, 0.32],
      [0.36, 0.25],
      [0, 0.22],
    ],
    0.004,
  );
  const coals = Array.from({ length: 60 }, (_, index): Solid => {
    const turn = index * 2.4;
    const reach = 0.37 * Math.sqrt(index / 60);
    const height = 0.31 + 0.13 * (1 - (reach / 0.37) ** 2);
    const size = 0.05 + 0.015 * noise(index * 3.7, 2);
    return egg([reach * Math.cos(turn), height, reach * Math.sin(turn)], [size * 1.25, size, size]);
  });
  const placed = (solid: Solid) => moved(solid, at);
  return oneThing([
    { solid: placed(pan), colour: '#6b5a50', hatch: [0, 1, 0] },
    {
      solid: placed(egg([0, 0.28, 0], [0.4, 0.145, 0.4])),
      colour: '#ffb347',
      glows: true,
      crease: -1,
      castsNoShadow: true,
    },
    {
      solid: placed(rough(join(...coals), 0.008, 24)),
      colour: '#cf4a22',
      glows: true,
      crease: 0.2,
      castsNoShadow: true,
    },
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
