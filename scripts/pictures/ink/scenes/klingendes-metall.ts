import { lensOf } from '../camera.ts';
import { dyes, person } from '../people/person.ts';
import { type Camera, floor, type Scene } from '../scene.ts';
import { ball, join, limb } from '../solids.ts';
import { hangingDisc } from '../things/gong.ts';
import { wood } from '../things/materials.ts';
import type { Vector } from '../vector.ts';

const camera: Camera = { eye: [0.4, 1.6, 6.6], at: [0.16, 0.84, 0], width: 3.05 };
const disc: Vector = [0.56, 1.02, 0];
const struck: Vector = [0.38, 1.1, 0.07];

/** Sound spreads from the disc in rings that get fainter. */
const [x, y] = lensOf({ camera }).project(disc);
const rings = [208, 244, 280, 316]
  .map((radius, index) => {
    const point = (degrees: number) => {
      const turn = (degrees * Math.PI) / 180;
      return `${Math.round(x + radius * Math.cos(turn))} ${Math.round(y + radius * Math.sin(turn))}`;
    };
    const arc = (from: number, to: number) =>
      `M${point(from)}A${radius} ${radius} 0 0 1 ${point(to)}`;
    return `<path d="${arc(-38, 34)}" stroke-opacity="${1 - index * 0.22}"/>`;
  })
  .join('');

export default {
  title: 'Ein Mann schlägt mit einem Stab gegen eine Scheibe aus Bronze, Ringe zeigen den Klang',
  camera,
  light: { sun: [-0.5, 0.7, 0.8] },
  parts: [
    floor,
    ...hangingDisc(disc, 0.34),
    ...person({
      hip: [-0.66, 0.89, 0.22],
      face: 74,
      lean: 5,
      nod: 6,
      hem: 0.5,
      beard: 1,
      dress: dyes.blue,
      left: { foot: [-0.54, 0.07, 0.1] },
      right: { hand: [-0.3, 1.17, 0.38], curl: 0.9, foot: [-0.78, 0.07, 0.32] },
    }),
    {
      solid: join(limb([-0.33, 1.19, 0.44], struck, 0.014), ball(struck, 0.035)),
      colour: wood,
    },
  ],
  behind: `<g fill="none" stroke="#b5523b" stroke-width="7" stroke-linecap="round">${rings}</g>`,
  words: [
    { text: 'Schlag', at: [760, 745], to: struck },
    { text: 'Bronze', at: [990, 745], to: [0.72, 0.82, 0.03] },
  ],
} satisfies Scene;
