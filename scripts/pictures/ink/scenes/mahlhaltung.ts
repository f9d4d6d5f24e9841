import { dyes, greyHair, skins } from '../people/person.ts';
import { reclining } from '../people/reclining.ts';
import { floor, oneThing, type Part, reshaped, type Scene } from '../scene.ts';
import { box, drum, egg, every, join, limb, melt, moved, rough, spun } from '../solids.ts';
import { bowl } from '../things/bowl.ts';
import { flatLoaf } from '../things/dough.ts';
import { wood } from '../things/materials.ts';
import { cup, handledJug } from '../things/tableware.ts';

const high = 0.34;
/** From the middle of the table to the middle of each couch. */
const away = 1.46;

interface Place {
  /** Degrees by which the couch is turned round the table. */
  turn: number;
  colour: string;
  /** Half the width of the couch, and how far the guest lies across it. */
  half?: number;
  across?: number;
}

/** A guest on his couch: lies on the left elbow, the head at the table, the feet away from it. */
function place(
  { turn, colour, half = 0.5, across = 0 }: Place,
  look: Parameters<typeof reclining>[2],
): Part[] {
  const couch: Part[] = [
    {
      solid: box([-away, 0.13, 0], [0.92, 0.13, half], 0.02),
      colour: wood,
      marks: (_x, y) => Math.abs(y - 0.14),
    },
    { solid: box([-away, 0.29, 0], [0.94, 0.055, half + 0.02], 0.05), colour },
  ];
  const guest: Part[] = [
    {
      solid: rough(egg([0.5, 0.06, 0.06], [0.28, 0.1, 0.32]), 0.008, 7),
      colour: dyes.sand,
    },
    ...reclining([0, 0, 0], 0, look),
  ];
  const lying = reshaped(guest, (solid) =>
    moved(spun(solid, 'y', across), [0.1 - away, high, across / 150]),
  );
  return oneThing(reshaped([...couch, ...lying], (solid) => spun(solid, 'y', turn)));
}

const leg = melt(
  0.02,
  limb([0.2, 0.39, 0], [0.34, 0.2, 0], 0.03, 0.024),
  limb([0.34, 0.2, 0], [0.3, 0.02, 0], 0.024, 0.03),
);
const table: Part = {
  solid: join(
    drum([0, 0.4, 0], 0.5, 0.022, 0.01),
    ...[90, 210, 330].map((turn) => spun(leg, 'y', turn)),
  ),
  colour: '#9a6b43',
  marks: (_x, y, z) => (y > 0.41 ? every(0.13, z) : 9),
};

export default {
  title: 'Drei Gäste liegen um einen niedrigen Tisch: die Köpfe am Tisch, die Füße nach außen',
  size: [1536, 860],
  camera: { eye: [0.3, 6.2, 5.6], at: [0, 0.34, -0.2], width: 5.3 },
  light: { sun: [-0.62, 0.78, 0.45] },
  parts: [
    floor,
    ...place(
      { turn: 0, colour: '#b9bfa0' },
      { dress: dyes.blue, beard: 1, turn: 48, girth: 1.1, reach: [0.62, 0.26, 0.3] },
    ),
    ...place(
      { turn: -90, colour: '#c9a27a', half: 0.78, across: -30 },
      { dress: dyes.rust, skin: skins[1], hem: 0.3, nod: -4, turn: 78, reach: [0.5, 0.24, 0.36] },
    ),
    ...place(
      { turn: 180, colour: '#b9bfa0' },
      { dress: dyes.natural, beard: 1.4, hair: greyHair, turn: 50 },
    ),
    table,
    ...bowl([0, 0.42, 0], {
      radius: 0.16,
      height: 0.08,
      filling: { colour: '#8a4b32', level: 0.75 },
    }),
    flatLoaf([-0.28, 0.425, 0.18], 0.1),
    flatLoaf([0.22, 0.425, 0.24], 0.1),
    flatLoaf([-0.03, 0.425, 0.33], 0.1),
    handledJug([0.26, 0.42, -0.16], 0.28, 20, '#c98e5e'),
    cup([-0.2, 0.42, -0.2], '#c98e5e'),
  ],
  words: [
    { text: 'Tisch', at: [705, 800], to: [0.05, 0.42, 0.45] },
    { text: 'Füße nach außen', at: [60, 175], to: [-2.2, 0.48, 0.02] },
  ],
} satisfies Scene;
