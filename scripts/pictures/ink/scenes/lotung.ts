import { lensOf } from '../camera.ts';
import { noise } from '../noise.ts';
import { type Camera, oneThing, type Part, reshaped, type Scene } from '../scene.ts';
import { larger, limb, moved, type Solid } from '../solids.ts';
import { atSea, grainShip } from '../things/ship.ts';
import type { Vector } from '../vector.ts';
import { cutWater } from '../water-line.ts';

const camera: Camera = { eye: [0, -1.6, 60], at: [0, -1.6, 0], width: 33, flat: true };

/** The ship drifts to the right, as one reads; there the sea floor rises towards the land. */
const depthAt = (x: number) => 8.75 - x * 0.147 + 0.25 * noise(x * 0.5, 3);
const seaFloor: Solid = (x, y, z) =>
  Math.max((y + depthAt(x)) * 0.9, Math.abs(x) - 18, Math.abs(z) - 3, -14 - y);

const lens = lensOf({ camera });
const [middle, surface] = lens.project([0, 0, 0]);
/** The same floor in pixels. */
const floorAt = (x: number) => surface + depthAt((x - middle) * lens.pixel) / lens.pixel;

function soundingShip(at: number): Part[] {
  const ship = reshaped(
    grainShip({ without: ['oars', 'yard', 'sail', 'foresail', 'foremast'] }),
    (solid) => moved(larger(solid, 0.42), [at, -1.1, 0]),
  );
  const [bow, floor]: [Vector, Vector] = [
    [at + 4.9, 2.3, 2],
    [at + 4.9, -depthAt(at + 4.9) + 0.5, 2],
  ];
  return [
    ...ship,
    { solid: limb(bow, floor, 0.1), colour: '#b5523b' },
    ...oneThing([
      { solid: limb(floor, [floor[0], floor[1] - 0.35, floor[2]], 0.12, 0.26), colour: '#7d8083' },
    ]),
  ];
}

export default {
  ...atSea,
  ...cutWater(surface, { floorAt }),
  title: 'Ein Schiff misst zweimal die Tiefe; der Meeresboden steigt an',
  camera,
  pen: { parting: 0.4, width: 0.8 },
  parts: [
    { solid: seaFloor, colour: '#d6bd8d', hatch: [0.3, 1, 0] },
    ...soundingShip(-9),
    ...soundingShip(7),
  ],
  words: [
    { text: 'zuerst', at: [610, 610] },
    { text: '20 Faden', at: [610, 672] },
    { text: 'dann', at: [1085, 580] },
    { text: '15 Faden', at: [1085, 642] },
    { text: 'Leine', at: [320, 560], to: [-4.1, -3.9, 2] },
    { text: 'Lot', at: [350, 740], to: [-4.1, -8.7, 2] },
  ],
} satisfies Scene;
