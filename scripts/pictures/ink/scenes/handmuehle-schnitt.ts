import { lensOf } from '../camera.ts';
import { type Camera, floor, type Scene } from '../scene.ts';
import { handMillCutOpen } from '../things/mills.ts';
import { turningArrow } from '../turning-arrow.ts';

const camera: Camera = { eye: [0.15, 0.95, 3.4], at: [0, 0.15, 0], width: 0.86 };
const above = lensOf({ camera }).project([0, 0.262, 0]);

export default {
  title: 'Eine Handmühle im Schnitt: Korn fällt in die Mitte, Mehl tritt am Rand aus',
  camera,
  light: { nearness: 0.04 },
  pen: { parting: 0.02 },
  parts: [floor, ...handMillCutOpen()],
  front: turningArrow(above, 190, 46),
  words: [
    { text: 'Korn', at: [400, 150], to: [-0.02, 0.205, 0] },
    { text: 'Griff', at: [1220, 230], to: [0.167, 0.33, -0.02] },
    { text: 'Läuferstein', at: [40, 330], to: [-0.14, 0.14, 0] },
    { text: 'Bodenstein', at: [560, 960], to: [0.02, 0.04, 0] },
    { text: 'Mehl', at: [1250, 960], to: [0.3, 0.03, 0.03] },
  ],
} satisfies Scene;
