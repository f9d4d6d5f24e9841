import { lensOf } from '../camera.ts';
import { dyes, person } from '../people/person.ts';
import { type Camera, floor, type Scene } from '../scene.ts';
import { ball, join, limb } from '../solids.ts';
import { hangingDisc } from '../things/bronze-disc.ts';
import { wood } from '../things/materials.ts';
import type { Vector } from '../vector.ts';

const camera: Camera = { eye: [0.2, 1.7, 6.4], at: [0.14, 0.87, 0], width: 2.95 };
const held: Vector = [0.09, 1.56, 0.16];
const radius = 0.3;
const disc: Vector = [held[0], held[1] - radius - 0.13, held[2]];
const struck: Vector = [disc[0] - 0.03, disc[1] - 0.02, disc[2] + 0.04];

/** Sound spreads from the disc in rings that get fainter. */
const [x, y] = lensOf({ camera }).project(disc);
const rings = [200, 238, 276, 314]
  .map((reach, index) => {
    const point = (degrees: number) => {
      const turn = (degrees * Math.PI) / 180;
      return `${Math.round(x + reach * Math.cos(turn))} ${Math.round(y + reach * Math.sin(turn))}`;
    };
    const arc = (from: number, to: number) =>
      `M${point(from)}A${reach} ${reach} 0 0 1 ${point(to)}`;
    return `<path d="${arc(-38, 34)}" stroke-opacity="${1 - index * 0.22}"/>`;
  })
  .join('');

export default {
  title: 'Ein Mann schlägt mit einem Stab gegen eine Scheibe aus Bronze, Ringe zeigen den Klang',
  camera,
  light: { sun: [-0.5, 0.7, 0.8] },
  parts: [
    floor,
    ...hangingDisc(held, radius, -14),
    ...person({
      hip: [-0.44, 0.89, 0.2],
      face: 74,
      lean: 4,
      nod: 4,
      hem: 0.5,
      beard: 1,
      dress: dyes.blue,
      left: { hand: [0.05, 1.56, 0.14], curl: 0.95, foot: [-0.34, 0.07, 0.1], elbow: [0, -1, 0] },
      right: { hand: [-0.24, 1.02, 0.56], curl: 0.9, foot: [-0.5, 0.07, 0.3] },
    }),
    {
      solid: join(limb([-0.36, 0.98, 0.66], struck, 0.014), ball(struck, 0.035)),
      colour: wood,
    },
  ],
  behind: `<g fill="none" stroke="#b5523b" stroke-width="7" stroke-linecap="round">${rings}</g>`,
  words: [
    { text: 'Schlag', at: [960, 690], to: struck },
    { text: 'Bronze', at: [1060, 130], to: [disc[0] + 0.12, disc[1] + 0.2, disc[2]] },
  ],
} satisfies Scene;
