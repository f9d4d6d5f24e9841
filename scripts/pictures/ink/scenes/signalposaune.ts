import { floor, type Scene } from '../scene.ts';
import { signalTrumpet } from '../things/trumpet.ts';

export default {
  title: 'Eine lange gerade Posaune aus Bronze mit Mundstück und Schalltrichter',
  camera: { eye: [0.02, 1.75, 2.3], at: [0.02, 0.05, 0], width: 1.24 },
  light: { nearness: 0.04 },
  pen: { parting: 0.02 },
  parts: [floor, ...signalTrumpet([0, 0.054, 0], -38)],
  words: [
    { text: 'Mundstück', at: [330, 130], to: [-0.46, 0.035, -0.36] },
    { text: 'Rohr', at: [850, 330], to: [0.05, 0.075, 0.03] },
    { text: 'Schalltrichter', at: [620, 950], to: [0.43, 0.1, 0.35] },
  ],
} satisfies Scene;
