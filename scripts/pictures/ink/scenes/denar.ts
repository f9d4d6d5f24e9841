import { person } from '../people/person.ts';
import { ruler } from '../ruler.ts';
import { type Part, reshaped, type Scene } from '../scene.ts';
import { box, join, larger, limb, moved } from '../solids.ts';
import { coin, coinLight } from '../things/coin.ts';
import { wreathedHead } from '../things/coin-head.ts';
import { inscription } from '../things/coin-letters.ts';
import { silver } from '../things/materials.ts';

/** The seated woman on the back, with staff and twig. */
const seated: Part[] = reshaped(
  [
    ...person({
      size: 1.5,
      hip: [-0.12, 0.56, 0],
      face: 84,
      veil: silver,
      hem: 0.93,
      sleeve: 1.05,
      belt: null,
      left: { foot: [0.33, 0.1, -0.1], hand: [0.33, 1.05, -0.12], curl: 0.9 },
      right: { foot: [0.27, 0.1, 0.1], hand: [0.36, 0.86, 0.2], curl: 0.8 },
    }),
    {
      solid: join(
        box([-0.16, 0.4, 0], [0.24, 0.03, 0.2]),
        limb([-0.36, 0.38, 0.14], [-0.36, 0.04, 0.14], 0.028, 0.02),
        limb([0.04, 0.38, 0.14], [0.04, 0.04, 0.14], 0.028, 0.02),
        limb([-0.37, 0.4, 0.1], [-0.42, 0.86, 0.1], 0.022),
        box([0, 0, 0], [0.62, 0.018, 0.2]),
      ),
    },
    { solid: limb([0.47, 0.06, -0.05], [0.33, 1.62, -0.05], 0.02) },
    {
      solid: join(
        limb([0.36, 0.8, 0.25], [0.6, 1.1, 0.25], 0.012),
        ...[0, 1, 2, 3].map((leaf) => {
          const [x, y] = [0.42 + leaf * 0.055, 0.88 + leaf * 0.07];
          const tip = leaf % 2 ? [x + 0.09, y] : [x - 0.02, y + 0.1];
          return limb([x, y, 0.25], [tip[0] ?? x, tip[1] ?? y, 0.25], 0.02, 0.006);
        }),
      ),
    },
  ],
  (solid) => moved(larger(solid, 0.78), [-0.03, -0.62, 0.16]),
);

/** The coin measures 18 millimetres, in the model two units. */
const perMillimetre = 1536 / 4.55 / 9;

export default {
  ...coinLight,
  title: 'Beide Seiten eines Denars: der Kopf des Kaisers mit Aufschrift und eine sitzende Frau',
  camera: { eye: [0, -0.12, 8], at: [0, -0.12, 0], width: 4.55, flat: true },
  parts: [
    { ground: true, solid: (_x, _y, z) => z + 0.1 },
    ...coin({
      at: [-1.1, 0.06, 0],
      seed: 3,
      relief: wreathedHead,
      letters: inscription(
        ['TI CAESAR DIVI', { from: 18, to: 168 }],
        ['AVG F AVGVSTVS', { from: 192, to: 344 }],
      ),
    }),
    ...coin({
      at: [1.1, 0.06, 0],
      seed: 8,
      figures: seated,
      letters: inscription(
        ['PONTIF', { from: 35, to: 125, height: 0.135 }],
        ['MAXIM', { from: 238, to: 322, height: 0.135 }],
      ),
    }),
  ],
  front: ruler(768 + (0.1 * 1536) / 4.55, 905, 18, perMillimetre),
  words: [
    { text: 'Bild', at: [352, 985], to: [-1.11, -0.42, 0] },
    { text: 'Aufschrift', at: [24, 985], to: [-1.8, -0.43, 0] },
  ],
} satisfies Scene;
