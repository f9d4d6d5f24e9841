import { dyes, person, skins } from '../people/person.ts';
import type { Part, Scene } from '../scene.ts';
import { rod } from '../solids.ts';
import { dragNet } from '../things/drag-net.ts';
import { rope } from '../things/materials.ts';

const shore = 0.2;
const bed = -1.15;
const groundAt = (x: number) => {
  const share = Math.min(1, Math.max(0, (x + 1.1) / 1.7));
  return shore + (bed - shore) * share * share * (3 - 2 * share);
};

const ground: Part = {
  colour: '#dcc799',
  solid: (x, y, z) =>
    Math.max(
      Math.abs(y - groundAt(x) + 0.14) - 0.14,
      Math.abs(z + 0.25) - 1.35,
      Math.abs(x - 0.45) - 4.25,
    ) * 0.6,
};

/** He stands behind the rope and leans back. */
const puller = (x: number, height: number, look: Parameters<typeof person>[0]) =>
  person({
    face: 62,
    hip: [x, shore + 0.83, -0.2],
    lean: -14,
    nod: 8,
    turn: 24,
    hem: 0.05,
    left: { hand: [x + 0.22, height, -0.02], foot: [x + 0.12, shore + 0.07, -0.32], curl: 0.9 },
    right: { hand: [x + 0.06, height, 0], foot: [x + 0.42, shore + 0.07, -0.1], curl: 0.9 },
    ...look,
  });

/** Clear water between the shore and the edge of the picture: its surface and its front. */
const water = `<g fill="#6f9ca6" stroke="#5d7f86" stroke-width="2" stroke-linejoin="round">
<path d="M559 588L617 490L1433 502L1505 610z" fill-opacity=".15"/>
<path d="M559 588L1505 610L1505 809L776 793L737 773L710 754L636 673L591 621z" fill-opacity=".36"/></g>`;

export default {
  title: 'Zwei Männer ziehen vom Ufer aus ein langes Netz an Land',
  camera: { eye: [1.6, 4.2, 17], at: [0.45, 0.25, 0], width: 9.2 },
  parts: [
    ground,
    ...dragNet({ from: 0.5, to: 4.4, top: 0, bottom: bed + 0.08, belly: 0.9 }),
    {
      solid: rod(
        [
          [0.5, 0, 0],
          [-1.2, 1.1, 0],
          [-1.5, 1.15, 0],
          [-2.5, 1.15, 0],
          [-2.8, 1.15, 0],
          [-3.2, 0.5, 0.1],
          [-3.5, 0.23, 0.2],
        ],
        0.025,
      ),
      colour: rope,
    },
    ...puller(-1.55, 1.13, { dress: dyes.blue, beard: 1 }),
    ...puller(-2.85, 1.15, { dress: dyes.sand, skin: skins[1], size: 1.72 }),
  ],
  front: water,
  words: [
    { text: 'Schwimmer', at: [800, 370], to: [1.96, 0.04, -0.83] },
    { text: 'Netz', at: [1270, 370], to: [3.2, -0.45, -0.74] },
    { text: 'Gewichte', at: [960, 930], to: [2.45, -1.07, -0.85] },
  ],
} satisfies Scene;
