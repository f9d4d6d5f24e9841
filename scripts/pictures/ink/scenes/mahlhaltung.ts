import { dyes, greyHair, skins } from '../people/person.ts';
import { reclining } from '../people/reclining.ts';
import { floor, oneThing, type Part, type Scene } from '../scene.ts';
import {
  box,
  drum,
  egg,
  every,
  join,
  limb,
  melt,
  moved,
  rough,
  type Solid,
  spun,
} from '../solids.ts';
import { bowl } from '../things/bowl.ts';
import { flatLoaf } from '../things/dough.ts';
import { wood } from '../things/materials.ts';
import { cup, handledJug } from '../things/tableware.ts';
import type { Vector } from '../vector.ts';

const high = 0.34;

/** A low bench with a mattress; `turn` 90 runs away from the viewer. */
function couch(
  [x, z]: readonly [number, number],
  long: number,
  turn: number,
  colour: string,
): Part[] {
  const place = (solid: Solid) => moved(spun(solid, 'y', turn), [x, 0, z]);
  return oneThing([
    {
      solid: place(box([0, 0.13, 0], [long, 0.13, 0.46], 0.02)),
      colour: wood,
      marks: (_x, y) => Math.abs(y - 0.14),
    },
    { solid: place(box([0, 0.29, 0], [long + 0.02, 0.055, 0.48], 0.05)), colour },
  ]);
}

const cushion = (at: Vector, turn: number, colour: string): Part => ({
  solid: moved(spun(rough(egg([0, 0, 0], [0.25, 0.1, 0.16]), 0.01, 7), 'y', turn), at),
  colour,
});

const leg = melt(
  0.02,
  limb([0.2, 0.39, 0], [0.34, 0.2, 0], 0.03, 0.024),
  limb([0.34, 0.2, 0], [0.3, 0.02, 0], 0.024, 0.03),
);
const table: Part = {
  solid: moved(
    join(
      drum([0, 0.4, 0], 0.52, 0.022, 0.01),
      ...[90, 210, 330].map((turn) => spun(leg, 'y', turn)),
    ),
    [0, 0, 0.28],
  ),
  colour: '#9a6b43',
  marks: (_x, y, z) => (y > 0.41 ? every(0.13, z) : 9),
};

export default {
  title: 'Drei Gäste liegen auf Polstern um einen niedrigen Tisch, die Füße nach außen',
  camera: { eye: [0.4, 4, 6.6], at: [0, 0.28, 0.08], width: 5.1 },
  light: { sun: [-0.62, 0.78, 0.45] },
  parts: [
    floor,
    ...couch([0, -1.2], 1.12, 0, '#c9a27a'),
    ...couch([-1.6, 0.2], 0.94, 90, '#b9bfa0'),
    ...couch([1.6, 0.2], 0.94, 90, '#b9bfa0'),
    cushion([0.44, high + 0.07, -0.92], 10, dyes.madder),
    cushion([-1.36, high + 0.07, -0.36], 80, dyes.sand),
    cushion([1.4, high + 0.07, 0.66], 100, dyes.madder),
    table,
    ...bowl([0, 0.42, 0.28], {
      radius: 0.16,
      height: 0.08,
      filling: { colour: '#8a4b32', level: 0.75 },
    }),
    flatLoaf([-0.3, 0.425, 0.4], 0.1),
    flatLoaf([0.28, 0.425, 0.45], 0.1),
    flatLoaf([-0.1, 0.425, 0.62], 0.1),
    handledJug([0.24, 0.42, 0.02], 0.3, 20, '#c98e5e'),
    cup([-0.24, 0.42, 0.08], '#c98e5e'),
    cup([0.95, 0.6, 0.15], '#c98e5e'),
    ...reclining([-0.22, high, -0.98], 0, {
      beard: 1,
      dress: dyes.rust,
      reach: [0.18, 0.3, 0.5],
    }),
    ...reclining([-1.44, high, 0.28], 90, {
      dress: dyes.blue,
      skin: skins[1],
      turn: 10,
      reach: [-0.02, 0.36, 0.4],
    }),
    ...reclining([1.46, high, 0.02], -90, {
      beard: 1.4,
      hair: greyHair,
      dress: dyes.natural,
      nod: -8,
      turn: 42,
      reach: [0.1, 0.34, 0.42],
    }),
  ],
  words: [
    { text: 'Tisch', at: [700, 930], to: [0.05, 0.42, 0.72] },
    { text: 'Polster', at: [1180, 985], to: [1.5, 0.36, 1.05] },
    { text: 'Füße nach außen', at: [60, 985], to: [-1.9, 0.42, 0.93] },
  ],
} satisfies Scene;
