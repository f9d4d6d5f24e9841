import { floor, type Scene } from '../scene.ts';
import { join, limb, moved, rod, type Solid, spun } from '../solids.ts';
import { rope, wood } from '../things/materials.ts';
import { threshingSledge } from '../things/threshing-sledge.ts';

const lying = (solid: Solid) => moved(spun(solid, 'y', -8), [-0.15, 0.12, 0.62]);
const onEdge = (solid: Solid) => moved(spun(spun(solid, 'x', -74), 'y', -8), [0.3, 0.42, -0.62]);

export default {
  title: 'Ein Dreschschlitten; ein zweiter steht auf der Kante und zeigt die Steine darunter',
  camera: { eye: [0.2, 2.7, 6.6], at: [-0.2, 0.4, 0], width: 3.4 },
  parts: [
    floor,
    ...threshingSledge(onEdge),
    { solid: limb([0.9, 0.6, -0.85], [1.1, 0.02, -1.35], 0.035), colour: wood },
    ...threshingSledge(lying),
    {
      solid: lying(
        join(
          rod(
            [
              [-1, 0.2, 0.25],
              [-1.16, 0.17, 0.2],
              [-1.36, -0.09, 0.1],
              [-1.5, -0.1, 0.05],
            ],
            0.019,
          ),
          rod(
            [
              [-1, 0.2, -0.25],
              [-1.16, 0.17, -0.2],
              [-1.36, -0.09, -0.05],
              [-1.5, -0.1, 0.05],
            ],
            0.019,
          ),
        ),
      ),
      colour: rope,
    },
  ],
  words: [
    { text: 'Steine', at: [1270, 130], to: [0.85, 0.66, -0.52] },
    { text: 'Brett', at: [1330, 960], to: [0.76, 0.12, 0.85] },
    { text: 'Zugseil', at: [60, 960], to: [-1.33, 0.29, 0.66] },
  ],
} satisfies Scene;
