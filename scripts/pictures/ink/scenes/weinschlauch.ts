import { floor, type Scene } from '../scene.ts';
import { burstWineskin, newWineskin } from '../things/wineskin.ts';

export default {
  title: 'Links ein praller neuer Weinschlauch, rechts ein alter, aus dessen Riss Wein läuft',
  camera: { eye: [0.1, 1.4, 5], at: [0.02, 0.18, 0.05], width: 2.36 },
  light: { nearness: 0.1 },
  pen: { parting: 0.05 },
  parts: [floor, ...newWineskin([-0.57, 0, 0]), ...burstWineskin([0.57, 0, 0.02])],
  words: [
    { text: 'neuer Schlauch', at: [210, 860] },
    { text: 'alter Schlauch', at: [960, 860] },
  ],
} satisfies Scene;
