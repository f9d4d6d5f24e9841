import { lensOf } from '../camera.ts';
import { noise } from '../noise.ts';
import { type Camera, floor, type Scene } from '../scene.ts';
import { handMillCutOpen } from '../things/mills.ts';
import { turningArrow } from '../turning-arrow.ts';
import type { Vector } from '../vector.ts';

const camera: Camera = { eye: [0.15, 0.95, 3.4], at: [0, 0.15, 0], width: 0.86 };
const { project } = lensOf({ camera });
const above = project([0, 0.262, 0]);

/** Flour trickles out of the gap; its fine grains lie on the slope and scattered around. */
const grains = Array.from({ length: 150 }, (_, index) => {
  const side = index % 2 ? 1 : -1;
  const [aside, up] = [noise(index * 3.7, 1), noise(index * 2.9, 7)];
  const places = [
    [side * (0.24 + 0.01 * aside), 0.078 + 0.012 * up, 0.004],
    [side * (0.29 + 0.04 * aside), 0.018 + 0.014 * up, 0.004],
    [side * (0.385 + 0.03 * aside), 0, 0.025 * up],
  ] satisfies Vector[];
  const [x, y] = project(places[index % 3] as Vector).map(Math.round);
  return `M${x} ${y}h.1`;
}).join('');
const flour = `<path d="${grains}" fill="none" stroke="#b39a6c" stroke-width="5" stroke-linecap="round"/>`;

export default {
  title: 'Eine Handmühle im Schnitt: Korn fällt in die Mitte, Mehl tritt am Rand aus',
  camera,
  light: { nearness: 0.04 },
  pen: { parting: 0.02 },
  parts: [floor, ...handMillCutOpen()],
  front: turningArrow(above, 190, 46) + flour,
  words: [
    { text: 'Korn', at: [400, 150], to: [-0.02, 0.205, 0] },
    { text: 'Griff', at: [1220, 230], to: [0.167, 0.33, 0] },
    { text: 'Läuferstein', at: [40, 330], to: [-0.14, 0.14, 0] },
    { text: 'Bodenstein', at: [560, 960], to: [0.02, 0.04, 0] },
    { text: 'Mehl', at: [1250, 960], to: [0.3, 0.03, 0.03] },
  ],
} satisfies Scene;
