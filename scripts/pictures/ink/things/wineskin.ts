import { noise } from '../noise.ts';
import { oneThing, type Part, reshaped } from '../scene.ts';
import {
  both,
  cut,
  egg,
  half,
  join,
  limb,
  melt,
  moved,
  type Solid,
  spun,
  thicker,
} from '../solids.ts';
import { add, dot, minus, scaled, unit, type Vector } from '../vector.ts';
import { rope, wine } from './materials.ts';

/** A leg or the neck of the goat, tied off: it narrows to the cord and opens again behind it. */
function tied(from: Vector, to: Vector, root: number, narrow: number) {
  const along = unit(minus(to, from));
  const end = add(to, along, narrow * 2.4);
  const tuft = both(limb(to, end, narrow, narrow * 1.9), half(along, dot(along, end)));
  const cord = (step: number) => {
    const middle = add(to, along, narrow * step);
    return limb(middle, add(middle, along, narrow * 0.1), narrow * 1.45);
  };
  return {
    skin: melt(0.02, limb(from, to, root, narrow), tuft),
    cord: both(join(cord(-0.3), cord(0.4)), slice(along, to, narrow)),
  };
}

const slice = (along: Vector, at: Vector, reach: number): Solid =>
  both(
    half(along, dot(along, at) + reach * 0.75),
    half(scaled(along, -1), -dot(along, at) + reach * 0.65),
  );

/** The skin of a goat as a bag, lying on the ground, its neck to the right. */
function skinBag(height: number) {
  const belly = egg([0, height, 0], [0.36, height, 0.22]);
  const neck = tied([0.2, height * 1.1, 0], [0.47, height * 1.75, 0.02], 0.14, 0.034);
  const legs = [
    tied([0.2, height, 0.1], [0.35, height * 0.62, 0.25], 0.075, 0.023),
    tied([-0.22, height, 0.1], [-0.39, height * 0.66, 0.24], 0.085, 0.023),
    tied([-0.22, height * 1.2, -0.06], [-0.42, height * 1.72, -0.14], 0.085, 0.023),
  ];
  return {
    skin: melt(0.07, belly, neck.skin, ...legs.map((leg) => leg.skin)),
    cords: join(neck.cord, ...legs.map((leg) => leg.cord)),
  };
}

const placed = (parts: Part[], at: Vector, turn: number) =>
  oneThing(reshaped(parts, (solid) => moved(spun(solid, 'y', turn), at)));

/** New leather, blown up tight by the young wine in it. */
export function newWineskin(at: Vector, turn = 0): Part[] {
  const { skin, cords } = skinBag(0.215);
  const seam: Solid = (x, y, z) => (z > 0 && Math.abs(x) < 0.27 ? Math.abs(y - 0.27 + x * x) : 1);
  return placed(
    [
      { solid: skin, colour: '#c98f57', marks: seam, crease: 0.2 },
      { solid: cords, colour: rope },
    ],
    at,
    turn,
  );
}

/** Old leather, hard and cracked: it has burst, and the wine runs out. */
export function burstWineskin(at: Vector, turn = 0): Part[] {
  const { skin, cords } = skinBag(0.165);
  const wrinkled: Solid = (x, y, z) => {
    const distance = skin(x, y, z);
    if (distance > 0.06) return distance - 0.01;
    return distance + 0.012 * Math.abs(noise(x * 9, y * 16, z * 9)) - 0.004;
  };
  const tear = melt(
    0.01,
    limb([-0.2, 0.29, 0.14], [-0.06, 0.21, 0.21], 0.004, 0.052),
    limb([-0.06, 0.21, 0.21], [0.02, 0.12, 0.23], 0.052, 0.045),
    limb([0.02, 0.12, 0.23], [0.16, 0.09, 0.2], 0.035, 0.003),
  );
  const cracks: Solid = (x, y, z) => Math.abs(noise(x * 10, y * 13, z * 10 + 7)) * 0.06;
  const stream = melt(
    0.03,
    limb([-0.01, 0.12, 0.19], [0.015, 0.08, 0.225], 0.026, 0.022),
    limb([0.015, 0.08, 0.225], [0.03, 0, 0.27], 0.022, 0.03),
  );
  const puddle = melt(
    0.05,
    egg([0.04, 0, 0.36], [0.25, 0.012, 0.09]),
    egg([0.22, 0, 0.42], [0.17, 0.011, 0.055]),
    egg([-0.14, 0, 0.41], [0.12, 0.011, 0.05]),
  );
  return placed(
    [
      { solid: cut(wrinkled, tear), colour: '#94795f', marks: cracks, crease: 0.5 },
      { solid: thicker(skin, -0.03), colour: '#5c2230', seamless: true },
      { solid: cords, colour: rope },
      { solid: melt(0.03, stream, puddle), colour: wine, crease: -1 },
    ],
    at,
    turn,
  );
}
