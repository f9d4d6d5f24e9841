import { floor, type Scene } from '../scene.ts';
import { doublePipe, lyre } from '../things/instruments.ts';

export default {
  title: 'Eine Doppelflöte mit Rohrblättern und eine Leier mit sieben Saiten',
  camera: { eye: [0, 2.1, 0.9], at: [0, 0, 0.0], width: 1.12 },
  light: { nearness: 0.03 },
  pen: { parting: 0.012 },
  parts: [floor, ...doublePipe([-0.46, 0, -0.13], -24), ...lyre([0.26, 0.027, 0.28], -8)],
  words: [
    { text: 'Doppelflöte (Aulos)', at: [70, 760] },
    { text: 'Leier (Kithara)', at: [1040, 985], centred: true },
  ],
} satisfies Scene;
