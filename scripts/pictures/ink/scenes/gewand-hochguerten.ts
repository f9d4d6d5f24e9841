import { folded, sheet } from '../people/cloth.ts';
import { dyes, person } from '../people/person.ts';
import { floor, oneThing, type Part, type Scene } from '../scene.ts';
import { both, cut, egg, melt, nothing, type Solid } from '../solids.ts';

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
  left: {
    hand: [pitch + 0.44, 1.22, -0.06],
    curl: 0.6,
    elbow: [0.1, -1, -0.2],
    foot: [pitch + 0.15, 0.07, 0.15],
  },
  right: {
    hand: [pitch - 0.35, 0.88, 0.05],
    foot: [pitch - 0.27, 0.1, -0.1],
    toes: [0.7, -0.35, 0.7],
  },
} satisfies Parameters<typeof person>[0];
/** The folded cloth hangs all round him below the belt, the hem itself looks out above it. */
const tucked: Part = {
  solid: both(
    dressOf(person({ ...ready, girth: 1.17, belt: null, hem: -0.5 })),
    (_x, y) => y - 0.995,
  ),
  colour: man.dress,
  crease: 0.62,
};
const hem = cloth(
  both(dressOf(person({ ...ready, girth: 1.2, belt: null, sleeve: 0.1 })), (x, y, z) =>
    Math.max(1.035 - y, y - 1.085 - 0.02 * Math.sin(x * 40), 0.02 - z),
  ),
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
    { text: 'Gürtel', at: [1368, 476], to: [pitch + 0.06, 1.02, 0.08] },
  ],
} satisfies Scene;
