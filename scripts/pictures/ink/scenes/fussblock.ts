import { floor, type Scene } from '../scene.ts';
import { stocks } from '../things/stocks.ts';

export default {
  title: 'Zwei schwere Balken mit runden Löchern für die Füße, geschlossen und offen',
  camera: { eye: [0.1, 2.5, 6.6], at: [0.04, 0.44, 0], width: 3.7 },
  parts: [floor, ...stocks([-0.84, 0, 0]), ...stocks([0.84, 0, 0], 30)],
  words: [
    { text: 'Riegel', at: [90, 240], to: [-1.3, 0.63, 0] },
    { text: 'Balken', at: [560, 150], to: [0.36, 0.98, 0.13] },
    { text: 'Löcher für die Füße', at: [130, 880], to: [-0.64, 0.24, 0.13] },
  ],
} satisfies Scene;
