import { noise } from '../noise.ts';
import { type Part, reshaped, type Scene } from '../scene.ts';
import { both, box, cut, join, limb, moved, type Solid, spun } from '../solids.ts';
import { hold } from '../things/hull.ts';
import { rocks } from '../things/rocks.ts';
import { atSea, grainShip, sea } from '../things/ship.ts';

const seaLevel = 2;
const timber = '#a9784c';

/** A splintered edge, from 0 to 1 and back. */
const splinters = (at: number) => 2 * Math.abs(at - Math.round(at));

/** Only the fore part is left. Its planks end in splinters. */
const foreship: Solid = (x, y, z) => {
  const end =
    1.1 * splinters(y / 1.3) + 0.9 * splinters(z / 1.5 + 0.2) + 1.6 * noise(y * 0.5, z * 0.5);
  return (end - 3.6 - x) * 0.4;
};

/** Lifted onto the rocks and leaning over. */
const stranded = (solid: Solid) => moved(spun(spun(solid, 'x', -17), 'z', 13), [-3.5, 1.2, 0]);

const wreck = reshaped(
  [
    ...grainShip({
      without: ['house', 'mast', 'yard', 'sail', 'foresail', 'foremast', 'ropes', 'oars'],
    }).map((part, index) => ({
      ...part,
      solid: both(index === 0 ? cut(part.solid, hold) : part.solid, foreship),
    })),
    // The mast has snapped; its upper part lies over the rail.
    {
      solid: cut(
        limb([0.8, 3, 0], [0.8, 8.6, 0], 0.38),
        (x, y, z) => (8 + 1.6 * (x - 0.8) + 1.2 * splinters(z * 1.5) - y) * 0.4,
      ),
      colour: '#8c6440',
    },
    {
      solid: cut(
        limb([4.6, 6.7, 3], [7.4, 5.9, -9.6], 0.36, 0.22),
        (_x, y, z) => (1.6 + splinters(y * 1.6) - z) * 0.4,
      ),
      colour: '#8c6440',
    },
  ],
  stranded,
);

const reef = rocks([
  { at: [5.4, 0, -0.6], height: 5.4, reach: 5, seed: 1 },
  { at: [9.6, 0, 0.6], height: 8, reach: 4.4, seed: 5 },
  { at: [13.6, 0, -2], height: 6, reach: 3.6, seed: 3 },
  { at: [9.2, 0, -6.4], height: 5.6, reach: 3.4, seed: 2, lean: 0.3 },
  { at: [5, 0, -7.6], height: 4, reach: 2.4, seed: 4 },
  { at: [13, 0, -8], height: 3.7, reach: 2.2, seed: 6 },
  { at: [0.4, 0, -7.2], height: 3.1, reach: 1.8, seed: 8 },
]);

/** Planks and a piece of the yard drift on the water. */
const drifting: Part = {
  solid: join(
    ...(
      [
        [-7, -7, 20, 1.9],
        [-10.5, -3, -35, 1.5],
        [-9, 2, 65, 1.7],
        [-3.4, -9.6, -12, 1.5],
        [-13.5, -6.5, 8, 1.3],
      ] as const
    ).map(([x, z, turn, long]) =>
      moved(spun(spun(box([0, 0, 0], [long, 0.1, 0.3]), 'z', 5), 'y', turn), [
        x,
        seaLevel + 0.25,
        z,
      ]),
    ),
  ),
  colour: timber,
};

export default {
  ...atSea,
  title: 'Ein zerbrochenes Schiff auf Felsen, im Wasser treiben Planken',
  camera: { eye: [-26, 22, -50], at: [0.8, 5, -1], width: 31.5 },
  parts: [
    sea({ height: seaLevel, middle: [0, -2], reach: [17.5, 12], swell: 0.4 }),
    ...wreck,
    reef,
    drifting,
  ],
} satisfies Scene;
