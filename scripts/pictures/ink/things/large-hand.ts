import { folded } from '../people/cloth.ts';
import { oneThing, type Part } from '../scene.ts';
import { cut, egg, join, larger, limb, melt, moved, type Solid, spun } from '../solids.ts';
import { add, cross, dot, length, minus, unit, type Vector } from '../vector.ts';
import { distanceToLine } from './coin.ts';

/**
 * A hand that fills the picture. One unit is ten centimetres: the wrist is the middle, the fingers
 * point to +x, the palm looks up, the thumb is at +z. That is a right hand; mirrored it is a left one.
 */

/** Degrees by which a finger bends towards the palm in its three joints. */
export type Bend = readonly [knuckle: number, middle: number, end: number];

export interface HandPose {
  /** From index to little finger. */
  fingers: readonly [Bend, Bend, Bend, Bend];
  /** Degrees from finger to finger. */
  spread?: number;
  /** Where the three joints of the thumb and its tip are. */
  thumb?: readonly [Vector, Vector, Vector];
  skin?: string;
  /** Colour of a sleeve that ends behind the wrist. */
  sleeve?: string;
}

interface Finger {
  knuckle: Vector;
  lengths: readonly [number, number, number];
  radius: number;
}

const fingers: Finger[] = [
  { knuckle: [0.97, 0, 0.29], lengths: [0.45, 0.27, 0.2], radius: 0.104 },
  { knuckle: [1.02, -0.01, 0.085], lengths: [0.5, 0.31, 0.21], radius: 0.107 },
  { knuckle: [0.97, 0, -0.12], lengths: [0.46, 0.29, 0.21], radius: 0.102 },
  { knuckle: [0.88, 0.02, -0.31], lengths: [0.35, 0.21, 0.18], radius: 0.09 },
];

interface Bone {
  from: Vector;
  to: Vector;
  /** Out of the palm side of this piece of the finger. */
  inward: Vector;
  radius: number;
}

/** The three pieces of a finger from knuckle to tip. */
function bonesOf({ knuckle, lengths, radius }: Finger, bend: Bend, aside: number): Bone[] {
  const turn = (aside * Math.PI) / 180;
  let from = knuckle;
  let angle = 0;
  return lengths.map((long, index) => {
    angle += ((bend[index] ?? 0) * Math.PI) / 180;
    const [c, s] = [Math.cos(angle), Math.sin(angle)];
    const along: Vector = [c * Math.cos(turn), s, c * Math.sin(turn)];
    const inward: Vector = [-s * Math.cos(turn), c, -s * Math.sin(turn)];
    const bone = { from, to: add(from, along, long), inward, radius: radius * (1 - index * 0.08) };
    from = bone.to;
    return bone;
  });
}

function thumbBones([joint, end, tip]: readonly [Vector, Vector, Vector]): Bone[] {
  const root: Vector = [0.24, 0.03, 0.24];
  const inward = unit(add([0, 0.75, -0.65], unit(minus(tip, joint)), 0));
  return [
    { from: root, to: joint, inward, radius: 0.16 },
    { from: joint, to: end, inward, radius: 0.118 },
    { from: end, to: tip, inward, radius: 0.108 },
  ];
}

/** Skin, with a fuller pad below the tip. */
function flesh(bones: Bone[]): Solid {
  const pieces = bones.map(({ from, to, radius }, index) =>
    limb(from, to, radius, radius * (index === 2 ? 0.8 : 0.93)),
  );
  const pads = bones.map(({ from, to, inward, radius }) => {
    const middle = add(add(from, minus(to, from), 0.52), inward, radius * 0.2);
    const half = length(minus(to, from)) * 0.2;
    const along = unit(minus(to, from));
    return limb(add(middle, along, -half), add(middle, along, half), radius * 0.88);
  });
  return melt(0.035, pieces[0] ?? join(), ...pieces.slice(1), ...pads);
}

/** Creases on the inside of the joints. */
function creases(bones: Bone[]): Solid {
  const joints = bones.slice(1).map((bone, index) => {
    const before = bones[index] ?? bone;
    const along = unit(add(unit(minus(bone.to, bone.from)), unit(minus(before.to, before.from))));
    return {
      at: bone.from,
      along,
      inward: unit(add(bone.inward, before.inward)),
      reach: bone.radius,
    };
  });
  return (x, y, z) => {
    let nearest = 9;
    for (const { at, along, inward, reach } of joints) {
      const from = minus([x, y, z], at);
      if (dot(from, from) > (reach * 1.5) ** 2 || dot(from, inward) < reach * 0.25) continue;
      nearest = Math.min(nearest, Math.abs(dot(from, along)));
    }
    return nearest;
  };
}

/** The three great lines of the palm, as seen from above. */
const palmLines = [
  [
    [0.82, 0.4],
    [0.66, 0.2],
    [0.45, 0.06],
    [0.2, 0.03],
  ],
  [
    [0.82, 0.4],
    [0.7, 0.16],
    [0.58, -0.08],
    [0.5, -0.26],
  ],
  [
    [0.95, 0.17],
    [0.84, 0.02],
    [0.77, -0.16],
    [0.74, -0.38],
  ],
].map((line) => distanceToLine(line as [number, number][]));

const nail = ({ from, to, inward, radius }: Bone): Solid => {
  const along = unit(minus(to, from));
  const across = cross(along, inward);
  const middle = add(add(to, along, -radius * 0.15), inward, -radius * 0.62);
  return (x, y, z) => {
    const place = minus([x, y, z], middle);
    const [a, b, c] = [dot(place, along), dot(place, inward), dot(place, across)];
    return egg([0, 0, 0], [radius * 0.8, radius * 0.3, radius * 0.58])(a, b, c);
  };
};

/** Folds are made for metres. */
const cuff = larger(
  folded(
    cut(
      limb([-0.3, -0.003, 0], [-0.04, -0.003, 0], 0.043, 0.047),
      join((x) => -0.055 - x, limb([-0.1, -0.003, 0], [0, -0.003, 0], 0.034)),
    ),
    { depth: 0.004, seed: 4, along: [1, 0.2, 0], perMetre: 42 },
  ),
  10,
);

const restingThumb = [
  [0.6, 0.06, 0.58],
  [0.9, 0.1, 0.74],
  [1.14, 0.14, 0.8],
] as const;

export function largeHand({
  fingers: bends,
  spread = 4,
  thumb = restingThumb,
  skin = '#c99873',
  sleeve,
}: HandPose): Part[] {
  const all = fingers.map((finger, index) =>
    bonesOf(finger, bends[index] ?? [0, 0, 0], (1.3 - index) * spread),
  );
  const thumbs = thumbBones(thumb);
  const palm = melt(
    0.1,
    ...([
      limb([0.1, -0.03, 0.1], [0.93, -0.02, 0.27], 0.16, 0.125),
      limb([0.1, -0.03, 0.03], [0.97, -0.03, 0.085], 0.16, 0.125),
      limb([0.1, -0.03, -0.04], [0.92, -0.02, -0.12], 0.16, 0.12),
      limb([0.1, -0.03, -0.1], [0.83, 0, -0.3], 0.15, 0.11),
      moved(spun(egg([0, 0, 0], [0.34, 0.13, 0.17]), 'y', -38), [0.42, 0.07, 0.26]),
      egg([0.42, 0.05, -0.22], [0.36, 0.12, 0.13]),
      limb([-1.4, -0.03, 0.07], [0.08, -0.03, 0.07], 0.27, 0.17),
      limb([-1.4, -0.03, -0.07], [0.08, -0.03, -0.07], 0.27, 0.17),
    ] as [Solid, ...Solid[]]),
  );
  const solid = melt(0.06, palm, join(...all.map(flesh)), flesh(thumbs));
  const inside = [...all.map(creases), creases(thumbs)];
  const marks: Solid = (x, y, z) => {
    let nearest = 9;
    for (const crease of inside) nearest = Math.min(nearest, crease(x, y, z));
    if (y > 0 && x < 0.97) for (const line of palmLines) nearest = Math.min(nearest, line(x, z));
    return nearest;
  };
  const nails = [...all, thumbs].flatMap((bones) => bones.slice(2).map(nail));
  const parts: Part[] = [
    { solid, colour: skin, marks, markWidth: 1.3, crease: 0.5, fold: 8, hatch: [1, 0.3, 0] },
    { solid: join(...nails), colour: '#dcb597', crease: -1 },
  ];
  if (sleeve) parts.push({ solid: cuff, colour: sleeve, crease: 0.62 });
  return oneThing(parts);
}
