import { dyes, skins } from '../people/person.ts';
import { oneThing, type Part, reshaped, type Scene } from '../scene.ts';
import { box, every, join, mirrored, moved, type Solid, spun } from '../solids.ts';
import { type HandPose, largeHand } from '../things/large-hand.ts';
import { fibres, papyrus } from '../things/writing.ts';

/** The fingers lie below the letter, the thumb on top of it. */
const holding: HandPose = {
  fingers: [
    [1, 2, 2],
    [1, 2, 2],
    [2, 2, 2],
    [3, 3, 2],
  ],
  spread: 2,
  thumb: [
    [0.58, 0.26, 0.5],
    [0.9, 0.43, 0.34],
    [1.12, 0.39, 0.15],
  ],
};

/** Both hands of somebody who stands at the left. */
function pair(look: Partial<HandPose>, reach: number, turn = 12): Part[] {
  const right = reshaped(largeHand({ ...holding, ...look }), (solid) =>
    moved(spun(solid, 'y', turn), [reach, 0.42, 0.66]),
  );
  return [...right, ...reshaped(right, (solid) => mirrored(solid, 'z'))];
}

const giver = pair({ sleeve: dyes.blue }, -2.1);
const receiver = reshaped(pair({ sleeve: dyes.rust, skin: skins[1] }, -2.14, 8), (solid) =>
  mirrored(solid, 'x'),
);

/** The loose edge of the folded sheet, and its fibres. */
const folds: Solid = (x, y, z) =>
  y > 0.66 ? Math.min(Math.abs(z - 0.33 - 0.01 * x), fibres(x, z) + 0.0033) : 1;

const letter = oneThing([
  { solid: box([0, 0.63, 0], [1.08, 0.07, 0.74], 0.05), colour: papyrus, marks: folds },
  {
    solid: join(
      box([0, 0.63, 0], [1.09, 0.085, 0.022], 0.02),
      box([0, 0.63, 0], [0.022, 0.085, 0.75], 0.02),
    ),
    colour: '#b5523b',
  },
]);

const table: Part = {
  solid: box([0, -0.1, 0], [2.35, 0.1, 1.55], 0.03),
  colour: '#b58a5a',
  marks: (_x, _y, z) => every(0.62, z + 0.2),
};

export default {
  title: 'Zwei Hände geben einen gefalteten, verschnürten Brief in zwei andere Hände',
  camera: { eye: [0, 8, 8], at: [0, 0.3, 0], width: 6.3 },
  parts: [{ ground: true, solid: (_x, y) => y + 0.2 }, table, ...letter, ...giver, ...receiver],
} satisfies Scene;
