import { floor, type Scene } from '../scene.ts';
import { kilnCutOpen } from '../things/kiln.ts';

export default {
  title: 'Ein Töpferofen im Schnitt: unten brennt Feuer, darüber stehen Gefäße',
  camera: { eye: [0.5, 2.3, 5.6], at: [0, 0.74, 0], width: 2.7 },
  light: { nearness: 0.08 },
  parts: [floor, ...kilnCutOpen()],
  words: [
    { text: 'Gefäße', at: [110, 330], to: [-0.4, 0.7, -0.1] },
    { text: 'Feuerraum', at: [40, 730], to: [-0.54, 0.36, -0.2] },
  ],
} satisfies Scene;
