import type { Part } from '../scene.ts';
import { join, rod, type Solid } from '../solids.ts';
import type { Vector } from '../vector.ts';

/** Tongues of fire on these places, a lighter one before each. */
export function flames(feet: readonly Vector[], height: number): Part[] {
  const tongues = (share: number, nearer: number): Solid =>
    join(
      ...feet.map(([x, y, z], index) => {
        const tip = height * share * (0.8 + 0.2 * Math.sin(index * 2.6));
        const bend = height * (index % 2 === 0 ? 0.08 : -0.07);
        return rod(
          [
            [x, y, z + nearer],
            [x - bend, y + tip * 0.35, z + nearer],
            [x + bend, y + tip * 0.7, z + nearer],
            [x + bend * 0.3, y + tip, z + nearer],
          ],
          height * share * 0.22,
          height * 0.01,
        );
      }),
    );
  return [
    { solid: tongues(1, 0), colour: '#e98a34', glows: true },
    { solid: tongues(0.6, height * 0.3), colour: '#ffd066', glows: true, castsNoShadow: true },
  ];
}
