import { floor, type Scene } from '../scene.ts';
import { stoneJarCutOpen } from '../things/stone-jar.ts';

export default {
  title: 'Ein Krug aus Stein, aufgeschnitten: dicke Wand, innen hohl',
  camera: { eye: [0.25, 0.95, 3], at: [0, 0.375, 0], width: 1.42 },
  light: { nearness: 0.12 },
  pen: { parting: 0.05 },
  parts: [floor, ...stoneJarCutOpen()],
  words: [
    { text: 'Steinwand', at: [110, 420], to: [-0.242, 0.5, 0] },
    { text: 'Hohlraum', at: [1170, 330], to: [0.06, 0.45, -0.1] },
  ],
} satisfies Scene;
