import type { Scene } from '../scene.ts';
import { tentCutOpen } from '../things/sanctuary.ts';

export default {
  title: 'Ein langes Zelt ohne vordere Wand: Vorhof, vorderer Raum, Vorhang und hinterer Raum',
  camera: { eye: [-9, 9, 17], at: [-1.15, 0.75, 0], width: 10.4 },
  light: { sun: [-0.5, 0.75, 0.7] },
  parts: tentCutOpen(),
  words: [
    { text: 'das Heilige', at: [560, 930], to: [-0.9, 0, 0.3] },
    { text: 'Vorhang', at: [640, 100], to: [0.98, 1.7, 0.3] },
    { text: 'das Allerheiligste', at: [1010, 930], to: [2, 0, 0.3] },
  ],
} satisfies Scene;
