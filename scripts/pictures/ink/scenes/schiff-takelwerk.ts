import type { Scene } from '../scene.ts';
import { atSea, grainShip, sea, shipsBoat } from '../things/ship.ts';

export default {
  ...atSea,
  title: 'Ein römisches Getreideschiff von der Seite mit seinem Takelwerk',
  camera: { eye: [-8, 21, -92], at: [-2.2, 10.2, 0], width: 46.5 },
  parts: [
    sea({ height: 2.6, middle: [-2, -2], reach: [25, 15] }),
    ...grainShip(),
    shipsBoat([-20.8, 2.4, -1], -4, 0.85),
  ],
  words: [
    { text: 'Mast', at: [590, 75], to: [0.8, 20.6, 0] },
    { text: 'Rah', at: [1130, 140], to: [-4.2, 18.4, -5] },
    { text: 'Großsegel', at: [1140, 300], to: [-2, 14, -3.5] },
    { text: 'Vorsegel', at: [40, 330], to: [16.9, 10.6, -1.6] },
    { text: 'Taue', at: [240, 190], to: [9.8, 13.2, 0] },
    { text: 'Beiboot', at: [1300, 985], to: [-20.8, 3.2, -1.6] },
    { text: 'Steuerruder', at: [930, 985], to: [-12.95, 3.9, -4] },
  ],
} satisfies Scene;
