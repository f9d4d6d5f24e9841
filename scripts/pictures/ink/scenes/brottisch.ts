import { floor, type Scene } from '../scene.ts';
import { breadTable } from '../things/sanctuary.ts';

export default {
  title: 'Ein niedriger, mit Gold überzogener Tisch mit zwei Stapeln zu je sechs flachen Broten',
  camera: { eye: [2.6, 4.4, 8], at: [0, 0.85, 0], width: 4.5 },
  parts: [floor, ...breadTable()],
  words: [
    { text: 'zwölf Brote', at: [90, 170], to: [-0.75, 1.62, 0.3] },
    { text: 'Tisch', at: [1290, 200], to: [1.22, 1.16, -0.25] },
  ],
} satisfies Scene;
