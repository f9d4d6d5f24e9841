import { floor, type Scene } from '../scene.ts';
import { twinPools } from '../things/pools.ts';

export default {
  title: 'Zwei Wasserbecken von oben, Säulenhallen an allen vier Seiten und eine dazwischen',
  camera: { eye: [1.8, 18, 19], at: [0.1, 0.55, -0.1], width: 14 },
  light: { nearness: 0.35, sun: [-0.45, 0.9, 0.35] },
  pen: { parting: 0.3 },
  parts: [floor, ...twinPools()],
  words: [
    { text: 'fünf Säulenhallen', at: [120, 85], to: [-2.4, 2.35, -2.8] },
    { text: 'zwei Becken', at: [1130, 985], to: [2.7, 0.68, -0.4] },
  ],
} satisfies Scene;
