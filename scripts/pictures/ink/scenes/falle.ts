import { floor, type Part, reshaped, type Scene } from '../scene.ts';
import { larger, moved, spun } from '../solids.ts';
import { coin, type Relief } from '../things/coin.ts';
import { wreathedHead } from '../things/coin-head.ts';
import { youngBlades } from '../things/ears.ts';
import { fallenLeaves, snare } from '../things/snare.ts';

/** Trodden earth that runs through the picture from left to right. */
const path: Part = {
  open: true,
  colour: '#dcc9a2',
  castsNoShadow: true,
  solid: (_x, y) => y - 0.004,
  edge: (x, _y, z) => 1 - ((z - 0.1) / 1.75) ** 2 - ((x - 0.5) / 4.6) ** 8,
  grain: 1.4,
};

const grass = [
  [-2.75, -1.5, 1],
  [-1.75, -1.58, 1.2],
  [0.75, -1.56, 1.05],
  [-2.35, 1.6, 0.9],
  [3.1, 1.6, 1.0],
].flatMap(([x = 0, z = 0, height = 0], index) =>
  youngBlades([x, 0, z], height, index % 2 ? '#8f9c58' : '#a3aa5e', index % 3 ? 1 : -1),
);

/** Seen from here, finer lines than the outline of the head would run together. */
const head: Relief = {
  height: wreathedHead.height,
  lines(x, y) {
    const rise = wreathedHead.height(x, y);
    const rim = Math.abs(Math.hypot(x, y) - 0.86);
    return rise > 0 && rise < 0.05 ? 0 : rim;
  },
};
const bait = reshaped(
  coin({ at: [0, 0, 0], relief: head, beads: false, metal: '#d9ac3f' }),
  (solid) => moved(spun(spun(larger(solid, 0.55), 'x', -82), 'y', -14), [-0.05, 0.08, 0.08]),
);

export default {
  title: 'Eine Schlinge liegt halb verdeckt auf einem Weg, darin als Köder eine Münze',
  camera: { eye: [0.4, 7.6, 9.6], at: [0.5, 0.62, 0], width: 7.6 },
  light: { nearness: 0.15 },
  pen: { parting: 0.08 },
  parts: [
    floor,
    path,
    ...grass,
    ...snare(1.25),
    ...fallenLeaves([
      [-1.15, 0.45, 20],
      [-0.85, 0.95, 75],
      [0.15, 1.25, 140],
      [-0.75, -1.05, 35],
      [0.25, -1.2, 100],
      [-2.3, -0.35, 60],
    ]),
    ...bait,
  ],
  words: [
    { text: 'Köder', at: [560, 130], to: [-0.1, 0.12, -0.1] },
    { text: 'Schlinge', at: [960, 960], to: [0.95, 0.08, 0.82] },
  ],
} satisfies Scene;
