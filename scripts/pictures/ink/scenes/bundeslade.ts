import { floor, type Scene } from '../scene.ts';
import { ark } from '../things/sanctuary.ts';

export default {
  title: 'Eine mit Gold überzogene Truhe mit Tragstangen, auf dem Deckel zwei Cherubim',
  camera: { eye: [2.2, 4.2, 10.5], at: [0.1, 1.3, 0], width: 6 },
  parts: [floor, ...ark()],
  words: [
    { text: 'Sühneort', at: [110, 250], to: [-0.95, 1.49, 0.55] },
    { text: 'Lade', at: [520, 960], to: [-0.3, 0.75, 0.76] },
    { text: 'Tragstangen', at: [1170, 560], to: [1.95, 0.46, -0.88] },
  ],
} satisfies Scene;
