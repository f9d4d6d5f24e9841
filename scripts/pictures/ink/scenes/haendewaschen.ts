import { dyes, person, skins } from '../people/person.ts';
import { floor, reshaped, type Scene } from '../scene.ts';
import { drum, join, moved, rod, spun } from '../solids.ts';
import { bowl } from '../things/bowl.ts';
import { clay, wood } from '../things/materials.ts';
import { handledJug } from '../things/tableware.ts';

const jug = reshaped([handledJug([0, 0, 0], 0.3, 180, clay)], (solid) =>
  moved(spun(solid, 'z', -104), [-0.27, 1.2, 0]),
);

/** He is dressed half a metre further back, where the folds of his dress fall well. */
const guest = reshaped(
  person({
    hip: [0.66, 0.905, -0.5],
    face: -78,
    lean: 12,
    nod: 20,
    dress: dyes.natural,
    hem: 0.62,
    beard: 1.2,
    belt: '#b4694a',
    skin: skins[1],
    left: { hand: [0.2, 0.98, -0.45], palm: [0, 1, 0], curl: 0.25 },
    right: { hand: [0.2, 0.99, -0.56], palm: [0, 1, 0], curl: 0.25 },
  }),
  (solid) => moved(solid, [0, 0, 0.5]),
);

export default {
  title: 'Ein Mann gießt Wasser aus einem Krug über die Hände eines anderen',
  camera: { eye: [0.1, 1.75, 6], at: [0.02, 0.86, 0], width: 2.75 },
  parts: [
    floor,
    ...person({
      hip: [-0.66, 0.92, 0],
      face: 78,
      lean: 10,
      nod: 20,
      dress: dyes.blue,
      hem: 0.4,
      left: { hand: [-0.2, 1.17, -0.09], curl: 0.7 },
      right: { hand: [-0.16, 1.26, 0.04], curl: 0.9 },
    }),
    ...jug,
    ...guest,
    {
      solid: join(
        rod(
          [
            [0.02, 1.13, 0],
            [0.07, 1.1, 0],
            [0.1, 1.01, 0],
          ],
          0.014,
        ),
        rod(
          [
            [0.08, 0.98, 0.03],
            [0.07, 0.85, 0.03],
            [0.07, 0.7, 0.03],
          ],
          0.011,
        ),
      ),
      colour: '#8fb1b5',
      castsNoShadow: true,
    },
    ...bowl([0.06, 0.6, 0], {
      radius: 0.24,
      height: 0.13,
      colour: '#a98445',
      filling: { colour: '#a9c0c0', level: 0.6 },
    }),
    {
      solid: join(
        drum([0.06, 0.58, 0], 0.2, 0.02),
        drum([0.06, 0.29, 0], 0.045, 0.28),
        drum([0.06, 0.02, 0], 0.15, 0.02),
      ),
      colour: wood,
    },
  ],
} satisfies Scene;
