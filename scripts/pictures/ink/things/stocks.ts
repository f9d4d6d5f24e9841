import { oneThing, type Part } from '../scene.ts';
import { box, cut, every, join, limb, moved, type Solid, spun } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { wood } from './materials.ts';

const [halfLength, halfHeight, halfDepth] = [0.72, 0.13, 0.13];
const seam = 0.3;
const iron = '#7c7f80';

/**
 * Two heavy beams with holes for two feet between them; `at` is the ground below their middle. The
 * upper beam turns on a pin at its right end, a bolt holds it down at its left one.
 */
export function stocks(at: Vector, open = 0): Part[] {
  const hole = join(...[-0.2, 0.2].map((x) => limb([x, seam, -1], [x, seam, 1], 0.085)));
  const beam = (y: number) =>
    cut(box([0, y, 0], [halfLength, halfHeight, halfDepth], 0.015), hole, 0.01);
  const grain =
    (middle: number): Solid =>
    (x, y, z) => {
      const line = y - middle + 0.012 * Math.sin(x * 4 + middle * 9) + 0.03;
      const from = 0.43 + 0.12 * Math.sin(Math.round(line / 0.075) * 2.6 + middle * 20);
      return Math.abs(x) > from && z > 0.1 ? every(0.075, line) : 1;
    };
  const pin: Vector = [halfLength - 0.12, seam + halfHeight, 0];
  const raised = (solid: Solid) =>
    moved(spun(moved(solid, [-pin[0], -pin[1], 0]), 'z', -open), pin);
  const slot = box([-0.58, seam + halfHeight, 0], [0.055, 0.3, 0.05]);
  const upper = cut(beam(seam + halfHeight + 0.004), slot);
  const tongue = box([-0.58, seam + 0.17, 0], [0.042, 0.25, 0.035], 0.008);
  const cheeks = [-1, 1].map((side) =>
    box([pin[0], seam + 0.03, side * (halfDepth + 0.018)], [0.06, 0.2, 0.018], 0.012),
  );
  const feet = [-0.5, 0.5].map((x) => box([x, 0.03, 0], [0.09, 0.03, 0.26], 0.01));
  const bolt = open
    ? limb([-0.5, 0.03, 0.52], [-0.14, 0.03, 0.6], 0.026)
    : limb([-0.76, seam + 0.31, 0], [-0.38, seam + 0.31, 0], 0.026);
  const parts: Part[] = [
    { solid: beam(seam - halfHeight - 0.004), colour: wood, marks: grain(seam - halfHeight) },
    { solid: raised(upper), colour: wood, marks: raised(grain(seam + halfHeight)) },
    { solid: join(...feet), colour: '#94704a' },
    { solid: tongue, colour: '#94704a' },
    {
      solid: join(...cheeks, limb([pin[0], pin[1], -0.18], [pin[0], pin[1], 0.18], 0.024)),
      colour: iron,
    },
    { solid: bolt, colour: '#b5523b' },
  ];
  return oneThing(
    parts.map((part) => ({
      ...part,
      solid: moved(part.solid, at),
      marks: part.marks && moved(part.marks, at),
    })),
  );
}
