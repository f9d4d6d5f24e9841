import type { Scene } from '../scene.ts';
import { soil } from '../things/ears.ts';
import { mustardPlant, seedsOnFingertip } from '../things/mustard.ts';

export default {
  title: 'Eine hohe Senfpflanze, daneben drei dunkle Senfkörner vergrößert auf einer Fingerspitze',
  camera: { eye: [0, 2.9, 8], at: [0, 1.08, 0], width: 3.6 },
  parts: [
    soil(-0.72, 0.42),
    ...mustardPlant([-0.72, 0.03, 0], 2),
    ...seedsOnFingertip([0.62, 0.86, 0]),
  ],
  words: [
    { text: 'Senfpflanze', at: [930, 130], to: [-0.2, 1.94, 0] },
    { text: 'Senfkorn (vergrößert)', at: [930, 350], to: [0.715, 0.865, 0.03] },
  ],
} satisfies Scene;
