import { floor, type Scene } from '../scene.ts';
import { ivoryBox, ivoryComb, tusk } from '../things/ivory.ts';

export default {
  title: 'Ein Stoßzahn, ein geschnitztes Kästchen und ein Kamm aus Elfenbein',
  camera: { eye: [0.05, 1.1, 1.75], at: [0.01, 0.05, 0], width: 0.87 },
  light: { nearness: 0.03 },
  pen: { parting: 0.015 },
  parts: [
    floor,
    ...tusk([0, 0, -0.2], 0.38, 0),
    ...ivoryBox([-0.17, 0, 0.12], 0.09, 0.15),
    ...ivoryComb([0.15, 0, 0.16], 0.23, 14),
  ],
} satisfies Scene;
