import { lensOf } from '../camera.ts';
import { magnifier } from '../magnifier.ts';
import { type Camera, floor, type Part, reshaped, type Scene } from '../scene.ts';
import { larger, moved, spun } from '../solids.ts';
import { bowl } from '../things/bowl.ts';
import { gnat } from '../things/gnat.ts';
import { wine } from '../things/materials.ts';
import { dripping, strainer } from '../things/strainer.ts';
import type { Vector } from '../vector.ts';

const camera: Camera = { eye: [0.1, 0.95, 1.25], at: [0.12, 0.17, 0], width: 0.74 };
const { project } = lensOf({ camera });
const caught: Vector = [0.03, 0.288, -0.102];
const near: Vector = [0.35, 0.265, -0.05];

const placed = (parts: Part[], at: Vector, size: number, turn: number, tilt: number) =>
  reshaped(parts, (solid) => moved(spun(spun(larger(solid, size), 'y', turn), 'x', tilt), at));

export default {
  title: 'Wein tropft durch ein Tuch in einen Becher, eine Mücke bleibt im Tuch liegen',
  camera,
  light: { sun: [-0.28, 1, 0.3], nearness: 0.02 },
  pen: { parting: 0.012 },
  parts: [
    floor,
    ...strainer(),
    dripping(0.06),
    ...bowl([0, 0, 0], { radius: 0.062, height: 0.1, filling: { colour: wine, level: 0.62 } }),
    ...placed(gnat(), caught, 0.02, 20, 70),
    ...placed(gnat(), near, 0.094, 24, 50).map((part) => ({ ...part, castsNoShadow: true })),
  ],
  front: magnifier({ from: project(caught), at: project(near), radius: 185 }),
  words: [
    { text: 'Tuch', at: [60, 130], to: [-0.07, 0.3, -0.07] },
    { text: 'Mücke', at: [1235, 530], centred: true },
  ],
} satisfies Scene;
