import { floor, reshaped, type Scene } from '../scene.ts';
import { spun } from '../solids.ts';
import { script } from '../things/script.ts';
import { deskLight, stylus, waxTablet } from '../things/writing.ts';

/** "John", as Zechariah writes it. */
const text = script({
  column: [-0.62, -0.32, 0.62, 0.3],
  line: 0.62,
  size: 0.62,
  weight: 0.5,
  text: 'יוחנן',
});

export default {
  title: 'Eine kleine Holztafel mit dunklem Wachs, daneben ein Griffel mit einem flachen Ende',
  camera: { eye: [0.2, 5, 6], at: [0.1, 0.05, 0.18], width: 3.6 },
  light: deskLight,
  pen: { parting: 0.02 },
  parts: [
    floor,
    ...reshaped(waxTablet(2.3, 1.5, text), (solid) => spun(solid, 'y', 6)),
    ...stylus([0.3, 0, 1.08], 9),
  ],
  words: [
    { text: 'Holzrahmen', at: [70, 120], to: [-0.7, 0.17, -0.6] },
    { text: 'Wachs', at: [1260, 150], to: [0.75, 0.12, -0.3] },
    { text: 'Griffel', at: [1270, 960], to: [0.8, 0.09, 1] },
  ],
} satisfies Scene;
