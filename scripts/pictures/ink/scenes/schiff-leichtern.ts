import { lensOf } from '../camera.ts';
import { type Camera, type Part, reshaped, type Scene } from '../scene.ts';
import { larger, moved, spun } from '../solids.ts';
import { sack } from '../things/cargo.ts';
import { atSea, grainShip } from '../things/ship.ts';
import { cutWater } from '../water-line.ts';

const camera: Camera = { eye: [0, 2.4, -60], at: [0, 2.4, 0], width: 33, flat: true };
const lens = lensOf({ camera });
const [, surface] = lens.project([0, 0, 0]);
const water = cutWater(surface, { floorAt: () => 930 });

const size = 0.47;
/** Each ship as it lies in the water: how many metres of the hull are below the surface. */
const laden = { at: 8, draught: 4.4 };
const empty = { at: -8.2, draught: 1.7 };

function ship({ at, draught }: typeof laden): Part[] {
  const parts = grainShip({ without: ['yard', 'sail', 'foresail', 'foremast', 'oars'] });
  return reshaped(parts, (solid) => moved(larger(solid, size), [at, -draught * size, 0]));
}

/** A sack of grain on its way into the water. */
const falling = (x: number, y: number, turn: number): Part[] =>
  reshaped(sack([0, -0.35, 0]), (solid) =>
    moved(spun(larger(solid, 2.1), 'z', turn), [x, y, -3.4]),
  );

/** A double arrow from the surface down to the keel. */
function draughtArrow({ draught }: typeof laden, place: number): string {
  const [x, bottom] = lens.project([place, -draught * size, 0]).map(Math.round) as [number, number];
  const top = Math.round(surface);
  const tip = Math.min(20, (bottom - top) * 0.36);
  return `<path d="M${x} ${top + tip}V${bottom - tip}M${x - 34} ${bottom + 3}h68" fill="none" stroke="#b5523b" stroke-width="7"/><path d="M${x} ${top}l-12 ${tip}h24zM${x} ${bottom}l-12-${tip}h24z" fill="#b5523b"/>`;
}

export default {
  ...atSea,
  behind: water.behind,
  front: `${water.front}${draughtArrow(laden, 0.75)}${draughtArrow(empty, -0.95)}`,
  title: 'Dasselbe Schiff zweimal: beladen liegt es tief im Wasser, leer liegt es hoch',
  camera,
  pen: { parting: 0.4, width: 0.8 },
  parts: [
    ...ship(laden),
    ...ship(empty),
    ...falling(10.5, 3.1, -25),
    ...falling(11.7, 1.5, 50),
    ...falling(12.2, -1.3, 150),
  ],
  words: [
    { text: 'mit Ladung', at: [386, 1000], centred: true },
    { text: 'ohne Ladung', at: [1150, 1000], centred: true },
    { text: 'Tiefgang', at: [772, 850], centred: true },
  ],
} satisfies Scene;
