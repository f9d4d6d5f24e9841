import { folded, sheet } from '../people/cloth.ts';
import { dyes, greyHair, person, skins } from '../people/person.ts';
import { sitting } from '../people/postures.ts';
import { floor, type Part, type Scene } from '../scene.ts';
import { both, box, cut, egg, melt, rough } from '../solids.ts';

/** A round loaf, flat below, marked with a cross. */
const bread: Part = {
  solid: rough(
    both(egg([0.07, 1.02, 0.02], [0.145, 0.1, 0.145]), (_x, y) => 1.02 - y, 0.03),
    0.004,
    50,
  ),
  colour: '#c98f4e',
  marks: (x, y, z) =>
    y > 1.065 ? Math.min(Math.abs(x - 0.07 + z - 0.02), Math.abs(x - 0.07 - z + 0.02)) : 1,
  markWidth: 2,
};

/** Hangs over the arm in front, cut off straight at its hem. */
const cloak: Part = {
  solid: cut(
    folded(
      melt(
        0.05,
        sheet([-0.44, 1.06, 0.27], [-0.2, 1.06, 0.27], [-0.54, 0.3, 0.34], 0.04),
        sheet([-0.2, 1.06, 0.27], [-0.14, 0.3, 0.34], [-0.54, 0.3, 0.34], 0.04),
        box([-0.3, 0.86, 0.16], [0.12, 0.22, 0.03], 0.03),
        box([-0.32, 1.07, 0.23], [0.12, 0.035, 0.08], 0.03),
      ),
      { depth: 0.022, seed: 3, perMetre: 15 },
    ),
    (x, y) => y - 0.5 - 0.08 * (x + 0.3),
  ),
  colour: '#b5523b',
  crease: 0.62,
};

export default {
  title: 'Ein Mann gibt einem armen Mann Brot und trägt einen Mantel für ihn über dem Arm',
  camera: { eye: [0.1, 1.9, 7.4], at: [0.04, 0.86, 0], width: 3 },
  parts: [
    floor,
    ...person({
      hip: [-0.6, 0.89, 0.02],
      face: 84,
      lean: 13,
      nod: 16,
      dress: dyes.blue,
      hem: 0.5,
      beard: 1,
      left: { hand: [-0.07, 1.06, -0.06], curl: 0.3, palm: [0, 1, 0], foot: [-0.42, 0.07, -0.1] },
      right: { hand: [-0.2, 1.02, 0.23], curl: 0.3, palm: [0, 1, 0], foot: [-0.74, 0.07, 0.1] },
    }),
    cloak,
    bread,
    { solid: rough(box([0.68, 0.17, 0], [0.26, 0.19, 0.24], 0.07), 0.02, 4), colour: '#bdb2a0' },
    ...sitting([0.66, 0, 0], -84, 0.36, {
      size: 1.64,
      girth: 0.88,
      dress: dyes.grey,
      belt: null,
      hem: 0.3,
      sleeve: 0.5,
      barefoot: true,
      hair: greyHair,
      beard: 1.5,
      skin: skins[1],
      nod: -16,
      left: { hand: [0.23, 0.96, 0.08], curl: 0.25, palm: [0, 1, 0] },
      right: { hand: [0.23, 0.96, -0.08], curl: 0.25, palm: [0, 1, 0] },
    }),
  ],
} satisfies Scene;
