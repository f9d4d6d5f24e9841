import { floor, reshaped, type Scene } from '../scene.ts';
import { larger, moved, spun } from '../solids.ts';
import { stepArrows } from '../step-arrows.ts';
import { bowl } from '../things/bowl.ts';
import { flatLoaf, kneadedDough } from '../things/dough.ts';
import { lyingEar } from '../things/ears.ts';
import { grainHeap } from '../things/grain-heap.ts';
import { wood } from '../things/materials.ts';
import { handMill } from '../things/mills.ts';

const barley = '#d8b669';

const ear = reshaped(
  lyingEar({
    stalk: [
      [0.04, -0.6, 0],
      [0, -0.35, 0],
      [0, 0, 0],
    ],
    tip: [0, 0.72, 0],
    colour: barley,
    grains: 6,
    grain: 0.09,
  }),
  (solid) => moved(spun(spun(solid, 'x', -90), 'y', -24), [-1.9, 0.07, -0.4]),
);

export default {
  title: 'Von der Gerste zum Brot: Ähre, Körner, Handmühle, Teig, flaches Brot',
  camera: { eye: [0, 6, 6], at: [0, 0.1, 0.02], width: 4.75 },
  light: { sun: [-0.5, 0.86, 0.36], nearness: 0.06 },
  parts: [
    floor,
    ...ear,
    ...grainHeap([-1.08, 0, 0.9], {
      radius: 0.48,
      height: 0.24,
      grain: 0.15,
      colour: barley,
      slim: true,
      loose: 5,
    }),
    ...reshaped(handMill([0, 0, 0]), (solid) => moved(larger(solid, 2.3), [-0.1, 0, -0.6])),
    ...bowl([0.95, 0, 0.86], { radius: 0.5, height: 0.26, colour: wood }),
    kneadedDough([0.95, 0.2, 0.86], 0.42),
    flatLoaf([1.8, 0, -0.55], 0.46, '#d5a868', 0.006),
  ],
  front: stepArrows(
    { x: 300, y: 560, turn: 64 },
    { x: 570, y: 590, turn: -52 },
    { x: 920, y: 560, turn: 50 },
    { x: 1290, y: 560, turn: -56 },
  ),
  words: [
    { text: 'Gerste', at: [60, 900] },
    { text: 'mahlen', at: [735, 150], centred: true },
    { text: 'kneten', at: [1075, 985], centred: true },
    { text: 'backen', at: [1325, 200], centred: true },
  ],
} satisfies Scene;
