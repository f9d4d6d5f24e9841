import type { Scene } from '../scene.ts';
import { atSea, grainShip, sea } from '../things/ship.ts';

export default {
  ...atSea,
  title: 'Der Bug eines Schiffes mit einem kleinen Segel im Wind',
  camera: { eye: [30, 17, -62], at: [11.6, 7.9, 0], width: 21 },
  parts: [
    sea({ height: 2.4, middle: [12, -2], reach: [13, 11] }),
    ...grainShip({ without: ['yard', 'sail', 'mast', 'ropes'] }),
  ],
  words: [
    { text: 'Vorsegel', at: [760, 150], to: [15, 10.4, -1] },
    { text: 'Bug', at: [130, 640], to: [13.4, 5.6, -0.6] },
  ],
} satisfies Scene;
