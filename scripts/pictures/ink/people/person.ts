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
  const body = skeletonOf(look);
  const { scale, neck, spine, forward } = body;
  const { skin = skins[0], nod = 0, headSize = 1 } = look;
  const above = 0.145 + 0.1 * (headSize - 1);
  const middle = add(add(neck, spine, above * scale), forward, (0.02 + nod * 0.0012) * scale);
  const turn = (look.turn ?? 0) + (look.face ?? 0) + (look.twist ?? 0);
  const onHead = headFrame(middle, scale * headSize, look, turn);
  const seed = look.folds ?? Math.abs(body.hip[0] * 7.3 + body.hip[2] * 3.1 + scale * 20) % 50;
  const throat = limb(neck, add(middle, spine, -0.03 * scale), 0.056 * scale, 0.05 * scale);
  const parts: Part[] = [
    ...head(onHead, look, Boolean(look.veil)),
    { solid: throat, colour: skin, seamless: true },
    ...(['left', 'right'] as const).flatMap((side): Part[] => [
      { solid: arm(body[side], scale), colour: skin },
      { solid: hand(body, side, look[side] ?? {}), colour: skin, seamless: true, crease: 0.55 },
      ...leg(body[side], scale, look[side]?.toes ?? forward, skin, look.barefoot),
      ...((look.hem ?? 0) < 0
        ? [{ solid: thigh(body[side], scale), colour: skin, seamless: true }]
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
  const parts = [{ solid: foot, colour: skin }];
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
    depth: 0.013 * scale,
    seed,
    along: spine,
    from: torso(0, 0.14, 0),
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
    // Folds of the dress must not come through those of the cloak.
    hanging.solid = cut(hanging.solid, cut(covering, below));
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
    egg(torso(0, 0.36, 0), [0.165 * scale * girth, 0.17 * scale, 0.115 * scale * girth]),
    shoulder(1),
    shoulder(-1),
    limb(torso(0, 0.2, 0.01), torso(0, 0.02, 0), 0.125 * scale * girth, 0.14 * scale * girth),
  );
}

/** Where the hem hangs on each leg. */
const hemOf = ({ knee, ankle }: Limbs, hem: number) => between(knee, ankle, hem);

/** Nearly 1 for somebody who stands, less for bent legs. */
function straightness({ scale, hip, left, right }: Skeleton, hem: number): number {
  const middle = between(hemOf(left, hem + 0.15), hemOf(right, hem + 0.15), 0.5);
  return length(minus(middle, hip)) / (0.42 * scale * (1.15 + hem));
}

function skirtOf(body: Skeleton, hem: number, girth: number): Solid {
  const { scale, hip, left, right } = body;
  const [hemLeft, hemRight] = [hemOf(left, hem + 0.15), hemOf(right, hem + 0.15)];
  const legs = [left, right].flatMap((side) => [
    limb(side.hip, side.knee, 0.105 * scale * girth, 0.08 * scale * girth),
    limb(side.knee, hemOf(side, hem + 0.15), 0.08 * scale * girth, 0.085 * scale * girth),
  ]);
  const cloth = [
    sheet(hip, left.knee, right.knee, 0.085 * scale),
    sheet(left.knee, right.knee, hemLeft, 0.08 * scale),
    sheet(right.knee, hemLeft, hemRight, 0.08 * scale),
  ];
  if (straightness(body, hem) <= 0.88) return melt(0.07 * scale, nothing, ...legs, ...cloth);
  const wide = (0.13 + 0.35 * length(minus(hemLeft, hemRight))) * scale;
  const bell = limb(hip, between(hemLeft, hemRight, 0.5), 0.135 * scale * girth, wide);
  return melt(0.07 * scale, bell, ...legs, ...cloth);
}

/** All that a straight cut at the hem takes away. */
function belowHem(body: Skeleton, hem: number): Solid {
  if (hem >= 1) return nothing;
  const { scale, left, right } = body;
  const down = unit(add(minus(left.ankle, left.knee), minus(right.ankle, right.knee)));
  const [a, b] = [hemOf(left, hem), hemOf(right, hem)];
  const middle = between(a, b, 0.5);
  const below = half(scaled(down, -1), -dot(down, middle));
  if (straightness(body, hem) > 0.88)
    return both(below, ball(add(middle, down, 0.25 * scale), 0.55 * scale));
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
        limb(shoulder, elbow, 0.07 * scale, 0.066 * scale),
        limb(elbow, end, 0.066 * scale, 0.075 * scale),
      )
    : limb(shoulder, end, 0.07 * scale, 0.076 * scale);
  const opening = both(
    half(scaled(along, -1), -dot(along, end) + 0.02 * scale),
    ball(end, 0.15 * scale),
  );
  return cut(cloth, opening);
}

/** A cloth over head and shoulders, open round the face. */
function veil(
  { scale, torso, spine, chest }: Skeleton,
  onHead: OnHead,
  middle: Vector,
  colour: string,
  seed: number,
): Part {
  const hood = cut(
    egg([0, 0.03, -0.02], [0.097, 0.115, 0.115]),
    egg([0, -0.035, 0.13], [0.068, 0.1, 0.11]),
    0.02,
  );
  const shoulder = (sign: 1 | -1) =>
    limb(
      torso(0.15 * sign, 0.42, -0.01),
      torso(0.165 * sign, 0.29, -0.03),
      0.085 * scale,
      0.075 * scale,
    );
  const cloth = melt(
    0.09 * scale,
    onHead(hood),
    limb(add(middle, chest, -0.05 * scale), torso(0, 0.4, -0.07), 0.085 * scale, 0.13 * scale),
    limb(torso(0.168, 0.43, -0.005), torso(-0.168, 0.43, -0.005), 0.094 * scale),
    shoulder(1),
    shoulder(-1),
  );
  const face = join(
    onHead(egg([0, -0.05, 0.12], [0.062, 0.1, 0.11])),
    egg(torso(0, 0.4, 0.17), [0.07 * scale, 0.16 * scale, 0.1 * scale]),
  );
  const solid = folded(cut(thicker(cloth, 0.005 * scale), face, 0.02), {
    depth: 0.011 * scale,
    seed: seed + 3,
    along: spine,
  });
  return { solid, colour, crease: 0.62 };
}
