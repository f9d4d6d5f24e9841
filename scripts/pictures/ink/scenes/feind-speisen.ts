import { dyes, person, skins } from '../people/person.ts';
import { sitting } from '../people/postures.ts';
import { floor, oneThing, type Scene } from '../scene.ts';
import { block, drum, join } from '../solids.ts';
import { flatLoaf } from '../things/dough.ts';
import { stone, wood } from '../things/materials.ts';
import { cup, handledJug } from '../things/tableware.ts';

const top = 0.6;

export default {
  title: 'Ein Mann stellt einem anderen Brot und Wasser hin, der ihn überrascht ansieht',
  camera: { eye: [0.2, 2, 7.5], at: [0.08, 0.75, 0], width: 2.75 },
  parts: [
    floor,
    ...oneThing([
      { solid: block([-0.38, top - 0.05, -0.28], [0.42, top, 0.28]), colour: wood },
      {
        solid: join(
          ...[-0.33, 0.37].flatMap((x) =>
            [-0.22, 0.22].map((z) =>
              block([x - 0.03, 0, z - 0.03], [x + 0.03, top - 0.05, z + 0.03]),
            ),
          ),
        ),
        colour: wood,
      },
    ]),
    { solid: drum([-0.03, top + 0.012, 0.12], 0.15, 0.01, 0.01), colour: '#c98e5e' },
    flatLoaf([-0.03, top + 0.025, 0.12], 0.12),
    flatLoaf([-0.01, top + 0.055, 0.11], 0.11),
    cup([0.3, top, 0.1], '#b9805a'),
    handledJug([-0.12, top, -0.14], 0.3, 180, '#c98e5e'),
    ...person({
      hip: [-0.78, 0.85, 0],
      face: 85,
      lean: 46,
      nod: 4,
      beard: 1,
      dress: dyes.blue,
      hem: 0.4,
      left: { hand: [-0.3, 0.87, -0.14], curl: 0.9 },
      right: { hand: [-0.2, 0.67, 0.16], curl: 0.35, palm: [0.2, 1, 0] },
    }),
    { solid: block([0.8, 0, -0.25], [1.28, 0.42, 0.25]), colour: stone },
    ...sitting([1.04, 0, 0], -80, 0.42, {
      lean: -9,
      nod: 3,
      turn: 6,
      beard: 1,
      dress: dyes.rust,
      skin: skins[1],
      left: { hand: [0.97, 0.93, 0.17], curl: 0.15, palm: [1, 0, -0.3], elbow: [0.2, -1, 0.8] },
      right: { hand: [0.72, 1.1, -0.25], curl: 0.05, palm: [-0.35, 0.2, 1], elbow: [0, -1, -0.3] },
    }),
  ],
} satisfies Scene;
