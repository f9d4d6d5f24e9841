import { lensOf } from '../camera.ts';
import { noise } from '../noise.ts';
import type { Camera, Scene } from '../scene.ts';
import { wellAndCistern } from '../things/water-in-the-ground.ts';

const camera: Camera = { eye: [0, 4.6, 17], at: [0, 1.95, 0], width: 7.5 };
const lens = lensOf({ camera });

/** Rain falls only on the side of the cistern. */
const rain = Array.from({ length: 46 }, (_, index) => {
  const x = 0.85 + (index % 12) * 0.2 + 0.08 * noise(index * 3.7, 1);
  const y = 3.75 + Math.floor(index / 12) * 0.24 + 0.1 * noise(index * 2.3, 9);
  const [startX, startY] = lens.project([x, y + 0.15, -0.3]).map(Math.round);
  const [endX, endY] = lens.project([x - 0.03, y, -0.3]).map(Math.round);
  return `M${startX} ${startY}L${endX} ${endY}`;
}).join('');

export default {
  title: 'Schnitt durch den Boden: links ein Brunnen bis zum Grundwasser, rechts eine Zisterne',
  camera,
  light: { nearness: 0.25, sun: [-0.45, 0.55, 1] },
  pen: { parting: 0.15 },
  parts: wellAndCistern(),
  front: `<path d="${rain}" fill="none" stroke="#5f8791" stroke-width="4" stroke-linecap="round"/>`,
  words: [
    { text: 'Brunnen', at: [230, 130], to: [-1.65, 3.3, 0] },
    { text: 'Regenwasser', at: [560, 90] },
    { text: 'Zisterne', at: [1120, 985], to: [1.45, 1.3, 0] },
    { text: 'Grundwasser', at: [330, 985], to: [-0.6, 0.4, 0] },
  ],
} satisfies Scene;
