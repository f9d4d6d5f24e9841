import { dyes, greyHair, person, skins } from '../people/person.ts';
import { sitting } from '../people/postures.ts';
import { floor, oneThing, type Part, type Scene } from '../scene.ts';
import { block, box, drum, join, limb, moved, spun } from '../solids.ts';
import { wood } from '../things/materials.ts';
import type { Vector } from '../vector.ts';

const top = 0.72;
const table: Part = {
  solid: join(
    box([-1.2, top - 0.03, 0], [0.36, 0.03, 0.34], 0.01),
    ...[-1.5, -0.9].flatMap((x) =>
      [-0.28, 0.28].map((z) =>
        block([x - 0.025, 0, z - 0.025], [x + 0.025, top - 0.04, z + 0.025]),
      ),
    ),
  ),
  colour: wood,
};

/** Larger than life, so that one sees on a phone what lies on the table. */
const coinAt = ([x, y, z]: Vector, radius = 0.045) => drum([x, y + 0.007, z], radius, 0.007, 0.003);
const coins: Part = {
  solid: join(
    ...[0, 1, 2, 3, 4].map((level) => coinAt([-1.33, top + level * 0.014, 0.22])),
    ...[0, 1, 2].map((level) => coinAt([-1.2, top + level * 0.014, 0.25])),
    coinAt([-1.08, top, 0.22]),
    moved(spun(drum([0, 0, 0], 0.05, 0.009, 0.003), 'x', 80), [-0.965, top + 0.13, 0.17]),
  ),
  colour: '#d9ac4c',
  crease: 0.6,
};

const stool: Part = { solid: box([-1.86, 0.2, 0], [0.17, 0.2, 0.18], 0.02), colour: '#94683f' };

const collector = sitting([-1.86, 0, 0], 90, 0.42, {
  dress: dyes.olive,
  beard: 1,
  nod: 12,
  right: { hand: [-1.48, 0.79, 0.1], curl: 0.3 },
  left: { hand: [-1.42, 0.8, -0.16], curl: 0.4 },
});

const payer = person({
  face: -90,
  hip: [-0.48, 0.88, 0],
  lean: 10,
  nod: 16,
  hem: 0.4,
  sleeve: 0.92,
  dress: dyes.natural,
  skin: skins[1],
  left: {
    hand: [-0.85, 0.98, 0.14],
    curl: 0.45,
    palm: [-0.6, -0.4, 0.5],
    foot: [-0.56, 0.07, 0.09],
  },
  right: { hand: [-0.58, 0.86, -0.26], foot: [-0.4, 0.07, -0.1] },
});

const young = person({
  face: 90,
  size: 1.64,
  hip: [0.42, 0.86, 0],
  lean: 24,
  nod: 18,
  hem: 0.35,
  sleeve: 0.92,
  dress: dyes.blue,
  right: { hand: [0.82, 1.04, 0.1], curl: 0.12, foot: [0.38, 0.07, 0.1] },
  left: { hand: [0.56, 0.8, -0.26], foot: [0.54, 0.07, -0.1] },
});

const old = person({
  face: -90,
  hip: [1.36, 0.89, 0],
  nod: 8,
  hem: 0.75,
  hair: greyHair,
  beard: 2,
  dress: dyes.sand,
  cloak: { colour: dyes.madder, over: 'left' },
  left: { hand: [1.08, 1.08, 0.24], curl: 0.9 },
  right: { hand: [1.24, 0.84, -0.28] },
});
const staff: Part = { solid: limb([0.965, 0, 0.215], [1.01, 1.5, 0.205], 0.018), colour: wood };

export default {
  title: 'Links zahlt ein Mann an einem Tisch, rechts verneigt sich einer vor einem älteren',
  camera: { eye: [-0.25, 2.4, 9], at: [-0.25, 0.72, 0], width: 3.95 },
  parts: [
    floor,
    ...oneThing([table, stool]),
    coins,
    ...collector,
    ...payer,
    ...young,
    ...old,
    staff,
  ],
  words: [
    { text: 'Steuer und Zoll', at: [420, 985], centred: true },
    { text: 'Achtung und Ehre', at: [1190, 985], centred: true },
  ],
} satisfies Scene;
