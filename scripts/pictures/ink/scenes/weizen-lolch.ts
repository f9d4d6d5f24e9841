import { floor, type Scene } from '../scene.ts';
import { leaf, plumpEar, slenderEar, soil, youngBlades } from '../things/ears.ts';
import { wheat } from '../things/materials.ts';
import type { Vector } from '../vector.ts';

const young = '#8f9c58';
const stalk = (x: number, height: number, bend = 0): Vector[] => [
  [x, 0, 0],
  [x + 0.01, height * 0.5, 0],
  [x + bend, height, 0],
];

export default {
  title: 'Weizen und Lolch: als junge Pflanzen fast gleich, mit reifen Ähren verschieden',
  camera: { eye: [0.06, 1.5, 8], at: [0.06, 0.9, 0], width: 3.65 },
  light: { nearness: 0.1 },
  pen: { parting: 0.05 },
  parts: [
    floor,
    soil(-1.02, 0.62),
    soil(1.02, 0.62),
    ...youngBlades([-1.35, 0.04, 0], 0.85, young),
    ...youngBlades([0.69, 0.04, 0], 0.83, young, -1),
    ...plumpEar({
      stalk: stalk(-0.68, 1.12, 0.03),
      tip: [-0.58, 1.78, 0],
      colour: wheat,
      awns: 0.5,
    }),
    ...slenderEar({
      stalk: stalk(1.36, 0.95, 0.02),
      tip: [1.46, 1.82, 0],
      colour: '#a9a060',
      green: '#b0a468',
    }),
    leaf([-0.67, 0.62, 0], -0.33, '#c0a050'),
    leaf([-0.67, 0.4, 0], 0.36, '#c0a050'),
    leaf([1.37, 0.58, 0], -0.3, '#a9a060'),
    leaf([1.37, 0.36, 0], 0.33, '#a9a060'),
  ],
  words: [
    { text: 'Weizen', at: [313, 975], centred: true },
    { text: 'Lolch', at: [1172, 975], centred: true },
  ],
} satisfies Scene;
