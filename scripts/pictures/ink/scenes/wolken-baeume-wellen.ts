import type { Point } from '../../geometry.ts';
import { type Part, reshaped, type Scene } from '../scene.ts';
import { larger, moved } from '../solids.ts';
import { breakingWave } from '../things/breaking-wave.ts';
import { cloud } from '../things/cloud.ts';
import { bareGround, crackedGround } from '../things/ground-strip.ts';
import { uprootedTree } from '../things/uprooted-tree.ts';
import type { Vector } from '../vector.ts';
import { wanderingStars } from '../wandering-stars.ts';

const placed = (parts: Part[], at: Vector) => reshaped(parts, (solid) => moved(solid, at));

/** Upper left corners of the four panels. */
const panels: Point[] = [
  [24, 20],
  [792, 20],
  [24, 532],
  [792, 532],
];
const outlines = panels.map(([x, y]) => `M${x} ${y}v424h720v-424z`);
const background = (colour: string, index: number) =>
  `<path d="${outlines[index]}" fill="${colour}"/>`;

/** Paper covers what reaches beyond the four panels. */
const holes = outlines.join('');
const frames = `<path d="M0 0h1536v1024H0z${holes}" fill="#f7f1e6" fill-rule="evenodd"/><path d="${holes}" fill="none" stroke="#3d3022" stroke-width="4" stroke-linejoin="round"/>`;

export default {
  title: 'Vier Bilder: Wolke über trockenem Boden, entwurzelter Baum, Welle mit Schaum, Sterne',
  camera: { eye: [0, 2.6, 10], at: [0, 0, 0], width: 5.4, flat: true },
  light: { nearness: 0.08 },
  parts: [
    ...placed(
      reshaped([cloud], (solid) => moved(larger(solid, 0.88), [0, 0.02, 0])),
      [-1.35, 0.95, 0],
    ),
    ...placed([crackedGround], [-1.35, 0.95, 0]),
    ...placed([...uprootedTree, bareGround], [1.35, 0.95, 0]),
    ...placed(breakingWave, [-1.35, -0.87, 0]),
  ],
  behind: ['#cddde0', '#efe2c6', '#e7e9dc', '#47506a'].map(background).join('') + wanderingStars,
  front: frames,
  words: [
    { text: 'Wolken', at: [384, 500], centred: true },
    { text: 'Bäume', at: [1152, 500], centred: true },
    { text: 'Wellen', at: [384, 1008], centred: true },
    { text: 'Sterne', at: [1152, 1008], centred: true },
  ],
} satisfies Scene;
