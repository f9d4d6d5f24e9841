import { floor, reshaped, type Scene } from '../scene.ts';
import { smoke } from '../smoke.ts';
import { larger, moved, type Solid, spun } from '../solids.ts';
import { burntOutArrow, fireArrow } from '../things/fire-arrow.ts';
import { water } from '../things/materials.ts';
import { shield, wetness } from '../things/shield.ts';

const onShield = (solid: Solid) => moved(spun(solid, 'y', -32), [1.15, 0, 0]);

export default {
  title:
    'Ein brennender Pfeil fliegt auf einen nassen Schild zu, ein anderer steckt erloschen darin',
  camera: { eye: [0, 2.7, 10], at: [0, 1.14, 0], width: 4.5 },
  light: { sun: [-0.55, 0.8, 0.9] },
  parts: [
    floor,
    ...reshaped(fireArrow(), (solid) =>
      moved(spun(larger(solid, 0.9), 'z', -7), [-0.4, 1.85, 0.3]),
    ),
    ...reshaped([...shield('#b5523b'), ...wetness(water)], onShield),
    ...reshaped(burntOutArrow(), (solid) =>
      onShield(moved(spun(larger(solid, 0.9), 'y', 58), [-0.17, 0.78, -0.17])),
    ),
  ],
  words: [
    { text: 'Brandpfeil', at: [110, 420], to: [-1.5, 1.98, 0.3] },
    { text: 'nasses Leder', at: [400, 940], to: [0.84, 0.36, 0.3] },
  ],
  front: smoke([958, 616], 350),
} satisfies Scene;
