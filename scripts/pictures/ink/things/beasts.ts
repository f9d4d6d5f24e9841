import { oneThing, type Part, reshaped } from '../scene.ts';
import {
  ball,
  both,
  box,
  egg,
  half,
  join,
  larger,
  limb,
  melt,
  moved,
  nothing,
  rod,
  rough,
  type Solid,
  spun,
  thicker,
} from '../solids.ts';
import type { Vector } from '../vector.ts';

type Place = readonly [ahead: number, height: number];

interface Breed {
  size: number;
  coat: string;
  /** Where it has another colour than the coat. */
  muzzle?: string;
  belly: number;
  /** End of the neck and of the skull, seen from the side. */
  neck: Place;
  head: Place;
  ears: number;
  /** How broad skull and muzzle are; 1 is a donkey's. */
  skull?: number;
  horns?: boolean;
  wool?: boolean;
  mane?: boolean;
  /** Colour of a long tail. */
  longTail?: string;
}

const breeds = {
  donkey: {
    size: 1,
    coat: '#9c8f80',
    muzzle: '#d9cdb9',
    belly: 0.2,
    neck: [0.74, 1.2],
    head: [1.03, 0.98],
    ears: 0.24,
    mane: true,
  },
  horse: {
    size: 1.28,
    coat: '#e4dccb',
    muzzle: '#b9aa98',
    belly: 0.2,
    neck: [0.72, 1.36],
    head: [1.02, 1.05],
    ears: 0.07,
    skull: 1.12,
    longTail: '#a39682',
    mane: true,
  },
  ox: {
    size: 1.22,
    coat: '#a8744c',
    belly: 0.25,
    neck: [0.76, 1.02],
    head: [0.95, 0.8],
    ears: 0.03,
    skull: 1.32,
    horns: true,
  },
  sheep: {
    size: 0.74,
    coat: '#e9dfca',
    muzzle: '#a37a55',
    belly: 0.27,
    neck: [0.7, 1.2],
    head: [0.98, 1.02],
    ears: 0.2,
    wool: true,
  },
} satisfies Record<string, Breed>;

const lowered: Pick<Breed, 'neck' | 'head'> = { neck: [0.92, 0.7], head: [1.03, 0.45] };

interface Bearing {
  /** How far the legs are apart. */
  step?: number;
  collar?: boolean;
  coat?: string;
  /** With the head down at the ground. */
  grazing?: boolean;
  /** Seen from afar, wool has larger curls. */
  afar?: boolean;
}

/** Four-legged animals, modelled with the head to the right; `face` as with people. */
export function beast(
  kind: keyof typeof breeds,
  at: Vector,
  face = 90,
  { step = 0.12, collar = false, grazing = false, afar = false, ...look }: Bearing = {},
): Part[] {
  const breed: Breed = { ...breeds[kind], ...(grazing && lowered) };
  const { neck, head, muzzle, belly, skull: broad = 1 } = breed;
  const coat = look.coat ?? breed.coat;
  const pair = (part: (side: 1 | -1) => Solid) => join(part(1), part(-1));
  /** On the front of the face, counted from the horns towards the mouth. */
  const onSkull = (share: number, side: number): Vector => {
    const [ahead, down] = [head[0] - neck[0], head[1] - neck[1]];
    const out = 0.05 / Math.hypot(ahead, down);
    return [neck[0] + ahead * share - down * out, neck[1] + down * share + ahead * out, side];
  };
  const legs: Leg[] = [
    { ahead: 0.38, side: 0.11, step },
    { ahead: 0.38, side: -0.11, step: -step },
    { ahead: -0.42, side: 0.11, step: -step, hind: true },
    { ahead: -0.42, side: -0.11, step, hind: true },
  ];
  const trunk = melt(
    0.12,
    limb([0.36, 0.86, 0], [-0.36, 0.9, 0], belly, belly + 0.01),
    egg([0, 0.8, 0], [0.42, belly * 1.02, belly * 1.08]),
    limb([0.42, 0.95, 0], [...neck, 0], 0.16, 0.1),
  );
  const snout = limb(
    [head[0] - 0.03, head[1], 0],
    [head[0] + 0.035, head[1] - 0.045, 0],
    0.074 * broad,
    0.062 * broad,
  );
  const forehead = melt(
    0.05,
    limb([...neck, 0], [...head, 0], 0.1, 0.066 * broad),
    egg([neck[0] + 0.05, neck[1] - 0.03, 0], [0.12, 0.1, 0.085 * broad]),
  );
  const skull = muzzle ? forehead : melt(0.015, forehead, snout);
  const dewlap = limb([0.5, 0.72, 0], [neck[0] - 0.04, neck[1] - 0.16, 0], 0.05, 0.025);
  const body = melt(0.07, trunk, skull, breed.horns ? dewlap : nothing);
  const ear = (side: 1 | -1) => {
    if (breed.wool) {
      const root: Vector = [neck[0] + 0.02, neck[1] + 0.03, side * 0.08];
      return limb(root, [root[0] - 0.03, root[1] - 0.1, side * (0.08 + breed.ears)], 0.045, 0.025);
    }
    return limb(
      [neck[0] - 0.02, neck[1] + 0.07, side * 0.05],
      [
        neck[0] - (breed.horns ? 0.02 : 0.09),
        neck[1] + 0.07 + breed.ears,
        side * (breed.horns ? 0.24 : 0.1),
      ],
      0.034,
      0.012,
    );
  };
  const hooves = legs.map(({ ahead, side, step: moved, hind }) => {
    const place = ahead + moved * (hind ? 1 : 0.8) + 0.005;
    return limb([place, 0.035, side], [place, 0.06, side], 0.043, 0.036);
  });

  const parts: Part[] = [
    {
      solid: breed.wool
        ? rough(thicker(melt(0.07, trunk, fatTail), 0.02), 0.03, afar ? 8 : 14)
        : melt(0.05, body, ...legs.map(leg)),
      colour: coat,
      crease: 0.4,
    },
    ...(breed.wool ? [{ solid: skull, colour: muzzle }] : []),
    ...(muzzle ? [{ solid: snout, colour: muzzle, seamless: true }] : []),
    { solid: pair(ear), colour: breed.wool ? muzzle : coat },
    { solid: join(...hooves), colour: '#4f4238' },
    {
      solid: pair((side) =>
        breed.horns
          ? ball(onSkull(0.42, side * 0.085), 0.0185)
          : ball([neck[0] + 0.13, neck[1] - 0.045, side * 0.073], 0.014),
      ),
      colour: '#33271f',
      seamless: true,
    },
  ];
  if (breed.wool) parts.push({ solid: join(...legs.map(leg)), colour: muzzle });
  else if (breed.longTail) parts.push({ solid: longTail, colour: breed.longTail });
  else parts.push({ solid: tail, colour: coat });
  if (breed.horns) {
    const nostril = (side: 1 | -1) => egg(onSkull(1.32, side * 0.036), [0.014, 0.013, 0.012]);
    parts.push({ solid: pair((side) => horn(neck, side)), colour: '#e2d5bb' });
    parts.push({ solid: pair(nostril), colour: '#6b5345', seamless: true });
  }
  if (breed.mane) parts.push({ solid: mane(neck), colour: '#5f5146' });
  if (collar) parts.push({ solid: collarOf(breed), colour: '#6f4a33' });

  const place = (solid: Solid) => moved(spun(larger(solid, breed.size), 'y', face - 90), at);
  return oneThing(reshaped(parts, place));
}

interface Leg {
  ahead: number;
  side: number;
  step: number;
  hind?: boolean;
}

function leg({ ahead, side, step, hind }: Leg): Solid {
  if (!hind) {
    const knee: Vector = [ahead + step * 0.4, 0.4, side];
    return melt(
      0.04,
      limb([ahead, 0.78, side * 0.8], knee, 0.1, 0.046),
      limb(knee, [ahead + step * 0.8, 0.08, side], 0.042, 0.03),
    );
  }
  const knee: Vector = [ahead + 0.07 + step * 0.3, 0.53, side];
  const hock: Vector = [ahead - 0.05 + step * 0.7, 0.36, side];
  return melt(
    0.04,
    limb([ahead, 0.8, side * 0.8], knee, 0.135, 0.065),
    limb(knee, hock, 0.06, 0.04),
    limb(hock, [ahead + step, 0.08, side], 0.036, 0.032),
  );
}

const tail = melt(
  0.02,
  limb([-0.55, 0.98, 0], [-0.64, 0.62, 0], 0.024, 0.018),
  limb([-0.64, 0.62, 0], [-0.65, 0.42, 0], 0.03, 0.012),
);

const longTail = melt(
  0.03,
  limb([-0.54, 1, 0], [-0.68, 0.76, 0], 0.03, 0.055),
  limb([-0.68, 0.76, 0], [-0.67, 0.26, 0], 0.055, 0.012),
);

const horn = ([x, y]: Place, side: 1 | -1): Solid =>
  rod(
    [
      [x + 0.04, y + 0.08, side * 0.06],
      [x + 0.05, y + 0.12, side * 0.17],
      [x + 0.08, y + 0.21, side * 0.235],
      [x + 0.1, y + 0.33, side * 0.2],
    ],
    0.034,
    0.008,
  );

/** Sheep of the East carry their fat in a broad tail. */
const fatTail = melt(
  0.05,
  egg([-0.62, 0.82, 0], [0.1, 0.17, 0.14]),
  limb([-0.64, 0.72, 0], [-0.62, 0.55, 0], 0.07, 0.03),
);

const mane = ([x, y]: Place) =>
  rough(
    both(limb([0.36, 1.06, 0], [x - 0.06, y + 0.06, 0], 0.08, 0.06), box([0, 1, 0], [2, 2, 0.022])),
    0.008,
    40,
  );

/** A strap round the neck, across its direction. */
function collarOf({ neck: [x, y], belly }: Breed): Solid {
  const long = Math.hypot(x - 0.4, y - 0.98);
  const [ahead, up] = [(x - 0.4) / long, (y - 0.98) / long];
  const middle = x * ahead + y * up - long;
  return both(
    thicker(limb([0.3, 0.86, 0], [x, y, 0], belly, 0.1), 0.035),
    both(half([ahead, up, 0], middle + 0.06), half([-ahead, -up, 0], -middle)),
  );
}
