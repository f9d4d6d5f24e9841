import { folded } from '../people/cloth.ts';
import { dyes, skins } from '../people/person.ts';
import { kneeling, sitting } from '../people/postures.ts';
import { floor, type Part, type Scene } from '../scene.ts';
import { box, join, melt } from '../solids.ts';
import { bowl } from '../things/bowl.ts';
import { clay, wood } from '../things/materials.ts';
import { handledJug } from '../things/tableware.ts';

/** Folded over a stool, one end hanging down in front. */
const towel: Part = {
  solid: folded(
    melt(
      0.03,
      box([-1.1, 0.3, 0.1], [0.13, 0.03, 0.17], 0.025),
      box([-1.1, 0.2, 0.285], [0.13, 0.13, 0.02], 0.015),
    ),
    { depth: 0.005, seed: 4, perMetre: 20 },
  ),
  colour: '#f1e8d6',
  marks: (_x, y) => Math.min(Math.abs(y - 0.11), Math.abs(y - 0.13)),
  crease: 0.5,
};

export default {
  title: 'Eine Frau wäscht einem Gast in einer Schüssel die Füße',
  camera: { eye: [0, 1.7, 5.2], at: [-0.06, 0.6, 0], width: 2.9 },
  parts: [
    floor,
    ...kneeling([-0.56, 0, 0], 82, {
      size: 1.6,
      dress: dyes.blue,
      veil: dyes.rust,
      lean: 30,
      nod: 22,
      left: { hand: [-0.04, 0.22, -0.06], curl: 0.7 },
      right: { hand: [-0.06, 0.24, 0.07], curl: 0.7 },
    }),
    ...sitting([0.6, 0, 0], -80, 0.46, {
      dress: dyes.sand,
      hem: 0.25,
      beard: 1,
      nod: 18,
      lean: 4,
      barefoot: true,
      skin: skins[1],
      left: { foot: [0.1, 0.13, 0.06] },
      right: { foot: [0.2, 0.07, -0.12] },
    }),
    {
      solid: join(
        box([0.66, 0.43, 0], [0.22, 0.025, 0.22], 0.01),
        ...[0.48, 0.84].flatMap((x) =>
          [-0.17, 0.17].map((z) => box([x, 0.21, z], [0.025, 0.21, 0.025])),
        ),
      ),
      colour: wood,
    },
    ...bowl([0.03, 0, 0.04], {
      radius: 0.27,
      height: 0.14,
      filling: { colour: '#a9c0c0', level: 0.6 },
    }),
    handledJug([0.98, 0, 0.42], 0.4, 20, clay),
    {
      solid: join(
        box([-1.1, 0.25, 0.1], [0.2, 0.02, 0.17], 0.01),
        ...[-1.25, -0.95].flatMap((x) =>
          [-0.03, 0.23].map((z) => box([x, 0.12, z], [0.02, 0.12, 0.02])),
        ),
      ),
      colour: wood,
    },
    towel,
  ],
  words: [
    { text: 'Tuch', at: [110, 400], to: [-1.12, 0.33, 0.12] },
    { text: 'Schüssel', at: [560, 985], to: [0.0, 0.08, 0.3] },
    { text: 'Krug', at: [1340, 560], to: [0.98, 0.33, 0.42] },
  ],
} satisfies Scene;
