import { noise } from '../noise.ts';
import { oneThing, type Part } from '../scene.ts';
import {
  both,
  cut,
  drum,
  every,
  join,
  limb,
  moved,
  rod,
  rough,
  type Solid,
  smooth,
  turned,
} from '../solids.ts';
import type { Vector } from '../vector.ts';
import { rope, stone } from './materials.ts';

const { atan2, cos, hypot, PI, sin } = Math;
const shaftRadius = 0.37;

/** Ground with the mouth of a well in it. */
export const groundRoundWell: Part = {
  ground: true,
  solid: (x, y, z) => Math.max(y, shaftRadius + 0.05 - hypot(x, z)),
};

/** The stone rim of a well; ropes have worn grooves into its inner edge. */
export function wellHead(): Part[] {
  const rim = turned(
    [
      [shaftRadius, -2.2],
      [shaftRadius, 0.36],
      [shaftRadius + 0.05, 0.42],
      [0.66, 0.42],
      [0.7, 0.38],
      [0.7, -2.2],
    ],
    0.004,
  );
  const grooves = [-165, -140, -112, -84, -62, -30, 8, 40, 160].map((degrees) => {
    const [x, z] = [cos((degrees * PI) / 180), sin((degrees * PI) / 180)];
    return join(
      limb([x * 0.36, 0.05, z * 0.36], [x * 0.37, 0.38, z * 0.37], 0.022, 0.03),
      limb([x * 0.36, 0.385, z * 0.36], [x * 0.56, 0.45, z * 0.56], 0.034, 0.02),
    );
  });
  const joints: Solid = (x, y, z) => {
    const turn = atan2(z, x) + Math.floor(y / 0.25) * 0.3;
    return Math.min(every(0.25, y), every(PI / 6, turn) * hypot(x, z));
  };
  const wall = cut(rough(rim, 0.008, 9), join(...grooves), 0.012);
  /** The deeper, the darker. */
  const depth = (top: number, bottom: number, colour: string): Part => ({
    solid: both(wall, (_x, y) => Math.max(y - top, bottom - y)),
    colour,
    hatch: [0, 1, 0],
    marks: joints,
    crease: 0.45,
    seamless: true,
  });
  return oneThing([
    depth(1, -0.02, stone),
    depth(-0.02, -0.22, '#a39685'),
    depth(-0.22, -0.46, '#776b62'),
    depth(-0.46, -2.2, '#4c4241'),
    { solid: drum([0, -1.25, 0], 0.5, 0.05), colour: '#40363a', seamless: true },
  ]);
}

/** A bucket of leather, sewn together, a crosspiece in its mouth. */
export function leatherBucket([x, y, z]: Vector): Part[] {
  const bag = turned(
    [
      [0, 0],
      ...smooth(
        [
          [0.075, 0.002],
          [0.12, 0.035],
          [0.132, 0.11],
          [0.118, 0.2],
          [0.128, 0.26],
        ] as [number, number][],
        3,
      ),
      [0.114, 0.26],
      [0.106, 0.2],
      [0.11, 0.06],
      [0, 0.04],
    ],
    0.003,
  );
  const soft: Solid = (px, py, pz) =>
    bag(px, py, pz) + 0.006 * noise(atan2(pz, px) * 4, py * 5, 2) * (1 + py);
  const seam: Solid = (px, py, pz) => (pz > 0 ? Math.abs(px + 0.03 + py * 0.06) : 1);
  const handle = rod(
    [
      [-0.12, 0.25, 0],
      [-0.085, 0.36, 0],
      [0, 0.41, 0],
      [0.085, 0.36, 0],
      [0.12, 0.25, 0],
    ],
    0.009,
  );
  const placed = (solid: Solid) => moved(solid, [x, y, z]);
  return oneThing([
    { solid: placed(soft), colour: '#a06a43', marks: placed(seam) },
    { solid: placed(limb([-0.13, 0.245, 0], [0.13, 0.245, 0], 0.012)), colour: '#b58a5a' },
    { solid: placed(handle), colour: rope },
  ]);
}

/** A rope along these places, ending in a coil on the ground. */
export function coiledRope(places: readonly Vector[], [x, , z]: Vector): Part {
  const radius = 0.016;
  const turns = Array.from({ length: 21 }, (_, step): Vector => {
    const index = step * 2;
    const angle = index * 0.62 - 1.2;
    const reach = 0.12 + 0.06 * Math.abs(sin(index * 0.11)) + 0.012 * sin(index * 1.7);
    return [x + reach * 1.25 * cos(angle), radius + index * 0.0016, z + reach * sin(angle)];
  });
  const strands: Solid = (px, py, pz) => every(0.03, px + py + pz);
  return {
    solid: join(rod(places, radius), rod(turns, radius)),
    colour: '#b3935f',
    marks: strands,
    crease: -0.2,
  };
}
