import { floor, reshaped, type Scene } from '../scene.ts';
import { egg, moved } from '../solids.ts';
import { brandedLeather, brandingIron } from '../things/branding-iron.ts';
import { charcoalFire } from '../things/charcoal.ts';

export default {
  title: 'Ein Brandeisen liegt in der Glut, daneben ein Stück Leder mit seinem Zeichen',
  camera: { eye: [0.2, 6.4, 7], at: [0.1, 0.1, 0], width: 5.7 },
  light: { nearness: 0.2 },
  pen: { parting: 0.08 },
  parts: [
    floor,
    ...reshaped(charcoalFire(0.85), (solid) => moved(solid, [-1.25, 0, -0.35])),
    ...brandingIron([-1.2, 0.4, -0.45], [0.85, 0.42, -1.38]),
    {
      solid: egg([0.62, 0.12, -1.28], [0.26, 0.2, 0.22]),
      colour: '#bdb2a0',
      hatch: [0.9, 0.45, 0],
    },
    ...brandedLeather([1.25, 0, 0.55], -8),
  ],
  words: [
    { text: 'Brandeisen', at: [1130, 190], to: [0.75, 0.5, -1.3] },
    { text: 'Brandmal', at: [1000, 960], to: [1.2, 0.1, 0.75] },
  ],
} satisfies Scene;
