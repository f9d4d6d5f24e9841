import { floor, type Scene } from '../scene.ts';
import { alabasterFlask } from '../things/alabaster-flask.ts';

export default {
  title: 'Ein kleines Gefäß aus gebändertem Alabaster mit schmalem Hals',
  camera: { eye: [0.05, 0.2, 0.7], at: [0, 0.083, 0], width: 0.345 },
  light: { nearness: 0.02 },
  pen: { parting: 0.01 },
  parts: [floor, ...alabasterFlask([0, 0, 0])],
  words: [
    { text: 'schmaler Hals', at: [1000, 285], to: [0.008, 0.14, 0.006] },
    { text: 'Alabaster', at: [200, 560], to: [-0.028, 0.055, 0.025] },
  ],
} satisfies Scene;
