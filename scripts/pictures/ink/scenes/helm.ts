import { floor, reshaped, type Scene } from '../scene.ts';
import { drum, egg, join, moved, spun } from '../solids.ts';
import { helmet } from '../things/helmet.ts';
import { wood } from '../things/materials.ts';

export default {
  title: 'Ein Helm aus Metall mit Wangenklappen und Nackenschutz auf einem Holzständer',
  camera: { eye: [-0.6, 2.9, 9.4], at: [0.1, 1.36, 0], width: 5 },
  light: { sun: [-0.55, 0.8, 0.9] },
  parts: [
    floor,
    ...reshaped(helmet(), (solid) => moved(spun(solid, 'y', 28), [0, 1.55, 0])),
    {
      solid: join(
        drum([0, 0.07, 0], 0.75, 0.07, 0.03),
        drum([0, 0.9, 0], 0.3, 0.85),
        egg([0, 1.85, 0], [0.6, 0.5, 0.55]),
      ),
      colour: wood,
    },
  ],
  words: [
    { text: 'Wangenklappe', at: [70, 800], to: [-0.76, 0.85, -0.45] },
    { text: 'Nackenschutz', at: [1160, 540], to: [1.2, 0.92, 0.1] },
  ],
} satisfies Scene;
