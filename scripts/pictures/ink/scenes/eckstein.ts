import type { Part, Scene } from '../scene.ts';
import { block, box, cut, join, moved } from '../solids.ts';
import { masonry, onFaces } from '../things/masonry.ts';
import { stone } from '../things/materials.ts';

const [course, length, thick] = [0.42, 0.9, 0.6];

/** How many stones each course still has, from below; the wall is being built. */
const courses = [5, 4, 4, 3, 2];
const walls = courses.map((stones, row) => {
  const end = -length * (stones + (row % 2 === 0 ? 0 : 0.45));
  const [low, high] = [row * course, (row + 1) * course];
  return join(block([end, low, -thick], [0, high, 0]), block([-thick, low, end], [0, high, 0]));
});

/** A joint of the first course lies right at the corner. */
const joints = moved(masonry(course, length), [length * 0.1, 0, 0]);

/** It ends where the joints of the second course are. */
const reach = length * 1.45;
const cornerstone = box(
  [-reach / 2 + 0.02, course, -reach / 2 + 0.02],
  [reach / 2 + 0.02, course, reach / 2 + 0.02],
  0.025,
);

const ground: Part = { ground: true, solid: (_x, y) => y + 0.36 };
const foundation = join(
  block([-5.3, -0.4, -thick - 0.2], [0.22, 0, 0.22]),
  block([-thick - 0.2, -0.4, -5.3], [0.22, 0, 0.22]),
);

export default {
  title: 'Ein großer Eckstein verbindet zwei Mauern',
  camera: { eye: [8, 6, 9.4], at: [-0.95, 0.55, -0.95], width: 7.8 },
  parts: [
    ground,
    { solid: foundation, colour: '#a99c88', marks: onFaces(masonry(9, 1.5), 0.22), markWidth: 1.6 },
    {
      solid: cut(join(...walls), cornerstone),
      colour: stone,
      marks: onFaces(joints),
      markWidth: 2.2,
    },
    { solid: cornerstone, colour: '#b5523b' },
  ],
  light: { sun: [-0.36, 0.7, 0.62] },
  words: [
    { text: 'Mauer', at: [150, 200], to: [-2.6, 1.3, 0] },
    { text: 'Eckstein', at: [1080, 900], to: [0.04, 0.4, -0.5] },
    { text: 'Fundament', at: [200, 900], to: [-1.6, -0.2, 0.22] },
  ],
} satisfies Scene;
