import { dyes, person } from '../people/person.ts';
import { floor, reshaped, type Scene } from '../scene.ts';
import { moved, rod, spun } from '../solids.ts';
import { altar, spiltWine } from '../things/altar.ts';
import { bowl } from '../things/bowl.ts';
import { bronze, wine } from '../things/materials.ts';

export default {
  title: 'Ein Mann gießt Wein aus einer flachen Schale über einen Altar',
  camera: { eye: [0.12, 2.1, 6.4], at: [0.12, 0.86, 0], width: 3.12 },
  light: { nearness: 0.05 },
  parts: [
    floor,
    ...altar(0.62),
    spiltWine(0.47, wine),
    ...reshaped(bowl([0, 0, 0], { radius: 0.13, height: 0.05, colour: bronze }), (solid) =>
      moved(spun(solid, 'z', -52), [0.255, 1.33, 0.14]),
    ),
    {
      solid: rod(
        [
          [0.325, 1.28, 0.14],
          [0.385, 1.24, 0.14],
          [0.415, 1.12, 0.14],
          [0.425, 0.98, 0.14],
        ],
        0.022,
        0.014,
      ),
      colour: wine,
      shiny: true,
    },
    ...person({
      hip: [-0.42, 0.89, 0],
      face: 80,
      nod: 16,
      lean: 4,
      dress: dyes.olive,
      hem: 0.75,
      beard: 1,
      right: { hand: [0.16, 1.3, 0.14], curl: 0.7, palm: [0.3, 1, 0] },
    }),
  ],
  words: [
    { text: 'Schale', at: [900, 130], to: [0.275, 1.37, 0.17] },
    { text: 'Wein', at: [1130, 260], to: [0.415, 1.12, 0.14] },
    { text: 'Altar', at: [1350, 690], to: [0.95, 0.5, 0.36] },
  ],
} satisfies Scene;
