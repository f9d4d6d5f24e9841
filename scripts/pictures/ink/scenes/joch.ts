import { floor, type Scene } from '../scene.ts';
import { yokedOxen } from '../things/yoke.ts';

const { place, parts } = yokedOxen([0, 0, 0], 24);

export default {
  title: 'Zwei Ochsen nebeneinander unter einem hölzernen Joch',
  camera: { eye: [0.4, 3.2, 7.6], at: [0.26, 0.86, 0.3], width: 3.4 },
  parts: [floor, ...parts],
  words: [
    { text: 'Joch', at: [120, 130], to: place(-0.93, 1.45, 0.75) },
    { text: 'Deichsel', at: [640, 110], to: place(0, 1.37, 1.05) },
    { text: 'Halsbügel', at: [60, 960], to: place(-0.82, 1.08, 0.72) },
  ],
} satisfies Scene;
