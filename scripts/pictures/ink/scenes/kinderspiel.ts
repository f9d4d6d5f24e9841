import { dyes, person, skins } from '../people/person.ts';
import { sitting } from '../people/postures.ts';
import { type Part, reshaped, type Scene } from '../scene.ts';
import { block, every, larger, moved, spun } from '../solids.ts';
import { doublePipe } from '../things/instruments.ts';
import { marketStall } from '../things/market-stall.ts';
import { stone } from '../things/materials.ts';

const inSquare = (x: number, z: number) => 2 - Math.hypot((x - 0.05) * 0.9, (z + 0.2) * 1.25);

const square: Part = {
  ground: true,
  solid: (_x, y) => y,
  colour: '#e6dcc6',
  marks: (x, _y, z) => (inSquare(x, z) > 0.2 ? Math.min(every(0.7, x), every(0.7, z)) : 1),
  edge: (x, _y, z) => inSquare(x, z),
  markWidth: 1.4,
  grain: 0.12,
};

const pipes = reshaped(doublePipe([0, 0, 0], 0), (solid) =>
  moved(spun(spun(larger(solid, 0.9), 'z', -36), 'y', -8), [-1.235, 1.12, 0.015]),
);

export default {
  title: 'Kinder auf einem Marktplatz spielen und klagen, andere sitzen abseits',
  camera: { eye: [0.2, 2.2, 8], at: [0.08, 0.74, 0], width: 3.68 },
  parts: [
    square,
    ...marketStall([1.1, 0, -0.9]),
    ...person({
      size: 1.28,
      headSize: 1.3,
      hip: [-1.3, 0.68, 0],
      face: 80,
      dress: dyes.blue,
      hem: 0.2,
      left: { hand: [-0.99, 0.87, -0.03], curl: 0.8, palm: [0, 1, 0.4] },
      right: { hand: [-1.06, 0.95, 0.08], curl: 0.8, palm: [0, 1, -0.4] },
    }),
    ...pipes,
    ...person({
      size: 1.2,
      headSize: 1.33,
      hip: [-0.55, 0.66, 0.1],
      face: 15,
      aside: 8,
      tilt: -8,
      dress: dyes.madder,
      hem: 0.1,
      left: { hand: [-0.22, 1.3, 0.15], foot: [-0.42, 0.05, 0.1], curl: 0.2 },
      right: { hand: [-0.88, 1.24, 0.18], foot: [-0.8, 0.28, 0.15], curl: 0.2 },
    }),
    ...person({
      size: 1.25,
      headSize: 1.3,
      hip: [0.07, 0.67, 0.2],
      face: -35,
      lean: 10,
      nod: 26,
      dress: dyes.olive,
      hem: 0.3,
      skin: skins[1],
      left: { hand: [-0.02, 0.92, 0.4], curl: 1 },
      right: { hand: [-0.13, 0.98, 0.34], curl: 1 },
    }),
    { solid: block([0.68, 0, 0], [1.52, 0.28, 0.4]), colour: stone },
    ...sitting([0.9, 0, 0.24], 62, 0.28, {
      size: 1.22,
      headSize: 1.3,
      dress: dyes.sand,
      turn: 25,
    }),
    ...sitting([1.28, 0, 0.24], 75, 0.28, {
      size: 1.15,
      headSize: 1.35,
      dress: dyes.brown,
      skin: skins[2],
      hair: '#7a5a3c',
      turn: 15,
    }),
  ],
} satisfies Scene;
