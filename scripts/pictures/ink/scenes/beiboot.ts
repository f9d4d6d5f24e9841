import { dyes, person, skins } from '../people/person.ts';
import { type Part, reshaped, type Scene } from '../scene.ts';
import { every, join, larger, limb, moved, rod } from '../solids.ts';
import { bronze } from '../things/materials.ts';
import { atSea, grainShip, sea, shipsBoat } from '../things/ship.ts';
import type { Vector } from '../vector.ts';

const helmet = '#8d9296';

/** The boat hangs from the rail by two ropes. */
const boat: Vector = [8.2, 3.5, -5.6];
const ropes: { over: Vector; outside: number; end: Vector }[] = [
  { over: [10.2, 7.45, -2.75], outside: -3.42, end: [10.7, 4.5, -5.6] },
  { over: [5.9, 6.37, -3.45], outside: -4.16, end: [5.7, 4.5, -5.6] },
];
/** From the deck over the rail and down to the boat. */
const ropeLines = ropes.map(({ over: [x, y, z], outside, end }): Vector[] => [
  [x, y - 1, z + 0.5],
  [x, y, z],
  [x, y, outside + 0.1],
  [x, y - 0.4, outside - 0.12],
  end,
]);

/**
 * A soldier behind the rail lifts his sword to cut a rope. He is drawn larger than he was, so
 * that one sees on a phone what he does.
 */
function soldier(at: Vector, look: Parameters<typeof person>[0]): Part[] {
  const hand: Vector = [0.42, 1.8, -0.3];
  const body = person({
    face: 170,
    lean: 16,
    nod: 18,
    hair: helmet,
    dress: dyes.madder,
    hem: 0.1,
    sleeve: 0.6,
    right: { hand, curl: 0.95 },
    left: { hand: [-0.34, 1.08, -0.34], curl: 0.6 },
    ...look,
  });
  const sword = [
    { solid: limb([0.44, 1.86, -0.31], [0.6, 2.6, -0.42], 0.05, 0.03), colour: '#eef0f0' },
    { solid: limb([0.34, 1.9, -0.31], [0.56, 1.85, -0.33], 0.03), colour: bronze },
  ];
  return reshaped([...body, ...sword], (solid) => moved(larger(solid, 1.9), at));
}

export default {
  ...atSea,
  title: 'Neben dem Bug hängt das Beiboot; Soldaten kappen seine Taue',
  camera: { eye: [20, 26, -42], at: [8.7, 6.5, -3], width: 15.6 },
  pen: { parting: 0.3 },
  parts: [
    sea({ height: 2.3, middle: [9, -4], reach: [10, 8] }),
    ...grainShip({ without: ['yard', 'sail', 'foresail', 'foremast', 'mast', 'ropes'] }),
    shipsBoat(boat, 0, 0.85),
    {
      solid: join(...ropeLines.map((line) => rod(line, 0.07))),
      colour: '#e2cf9f',
      marks: (x, y) => every(0.24, y + 1.2 * x),
      markWidth: 1.3,
    },
    ...soldier([8.8, 5.62, -1.95], {}),
    ...soldier([4.5, 4.6, -2.7], {
      face: 184,
      skin: skins[1],
      dress: dyes.rust,
      lean: 20,
      beard: 1,
    }),
  ],
  words: [
    { text: 'Beiboot', at: [120, 962], to: [10.2, 4.2, -6] },
    { text: 'Taue', at: [330, 130], to: [10.3, 6.4, -3.9] },
    { text: 'Bug', at: [60, 640], to: [13.4, 6, -0.6] },
  ],
} satisfies Scene;
