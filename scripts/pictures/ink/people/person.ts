import { oneThing, type Part } from '../scene.ts';
import {
  ball,
  both,
  cut,
  egg,
  half,
  join,
  limb,
  melt,
  nothing,
  type Solid,
  thicker,
} from '../solids.ts';
import { add, between, dot, length, minus, scaled, unit, up, type Vector } from '../vector.ts';
import { folded, sheet } from './cloth.ts';
import { hand } from './hand.ts';
import { type Face, head, headFrame, type OnHead } from './head.ts';
import { type Limbs, type Pose, type Skeleton, skeletonOf } from './skeleton.ts';

export const skins = ['#c99873', '#b98460', '#d3a67f'] as const;
export const greyHair = '#8f8577';

/** Two people next to each other never wear the same. */
export const dyes = {
  natural: '#e6dabf',
  sand: '#d6bd8d',
  rust: '#b4694a',
  olive: '#8d8f5f',
  blue: '#71889a',
  brown: '#94745a',
  madder: '#a5554a',
  grey: '#aaa495',
};

export interface Clothes {
  dress?: string;
  /** How far the dress falls below the knee: 0 ends there, 1 covers the feet. */
  hem?: number;
  /** 1 ends at the elbow, 2 at the wrist. */
  sleeve?: number;
  belt?: string | null;
  cloak?: { colour: string; over?: 'left' | 'right' };
  veil?: string;
  barefoot?: boolean;
  /** 1 is slim. */
  girth?: number;
  /** Another number lets the cloth fall into other folds. */
  folds?: number;
}

/** A jointed figure with clothes over it. */
export function person(look: Pose & Face & Clothes): Part[] {
  const body = withoutKnees(skeletonOf(look), look.hem ?? 0.45);
  const { scale, neck, spine, forward } = body;
  const { skin = skins[0], nod = 0, headSize = 1 } = look;
  const above = 0.153 + 0.1 * (headSize - 1);
  const middle = add(add(neck, spine, above * scale), forward, (0.02 + nod * 0.0012) * scale);
  const turn = (look.turn ?? 0) + (look.face ?? 0) + (look.twist ?? 0);
  // A little larger than life, so that faces hold in small pictures.
  const onHead = headFrame(middle, scale * headSize * 1.07, look, turn);
  const seed = look.folds ?? Math.abs(body.hip[0] * 7.3 + body.hip[2] * 3.1 + scale * 20) % 50;
  const throat = limb(neck, add(middle, spine, -0.03 * scale), 0.056 * scale, 0.05 * scale);
  const bare = { colour: skin, hatch: false } as const;
  const parts: Part[] = [
    ...head(onHead, look, Boolean(look.veil)),
    { solid: throat, ...bare, seamless: true },
    ...(['left', 'right'] as const).flatMap((side): Part[] => [
      { solid: arm(body[side], scale), ...bare },
      { solid: hand(body, side, look[side] ?? {}), ...bare, seamless: true, crease: 0.55 },
      ...leg(body[side], scale, look[side]?.toes ?? forward, skin, look.barefoot),
      ...((look.hem ?? 0) < 0
        ? [{ solid: thigh(body[side], scale), ...bare, seamless: true }]
        : []),
    ]),
    ...clothes(body, look, seed),
  ];
  if (look.veil) parts.push(veil(body, onHead, middle, look.veil, seed));
  return oneThing(parts.map((part) => ({ fold: 7, ...part })));
}

function arm({ shoulder, elbow, wrist }: Limbs, scale: number): Solid {
  const muscle = between(elbow, wrist, 0.3);
  return melt(
    0.03 * scale,
    limb(shoulder, elbow, 0.05 * scale, 0.041 * scale),
    limb(elbow, muscle, 0.04 * scale, 0.042 * scale),
    limb(muscle, wrist, 0.042 * scale, 0.025 * scale),
  );
}

function leg(
  { knee, ankle }: Limbs,
  scale: number,
  toes: Vector,
  skin: string,
  barefoot?: boolean,
): Part[] {
  const calf = between(knee, ankle, 0.35);
  /** From the ankle: towards the toes, up. */
  const at = (ahead: number, height: number) =>
    add(add(ankle, toes, ahead * scale), up, height * scale);
  const foot = melt(
    0.03 * scale,
    limb(knee, calf, 0.05 * scale, 0.052 * scale),
    limb(calf, ankle, 0.052 * scale, 0.032 * scale),
    limb(at(-0.035, -0.035), at(0.13, -0.045), 0.034 * scale, 0.024 * scale),
    limb(ankle, at(0.09, -0.035), 0.032 * scale, 0.026 * scale),
  );
  const sole = limb(at(-0.04, -0.062), at(0.145, -0.062), 0.033 * scale, 0.03 * scale);
  const parts: Part[] = [{ solid: foot, colour: skin, hatch: false }];
  return barefoot ? parts : [...parts, { solid: sole, colour: '#7a583c' }];
}

/** Only to be seen below a short dress. */
const thigh = ({ hip, knee }: Limbs, scale: number): Solid =>
  limb(hip, knee, 0.06 * scale, 0.044 * scale);

/** Dress, belt and cloak are skins round the whole body: one over both legs, not trousers. */
function clothes(body: Skeleton, look: Clothes, seed: number): Part[] {
  const { scale, spine, torso, left, right } = body;
  const { hem = 0.45, sleeve = 0.85, girth = 1, cloak, belt = '#7a583c' } = look;
  const trunk = melt(0.06 * scale, chestOf(body, girth), skirtOf(body, hem, girth));
  const shirt = melt(
    0.04 * scale,
    trunk,
    sleeveOf(left, sleeve, scale),
    sleeveOf(right, sleeve, scale),
  );
  const neckline = egg(torso(0, 0.53, 0.03), [0.062 * scale, 0.05 * scale, 0.075 * scale]);
  const dress = folded(cut(shirt, neckline, 0.01), {
    depth: 0.011 * scale,
    seed,
    along: hangingOf(body, hem),
    from: torso(0, 0.14, 0),
    flare: 0.8,
  });
  // Folds first, then the hem: so it is a straight cut through them.
  const hanging: Part = {
    solid: cut(dress, belowHem(body, hem)),
    colour: look.dress ?? dyes.natural,
    crease: 0.62,
  };
  const parts = [hanging];
  if (belt) {
    const waist = limb(
      torso(0, 0.3, 0.01),
      torso(0, 0, 0),
      0.13 * scale * girth,
      0.142 * scale * girth,
    );
    const band = both(
      half(spine, dot(spine, torso(0, 0.155, 0))),
      half(scaled(spine, -1), -dot(spine, torso(0, 0.115, 0))),
    );
    const solid = folded(both(thicker(waist, 0.012 * scale), band), { depth: 0.004, seed });
    parts.push({ solid, colour: belt });
  }
  if (cloak) {
    const sign = cloak.over === 'right' ? -1 : 1;
    const covered = sign > 0 ? left : right;
    const edge = unit(add(add(spine, body.toLeft, -0.75 * sign), body.chest, 0.12));
    const shape = thicker(
      melt(0.05 * scale, trunk, sleeveOf(covered, sleeve, scale)),
      0.024 * scale,
    );
    const covering = both(shape, half(edge, dot(edge, torso(0.02 * sign, 0.2, 0))), 0.01);
    const below = belowHem(body, hem - 0.14);
    // Folds of the dress and the belt must not come through those of the cloak.
    for (const part of parts) part.solid = cut(part.solid, cut(covering, below));
    const wrap = folded(covering, {
      depth: 0.014 * scale,
      seed: seed + 9,
      along: add(spine, body.toLeft, 0.7 * sign),
      perMetre: 15,
    });
    parts.push({
      solid: cut(wrap, below),
      colour: cloak.colour,
      crease: 0.62,
    });
  }
  return parts;
}

function chestOf({ scale, torso }: Skeleton, girth: number): Solid {
  const shoulder = (sign: 1 | -1) =>
    limb(
      torso(0.03 * sign, 0.475, -0.01),
      torso(0.145 * sign, 0.43, 0),
      0.06 * scale,
      0.062 * scale,
    );
  return melt(
    0.1 * scale,
    egg(torso(0, 0.36, 0), [0.155 * scale * girth, 0.17 * scale, 0.115 * scale * girth]),
    shoulder(1),
    shoulder(-1),
    limb(torso(0, 0.2, 0.01), torso(0, 0.02, 0), 0.125 * scale * girth, 0.14 * scale * girth),
  );
}

/** Where the hem hangs on each leg. */
const hemOf = ({ knee, ankle }: Limbs, hem: number) => between(knee, ankle, hem);

/** Whether the legs are straight enough for cloth to hang down from the hip. */
function stands({ scale, hip, left, right }: Skeleton, hem: number): boolean {
  const middle = between(hemOf(left, hem + 0.15), hemOf(right, hem + 0.15), 0.5);
  return length(minus(middle, hip)) > 0.88 * 0.42 * scale * (1.15 + hem);
}

/** Up along the cloth: folds that cross its edge would stick out like flaps. */
function hangingOf(body: Skeleton, hem: number): Vector {
  const { hip, spine, left, right } = body;
  const middle = between(hemOf(left, hem), hemOf(right, hem), 0.5);
  return stands(body, hem) ? unit(minus(hip, middle)) : spine;
}

/** Cloth hangs straight before the slightly bent knees of somebody who stands. */
function withoutKnees(body: Skeleton, hem: number): Skeleton {
  if (!stands(body, hem)) return body;
  const straight = (side: Limbs): Limbs => ({
    ...side,
    knee: between(side.knee, between(side.hip, side.ankle, 0.5), 0.65),
  });
  return { ...body, left: straight(body.left), right: straight(body.right) };
}

function skirtOf(body: Skeleton, hem: number, girth: number): Solid {
  const { scale, hip, toLeft, left, right } = body;
  const [hemLeft, hemRight] = [hemOf(left, hem + 0.15), hemOf(right, hem + 0.15)];
  if (stands(body, hem)) {
    const wide = 0.1 * scale * girth;
    const [a, b] = [add(hemLeft, toLeft, 0.035 * scale), add(hemRight, toLeft, -0.035 * scale)];
    return melt(
      0.04 * scale,
      limb(left.hip, a, wide, wide * 1.45),
      limb(right.hip, b, wide, wide * 1.45),
      sheet(left.hip, right.hip, a, wide * 1.2),
      sheet(right.hip, a, b, wide * 1.25),
    );
  }
  const legs = [left, right].flatMap((side) => [
    limb(side.hip, side.knee, 0.105 * scale * girth, 0.08 * scale * girth),
    limb(side.knee, hemOf(side, hem + 0.15), 0.08 * scale * girth, 0.085 * scale * girth),
  ]);
  const cloth = [
    sheet(hip, left.knee, right.knee, 0.085 * scale),
    sheet(left.knee, right.knee, hemLeft, 0.08 * scale),
    sheet(right.knee, hemLeft, hemRight, 0.08 * scale),
  ];
  return melt(0.07 * scale, nothing, ...legs, ...cloth);
}

/** All that a straight cut at the hem takes away. */
function belowHem(body: Skeleton, hem: number): Solid {
  if (hem >= 1) return nothing;
  const { scale, left, right } = body;
  const down = unit(add(minus(left.ankle, left.knee), minus(right.ankle, right.knee)));
  const [a, b] = [hemOf(left, hem), hemOf(right, hem)];
  const middle = between(a, b, 0.5);
  const below = half(scaled(down, -1), -dot(down, middle));
  if (stands(body, hem)) return both(below, ball(add(middle, down, 0.25 * scale), 0.55 * scale));
  return both(
    below,
    join(
      limb(a, add(left.ankle, down, 0.1), 0.16 * scale),
      limb(b, add(right.ankle, down, 0.1), 0.16 * scale),
      sheet(a, b, left.ankle, 0.12 * scale),
      sheet(b, left.ankle, right.ankle, 0.12 * scale),
    ),
  );
}

function sleeveOf({ shoulder, elbow, wrist }: Limbs, reach: number, scale: number): Solid {
  const long = reach > 1;
  const end = long ? between(elbow, wrist, reach - 1) : between(shoulder, elbow, reach);
  const along = unit(minus(end, long ? elbow : shoulder));
  const cloth = long
    ? melt(
        0.03 * scale,
        limb(shoulder, elbow, 0.063 * scale, 0.06 * scale),
        limb(elbow, end, 0.06 * scale, 0.07 * scale),
      )
    : limb(shoulder, end, 0.063 * scale, 0.07 * scale);
  const opening = both(
    half(scaled(along, -1), -dot(along, end) + 0.02 * scale),
    ball(end, 0.15 * scale),
  );
  return cut(cloth, opening);
}

/** A cloth laid over the hair, which shows round the face; it falls on the shoulders and behind them. */
function veil(body: Skeleton, onHead: OnHead, middle: Vector, colour: string, seed: number): Part {
  const { scale, torso, spine, chest } = body;
  const hood = egg([0, 0.034, -0.024], [0.098, 0.108, 0.108]);
  const face = onHead(egg([0, -0.06, 0.125], [0.13, 0.15, 0.118]));
  const shoulder = (sign: 1 | -1) =>
    limb(torso(0.1 * sign, 0.44, -0.04), torso(0.1 * sign, 0.22, -0.08), 0.08 * scale);
  const cloth = melt(
    0.09 * scale,
    onHead(hood),
    limb(add(middle, chest, -0.05 * scale), torso(0, 0.4, -0.07), 0.085 * scale, 0.12 * scale),
    limb(torso(0, 0.4, -0.07), torso(0, 0.16, -0.09), 0.12 * scale),
    shoulder(1),
    shoulder(-1),
  );
  const edge = unit(add(chest, spine, 0.18));
  const front = half(scaled(edge, -1), -dot(edge, torso(0, 0.43, 0.035)));
  const below = half(spine, dot(spine, torso(0, 0.2, 0)));
  const draped = folded(cloth, {
    depth: 0.009 * scale,
    seed: seed + 3,
    along: spine,
    perMetre: 12,
    from: torso(0, 0.45, 0),
  });
  const lowerFront = both(front, half(spine, dot(spine, torso(0, 0.56, 0))));
  return {
    solid: cut(cut(draped, join(lowerFront, below)), face, 0.008),
    colour,
    crease: 0.62,
    marks: (x, y, z) => Math.abs(face(x, y, z) - 0.013 * scale),
  };
}
