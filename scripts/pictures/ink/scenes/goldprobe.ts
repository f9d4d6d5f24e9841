import { floor, type Scene } from '../scene.ts';
import { charcoalFire } from '../things/charcoal.ts';
import { crucible } from '../things/crucible.ts';
import { flames } from '../things/fire.ts';

export default {
  title: 'Ein kleiner Schmelztiegel im Feuer: Gold schmilzt, Schlacke schwimmt darauf',
  camera: { eye: [0.2, 5.6, 7.4], at: [0, 0.35, 0], width: 4.3 },
  light: { nearness: 0.2 },
  pen: { parting: 0.1 },
  parts: [
    floor,
    ...charcoalFire(1.15),
    ...crucible([0, 0.25, 0]),
    ...flames(
      [
        [-0.95, 0.25, -0.1],
        [-0.8, 0.25, -0.5],
        [0.8, 0.25, -0.45],
        [0.98, 0.25, 0],
      ],
      0.7,
    ),
  ],
  words: [
    { text: 'Schmelztiegel', at: [60, 150], to: [-0.7, 1.08, 0.14] },
    { text: 'Schlacke', at: [1120, 110], to: [0.14, 0.97, -0.15] },
    { text: 'Gold', at: [1250, 290], to: [0.45, 0.95, 0.08] },
  ],
} satisfies Scene;
