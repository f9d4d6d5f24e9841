import { folded } from '../people/cloth.ts';
import { dyes, person, skins } from '../people/person.ts';
import { kneeling, sitting } from '../people/postures.ts';
import { floor, type Part, type Scene } from '../scene.ts';
import { block, egg, limb, melt } from '../solids.ts';
import { stone } from '../things/materials.ts';

/** The mother's cloak, from her shoulder round the child on her lap. */
const wrap: Part = {
  solid: folded(
    melt(
      0.1,
      limb([-0.78, 0.66, 0.2], [-0.77, 0.83, 0.18], 0.14, 0.1),
      egg([-0.9, 0.63, 0.27], [0.19, 0.1, 0.13]),
      limb([-0.75, 0.8, 0.12], [-0.82, 0.93, -0.05], 0.1, 0.09),
    ),
    { depth: 0.012, seed: 3, along: [-0.6, 1, 0] },
  ),
  colour: dyes.sand,
  crease: 0.62,
};

export default {
  title: 'Eine Frau wärmt ein Kind in ihrem Mantel, ein Mann spricht mit einem Kind auf Augenhöhe',
  camera: { eye: [0.2, 1.6, 7.5], at: [0.02, 0.66, 0], width: 3 },
  parts: [
    floor,
    { solid: block([-1.28, 0, -0.28], [-0.72, 0.4, 0.2]), colour: stone },
    ...sitting([-1.02, 0, 0], 22, 0.4, {
      size: 1.6,
      dress: dyes.blue,
      veil: dyes.sand,
      nod: 11,
      turn: 16,
      folds: 17,
      left: { hand: [-0.65, 0.74, 0.32], curl: 0.4, elbow: [1, -0.4, 0] },
      right: { hand: [-0.96, 0.69, 0.42], curl: 0.4 },
    }),
    wrap,
    ...person({
      size: 0.78,
      headSize: 1.5,
      hip: [-0.78, 0.66, 0.2],
      face: -20,
      tilt: 10,
      nod: 4,
      dress: dyes.sand,
      left: { hand: [-0.74, 0.74, 0.22], foot: [-0.85, 0.63, 0.27] },
      right: { hand: [-0.8, 0.74, 0.22], foot: [-0.9, 0.63, 0.27] },
    }),
    ...person({
      size: 1.05,
      headSize: 1.4,
      hip: [0.3, 0.56, 0],
      face: 78,
      nod: -4,
      dress: dyes.madder,
      skin: skins[2],
      hem: 0.2,
    }),
    ...kneeling([1.08, 0, 0], -88, {
      dress: dyes.olive,
      beard: 1,
      lean: 7,
      nod: 4,
      left: { hand: [0.72, 0.56, 0.22], curl: 0.25, palm: [0, 1, 0.6] },
      right: { hand: [0.47, 0.79, -0.1], curl: 0.3 },
    }),
  ],
} satisfies Scene;
