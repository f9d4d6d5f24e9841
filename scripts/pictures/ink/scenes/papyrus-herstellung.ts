import { noise } from '../noise.ts';
import { floor, oneThing, type Part, reshaped, type Scene } from '../scene.ts';
import { box, every, join, limb, moved, rod, spun } from '../solids.ts';
import { deskLight, fibres, writingSheet } from '../things/writing.ts';

const [green, pith, pithAcross] = ['#93a05a', '#e3dba6', '#d3c98a'];

/** The plant's stem with its tuft, cut off below: there the pale pith shows. */
const stem: Part[] = oneThing([
  { solid: limb([0, 0.17, 1.5], [0.05, 0.17, -0.75], 0.16, 0.1), colour: green, hatch: [1, 0, 0] },
  { solid: limb([0, 0.17, 1.54], [0, 0.17, 1.6], 0.13), colour: pith, crease: 0.2 },
  {
    solid: join(
      ...[-82, -64, -48, -33, -18, -4, 11, 24, 37, 50, 62].map((degrees, index) => {
        const angle = (degrees * Math.PI) / 180;
        const reach = 0.8 + 0.1 * noise(index * 2.3, 1);
        const tip = [0.05 + Math.sin(angle) * reach, -0.75 - Math.cos(angle) * reach] as const;
        const middle = [0.05 + Math.sin(angle * 0.6) * reach * 0.6, -0.75 - reach * 0.55] as const;
        return rod(
          [
            [0.05, 0.17, -0.72],
            [middle[0], 0.26, middle[1]],
            [tip[0], 0.08, tip[1]],
          ],
          0.035,
          0.015,
        );
      }),
    ),
    colour: '#7f8f4c',
  },
]);

const strip = (
  place: number,
  level: number,
  length: number,
  colour: string,
  wide = 0.12,
): Part => ({
  solid: box([place, level, 0.05 * noise(place * 9, 2)], [wide, 0.018, length / 2], 0.01),
  colour,
  marks: (x) => every(0.08, x - place) + (noise(x * 30, place) > 0 ? 0.002 : 1),
  hatch: [1, 0, 0],
});

const strips = [-0.45, -0.15, 0.15, 0.45].map((place) => strip(place, 0.03, 2.8, pith));

/** The upper layer is only half laid, so that the lower one shows. */
const layers = [
  ...reshaped(
    [-1.12, -0.84, -0.56, -0.28, 0, 0.28, 0.56, 0.84, 1.12].map((place) =>
      strip(place, 0.03, 1.5, pithAcross, 0.135),
    ),
    (solid) => spun(solid, 'y', 90),
  ),
  ...[-0.56, -0.28, 0].map((place) => strip(place, 0.07, 2.65, pith, 0.135)),
];

const placed = (parts: Part[], x: number, turn = 0) =>
  reshaped(parts, (solid) => moved(spun(solid, 'y', turn), [x, 0, 0]));

export default {
  title: 'Vom Stängel der Papyruspflanze über Streifen und zwei gekreuzte Lagen zum Blatt',
  camera: { eye: [0, 11, 7], at: [0, 0, 0.25], width: 7.3 },
  light: deskLight,
  parts: [
    floor,
    ...placed(stem, -2.78, -4),
    ...placed(strips, -1.15),
    ...placed(layers, 0.7),
    ...placed([writingSheet(1.5, 2.65, { drawn: fibres })], 2.55, -3),
  ],
  words: [
    { text: 'Stängel', at: [200, 950], centred: true },
    { text: 'Streifen', at: [526, 950], centred: true },
    { text: 'zwei Lagen', at: [915, 950], centred: true },
    { text: 'Blatt', at: [1303, 950], centred: true },
  ],
} satisfies Scene;
