import { floor, reshaped, type Scene } from '../scene.ts';
import { moved, spun } from '../solids.ts';
import { deskLight, openCodex, openScroll } from '../things/writing.ts';

export default {
  title: 'Links eine offene Schriftrolle mit Textspalten, rechts ein kleines gebundenes Buch',
  camera: { eye: [0, 7.4, 8.6], at: [-0.08, 0.1, 0.12], width: 5.5 },
  light: deskLight,
  parts: [
    floor,
    ...reshaped(openScroll([2.2, 2.5], 3, [0.24, 0.17]), (solid) =>
      moved(spun(solid, 'y', 5), [-1.05, 0, 0]),
    ),
    ...reshaped(openCodex(), (solid) => moved(spun(solid, 'y', -9), [1.6, 0, 0.3])),
  ],
  words: [
    { text: 'Schriftrolle', at: [290, 965] },
    { text: 'Kodex', at: [1140, 965] },
  ],
} satisfies Scene;
