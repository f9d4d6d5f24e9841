import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import { ball, both, cut, egg, join, melt, moved, rough, type Solid, thicker } from '../solids.ts';
import type { Vector } from '../vector.ts';

const dough = '#eddcb8';

/** A flat round loaf, dimpled by fingertips and browned in places. */
export function flatLoaf([x, y, z]: Vector, radius = 0.13, colour = '#d5a868', bumps = 0.02): Part {
  const dimple = (index: number) => {
    const turn = index * 2.4;
    const reach = radius * 0.85 * Math.sqrt((index + 0.5) / 11);
    return ball([reach * Math.cos(turn), radius * 0.3, reach * Math.sin(turn)], radius * 0.16);
  };
  const loaf = egg([0, radius * 0.1, 0], [radius, radius * 0.16, radius]);
  const dimples = join(...Array.from({ length: 11 }, (_, index) => dimple(index)));
  return {
    solid: moved(rough(cut(loaf, dimples, radius * 0.04), radius * bumps, 9 / radius), [x, y, z]),
    colour,
    crease: 0.4,
  };
}

/** A lump kept from the last baking: small, wrinkled and sour. */
export const oldDough = (at: Vector, radius: number): Part => ({
  solid: moved(
    rough(
      melt(
        radius * 0.4,
        egg([0, radius * 0.55, 0], [radius, radius * 0.62, radius * 0.85]),
        egg(
          [radius * 0.4, radius * 0.5, radius * 0.2],
          [radius * 0.75, radius * 0.5, radius * 0.7],
        ),
      ),
      radius * 0.09,
      2.6 / radius,
    ),
    at,
  ),
  colour: '#cfb182',
  crease: 0.5,
});

/** Risen dough that bulges out of its bowl, full of bubbles; some have burst. */
export function risenDough(at: Vector, radius: number): Part[] {
  const dome: Solid = egg([0, 0, 0], [radius, radius * 0.55, radius]);
  const places = Array.from({ length: 34 }, (_, index) => {
    const turn = index * 2.4 + noise(index * 1.7, 3) * 0.4;
    const out = 0.93 * Math.sqrt((index + 0.4) / 34);
    const height = 0.55 * Math.sqrt(1 - out * out);
    const size = radius * (0.045 + 0.05 * Math.abs(noise(index * 3.1, 8)));
    const middle: Vector = [
      radius * out * Math.cos(turn) * 0.97,
      radius * height * 0.95,
      radius * out * Math.sin(turn) * 0.97,
    ];
    return { middle, size, burst: index % 3 === 1 };
  });
  const whole = places.filter(({ burst }) => !burst).map(({ middle, size }) => ball(middle, size));
  const pits = places
    .filter(({ burst }) => burst)
    .map(({ middle: [x, y, z], size }) => ball([x, y + size * 0.6, z], size));
  const swollen = cut(melt(radius * 0.07, dome, ...whole), join(...pits), radius * 0.01);
  return oneThing([
    { solid: moved(swollen, at), colour: dough, crease: 0.55 },
    {
      solid: moved(both(thicker(dome, -radius * 0.02), join(...pits)), at),
      colour: '#d9c094',
      crease: -1,
    },
  ]);
}

/** Dough that was just kneaded, in its bowl: folded over, with dents from the fingers. */
export function kneadedDough(at: Vector, radius: number): Part {
  const [low, back, front] = [
    egg([0, 0, 0], [radius, radius * 0.42, radius]),
    egg([-radius * 0.16, radius * 0.3, -radius * 0.3], [radius * 0.7, radius * 0.3, radius * 0.42]),
    egg(
      [radius * 0.1, radius * 0.34, radius * 0.26],
      [radius * 0.72, radius * 0.26, radius * 0.44],
    ),
  ];
  const fingers = [0, 1, 2, 3].map((index) =>
    ball(
      [radius * (-0.2 + index * 0.22), radius * 0.66, radius * (0.42 - index * 0.05)],
      radius * 0.13,
    ),
  );
  const solid = cut(melt(radius * 0.03, low, back, front), join(...fingers), radius * 0.05);
  return { solid: moved(solid, at), colour: dough, crease: 0.75 };
}
