import { dyes, skins } from '../people/person.ts';
import { crawlingBaby, standingToddler } from '../people/small-child.ts';
import { floor, type Scene } from '../scene.ts';
import { stepArrows } from '../step-arrows.ts';
import { bowl } from '../things/bowl.ts';

/** Stays white in a sun that stands low enough to light the faces. */
const milk = '#fffdf6';

export default {
  title: 'Milch in einer Schale, ein Kind, das krabbelt, ein Kind, das steht',
  camera: { eye: [0, 1.4, 4], at: [0, 0.38, 0], width: 1.96 },
  light: { nearness: 0.03, sun: [-0.32, 0.74, 1.1] },
  pen: { parting: 0.03 },
  parts: [
    floor,
    ...bowl([-0.73, 0, 0.08], {
      radius: 0.14,
      height: 0.085,
      filling: { colour: milk, level: 0.82 },
    }).map((part) => ({ ...part, glows: part.colour === milk })),
    ...crawlingBaby([-0.1, 0, 0.05], -24, { dress: dyes.natural }),
    ...standingToddler([0.68, 0, 0], -30, { turn: 16, dress: dyes.rust, skin: skins[2] }),
  ],
  front: stepArrows({ x: 392, y: 440 }, { x: 1040, y: 440 }),
  words: [
    { text: 'Milch', at: [204, 960], centred: true },
    { text: 'Wachsen', at: [1010, 960], centred: true },
  ],
} satisfies Scene;
