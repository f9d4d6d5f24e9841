import { lensOf } from '../camera.ts';
import type { Camera, Scene } from '../scene.ts';
import { handMirror, mirrorRadius } from '../things/mirror.ts';
import type { Vector } from '../vector.ts';

const camera: Camera = { eye: [0, 0, 2], at: [0, 0, 0], width: 0.74 };
const middle: Vector = [-0.1, 0.025, 0];

const lens = lensOf({ camera });
const [x = 0, y = 0] = lens.project([middle[0], middle[1], 0.008]);
const [edge = 0] = lens.project([middle[0] + mirrorRadius, middle[1], 0.008]);
const radius = edge - x - 3;

/** Light on the polished disc between two slanting lines, given as shares of its radius. */
function gleam(from: number, to: number): string {
  const onEdge = (offset: number, side: 1 | -1) => {
    const angle = -2.5 + side * Math.acos(offset);
    return `${Math.round(x + radius * Math.cos(angle))} ${Math.round(y + radius * Math.sin(angle))}`;
  };
  const arc = `A${Math.round(radius)} ${Math.round(radius)} 0 0 0 `;
  return `M${onEdge(from, 1)}${arc}${onEdge(to, 1)}L${onEdge(to, -1)}${arc}${onEdge(from, -1)}Z`;
}

/** Bronze gives back less light than it gets: its own colour lies over the image. */
const bronzeOverImage =
  `<circle cx="${Math.round(x)}" cy="${Math.round(y)}" r="${Math.round(radius)}" fill="#c0924a" opacity=".36"/>` +
  `<path d="${gleam(0.42, 0.7)}${gleam(0.76, 0.82)}${gleam(-0.72, -0.6)}" fill="#fff4d6" opacity=".24"/>`;

export default {
  title: 'Ein runder Handspiegel aus polierter Bronze, darin weich und etwas dunkel ein Gesicht',
  camera,
  light: { nearness: 0.02 },
  pen: { parting: 0.03 },
  parts: [{ ground: true, solid: (_x, _y, z) => z }, ...handMirror(middle, 62)],
  front: bronzeOverImage,
  words: [
    { text: 'polierte Bronze', at: [950, 240], to: [0.045, 0.1, 0.008] },
    { text: 'Griff', at: [1010, 930], to: [0.15, -0.115, 0.02] },
  ],
} satisfies Scene;
