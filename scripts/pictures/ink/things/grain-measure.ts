/*
 * Turns a wall profile round the upright axis and lays hoops on it, all at the origin, then cuts
 * out the wedge and moves the result into place. The marks are not moved along, so they subtract
 * the place themselves.
 */
import { oneThing, type Part } from '../scene.ts';
import { both, cut, every, half, join, moved, type Solid, turned } from '../solids.ts';
import type { Vector } from '../vector.ts';
import { wood } from './materials.ts';

const { atan2, hypot, PI } = Math;

/** A wooden measure with three hoops; unless `whole`, a wedge of its wall is left out to show the inside. */
export function grainMeasure(
  [x, y, z]: Vector,
  radius = 0.2,
  height = 0.3,
  { whole = false } = {},
): Part[] {
  // Must follow the slanting wall of `vessel`: with the defaults 0.18 at the bottom, 0.19 halfway
  // and 0.2 at the top.
  const wallAt = (level: number) => radius * (0.9 + (level / height) * 0.1);
  const vessel = turned(
    [
      [0, 0],
      [radius * 0.9, 0],
      [radius, height],
      [radius - 0.018, height],
      [radius * 0.9 - 0.018, 0.02],
      [0, 0.02],
    ],
    0.002,
  );
  // Each hoop reaches 0.012 into the wall, less than its thickness of 0.018, so it does not show
  // inside.
  const hoop = (level: number) =>
    turned(
      [
        [wallAt(level) - 0.012, level - 0.013],
        [wallAt(level) + 0.009, level - 0.013],
        [wallAt(level) + 0.009, level + 0.013],
        [wallAt(level) - 0.012, level + 0.013],
      ],
      0.002,
    );
  // Opens about 65 degrees between +x and +z, and only above 0.045, so the floor stays whole.
  const wedge = both(
    both(half([-1, 0, 0.15], -0.01), half([0.3, 0, -1], -0.02)),
    half([0, -1, 0], -0.045),
  );
  const placed = (solid: Solid) => moved(whole ? solid : cut(solid, wedge), [x, y, z]);
  const staves: Solid = (px, py, pz) => {
    const [dx, dy, dz] = [px - x, py - y, pz - z];
    const reach = hypot(dx, dz);
    if (dy < 0.025 && reach < radius * 0.85) return every(0.05, dx);
    // Times the distance from the axis, the angle becomes a length, so the 22 joints are drawn
    // equally wide at every radius.
    return every(PI / 11, atan2(dz, dx)) * reach;
  };
  return oneThing([
    { solid: placed(vessel), colour: wood, hatch: [0, 1, 0], crease: 0.6, marks: staves },
    { solid: placed(join(hoop(0.035), hoop(height / 2), hoop(height - 0.025))), colour: '#8b6a44' },
  ]);
}
