import { floor, type Scene } from '../scene.ts';
import { block, join, moved } from '../solids.ts';
import { masonry, onFaces } from '../things/masonry.ts';
import { stone } from '../things/materials.ts';

const [course, depth] = [0.5, 0.7];

/** Where each course ends on the right, from below; the wall is being built. */
const ends = [3, 2.55, 2, 1.55, 0];
const piece = (row: number, from: number, to: number, proud = 0) =>
  block([from, row * course, -depth], [to, (row + 1) * course, proud]);
const joints = moved(masonry(course, 1), [0.1, 0, 0]);

export default {
  title: 'Jeder Stein einer Mauer liegt über der Fuge zwischen zwei Steinen darunter',
  camera: { eye: [4.2, 4, 11], at: [0, 1.12, -0.3], width: 8 },
  light: { sun: [-0.4, 0.7, 0.6] },
  parts: [
    floor,
    {
      solid: join(...ends.map((end, row) => piece(row, -3, end))),
      colour: stone,
      marks: onFaces(joints),
      markWidth: 2.2,
    },
    { solid: piece(1, -1.45, 0.55, 0.02), colour: '#dcb583', marks: joints, markWidth: 2.6 },
    { solid: piece(2, -1, 0, 0.02), colour: '#b5523b', marks: joints, markWidth: 2.6 },
  ],
  words: [{ text: 'versetzte Fugen', at: [1010, 190], to: [0.55, 1.75, 0] }],
} satisfies Scene;
