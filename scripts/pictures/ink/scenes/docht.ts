import { lensOf } from '../camera.ts';
import { type Camera, floor, type Scene } from '../scene.ts';
import { flame, lampCutOpen } from '../things/lamp.ts';

const camera: Camera = { eye: [0.6, 2.2, 9], at: [0.3, 0.75, 0], width: 4.5 };
const [x, y] = lensOf({ camera }).project([1.8, 0.84, 0]);

export default {
  title: 'Eine Öllampe, der Länge nach aufgeschnitten',
  camera,
  light: { nearness: 0.3 },
  pen: { parting: 0.2 },
  parts: [floor, ...lampCutOpen()],
  front: flame([Math.round(x), Math.round(y)], 230, 1.1),
  words: [
    { text: 'Einfüllloch', at: [330, 250], to: [0, 0.62, 0] },
    { text: 'Flamme', at: [1190, 205] },
    { text: 'Öl', at: [330, 960], to: [-0.5, 0.3, 0] },
    { text: 'Docht', at: [900, 960], to: [0.9, 0.28, 0.06] },
  ],
} satisfies Scene;
