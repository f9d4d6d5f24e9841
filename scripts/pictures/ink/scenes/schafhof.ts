import { floor, type Scene } from '../scene.ts';
import { beast } from '../things/beasts.ts';
import { sheepfold } from '../things/sheepfold.ts';
import type { Vector } from '../vector.ts';

const sheep = (at: Vector, face: number, coat?: string) =>
  beast('sheep', at, face, { afar: true, ...(coat && { coat }) });

export default {
  title: 'Ein Hof mit Steinmauer und einem Tor, darin eine Schafherde',
  camera: { eye: [3.6, 11.5, 12.5], at: [0, 0.3, 0.2], width: 8.2 },
  pen: { hatching: { gap: 13 } },
  parts: [
    floor,
    ...sheepfold({ half: [2.9, 2.2], gate: [0.3, 1.5] }),
    ...sheep([-1.75, 0, -1.25], 60),
    ...sheep([0.1, 0, -1.3], -75),
    ...sheep([1.95, 0, -1.15], -50, '#ddd0b4'),
    ...sheep([-1.8, 0, 0.05], 100, '#dccfb4'),
    ...sheep([-0.1, 0, -0.1], 45),
    ...sheep([1.75, 0, 0.25], -100, '#e4d8bf'),
    ...sheep([-0.95, 0, 1.15], 75),
  ],
  words: [
    { text: 'Mauer', at: [90, 880], to: [-2.1, 0.35, 2.4] },
    { text: 'Tor', at: [560, 985], to: [0.7, 0.4, 2.8] },
    { text: 'Herde', at: [1130, 90], to: [0.15, 0.85, -1.3] },
  ],
} satisfies Scene;
