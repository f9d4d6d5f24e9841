import { dyes, person, skins } from '../people/person.ts';
import { sitting } from '../people/postures.ts';
import { floor, oneThing, type Scene } from '../scene.ts';
import { block, drum, egg, limb, moved, ring, type Solid, spun } from '../solids.ts';
import { flatLoaf } from '../things/dough.ts';
import { bronze, stone, wood } from '../things/materials.ts';
import { cup } from '../things/tableware.ts';

const loaf = flatLoaf([0, 0, 0], 0.14);

/** Leans against the stone on which its owner sits. */
const leaning = (solid: Solid) => moved(spun(spun(solid, 'x', 72), 'y', 14), [1.2, 0.3, 0.36]);

export default {
  title: 'Ein Mann gibt einem Feind Brot und Wasser; dessen Speer und Schild liegen am Boden',
  camera: { eye: [0.2, 1.9, 7.5], at: [0.28, 0.78, 0], width: 2.9 },
  parts: [
    floor,
    ...person({
      hip: [-0.52, 0.87, 0],
      face: 85,
      lean: 20,
      nod: 12,
      beard: 1,
      dress: dyes.blue,
      hem: 0.5,
      left: { hand: [0.02, 1.06, -0.08], curl: 0.25, palm: [0, 1, 0.2] },
      right: { hand: [-0.06, 0.84, 0.16], curl: 0.8, palm: [0.2, 0, -1] },
    }),
    { ...loaf, solid: moved(spun(loaf.solid, 'x', 50), [0.2, 1.07, -0.04]) },
    cup([0.03, 0.79, 0.12], '#c98e5e'),
    { solid: block([0.72, 0, -0.25], [1.2, 0.42, 0.25]), colour: stone },
    ...sitting([0.95, 0, 0], -84, 0.42, {
      lean: 8,
      nod: -4,
      beard: 1,
      hair: '#3f3029',
      dress: dyes.rust,
      skin: skins[1],
      left: { hand: [0.42, 1.04, 0.04], curl: 0.35, palm: [0, 0.6, -1], elbow: [0.2, -1, 0.3] },
    }),
    ...oneThing([
      { solid: leaning(drum([0, 0, 0], 0.3, 0.018, 0.01)), colour: '#8a5a3c' },
      { solid: leaning(ring([0, 0.01, 0], 0.29, 0.018)), colour: bronze },
      { solid: leaning(egg([0, 0.02, 0], [0.09, 0.07, 0.09])), colour: bronze, shiny: true },
    ]),
    ...oneThing([
      { solid: limb([-0.62, 0.02, 0.4], [0.66, 0.02, 0.46], 0.016), colour: wood },
      { solid: limb([-0.6, 0.025, 0.4], [-0.82, 0.025, 0.39], 0.034, 0.004), colour: '#b4b2a8' },
    ]),
  ],
} satisfies Scene;
