import { lensOf } from '../camera.ts';
import { noise } from '../noise.ts';
import { type Camera, type Part, reshaped, type Scene } from '../scene.ts';
import { both, box, larger, moved, type Solid, spun } from '../solids.ts';
import { atSea, grainShip, type ShipPart } from '../things/ship.ts';
import { cutWater } from '../water-line.ts';

const size: [number, number] = [1024, 1536];
const camera: Camera = { eye: [0, 0, -60], at: [0, 0, 0], width: 22, flat: true };
const lens = lensOf({ camera, size });

/** Height of the water in each of the three steps below each other. */
const waterAt = (step: number) => 9.6 - step * 11;
/** The beach rises to the left, at positive x. */
const beachAt = (x: number) => Math.max(-3.3, (x - 6.4) * 0.3) + 0.12 * noise(x * 0.7, 4);

const beach = (step: number): Part => ({
  solid: (x, y, z) =>
    Math.max(
      (y - waterAt(step) - beachAt(x)) * 0.9,
      waterAt(step) - 4.1 - y,
      Math.abs(x) - 12,
      Math.abs(z + 1) - 2.2,
    ),
  colour: '#dcc596',
  hatch: [0.3, 1, 0],
});

interface Place {
  step: number;
  x: number;
  /** Degrees by which the bow is lifted. */
  pitch?: number;
  sunk?: number;
}

function ship(without: ShipPart[], { step, x, pitch = 0, sunk = 0 }: Place, piece?: Solid): Part[] {
  return reshaped(grainShip({ without }), (solid) =>
    moved(larger(spun(piece ? both(solid, piece) : solid, 'z', pitch), 0.34), [
      x,
      waterAt(step) - 0.9 - sunk,
      0,
    ]),
  );
}

/** The hull breaks across, behind the mast, with splintered ends. */
const fracture = (x: number, y: number) => x + 5 + 1.1 * noise(y * 1.1, 3);
const foreship: Solid = (x, y) => -fracture(x, y) * 0.6;
const stern: Solid = (x, y) => (fracture(x, y) + 0.5) * 0.6;

const planks: Part = {
  solid: (x, y, z) =>
    Math.min(
      ...[
        [-5.4, -0.08, 14],
        [-7.6, -0.02, -12],
        [-3.6, 0.1, 40],
        [-9.3, -0.16, 8],
      ].map(([px = 0, py = 0, turn = 0]) =>
        moved(spun(box([0, 0, 0], [0.55, 0.07, 0.12]), 'z', turn), [px, waterAt(2) + py, -2.4])(
          x,
          y,
          z,
        ),
      ),
    ),
  colour: '#a9784c',
};

const waters = [0, 1, 2].map((step) => {
  const [middle, surface] = lens.project([0, waterAt(step), 0]);
  const floorAt = (x: number) =>
    Math.max(surface, surface - beachAt((middle - x) * lens.pixel) / lens.pixel);
  return cutWater(surface, { right: size[0], floorAt });
});

export default {
  ...atSea,
  title: 'Drei Schritte: Das Schiff fährt auf den Strand, der Bug sitzt fest, das Heck bricht',
  size,
  camera,
  pen: { parting: 0.4, width: 0.8 },
  behind: waters.map(({ behind }) => behind).join(''),
  front: waters.map(({ front }) => front).join(''),
  parts: [
    ...[0, 1, 2].map(beach),
    ...ship(['yard', 'sail', 'oars'], { step: 0, x: -4 }),
    ...ship(['yard', 'sail', 'oars'], { step: 1, x: 1.9, pitch: 3 }),
    ...ship(['yard', 'sail', 'oars', 'house', 'ropes'], { step: 2, x: 1.9, pitch: 3 }, foreship),
    ...ship(
      ['yard', 'sail', 'oars', 'ropes', 'mast', 'foremast', 'foresail'],
      { step: 2, x: 0.8, pitch: -13, sunk: 1.2 },
      stern,
    ),
    planks,
  ],
  words: [
    { text: 'Bug sitzt fest', at: [660, 585], size: 42 },
    { text: 'Heck bricht', at: [660, 1097], size: 42 },
  ],
} satisfies Scene;
