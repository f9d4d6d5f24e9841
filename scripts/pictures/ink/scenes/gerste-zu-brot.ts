import { floor, reshaped, type Scene } from '../scene.ts';
import { larger, moved, spun } from '../solids.ts';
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

const arrow = (x: number, y: number, turn: number) =>
  `<path transform="translate(${x} ${y}) rotate(${turn})" d="M-38 0h76m-26 -22l28 22 -28 22"/>`;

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
  front: `<g fill="none" stroke="#b5523b" stroke-width="7" stroke-linecap="round" stroke-linejoin="round">${arrow(300, 560, 64)}${arrow(570, 590, -52)}${arrow(920, 560, 50)}${arrow(1290, 560, -56)}</g>`,
  words: [
    { text: 'Gerste', at: [60, 900] },
    { text: 'mahlen', at: [735, 150], centred: true },
    { text: 'kneten', at: [1075, 985], centred: true },
    { text: 'backen', at: [1325, 200], centred: true },
  ],
} satisfies Scene;
