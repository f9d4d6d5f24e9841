import { lensOf } from '../camera.ts';
import { type Camera, floor, type Scene } from '../scene.ts';
import { smoke } from '../smoke.ts';
import { incenseAltar } from '../things/sanctuary.ts';

const camera: Camera = { eye: [2.2, 4.6, 8.4], at: [0.15, 1.5, 0], width: 5.9 };
const [x, y] = lensOf({ camera }).project([0, 2.07, 0]);

export default {
  title: 'Ein kleiner Altar mit vier Hörnern, von dem Rauch aufsteigt',
  camera,
  parts: [floor, ...incenseAltar()],
  front: smoke([x, y], 300),
} satisfies Scene;
