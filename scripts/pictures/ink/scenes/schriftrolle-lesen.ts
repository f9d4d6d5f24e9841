import { dyes } from '../people/person.ts';
import { floor, type Part, reshaped, type Scene } from '../scene.ts';
import { mirrored, moved, type Solid, spun } from '../solids.ts';
import { type HandPose, largeHand } from '../things/large-hand.ts';
import { deskLight, openScroll } from '../things/writing.ts';

/** Lies over a roll, the fingers round its inner side, the thumb outside. */
const grip: HandPose = {
  fingers: [
    [38, 62, 36],
    [41, 65, 38],
    [43, 66, 40],
    [46, 66, 42],
  ],
  spread: 2,
  thumb: [
    [0.5, 0.05, 0.47],
    [0.68, 0.07, 0.7],
    [0.77, 0.07, 0.92],
  ],
  sleeve: dyes.blue,
};

const acrossX = (solid: Solid) => mirrored(solid, 'x');

/** A left hand, palm down over a roll of this radius at the left. */
const holding = (radius: number, axis: number): Part[] =>
  reshaped(largeHand(grip), (solid) => {
    const overRoll = moved(mirrored(solid, 'y'), [-0.95, 0, 0]);
    return moved(spun(spun(overRoll, 'z', 24), 'y', 25), [-axis, radius * 2 + 0.1, 0.25]);
  });

const arrow = `<path d="M575 130H905" stroke="#b5523b" stroke-width="9" stroke-linecap="round"/><path d="M935 130l-42-19v38z" fill="#b5523b"/>`;

export default {
  title: 'Zwei Hände halten eine Schriftrolle; die linke rollt ab, die rechte rollt auf',
  camera: { eye: [0, 7.6, 6.4], at: [0, 0.1, -0.1], width: 4.7 },
  light: deskLight,
  parts: [
    floor,
    // Hebrew runs from right to left; what has been read is rolled up on the right.
    ...openScroll([2, 2.3], 2, [0.17, 0.24]),
    ...holding(0.17, 1.1),
    ...reshaped(holding(0.24, 1.14), acrossX),
  ],
  front: arrow,
  words: [
    { text: 'abrollen', at: [420, 145], centred: true },
    { text: 'aufrollen', at: [1100, 145], centred: true },
    { text: 'Spalte', at: [700, 985], to: [-0.4, 0.05, 0.95] },
  ],
} satisfies Scene;
