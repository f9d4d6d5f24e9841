import { floor, type Scene } from '../scene.ts';
import { stepArrows } from '../step-arrows.ts';
import { leaf, plumpEar, soil, youngBlades } from '../things/ears.ts';
import { wheat } from '../things/materials.ts';

const [young, green, ripe] = ['#8f9c58', '#a3aa5e', '#c9a24c'];

export default {
  title: 'Getreide in drei Stufen: Halm, Ähre, volles Korn',
  camera: { eye: [0.12, 1.5, 8], at: [0.12, 0.84, 0], width: 3.8 },
  light: { nearness: 0.1 },
  pen: { parting: 0.05 },
  parts: [
    floor,
    soil(-1.2, 0.42),
    soil(0, 0.42),
    soil(1.2, 0.42),
    ...youngBlades([-1.2, 0.04, 0], 0.8, young),
    ...plumpEar({
      stalk: [
        [0, 0, 0],
        [0.01, 0.6, 0],
        [0, 1.12, 0],
      ],
      tip: [0.02, 1.56, 0],
      colour: green,
      green: young,
      grain: 0.042,
      awns: 1.1,
    }),
    leaf([0, 0.62, 0], -0.33, young),
    leaf([0, 0.38, 0], 0.34, young),
    ...plumpEar({
      stalk: [
        [1.1, 0, 0],
        [1.09, 0.7, 0],
        [1.12, 1.24, 0],
        [1.22, 1.46, 0],
      ],
      tip: [1.6, 1.06, 0],
      colour: wheat,
      green: ripe,
      grain: 0.066,
      awns: 0.5,
    }),
    leaf([1.09, 0.66, 0], -0.32, ripe),
    leaf([1.09, 0.36, 0], 0.33, ripe),
  ],
  front: stepArrows({ x: 468, y: 600 }, { x: 941, y: 600 }),
  words: [
    { text: 'Halm', at: [235, 960], centred: true },
    { text: 'Ähre', at: [720, 960], centred: true },
    { text: 'volles Korn', at: [1204, 960], centred: true },
  ],
} satisfies Scene;
