import { folded, sheet } from '../people/cloth.ts';
import { dyes, person } from '../people/person.ts';
import { floor, oneThing, type Part, type Scene } from '../scene.ts';
import { both, cut, egg, limb, melt, nothing, type Solid } from '../solids.ts';
import type { Vector } from '../vector.ts';

const pitch = 1.2;
const man = { dress: dyes.sand, beard: 1, belt: '#b5523b', sleeve: 0.92 };
const cloth = (solid: Solid, seed: number): Part => ({
  solid: folded(solid, { depth: 0.01, seed }),
  colour: man.dress,
  crease: 0.62,
});

const dressOf = (parts: Part[]) =>
  parts.find(({ colour }) => colour === man.dress)?.solid ?? nothing;

/** The front hem, held up with both hands like an apron. */
const lifted = cut(
  melt(
    0.05,
    sheet([0.3, 0.92, 0.36], [-0.14, 0.92, 0.48], [0.07, 0.52, 0.34], 0.016),
    sheet([0.3, 0.92, 0.36], [0.25, 0.5, 0.1], [0.07, 0.52, 0.34], 0.016),
    sheet([-0.14, 0.92, 0.48], [-0.18, 0.5, 0.22], [0.07, 0.52, 0.34], 0.016),
  ),
  egg([0.08, 0.95, 0.42], [0.15, 0.12, 0.2]),
);

/** He can walk now: the front hem is folded up and put into the belt. */
const ready = {
  ...man,
  hip: [pitch - 0.05, 0.885, 0],
  face: 40,
  lean: 4,
  hem: -0.2,
  left: { hand: [pitch + 0.19, 0.85, -0.14], foot: [pitch + 0.15, 0.07, 0.15] },
  right: {
    hand: [pitch - 0.35, 0.88, 0.05],
    foot: [pitch - 0.27, 0.1, -0.1],
    toes: [0.7, -0.35, 0.7],
  },
} satisfies Parameters<typeof person>[0];
const front: Vector = [pitch - 0.055, 0.97, 0.15];
const tucked: Part = {
  solid: both(
    dressOf(person({ ...ready, girth: 1.16, belt: null, hem: -0.42 })),
    both(limb(front, [pitch + 0.08, 0.5, 0.2], 0.07, 0.27), (_x, y) => y - 0.995),
  ),
  colour: man.dress,
  crease: 0.62,
};
const gathers: [Vector, Vector][] = [
  [
    [pitch - 0.075, 1.075, 0.12],
    [pitch - 0.1, 0.98, 0.155],
  ],
  [
    [pitch - 0.06, 1.08, 0.125],
    [pitch - 0.058, 0.965, 0.17],
  ],
  [
    [pitch - 0.045, 1.075, 0.12],
    [pitch - 0.015, 0.98, 0.16],
  ],
];
/** The gathered hem comes out above the belt and falls over it. */
const hem = cloth(
  melt(0.025, nothing, ...gathers.map(([from, to]) => limb(from, to, 0.016, 0.024))),
  3,
);

const arrow = (x: number) => `M${x} 520h96m-30 -24l32 24 -32 24`;

export default {
  title: 'Drei Schritte: ein langes Gewand, der Saum wird hochgezogen, er steckt im Gürtel',
  camera: { eye: [0, 1.9, 10], at: [0, 0.88, 0], width: 3.75 },
  parts: [
    floor,
    ...person({ ...man, hip: [-pitch, 0.9, 0], face: 24, hem: 0.95 }),
    ...oneThing([
      ...person({
        ...man,
        hip: [0, 0.9, 0],
        face: 24,
        nod: 22,
        lean: 6,
        hem: 0.2,
        left: { hand: [0.29, 0.98, 0.27], curl: 0.9 },
        right: { hand: [-0.16, 0.98, 0.38], curl: 0.9 },
      }),
      cloth(lifted, 4),
    ]),
    ...oneThing([...person(ready), tucked, hem]),
  ],
  front: `<path d="${arrow(455)}${arrow(950)}" fill="none" stroke="#3d3022" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>`,
  words: [
    { text: 'Gewand', at: [40, 130], to: [-pitch - 0.2, 1.28, 0.05] },
    { text: 'Gürtel', at: [1370, 330], to: [pitch + 0.04, 1.025, 0.105] },
  ],
} satisfies Scene;
