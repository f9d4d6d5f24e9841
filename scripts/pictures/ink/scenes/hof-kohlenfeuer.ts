import { darkRoom } from '../dark-room.ts';
import { dyes, greyHair, person, skins } from '../people/person.ts';
import { floor, type Scene } from '../scene.ts';
import { block, cut, every, join } from '../solids.ts';
import { brazier } from '../things/charcoal.ts';
import { wornPlaster } from '../things/houses.ts';

const camera = { eye: [1, 3.4, 9.5], at: [0.6, 1.25, -0.4], width: 5.3 } satisfies Scene['camera'];
const room = darkRoom(camera, { parts: [], wick: [0, 0.5, 0] }, 0);

const stars = [
  [90, 60],
  [260, 120],
  [420, 40],
  [610, 100],
  [800, 50],
  [960, 120],
  [1400, 40],
];
const sky = `<path d="M0 0h1536v330H0z" fill="#2c3149"/><g fill="#f6ecc9">${stars.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="3"/>`).join('')}</g>`;

const wall = cut(
  join(block([-6, 0, -3.9], [6, 2.4, -3.5]), block([1.5, 0, -4], [3.5, 2.85, -3.4])),
  block([1.9, -1, -5], [3.1, 2.05, 0]),
);

export default {
  title: 'Menschen um ein Kohlenfeuer in einem Hof bei Nacht',
  ...room,
  behind: `${room.behind}${sky}`,
  front: '',
  light: { lamp: { at: [0, 1.15, 0.15], reach: 1.75 }, fill: 0.26, sharpness: 7 },
  pen: {
    ...room.pen,
    tones: [
      [0.7, 0.18],
      [0.48, 0.3],
      [0.19, 0.3],
    ],
    hatching: { from: 0.2, opacity: 0.5 },
  },
  parts: [
    floor,
    { solid: wall, colour: '#b9a58c', marks: wornPlaster([2.4, 2.85]) },
    {
      solid: block([1.9, 0, -3.85], [3.1, 2.05, -3.75]),
      colour: '#8a5d3b',
      marks: (x) => every(0.2, x),
    },
    ...brazier([0, 0, 0]),
    ...person({
      hip: [-0.88, 0.89, 0.1],
      face: 85,
      nod: 14,
      dress: dyes.blue,
      hem: 0.5,
      beard: 1,
      left: { hand: [-0.5, 0.98, -0.1], palm: [0, -1, 0] },
      right: { hand: [-0.48, 0.95, 0.2], palm: [0, -1, 0] },
    }),
    ...person({
      hip: [0.92, 0.89, 0.05],
      face: -82,
      nod: 16,
      dress: dyes.olive,
      hem: 0.35,
      skin: skins[1],
      left: { hand: [0.52, 0.96, 0.2], palm: [0, -1, 0] },
      right: { hand: [0.52, 1, -0.1], palm: [0, -1, 0] },
    }),
    ...person({
      hip: [-0.35, 0.86, -0.95],
      size: 1.6,
      face: 18,
      nod: 14,
      dress: dyes.madder,
      veil: dyes.rust,
      hem: 0.8,
      left: { hand: [-0.08, 1.08, -0.52], curl: 0.1, palm: [0, -0.5, 1] },
      right: { hand: [-0.32, 1.06, -0.5], curl: 0.1, palm: [0, -0.5, 1] },
    }),
    ...person({
      hip: [0.5, 0.89, -1],
      face: -22,
      nod: 12,
      dress: dyes.sand,
      hem: 0.5,
      hair: greyHair,
      beard: 1.3,
      left: { hand: [0.33, 1.04, -0.6], curl: 0.1, palm: [0, -0.5, 1] },
      right: { hand: [0.15, 1.12, -0.62], curl: 0.1, palm: [0, -0.5, 1] },
    }),
  ],
  words: [
    { text: 'Tor', at: [1330, 900], to: [2.5, 0.6, -3.7] },
    { text: 'Hof', at: [70, 985] },
    { text: 'Kohlenfeuer', at: [600, 985], centred: true },
  ],
} satisfies Scene;
