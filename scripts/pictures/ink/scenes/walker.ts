import { dyes, person } from '../people/person.ts';
import { floor, type Scene } from '../scene.ts';
import { dryingCloth, tub, wetCloth } from '../things/fulling.ts';

export default {
  title: 'Ein Mann tritt Stoff in einem Bottich, dahinter hängt weißer Stoff zum Trocknen',
  camera: { eye: [0.4, 2.6, 8.4], at: [0.08, 0.78, 0], width: 3.8 },
  light: { sun: [-0.5, 0.6, 1.05] },
  parts: [
    floor,
    ...tub([-0.98, 0, 0.2], 0.48, 0.36, '#c9c2ad'),
    wetCloth([-0.98, 0.25, 0.2], 0.4, 0.1, 3),
    ...person({
      hip: [-1.0, 1.1, 0.1],
      face: 30,
      hem: 0.02,
      lean: 6,
      nod: 16,
      dress: dyes.sand,
      barefoot: true,
      left: { hand: [-0.66, 1.11, 0.22], foot: [-0.9, 0.35, 0.12] },
      right: { hand: [-1.34, 1.08, 0.32], foot: [-1.12, 0.56, 0.26] },
    }),
    ...tub([0.14, 0, 0.5], 0.36, 0.3),
    wetCloth([0.14, 0.22, 0.5], 0.26, 0.12, 8),
    ...dryingCloth([1.08, 0, -0.3], 1.05, 1.55, -8),
  ],
  words: [
    { text: 'treten', at: [332, 985], centred: true },
    { text: 'spülen', at: [787, 985], centred: true },
    { text: 'bleichen', at: [1180, 985], centred: true },
  ],
} satisfies Scene;
