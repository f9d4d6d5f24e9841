import { dyes, greyHair, skins } from '../people/person.ts';
import { kneeling, sitting } from '../people/postures.ts';
import { floor, type Scene } from '../scene.ts';
import { block, box, egg, rough } from '../solids.ts';
import { bowl } from '../things/bowl.ts';
import { flatLoaf } from '../things/dough.ts';
import { masonry, onFaces } from '../things/masonry.ts';
import { stone, wood } from '../things/materials.ts';
import { stool } from '../things/stool.ts';

export default {
  title: 'Eine ältere und eine jüngere Frau sprechen beim Teigkneten, ein Kind hilft mit',
  camera: { eye: [0.1, 1.9, 7.2], at: [0.08, 0.6, 0], width: 2.7 },
  parts: [
    floor,
    {
      solid: block([-9, 0, -1.6], [9, 0.92, -1.2]),
      colour: stone,
      marks: onFaces(masonry(0.27, 0.6), -1.2),
    },
    ...stool([-0.76, 0, 0], 0.38, 10),
    ...sitting([-0.76, 0, 0], 80, 0.38, {
      size: 1.6,
      dress: dyes.brown,
      veil: dyes.rust,
      hair: greyHair,
      hem: 0.85,
      sleeve: 1.3,
      nod: 10,
      left: { hand: [-0.28, 0.88, -0.04], curl: 0.1, palm: [0.1, 1, 0.4] },
      right: { hand: [-0.38, 0.62, 0.17] },
    }),
    ...bowl([0.2, 0, 0.12], { radius: 0.27, height: 0.17, colour: wood }),
    { solid: rough(egg([0.2, 0.15, 0.12], [0.22, 0.09, 0.22]), 0.006, 12), colour: '#eddcb8' },
    ...kneeling([0.84, 0, 0.04], -82, {
      size: 1.62,
      dress: dyes.madder,
      veil: dyes.blue,
      skin: skins[2],
      nod: -4,
      lean: 22,
      left: { hand: [0.38, 0.29, 0.2], curl: 0.5 },
      right: { hand: [0.38, 0.29, 0.03], curl: 0.5 },
    }),
    ...kneeling([0.1, 0, -0.36], 24, {
      size: 1.08,
      headSize: 1.24,
      dress: dyes.olive,
      skin: skins[2],
      nod: 20,
      lean: 14,
      left: { hand: [0.27, 0.27, -0.03], curl: 0.5 },
      right: { hand: [0.1, 0.27, -0.02], curl: 0.5 },
    }),
    { solid: box([-0.08, 0.014, 0.64], [0.32, 0.014, 0.16], 0.01), colour: wood },
    flatLoaf([-0.23, 0.04, 0.64], 0.13),
    flatLoaf([0.07, 0.04, 0.64], 0.13),
  ],
} satisfies Scene;
