import { floor, oneThing, type Part, type Scene } from '../scene.ts';
import {
  ball,
  block,
  both,
  cut,
  drum,
  egg,
  every,
  half,
  join,
  limb,
  melt,
  moved,
  rod,
  turned,
} from '../solids.ts';
import { bronze, rope, stone, wood } from '../things/materials.ts';
import type { Vector } from '../vector.ts';

const skin = '#c99873';
const cloak = turned([
  [0, 0],
  [0.36, 0],
  [0.3, 0.6],
  [0.27, 1.05],
  [0.12, 1.2],
  [0, 1.22],
]);

/** A soldier as a game piece: helmet, shield and spear are all that a plan needs. */
function guard([x, y, z]: Vector): Part[] {
  const here = (dx: number, dy: number, dz: number): Vector => [x + dx, y + dy, z + dz];
  const brow = (0.8 * z - y - 1.45) / Math.hypot(1, 0.8);
  const helmet = both(ball(here(0, 1.42, 0), 0.29), half([0, -1, 0.8], brow));
  return oneThing([
    { solid: moved(cloak, [x, y, z]), colour: '#dccaa6' },
    { solid: ball(here(0, 1.38, 0), 0.25), colour: skin },
    { solid: join(helmet, ball(here(0, 1.73, -0.02), 0.07)), colour: bronze },
    { solid: egg(here(-0.08, 0.62, 0.34), [0.27, 0.4, 0.08]), colour: '#5f7d7a' },
    { solid: limb(here(0.34, 0, 0.1), here(0.34, 1.95, 0.1), 0.03), colour: rope },
  ]);
}

const row = (left: number, z: number) =>
  [0, 1, 2, 3].flatMap((place) => guard([left + place * 0.85, 0, z]));

/** The first quarter of the night has one star, the last has four. */
function watch(right: 1 | -1, near: 1 | -1, stars: number): Part[] {
  const gap = 0.05;
  const quarter = both(
    drum([0, 0.06, 0], 2.2, 0.06),
    both(half([-right, 0, 0], -gap), half([0, 0, -near], -gap)),
  );
  const lights = Array.from({ length: stars }, (_, star) => {
    const angle = ((star + 0.5) / stars) * 1.1 + 0.235;
    const place: Vector = [right * Math.cos(angle) * 1.6, 0.13, near * Math.sin(angle) * 1.6];
    return drum(place, 0.12, 0.03);
  });
  return [
    { solid: quarter, colour: '#566684' },
    { solid: join(...lights), colour: '#f3e3ac', castsNoShadow: true },
  ];
}

const moon: Part = {
  solid: cut(drum([0, 0.16, 0], 0.62, 0.05), drum([0.3, 0.16, -0.12], 0.52, 0.2)),
  colour: '#f3e3ac',
};

const [back, front, side] = [4.7, 8, 2.7];
const middle = (back + front) / 2;
const cell: Part[] = oneThing([
  { solid: block([-side, 0, back], [side, 0.04, front]), colour: '#e6dcc6' },
  {
    solid: cut(
      cut(
        block([-side - 0.3, 0, back - 0.3], [side + 0.3, 0.55, front + 0.3]),
        block([-side, -1, back], [side, 2, front]),
      ),
      block([side - 0.1, -1, middle - 0.6], [side + 1, 2, middle + 0.6]),
    ),
    colour: stone,
  },
  { solid: block([side + 0.1, 0, middle - 0.6], [side + 0.2, 0.5, middle + 0.6]), colour: wood },
]);

const sleeper: Part[] = [
  { solid: block([-1.35, 0, middle - 0.35], [1.3, 0.1, middle + 0.75]), colour: '#c9b27f' },
  ...oneThing([
    { solid: egg([-0.95, 0.2, middle + 0.2], [0.3, 0.14, 0.42]), colour: '#efe6d2' },
    { solid: ball([-0.85, 0.4, middle + 0.2], 0.24), colour: skin },
    { solid: egg([-0.98, 0.42, middle + 0.17], [0.2, 0.26, 0.26]), colour: '#6b5743' },
    {
      solid: melt(
        0.15,
        limb([-0.35, 0.28, middle + 0.2], [0.85, 0.24, middle + 0.2], 0.36, 0.26),
        egg([0.98, 0.35, middle + 0.2], [0.14, 0.28, 0.24]),
      ),
      colour: '#b5523b',
    },
  ]),
];

/** From his wrist to the soldier beside him. */
const chain = (to: 1 | -1): Part => ({
  solid: rod(
    [
      [to * 0.2, 0.5, middle + 0.5],
      [to * 0.75, 0.16, middle + 0.85],
      [to * 1.4, 0.1, middle + 0.85],
      [to * 1.85, 0.5, middle + 0.5],
    ],
    0.045,
  ),
  colour: '#8d867d',
  marks: (x) => every(0.14, x),
});

export default {
  title:
    'Vier Gruppen zu je vier Soldaten um eine Nacht in vier Teilen, darunter die bewachte Zelle',
  camera: { eye: [0, 18, 20.2], at: [0, 0, 2.2], width: 14.4, flat: true },
  light: { sun: [-0.35, 0.9, 0.4] },
  parts: [
    floor,
    ...watch(-1, -1, 1),
    ...watch(1, -1, 2),
    ...watch(1, 1, 3),
    ...watch(-1, 1, 4),
    moon,
    ...[-1.3, 1.9].flatMap((z) => [...row(-5.6, z), ...row(3.05, z)]),
    ...cell,
    ...sleeper,
    chain(-1),
    chain(1),
    ...guard([-2.05, 0.04, middle + 0.3]),
    ...guard([1.95, 0.04, middle + 0.3]),
    ...guard([side + 0.85, 0, middle - 0.95]),
    ...guard([side + 0.85, 0, middle + 1.35]),
  ],
  words: [
    { text: 'vier Nachtwachen', at: [768, 110], centred: true },
    { text: 'vier Gruppen zu je vier', at: [768, 588], centred: true },
    { text: 'Zelle', at: [270, 860] },
    { text: 'Posten', at: [1262, 860] },
  ],
} satisfies Scene;
