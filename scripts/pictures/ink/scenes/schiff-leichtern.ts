import { lensOf } from '../camera.ts';
import { type Camera, type Part, reshaped, type Scene } from '../scene.ts';
import { egg, larger, melt, moved, spun } from '../solids.ts';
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

/** A sack of grain, tied at one end. */
const sack = (x: number, y: number, turn: number): Part => ({
  solid: moved(
    spun(
      melt(0.12, egg([0, 0, 0], [0.75, 0.5, 0.4]), egg([0.8, 0, 0], [0.2, 0.24, 0.2])),
      'z',
      turn,
    ),
    [x, y, -3],
  ),
  colour: '#e6d3a3',
});

/** A double arrow from the surface down to the keel. */
function draughtArrow({ draught }: typeof laden, place: number): string {
  const [x, bottom] = lens.project([place, -draught * size, 0]).map(Math.round) as [number, number];
  const top = Math.round(surface);
  return `<path d="M${x} ${top + 6}V${bottom - 6}M${x - 30} ${bottom}h60" fill="none" stroke="#b5523b" stroke-width="7"/><path d="M${x} ${top}l-12 20h24zM${x} ${bottom}l-12-20h24z" fill="#b5523b"/>`;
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
    sack(11.6, 3, -20),
    sack(10.7, 1.2, 35),
    sack(11.2, -1.2, 70),
  ],
  words: [
    { text: 'mit Ladung', at: [386, 1000], centred: true },
    { text: 'ohne Ladung', at: [1150, 1000], centred: true },
    { text: 'Tiefgang', at: [772, 850], centred: true },
  ],
} satisfies Scene;
