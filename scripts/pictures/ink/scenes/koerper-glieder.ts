import { headFrame } from '../people/head.ts';
import { person } from '../people/person.ts';
import type { Part, Scene } from '../scene.ts';
import { ball, both, cut, egg, type Solid, thicker } from '../solids.ts';

const skin = '#eadfca';
const accent = '#b5523b';

/** Colours what of the skin lies in a region. */
const tinted = (parts: Part[], region: Solid): Part[] =>
  parts.flatMap((part) =>
    part.colour === skin
      ? [
          part,
          {
            ...part,
            solid: both(thicker(part.solid, 0.0015), region),
            colour: accent,
            seamless: true,
          },
        ]
      : [part],
  );

const body = person({
  hip: [0, 0.89, 0],
  face: 35,
  skin,
  hair: '#dccfb6',
  dress: '#f3ead9',
  belt: '#dccfb6',
  barefoot: true,
  hem: 0.1,
  folds: 11,
  left: { hand: [0.52, 1.12, 0.1], curl: 0.1, palm: [0, 0.6, 1], foot: [0.2, 0.07, 0.02] },
  right: { foot: [-0.06, 0.07, 0.16] },
});

const ear = headFrame(
  [0.011, 1.563, 0.016],
  1.07,
  {},
  35,
)(
  cut(
    egg([-0.082, -0.006, 0.002], [0.021, 0.047, 0.035]),
    egg([-0.106, -0.002, 0.006], [0.013, 0.026, 0.018]),
    0.006,
  ),
);

export default {
  title: 'Umriss eines Menschen, an dem Ohr, Hand und Fuß farbig sind',
  camera: { eye: [0.1, 1.3, 8], at: [0, 0.87, 0], width: 2.85 },
  parts: [
    ...[ball([0.65, 1.14, 0.12], 0.135), ball([-0.02, 0.02, 0.24], 0.15)].reduce(tinted, body),
    { solid: ear, colour: accent },
  ],
  pen: { hatching: false, tones: [[0.45, 0.1]] },
  words: [
    { text: 'Ohr', at: [420, 160], to: [-0.057, 1.55, 0.07] },
    { text: 'Hand', at: [1180, 330], to: [0.58, 1.14, 0.1] },
    { text: 'Fuß', at: [420, 930], to: [0, 0.05, 0.2] },
  ],
} satisfies Scene;
