import { dyes } from '../people/person.ts';
import { floor, type Scene } from '../scene.ts';
import { stepArrows } from '../step-arrows.ts';
import { ailingHand } from '../things/ailing-hand.ts';

export default {
  title: 'Eine Hand in drei Schritten: eine dunkle Stelle auf dem Handrücken wird immer größer',
  camera: { eye: [0, 9, 4.2], at: [0, 0.1, 0.18], width: 6.1 },
  light: { sun: [-0.5, 1.05, 0.3], nearness: 0.06 },
  parts: [
    floor,
    ...[0.09, 0.24, 0.5].flatMap((spot, step) =>
      ailingHand([(step - 1) * 1.95 - 0.05, 0.22, 1.05], spot, dyes.blue),
    ),
  ],
  front: stepArrows({ x: 520, y: 600 }, { x: 1010, y: 600 }),
  words: [
    { text: 'gesund', at: [60, 110], to: [-2, 0.36, 0.2] },
    { text: 'befallen', at: [1290, 110], to: [1.95, 0.4, 0.5] },
  ],
} satisfies Scene;
