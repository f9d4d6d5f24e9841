import { reshaped, type Scene } from '../scene.ts';
import { cut, larger, limb, thicker } from '../solids.ts';
import {
  boatShape,
  edgeAt,
  fishingBoat,
  halfBeamAt,
  oar,
  waterline,
} from '../things/fishing-boat.ts';
import { sea } from '../things/ship.ts';

const lake = reshaped(
  [sea({ height: waterline / 0.3, middle: [0.2, 0.2], reach: [5.1, 4.4], swell: 0.16 })],
  (solid) => cut(larger(solid, 0.3), thicker(boatShape, -0.03)),
);

const oars = [-1.5, 0.2].flatMap((x) =>
  ([1, -1] as const).map((side) => {
    const edge = halfBeamAt(x) * side;
    return [
      oar({
        handle: [x - 0.15, edgeAt(x) + 0.42, edge - side * 0.95],
        tip: [x + 0.45, waterline + 0.06, edge + side * 2.2],
        broad: [1, 0, 0],
      }),
      {
        solid: limb([x + 0.1, edgeAt(x) - 0.1, edge], [x + 0.1, edgeAt(x) + 0.2, edge], 0.035),
        colour: '#94683f',
      },
    ];
  }),
);

export default {
  title: 'Ein offenes Fischerboot mit vier Rudern und einem Steuerruder am Heck',
  camera: { eye: [5, 11.5, 18], at: [0.3, 0.55, 0.35], width: 10.4 },
  light: { nearness: 0.3 },
  pen: { parting: 0.3 },
  parts: [
    ...lake,
    ...fishingBoat(),
    ...oars.flat(),
    oar({
      handle: [2.7, 2.15, 0.55],
      tip: [4.6, -0.1, 1.35],
      broad: [1, 1, 0],
      blade: [1.5, 0.26],
      colour: '#e0c48e',
    }),
  ],
  words: [
    { text: 'Ruder', at: [850, 110], to: [0.6, 0.68, -2.95] },
    { text: 'Steuerruder', at: [1190, 985], to: [4.05, 0.62, 1.14] },
  ],
} satisfies Scene;
