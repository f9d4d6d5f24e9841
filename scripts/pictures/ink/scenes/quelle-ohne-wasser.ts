import { dyes, person } from '../people/person.ts';
import { floor, reshaped, type Scene } from '../scene.ts';
import { larger, limb, moved, spun } from '../solids.ts';
import { jug } from '../things/clay-pots.ts';
import { drySpring } from '../things/dry-spring.ts';

export default {
  title: 'Ein Wanderer hält eine leere Flasche über ein trockenes Becken',
  camera: { eye: [-0.6, 3.4, 8.2], at: [-0.05, 0.95, 0], width: 5 },
  parts: [
    floor,
    ...drySpring(),
    ...person({
      hip: [-1.32, 0.89, 0.35],
      face: 80,
      nod: 20,
      lean: 6,
      dress: dyes.blue,
      hem: 0.4,
      beard: 1,
      left: { hand: [-1.02, 1.14, 0.02], curl: 0.9 },
      right: { hand: [-0.87, 1.1, 0.5], curl: 0.9 },
    }),
    ...reshaped([{ solid: larger(jug, 0.6), colour: '#a06a43' }], (solid) =>
      moved(spun(solid, 'z', 170), [-0.74, 1.2, 0.5]),
    ),
    { solid: limb([-0.97, 0, 0.0], [-0.94, 1.65, 0], 0.02), colour: '#94745a' },
  ],
} satisfies Scene;
