import { lensOf } from '../camera.ts';
import { noise } from '../noise.ts';
import { type Camera, oneThing, type Part, reshaped, type Scene } from '../scene.ts';
import { every, join, limb, moved, rod, type Solid, spun } from '../solids.ts';
import { fishingBoat, waterline } from '../things/fishing-boat.ts';
import { rope } from '../things/materials.ts';
import { rocks } from '../things/rocks.ts';
import { atSea } from '../things/ship.ts';
import { cutWater } from '../water-line.ts';

const camera: Camera = { eye: [0, -1, 60], at: [0, -1, 0], width: 19.4, flat: true };
const lens = lensOf({ camera });
const [middle, surface] = lens.project([0, 0, 0]);

const bedAt = (x: number) => -6 + 0.5 * noise(x * 0.4, 7) + 0.1 * noise(x * 2, 3);
const bed: Part = {
  solid: (x, y, z) => Math.max((y - bedAt(x)) * 0.8, Math.abs(x) - 10, Math.abs(z) - 3, -9 - y),
  colour: '#d6bd8d',
  hatch: [0.3, 1, 0],
};

/** A small square sail, turned so that one sees its face and its belly. */
const sail: Solid = (x, y, z) => {
  const aside = z / 2;
  const height = (y - 1.75) / 3;
  const belly = 0.55 * Math.sin(Math.PI * Math.min(1, Math.max(0, height * 0.9 + 0.05)));
  const front = -0.12 - belly * (1 - 0.6 * aside * aside);
  const foot = 1.75 + 0.22 * (1 - aside * aside);
  return Math.max(Math.abs(x - front) * 0.6 - 0.02, Math.abs(z) - 1.95, y - 4.75, foot - y) * 0.8;
};
const rigged = (solid: Solid) => moved(spun(solid, 'y', 48), [-0.7, 0, 0]);
const boat = reshaped(
  [
    ...fishingBoat(),
    {
      solid: join(
        rod(
          [
            [-3.6, 0.36, 0],
            [-4, 0.8, 0],
            [-4.03, 1.5, 0],
            [-4.3, 2.3, 0],
          ],
          0.09,
          0.07,
        ),
        rod(
          [
            [3.6, 0.36, 0],
            [4, 0.8, 0],
            [4.03, 1.5, 0],
            [3.9, 2.1, 0],
          ],
          0.09,
          0.07,
        ),
      ),
      colour: '#94683f',
    },
    ...oneThing([
      { solid: limb([-0.7, 0.3, 0], [-0.7, 5.3, 0], 0.09, 0.06), colour: '#8c6440' },
      { solid: rigged(limb([0, 4.8, -2.15], [0, 4.8, 2.15], 0.065)), colour: '#8c6440' },
      {
        solid: rigged(sail),
        colour: '#e9dcc0',
        marks: rigged((_x, y, z) => Math.min(every(0.98, z), every(1, y))),
      },
      {
        solid: limb([-0.7, 5.2, 0], [3.7, 1.45, 0], 0.025),
        colour: rope,
      },
    ]),
  ],
  (solid) => moved(solid, [4, -waterline, 0]),
);

export default {
  ...atSea,
  ...cutWater(surface, { floorAt: (x) => surface - bedAt((x - middle) * lens.pixel) / lens.pixel }),
  title: 'Ein Boot segelt auf ruhiger See auf eine Klippe unter dem Wasser zu',
  camera,
  pen: { parting: 0.4 },
  parts: [
    bed,
    rocks(
      [
        { at: [-4, -6.7, 0], height: 6.6, reach: 2.4, seed: 2, lean: 0.35 },
        { at: [-5.9, -6.7, -0.5], height: 4.9, reach: 2, seed: 3, lean: -0.2 },
        { at: [-1.7, -6.7, -0.4], height: 4.6, reach: 1.9, seed: 5, lean: 0.2 },
        { at: [-3.1, -6.7, 0.8], height: 3.4, reach: 1.7, seed: 7 },
        { at: [-7.3, -6.7, 0.2], height: 2.4, reach: 1.5, seed: 9 },
        { at: [0, -6.7, 0.5], height: 2.2, reach: 1.4, seed: 4 },
      ],
      '#94705a',
    ),
    ...boat,
  ],
  words: [{ text: 'Klippe', at: [820, 560], to: [-3.5, -2, 0.9] }],
} satisfies Scene;
