import { ruler } from '../ruler.ts';
import type { Scene } from '../scene.ts';
import { coin, coinLight } from '../things/coin.ts';
import { largeHead } from '../things/coin-head.ts';
import { inscription } from '../things/coin-letters.ts';
import { eagle } from '../things/coin-signs.ts';

const width = 4.55;
/** The coin measures 25 millimetres, in the model two units. */
const perMillimetre = (1536 / width) * (2 / 25);

export default {
  ...coinLight,
  title: 'Beide Seiten eines Silberschekels aus Tyrus: ein Kopf mit Lorbeerkranz und ein Adler',
  camera: { eye: [0, -0.12, 8], at: [0, -0.12, 0], width, flat: true },
  parts: [
    { ground: true, solid: (_x, _y, z) => z + 0.1 },
    ...coin({ at: [-1.1, 0.06, 0], seed: 4, relief: largeHead(1) }),
    ...coin({
      at: [1.1, 0.06, 0],
      seed: 6,
      relief: eagle,
      letters: inscription(
        ['TYPOY IEPAΣ', { from: 200, to: 340, height: 0.12 }],
        ['KAI AΣYΛOY', { from: 20, to: 160, height: 0.12 }],
      ),
    }),
  ],
  front: ruler(768 - 12.5 * perMillimetre, 905, 25, perMillimetre),
} satisfies Scene;
