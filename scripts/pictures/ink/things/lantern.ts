import { oneThing, type Part } from '../scene.ts';
import {
  both,
  box,
  cut,
  drum,
  egg,
  join,
  limb,
  melt,
  moved,
  ring,
  rough,
  type Solid,
  smooth,
  spun,
  thicker,
  turned,
} from '../solids.ts';
import type { Vector } from '../vector.ts';
import { flames } from './fire.ts';
import { clay, wood } from './materials.ts';

const shell = turned(
  [
    [0, 0],
    [0.125, 0],
    [0.13, 0.012],
    [0.122, 0.03],
    ...smooth(
      [
        [0.122, 0.24],
        [0.112, 0.3],
        [0.08, 0.345],
        [0.03, 0.365],
      ] as [number, number][],
      4,
    ),
    [0, 0.366],
    [0, 0.35],
    ...smooth(
      [
        [0.03, 0.35],
        [0.072, 0.332],
        [0.1, 0.294],
        [0.11, 0.24],
      ] as [number, number][],
      4,
    ),
    [0.11, 0.03],
    [0, 0.03],
  ],
  0.001,
);

/** An arch towards the viewer, and holes above for the smoke. */
const openings = join(
  box([0, 0.12, 0.12], [0.066, 0.075, 0.09]),
  spun(moved(drum([0, 0, 0], 0.066, 0.09), [0, 0.12, -0.195]), 'x', 90),
  ...[-1, 0, 1].map(
    (step): Solid => limb([0.045 * step, 0.3, 0], [0.085 * step, 0.325, 0.2], 0.0085),
  ),
);

/** The wall behind the flame, bright from its light. */
const litWall = both(
  cut(drum([0, 0.15, 0], 0.111, 0.125), drum([0, 0.15, 0], 0.106, 0.2)),
  (_x, _y, z) => z - 0.01,
);

/** A lantern of clay, open on one side, with a small lamp burning in it. */
export function clayLantern(at: Vector, turn: number): Part[] {
  const placed = (solid: Solid) => moved(spun(solid, 'y', turn), at);
  const handle = spun(ring([0, 0, 0], 0.042, 0.009), 'x', 90);
  const lamp = melt(
    0.012,
    drum([0, 0.05, 0], 0.045, 0.018, 0.012),
    limb([0.02, 0.052, 0.02], [0.035, 0.056, 0.05], 0.014),
  );
  const [x, y, z] = at;
  return [
    ...oneThing([
      {
        solid: placed(join(cut(shell, openings, 0.004), moved(handle, [0, 0.402, 0]))),
        colour: clay,
        hatch: [0, 1, 0],
        crease: 0.3,
      },
      { solid: placed(lamp), colour: '#a8683f', glows: true },
      { solid: placed(litWall), colour: '#dd9a50', glows: true, crease: -1 },
    ]),
    ...flames([[x + 0.02, y + 0.085, z + 0.045]], 0.12),
  ];
}

/** Staves of pine tied together, held upright by stones; it burns at its upper end. */
export function torch(foot: Vector, height: number): Part[] {
  const staves = Array.from({ length: 8 }, (_, index): Solid => {
    const angle = (index * Math.PI) / 4;
    const [x, z] = [Math.cos(angle), Math.sin(angle)];
    const top = height + 0.014 * Math.sin(index * 2.3);
    return limb([0.014 * x, -0.05, 0.014 * z], [0.03 * x, top, 0.03 * z], 0.009, 0.0125);
  });
  const band = (level: number): Solid => {
    const reach = 0.0245 + (0.018 * level) / height;
    return join(ring([0, level, 0], reach, 0.0055), ring([0, level + 0.01, 0], reach, 0.0055));
  };
  const charred = both(thicker(join(...staves), 0.001), (_x, y) => height * 0.91 - y);
  const parts: Part[] = [
    { solid: moved(rough(join(...staves), 0.001, 40), foot), colour: wood, crease: 0.3 },
    { solid: moved(charred, foot), colour: '#4d3529', crease: 0.3 },
    {
      solid: moved(join(band(height * 0.3), band(height * 0.62), band(height * 0.85)), foot),
      colour: '#6d5638',
      crease: 0,
    },
  ];
  const stones = Array.from({ length: 7 }, (_, index): Solid => {
    const angle = index * 0.9 + 0.3;
    const size = 0.032 + 0.006 * Math.sin(index * 4);
    const place: Vector = [0.058 * Math.cos(angle), 0.018, 0.058 * Math.sin(angle)];
    return egg(place, [size, size * 0.8, size * 0.9]);
  });
  return [
    ...oneThing(parts.map((part) => ({ ...part, castsNoShadow: true }))),
    { solid: moved(join(...stones), foot), colour: '#a08c78', crease: 0.5 },
  ];
}
