import { floor, reshaped, type Scene } from '../scene.ts';
import { spun } from '../solids.ts';
import { sealedScroll } from '../things/seals.ts';
import { deskLight } from '../things/writing.ts';

export default {
  title: 'Eine geschlossene, auch außen beschriebene Buchrolle mit sieben Siegeln in einer Reihe',
  camera: { eye: [0.6, 5, 7.4], at: [0, 0.42, 0], width: 4.4 },
  light: deskLight,
  parts: [floor, ...reshaped(sealedScroll(0.48, 3.5), (solid) => spun(solid, 'y', 8))],
  words: [
    { text: 'Rolle', at: [180, 930], to: [-1.15, 0.3, 0.62] },
    { text: 'sieben Siegel', at: [820, 150], to: [0.51, 0.9, 0.27] },
  ],
} satisfies Scene;
