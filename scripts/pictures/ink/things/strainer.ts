import { folded } from '../people/cloth.ts';
import { oneThing, type Part } from '../scene.ts';
import { both, cut, egg, join, limb, ring, thicker } from '../solids.ts';
import { linen } from './linen.ts';
import { wine, wood } from './materials.ts';

export const strainerTop = 0.31;

/** A cloth hangs in a wooden ring on three legs, wine stands in it. */
export function strainer(): Part[] {
  const top = strainerTop;
  const radius = 0.115;
  const bag = egg([0, top, 0], [radius, 0.1, radius]);
  const shell = cut(bag, thicker(bag, -0.005));
  const lower = both(shell, (_x, y) => y - top);
  const legs = [35, 150, 270].map((degrees) => {
    const turn = (degrees * Math.PI) / 180;
    const [x, z] = [Math.cos(turn), Math.sin(turn)];
    return limb(
      [x * (radius + 0.007), top - 0.014, z * (radius + 0.007)],
      [x * 0.165, 0, z * 0.165],
      0.0075,
      0.0065,
    );
  });
  /** The cloth is laid over the ring and hangs down a little outside. */
  const collar = folded(
    both(
      cut(
        limb([0, top + 0.004, 0], [0, top - 0.2, 0], radius + 0.012, radius + 0.05),
        limb([0, top + 0.2, 0], [0, top - 0.4, 0], radius + 0.001),
      ),
      (_x, y) => Math.max(top - 0.032 - y, y - top),
    ),
    { depth: 0.0035, seed: 3, perMetre: 60 },
  );
  return oneThing([
    { solid: join(...legs), colour: wood },
    {
      solid: join(lower, collar, ring([0, top, 0], radius + 0.004, 0.008)),
      colour: linen,
      crease: 0.4,
    },
    { solid: both(thicker(bag, -0.004), (_x, y) => y - top + 0.045), colour: wine },
    { solid: both(thicker(bag, 0.0008), (_x, y) => y - top + 0.05), colour: '#b98083', crease: -1 },
  ]);
}

/** Wine seeps through the whole bottom of the cloth: thin threads that break into drops. */
export function dripping(to: number): Part {
  const places = [
    [0.002, 0.02, 1],
    [-0.02, 0.012, 0.3],
    [0.026, 0.008, 0.42],
    [-0.042, -0.008, 0.14],
    [0.046, -0.01, 0.2],
  ] as const;
  const threads = places.flatMap(([x, z, thread], index) => {
    const from = strainerTop - 0.1 * Math.sqrt(1 - (x * x + z * z) / 0.115 ** 2) - 0.004;
    const end = from - (from - to) * thread;
    const drops = [0.026, 0.058]
      .map((below) => end - below - 0.005 * (index % 3))
      .filter((y) => y > to + 0.03)
      .map((y) => egg([x, y, z], [0.0024, 0.0052, 0.0024]));
    return [
      limb([x, from, z], [x, end, z], 0.002, 0.0013),
      egg([x, end, z], [0.0026, 0.005, 0.0026]),
      ...drops,
    ];
  });
  return { solid: join(...threads), colour: wine, seamless: true, castsNoShadow: true };
}
