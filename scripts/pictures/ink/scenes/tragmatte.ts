import { floor, type Scene } from '../scene.ts';
import { litterWithRopes } from '../things/litter.ts';

export default {
  title: 'Eine leichte Trage aus einer Matte und zwei Stangen, an jeder Ecke ein Seil',
  camera: { eye: [1.1, 5, 5.6], at: [0, 0, 0.05], width: 3.6 },
  parts: [floor, ...litterWithRopes()],
  words: [
    { text: 'Matte', at: [820, 110], to: [0.15, 0.06, 0] },
    { text: 'Seile', at: [330, 940], to: [-1.29, 0.04, 0.81] },
  ],
} satisfies Scene;
