import { dyes, person } from '../people/person.ts';
import { floor, type Scene } from '../scene.ts';
import { greatMill, handMill } from '../things/mills.ts';

export default {
  title: 'Links eine kleine Handmühle, rechts eine große Mühle, dazwischen ein Mensch als Maß',
  camera: { eye: [0.4, 2.1, 8.5], at: [0.12, 0.76, 0], width: 4.2 },
  parts: [
    floor,
    ...handMill([-1.45, 0, 0.35], 0.24),
    ...person({
      hip: [-0.66, 0.9, -0.1],
      face: 28,
      dress: dyes.natural,
      hem: 0.5,
      beard: 1,
      left: { hand: [-0.42, 0.84, -0.16] },
      right: { hand: [-0.84, 0.84, 0.14] },
    }),
    ...greatMill([0.62, 0, -0.1], 36),
  ],
  words: [
    { text: 'Handmühle', at: [70, 980] },
    { text: 'große Mühle', at: [990, 980] },
  ],
} satisfies Scene;
