import { folded } from '../people/cloth.ts';
import { dyes, person } from '../people/person.ts';
import { floor, oneThing, type Part, type Scene } from '../scene.ts';
import { box, cut, join, limb, melt } from '../solids.ts';
import { wood } from '../things/materials.ts';

const bench: Part = {
  solid: join(
    box([0.92, 0.47, 0], [0.66, 0.03, 0.2], 0.01),
    ...[0.38, 1.46].map((x) => box([x, 0.22, 0], [0.035, 0.22, 0.17], 0.01)),
  ),
  colour: wood,
};

/** Hangs down over the edge of the bench, cut off straight at its end. */
const sleeve = (from: number, to: number, end: number) =>
  cut(
    melt(
      0.06,
      limb([from, 0.56, 0.05], [to, 0.53, 0.23], 0.055, 0.065),
      limb([to, 0.53, 0.23], [to + (to - from) * 0.28, end, 0.31], 0.065, 0.088),
    ),
    box([to, end - 0.1, 0.3], [0.25, 0.1, 0.2]),
  );

/** Laid over the bench, with both sleeves hanging down. */
const old: Part = {
  solid: folded(
    join(
      melt(
        0.07,
        box([0.87, 0.525, 0], [0.35, 0.034, 0.22], 0.03),
        box([0.85, 0.36, 0.25], [0.33, 0.17, 0.042], 0.03),
      ),
      sleeve(1.06, 1.24, 0.14),
      sleeve(0.68, 0.49, 0.24),
    ),
    { depth: 0.012, seed: 5, along: [0.08, 1, -0.25], perMetre: 15 },
  ),
  colour: dyes.brown,
  crease: 0.62,
};

export default {
  title: 'Ein altes Gewand liegt auf einer Bank, ein Mann trägt ein neues mit einem Gürtel',
  camera: { eye: [0.3, 2.3, 6.8], at: [0.36, 0.86, 0], width: 3 },
  parts: [
    floor,
    ...person({
      hip: [-0.32, 0.89, 0],
      face: 18,
      nod: 14,
      hem: 0.62,
      sleeve: 0.92,
      beard: 1,
      belt: '#b5523b',
      left: { hand: [-0.11, 1.03, 0.2], curl: 0.9, foot: [-0.2, 0.07, 0.03] },
      right: { hand: [-0.43, 1.03, 0.25], curl: 0.9, foot: [-0.45, 0.07, 0.02] },
    }),
    ...oneThing([bench, old]),
  ],
  words: [
    { text: 'angezogen', at: [640, 190], to: [-0.14, 1.32, 0.1] },
    { text: 'Gürtel', at: [60, 900], to: [-0.22, 1.03, 0.16] },
    { text: 'ausgezogen', at: [1000, 470], to: [0.85, 0.54, 0.1] },
  ],
} satisfies Scene;
