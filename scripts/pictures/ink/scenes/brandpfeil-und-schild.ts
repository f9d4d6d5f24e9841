import { floor, reshaped, type Scene } from '../scene.ts';
import { moved, spun } from '../solids.ts';
import { fireArrow } from '../things/fire-arrow.ts';
import { water } from '../things/materials.ts';
import { shield, wetness } from '../things/shield.ts';

export default {
  title: 'Ein brennender Pfeil auf einem Ständer, daneben ein großer nasser Schild mit Leder',
  camera: { eye: [0, 2.7, 10], at: [0, 1.08, 0], width: 4.5 },
  light: { sun: [-0.55, 0.8, 0.9] },
  parts: [
    floor,
    ...reshaped(fireArrow(), (solid) => moved(solid, [-0.85, 0, 0.1])),
    ...reshaped([...shield('#b5523b'), ...wetness(water)], (solid) =>
      moved(spun(solid, 'y', -16), [1.2, 0, 0]),
    ),
  ],
  words: [
    { text: 'Brandpfeil', at: [130, 330], to: [-1.2, 1.18, 0.12] },
    { text: 'Schild', at: [620, 130], to: [0.8, 1.98, 0.1] },
  ],
} satisfies Scene;
