import type { Scene } from '../scene.ts';
import { coiledRope, groundRoundWell, leatherBucket, wellHead } from '../things/well.ts';

export default {
  title: 'Ein Brunnenrand aus Stein mit Seilrillen, darauf ein ledernes Schöpfgefäß an einem Seil',
  camera: { eye: [0.2, 4.1, 3.9], at: [0.24, 0.16, 0.06], width: 2.5 },
  light: { nearness: 0.12 },
  pen: { parting: 0.07 },
  parts: [
    groundRoundWell,
    ...wellHead(),
    ...leatherBucket([0.42, 0.42, 0.33]),
    coiledRope(
      [
        [0.42, 0.83, 0.33],
        [0.5, 0.8, 0.42],
        [0.62, 0.58, 0.5],
        [0.73, 0.36, 0.56],
        [0.8, 0.1, 0.6],
        [0.88, 0.02, 0.6],
        [0.98, 0.016, 0.46],
      ],
      [1.0, 0, 0.6],
    ),
  ],
  words: [
    { text: 'Brunnenrand', at: [40, 130], to: [-0.5, 0.42, -0.1] },
    { text: 'Schöpfgefäß', at: [890, 95], to: [0.35, 0.68, 0.3] },
    { text: 'Seil', at: [1080, 950], to: [0.9, 0.05, 0.72] },
  ],
} satisfies Scene;
