import { dyes, greyHair, person, skins } from '../people/person.ts';
import { floor, oneThing, type Part, reshaped, type Scene } from '../scene.ts';
import {
  ball,
  block,
  both,
  cut,
  egg,
  every,
  half,
  join,
  limb,
  moved,
  rod,
  type Solid,
  spun,
} from '../solids.ts';
import { bronze, stone, wood } from '../things/materials.ts';
import type { Vector } from '../vector.ts';

const iron = '#b4b2a8';

/** Helmet, shield and spear of a soldier who looks at the viewer. */
const gear: Part[] = oneThing([
  {
    solid: join(
      both(egg([0, 1.63, 0.005], [0.115, 0.13, 0.125]), half([0, -1, 0.35], -1.53)),
      ball([0, 1.77, 0], 0.025),
    ),
    colour: bronze,
    shiny: true,
  },
  { solid: egg([0.2, 0.82, 0.24], [0.24, 0.4, 0.05]), colour: '#5f7d7a' },
  { solid: egg([0.2, 0.82, 0.28], [0.07, 0.07, 0.05]), colour: iron, shiny: true },
  { solid: limb([-0.36, 0, 0.16], [-0.36, 1.95, 0.16], 0.02), colour: wood },
  { solid: limb([-0.36, 1.93, 0.16], [-0.36, 2.16, 0.16], 0.042, 0.004), colour: iron },
]);

function soldier([x, y, z]: Vector, face: number, kind = 0, chained?: 'left' | 'right'): Part[] {
  const place = (solid: Solid) => moved(spun(solid, 'y', face), [x, y, z]);
  const standing = person({
    hip: [0, 0.9, 0],
    dress: dyes.madder,
    hem: 0,
    skin: skins[kind % 3],
    beard: kind % 2,
    left: chained ? {} : { hand: [0.24, 0.98, 0.18], curl: 0.8 },
    right: chained ? {} : { hand: [-0.35, 1.05, 0.1], curl: 0.95, palm: [1, 0, 0.2] },
    ...(chained && {
      [chained]: { hand: [chained === 'left' ? 0.36 : -0.36, 0.86, 0.16], curl: 0.8 },
    }),
  });
  return reshaped([...standing, ...(chained ? gear.slice(0, 1) : gear)], place);
}

/** Four soldiers, the outer ones turned a little inwards. */
const group = (middle: number, z: number): Part[] =>
  [0, 1, 2, 3].flatMap((place) =>
    soldier([middle + (place - 1.5) * 0.78, 0, z], (1.5 - place) * 14, place),
  );

const [back, front, side] = [0.2, 2.2, 2.1];
const cell: Part[] = oneThing([
  { solid: block([-side, 0, back], [side, 0.02, front]), colour: '#e6dcc6' },
  {
    solid: cut(
      cut(
        block([-side - 0.2, 0, back - 0.2], [side + 0.2, 0.42, front + 0.2]),
        block([-side, -1, back], [side, 2, front]),
      ),
      block([side - 0.1, -1, 0.9], [side + 1, 2, 1.9]),
    ),
    colour: stone,
  },
]);

/** Peter sleeps against the wall. */
const [x, y, z] = [0, 0.15, 0.5];
const sleeper: Part[] = [
  { solid: block([x - 0.45, 0, 0.25], [x + 0.45, 0.05, 1.65]), colour: '#c9b27f' },
  ...person({
    hip: [x, y, z],
    face: 4,
    lean: -14,
    nod: 4,
    tilt: -13,
    asleep: true,
    beard: 1.4,
    hair: greyHair,
    dress: '#b5523b',
    hem: 0.6,
    belt: null,
    barefoot: true,
    left: {
      hand: [x + 0.2, 0.36, z + 0.34],
      foot: [x + 0.12, 0.12, z + 0.83],
      toes: [0.3, 1, 0.2],
    },
    right: {
      hand: [x - 0.2, 0.36, z + 0.34],
      foot: [x - 0.12, 0.12, z + 0.8],
      toes: [-0.3, 1, 0.2],
    },
  }),
];

/** From his wrist to the soldier beside him. */
const chain = (to: 1 | -1): Part => ({
  solid: rod(
    [
      [x + to * 0.21, 0.37, z + 0.34],
      [x + to * 0.5, 0.2, z + 0.44],
      [x + to * 0.8, 0.36, z + 0.5],
      [x + to * 1.04, 0.82, z + 0.58],
    ],
    0.024,
  ),
  colour: '#6f6a64',
  marks: (along) => every(0.07, along),
});

export default {
  title:
    'Drei Gruppen von vier Soldaten warten, die vierte bewacht einen Schlafenden in seiner Zelle',
  camera: { eye: [0, 9, 14], at: [0.05, 0.6, -0.9], width: 10.6 },
  pen: { hatching: { gap: 12, from: 0.2 } },
  parts: [
    floor,
    ...group(-3.6, -4.3),
    ...group(0, -4.3),
    ...group(3.6, -4.3),
    ...cell,
    ...sleeper,
    chain(-1),
    chain(1),
    ...soldier([-1.4, 0.02, 0.9], 14, 1, 'left'),
    ...soldier([1.4, 0.02, 0.9], -14, 2, 'right'),
    ...soldier([2.85, 0, 0.6], 30, 0),
    ...soldier([3.0, 0, 2.2], 24, 3),
  ],
  words: [
    { text: 'drei Gruppen warten', at: [768, 80], centred: true },
    { text: 'die vierte wacht', at: [768, 985], centred: true },
  ],
} satisfies Scene;
