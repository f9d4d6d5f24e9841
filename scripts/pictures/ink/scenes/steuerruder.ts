import type { Scene } from '../scene.ts';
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

export default {
  ...atSea,
  title: 'Das Heck eines Schiffes: zwei große Steuerruder, hochgezogen und festgebunden',
  camera: { eye: [-44, 20, -70], at: [-12, 7.9, -1], width: 21.5 },
  parts: [
    sea({ height: 2.2, middle: [-12, -2], reach: [15, 9] }),
    ...grainShip({ without: ['oars', 'yard', 'sail', 'foresail', 'foremast', 'ropes', 'mast'] }),
    steeringOar(-1, handle, tip),
    steeringOar(1, [handle[0], handle[1], -handle[2]], [tip[0], tip[1], -tip[2]]),
    {
      solid: join(lashing(0.2, [-9.4, 6.4, -3.5]), lashing(0.5, [-12.1, 7.7, -2.7])),
      colour: '#e2cf9f',
    },
  ],
  words: [
    { text: 'Steuerruder', at: [1222, 768], to: [-16.6, 5.3, -5.2] },
    { text: 'Befestigung', at: [420, 130], to: between(handle, tip, 0.2) },
  ],
} satisfies Scene;
