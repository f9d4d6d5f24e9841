import { floor, type Scene } from '../scene.ts';
import { sealedStone } from '../things/tombs.ts';

export default {
  title: 'Ein Stein verschließt ein Grab; eine Schnur darüber ist an beiden Enden versiegelt',
  camera: { eye: [-1.2, 2.3, 11], at: [0, 1.62, 0], width: 6.3 },
  light: { sun: [-0.55, 0.62, 1.1] },
  parts: [floor, ...sealedStone()],
  words: [
    { text: 'Schnur', at: [420, 90], to: [-0.3, 1.44, 0.46] },
    { text: 'Siegel', at: [1200, 90], to: [1.7, 1.55, 0.12] },
  ],
} satisfies Scene;
