import { lensOf } from '../camera.ts';
import type { Camera, Scene } from '../scene.ts';
import { join, limb } from '../solids.ts';
import { atSea, grainShip, sea, steeringOar } from '../things/ship.ts';
import { between, type Vector } from '../vector.ts';

/** Lifted out of the water, the oars lie along the stern. */
const handle: Vector = [-7.6, 9.6, -3.5];
const tip: Vector = [-17.2, 5.6, -5.3];

/** Turns of rope round the oar, and the end that ties it to the rail. */
function lashing(share: number, rail: Vector) {
  const turns = [-0.03, 0, 0.03].map((aside) =>
    limb(
      between(handle, tip, share + aside - 0.006),
      between(handle, tip, share + aside + 0.006),
      0.27,
    ),
  );
  return join(...turns, limb(between(handle, tip, share), rail, 0.1));
}

const camera: Camera = { eye: [-44, 20, -70], at: [-12, 7.2, -1], width: 23 };
/** The word belongs to the free oar as well. */
const [bladeX, bladeY] = lensOf({ camera }).project([-20.6, 8.6, 3.3]).map(Math.round);
const second = `<path d="M1345 672Q1365 600 ${bladeX} ${bladeY}" fill="none" stroke="#3d3022" stroke-width="3"/><circle cx="${bladeX}" cy="${bladeY}" r="6" fill="#3d3022"/>`;

export default {
  ...atSea,
  title: 'Das Heck eines Schiffes: zwei große Steuerruder, hochgezogen und festgebunden',
  camera,
  parts: [
    sea({ height: 2.2, middle: [-12, -2], reach: [15, 9] }),
    ...grainShip({ without: ['oars', 'yard', 'sail', 'foresail', 'foremast', 'ropes', 'mast'] }),
    steeringOar(-1, handle, tip),
    steeringOar(1, [handle[0], handle[1], -handle[2]], [tip[0], tip[1], -tip[2]]),
    // One more, free in the air, shows the whole form.
    { ...steeringOar(-1, [-18.2, 13.8, 3.1], [-20.9, 7.8, 3.3]), castsNoShadow: true },
    {
      solid: join(lashing(0.2, [-9.4, 6.4, -3.5]), lashing(0.5, [-12.1, 7.7, -2.7])),
      colour: '#e2cf9f',
    },
  ],
  front: second,
  words: [
    { text: 'Steuerruder', at: [1215, 715], to: [-16.6, 5.3, -5.2] },
    { text: 'Befestigung', at: [420, 130], to: between(handle, tip, 0.2) },
  ],
} satisfies Scene;
