import { dyes, person, skins } from '../people/person.ts';
import { sitting } from '../people/postures.ts';
import { newborn } from '../people/small-child.ts';
import { floor, type Scene } from '../scene.ts';
import { stepArrows } from '../step-arrows.ts';
import { stool } from '../things/stool.ts';

export default {
  title: 'Eine Mutter hält ihr neugeborenes Kind an der Brust; größer geworden, steht es allein',
  camera: { eye: [0, 1.5, 6], at: [0.02, 0.55, 0], width: 2.4 },
  light: { nearness: 0.04, sun: [-0.4, 0.74, 0.9] },
  pen: { parting: 0.03 },
  parts: [
    floor,
    ...stool([-0.62, 0, -0.05], 0.42, 20),
    ...sitting([-0.62, 0, 0], 24, 0.42, {
      size: 1.6,
      dress: dyes.blue,
      veil: dyes.natural,
      nod: 24,
      turn: 12,
      sleeve: 1.5,
      left: { hand: [-0.5, 0.74, 0.4], curl: 0.4, elbow: [1, -0.8, 0.1], palm: [0, 1, -0.4] },
      right: { hand: [-0.62, 0.68, 0.38], curl: 0.4, palm: [0.3, 1, 0] },
    }),
    ...newborn([-0.7, 0.73, 0.37], [-0.46, 0.83, 0.31], -30, { nod: -40, tilt: -14 }),
    ...person({
      size: 0.98,
      headSize: 1.36,
      hip: [0.68, 0.52, 0],
      face: -24,
      turn: -6,
      dress: dyes.rust,
      skin: skins[2],
      hem: 0.1,
      barefoot: true,
      left: { hand: [0.87, 0.52, 0.07], curl: 0.3 },
      right: { hand: [0.44, 0.68, 0.2], curl: 0.2, palm: [0, 1, 0.3] },
    }),
  ],
  front: stepArrows({ x: 840, y: 560 }),
  words: [
    { text: 'neugeboren', at: [372, 990], centred: true },
    { text: 'gewachsen', at: [1188, 990], centred: true },
  ],
} satisfies Scene;
