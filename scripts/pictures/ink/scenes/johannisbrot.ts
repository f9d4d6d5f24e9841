import { floor, type Scene } from '../scene.ts';
import { carobPod } from '../things/carob.ts';
import { locust } from '../things/locust.ts';

export default {
  title: 'Links eine Heuschrecke, rechts Schoten des Johannisbrotbaums',
  camera: { eye: [0, 4, 6.2], at: [0, 0.22, 0], width: 4.1 },
  light: { nearness: 0.06 },
  parts: [
    floor,
    ...locust([-1.2, 0, 0.15], { size: 1.2, turn: 4 }),
    ...carobPod([1.2, 0, -0.62], 1.3, 16),
    ...carobPod([1.22, 0, -0.18], 1.4, -6),
    ...carobPod([1.05, 0, 0.22], 1.35, 8),
    ...carobPod([1.05, 0, 0.68], 1.35, -8),
  ],
  words: [
    { text: 'Heuschrecke', at: [390, 950], centred: true },
    { text: 'Johannisbrot', at: [1140, 950], centred: true },
  ],
} satisfies Scene;
