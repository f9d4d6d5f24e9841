import type { Scene } from '../scene.ts';
import { join } from '../solids.ts';
import { ropeRoundHull } from '../things/hull.ts';
import { atSea, grainShip, sea, shipsBoat } from '../things/ship.ts';

export default {
  ...atSea,
  title: 'Ein Schiff in rauer See, um seinen Rumpf sind Taue gelegt',
  camera: { eye: [-8, 26, -92], at: [-0.6, 7.4, 0], width: 38 },
  parts: [
    sea({ height: 2, middle: [-1, -2], reach: [21, 13], swell: 0.8, waves: 11 }),
    ...grainShip({ without: ['yard', 'sail', 'foresail', 'foremast'] }),
    shipsBoat([5.6, 5.64, 0.4], -3, 1.15),
    {
      solid: join(...[-7, -3.6, -0.2, 3.2, 6.6].map((place) => ropeRoundHull(place, 0.19))),
      colour: '#f0dfb4',
      crease: 0.5,
    },
  ],
  words: [
    { text: 'Beiboot', at: [440, 330], to: [5.6, 7, 0] },
    { text: 'Taue um den Rumpf', at: [520, 985], to: [-0.2, 3.6, -4.3] },
  ],
} satisfies Scene;
