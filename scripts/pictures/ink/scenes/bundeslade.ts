import { floor, type Scene } from '../scene.ts';
import { ark } from '../things/sanctuary.ts';

export default {
  title: 'Eine mit Gold überzogene Truhe mit Tragstangen, auf dem Deckel zwei Umrisse',
  camera: { eye: [2.2, 4.2, 10.5], at: [0, 1.05, 0], width: 5.9 },
  parts: [floor, ...ark()],
  words: [
    { text: 'Sühneort', at: [110, 250], to: [-0.95, 1.49, 0.55] },
    { text: 'Lade', at: [520, 960], to: [-0.3, 0.75, 0.76] },
    { text: 'Tragstangen', at: [1090, 960], to: [1.8, 0.42, 0.9] },
  ],
} satisfies Scene;
