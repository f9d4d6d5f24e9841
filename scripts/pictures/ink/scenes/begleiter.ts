import { dyes, greyHair, person, skins } from '../people/person.ts';
import { walking } from '../people/postures.ts';
import { floor, type Scene } from '../scene.ts';
import { doorway } from '../things/doorway.ts';
import { schoolTablet } from '../things/school-tablet.ts';

export default {
  title: 'Ein Mann führt einen Jungen an der Hand zur Tür eines Lehrers',
  camera: { eye: [0.1, 2, 8.4], at: [0.08, 0.97, 0], width: 3.65 },
  parts: [
    floor,
    ...doorway([1.22, 0, -0.5], { from: -0.72, to: 4, height: 3.4 }),
    ...walking(
      [-1.06, 0, 0.16],
      84,
      {
        size: 1.14,
        headSize: 1.22,
        dress: dyes.natural,
        hem: -0.05,
        skin: skins[2],
        nod: -14,
        left: { hand: [-0.745, 0.83, 0.15], curl: 0.8 },
        right: { hand: [-1.2, 0.55, 0.32] },
      },
      0.2,
    ),
    ...walking([-0.34, 0, 0], 84, {
      dress: dyes.madder,
      hem: 0.25,
      beard: 1,
      left: { hand: [0.08, 1.07, 0.02], curl: 0.9, palm: [0, 0, 1] },
      right: { hand: [-0.64, 0.9, 0.17], curl: 0.8 },
    }),
    ...schoolTablet([0.25, 1.13, 0.06], -8),
    ...person({
      hip: [1.2, 0.985, -0.28],
      face: -62,
      dress: dyes.blue,
      hem: 0.8,
      hair: greyHair,
      beard: 1.5,
      nod: 10,
      right: {
        hand: [0.82, 1.1, -0.16],
        palm: [0, 1, 0],
        curl: 0.15,
        foot: [1.12, 0.14, -0.36],
      },
      left: { hand: [1.28, 0.92, 0], foot: [1.25, 0.14, -0.16] },
    }),
  ],
  words: [
    { text: 'Schüler', at: [290, 985], centred: true },
    { text: 'Begleiter', at: [625, 985], centred: true },
    { text: 'Lehrer', at: [1230, 985], centred: true },
  ],
} satisfies Scene;
