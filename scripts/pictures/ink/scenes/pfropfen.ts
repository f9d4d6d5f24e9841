import { floor, oneThing, type Part, type Scene } from '../scene.ts';
import { box, cut, drum, every, limb, melt, rod, type Solid } from '../solids.ts';
import { soil } from '../things/ears.ts';
import { bark, freshWood, leafyTwigs, leavesOf, type Twig } from '../things/trees.ts';
import type { Vector } from '../vector.ts';

const [thick, top] = [0.17, 1.05];

const barkLines =
  (x: number): Solid =>
  (px, py, pz) =>
    every(0.09, px - x + pz * 0.4 + 0.02 * Math.sin(py * 9));

/** A stem sawn off and split at its end. */
function stem(x: number): Part[] {
  const wedge: Solid = (px, py) => Math.abs(px - x) - 0.055 * Math.max(0, (py - 0.6) / 0.45);
  const body = cut(
    limb([x, -0.2, 0], [x, 1.4, 0], thick * 1.1, thick * 0.95),
    box([x, 1.55, 0], [0.5, 0.5, 0.5]),
  );
  return oneThing([
    { solid: cut(body, wedge), colour: bark, marks: barkLines(x), markWidth: 0.9 },
    { solid: cut(drum([x, top, 0], thick * 0.86, 0.012), wedge), colour: freshWood },
  ]);
}

/** A twig cut to a wedge, put in at the height `foot`. */
function scion(
  x: number,
  foot: number,
  twigs: (place: (side: number, up: number) => Vector) => Twig[],
): Part[] {
  const place = (side: number, up: number): Vector => [x + side, foot + up, 0.02];
  return [
    { solid: limb(place(0, 0), place(0, 0.42), 0.006, 0.052), colour: freshWood },
    {
      solid: rod([place(0, 0.42), place(0.01, 0.7), place(0, 1)], 0.053, 0.035),
      colour: '#8d8a56',
    },
    ...leafyTwigs(twigs(place), leavesOf.olive, '#8d8a56'),
  ];
}

const binding = (x: number): Part => ({
  solid: drum([x, 0.84, 0], thick * 1.1, 0.17, 0.02),
  colour: '#b5523b',
  marks: (px, py) => every(0.068, py - 0.05 * (px - x)),
  markWidth: 1.3,
});

/** Bark has closed over the cut. */
const grownTogether = (x: number): Part => ({
  solid: melt(
    0.2,
    limb([x, -0.2, 0], [x, 0.88, 0], thick * 1.1, thick),
    limb([x, 0.9, 0.01], [x, 1.28, 0.02], 0.1, 0.066),
  ),
  colour: bark,
  marks: barkLines(x),
  markWidth: 0.9,
});

/** Sap rises from the root through the stem into the twig. */
const sap =
  '<path d="M1304 850v-92m-26 26l26 -28 26 28M1304 700v-92m-26 26l26 -28 26 28M1304 555v-84m-18 22l18 -24 18 24" fill="none" stroke="#fbf3df" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>';

const small = (place: (side: number, up: number) => Vector): Twig[] => [
  [place(0, 0.75), place(0.02, 1.15)],
];
const grown = (place: (side: number, up: number) => Vector): Twig[] => [
  [place(0, 0.7), place(-0.32, 1.15)],
  [place(0, 0.75), place(0.3, 1.25)],
  [place(0, 0.9), place(0.02, 1.5)],
];

export default {
  title: 'Pfropfen in vier Schritten: Schnitt, Zweig, Verband, Anwachsen',
  camera: { eye: [0, 2.7, 9], at: [0, 1.08, 0], width: 4.3 },
  light: { nearness: 0.06 },
  parts: [
    floor,
    ...[-1.5, -0.5, 0.5].flatMap((x) => [soil(x, 0.36), ...stem(x)]),
    soil(1.5, 0.36),
    grownTogether(1.5),
    ...scion(-0.5, 0.85, small),
    ...scion(0.5, 0.65, small),
    binding(0.5),
    ...scion(1.5, 0.65, grown),
  ],
  front: sap,
  words: [
    { text: 'Schnitt', at: [232, 975], centred: true },
    { text: 'Zweig', at: [590, 975], centred: true },
    { text: 'Verband', at: [946, 975], centred: true },
    { text: 'Saftstrom', at: [1304, 975], centred: true },
  ],
} satisfies Scene;
