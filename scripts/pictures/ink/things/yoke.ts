import { oneThing, type Part } from '../scene.ts';
import { limb, rod, type Solid } from '../solids.ts';
import { add, type Vector } from '../vector.ts';
import { beast } from './beasts.ts';
import { rope, wood } from './materials.ts';

/** Two oxen side by side under a yoke; `at` is the ground between them. */
export function yokedOxen(at: Vector, face: number, apart = 1.24) {
  const [sin, cos] = [Math.sin((face * Math.PI) / 180), Math.cos((face * Math.PI) / 180)];
  /** From the ground between them: to their left, up, forward. */
  const place = (left: number, up: number, forward: number): Vector =>
    add(at, [cos * left + sin * forward, up, cos * forward - sin * left]);
  const neck = 0.7;
  const sides = [-apart / 2, apart / 2] as const;
  const bow = (middle: number): Solid =>
    rod(
      [
        place(middle - 0.21, 1.54, neck),
        place(middle - 0.215, 1.2, neck),
        place(middle - 0.14, 0.95, neck + 0.02),
        place(middle, 0.87, neck + 0.02),
        place(middle + 0.14, 0.95, neck + 0.02),
        place(middle + 0.215, 1.2, neck),
        place(middle + 0.21, 1.54, neck),
      ],
      0.023,
    );
  const beam = rod(
    [
      place(sides[0] - 0.36, 1.42, neck),
      place(sides[0], 1.47, neck),
      place(0, 1.42, neck),
      place(sides[1], 1.47, neck),
      place(sides[1] + 0.36, 1.42, neck),
    ],
    0.062,
  );
  const lashing = [-0.05, 0, 0.05].map((aside) =>
    rod(
      [
        place(aside, 1.5, neck - 0.04),
        place(aside, 1.5, neck + 0.04),
        place(aside, 1.3, neck + 0.07),
        place(aside, 1.27, neck - 0.05),
      ],
      0.018,
    ),
  );
  const yoke: Part[] = [
    { solid: beam, colour: '#b5523b' },
    ...sides.map((middle): Part => ({ solid: bow(middle), colour: wood })),
    { solid: limb(place(0, 1.34, neck + 0.5), place(0, 0.8, -1.9), 0.05, 0.06), colour: wood },
    ...lashing.map((solid): Part => ({ solid, colour: rope })),
  ];
  return {
    place,
    neck,
    parts: [
      ...beast('ox', place(sides[0], 0, 0), face, { step: 0.1, coat: '#c9a67c' }),
      ...beast('ox', place(sides[1], 0, 0.04), face, { step: -0.08 }),
      ...oneThing(yoke),
    ],
  };
}
