import { noise } from '../noise.ts';
import { type Part, reshaped, type Scene } from '../scene.ts';
import { larger, moved, rod, spun } from '../solids.ts';
import { anchor } from '../things/anchor.ts';
import { atSea, grainShip } from '../things/ship.ts';
import { add, minus, unit, type Vector } from '../vector.ts';

/** Seen from above, with the bow to the left; so x runs to the left and z upwards. */
const stern: Vector = [-9.6, 6.4, 0];
/** Where the crowns of the anchors lie. */
const anchorsAt: Vector[] = [
  [-26, 3, 10.4],
  [-28.6, 3, 3.7],
  [-28.6, 3, -3.7],
  [-26, 3, -10.4],
];
const size = 2.1;
/** The end to which the rope is tied. */
const ringOf = (crown: Vector) => add(crown, unit(minus([stern[0], 3, 0], crown)), 2.4 * size);

const lyingAnchor = ([x, , z]: Vector): Part[] => {
  const away = (Math.atan2(z - stern[2], -(x - stern[0])) * 180) / Math.PI;
  return reshaped(anchor(), (solid) =>
    moved(spun(spun(spun(larger(solid, size), 'y', 35), 'z', -90), 'y', away), [x, 3, z]),
  );
};

/** The coast runs down the left side, with two lines of surf before it. */
function coast(): string {
  const line = (away: number) =>
    Array.from({ length: 33 }, (_, index) => {
      const y = index * 32;
      return `${(185 + away + 40 * noise(y / 260, 2) + 14 * noise(y / 70, 7)).toFixed(0)} ${y}`;
    }).join('L');
  return `<rect width="1536" height="1024" fill="#bfd0cd"/><path d="M${line(0)}H0V0z" fill="#e6d2a4"/><path d="M${line(0)}" fill="none" stroke="#3d3022" stroke-width="4"/><path d="M${line(26)}M${line(54)}" fill="none" stroke="#f7f1e6" stroke-width="6" stroke-dasharray="150 46"/>`;
}

export default {
  ...atSea,
  title: 'Ein Schiff von oben: vier Anker halten es am Heck, der Bug zeigt zur Küste',
  camera: { eye: [0.8, 60, -0.01], at: [0.8, 0, 0], width: 63, flat: true },
  behind: coast(),
  parts: [
    { ground: true, solid: (_x, y) => y - 2.4 },
    ...grainShip({ without: ['yard', 'sail', 'foresail', 'foremast', 'ropes'] }).map((part) => ({
      ...part,
      castsNoShadow: part.marks === undefined,
      // From above, level hatching would be one wide stroke.
      hatch: [0.7, 0.2, 0.7] as const,
    })),
    ...anchorsAt.map(ringOf).map((ring) => ({
      solid: rod([stern, [(stern[0] + ring[0]) / 2, 5, ring[2] * 0.42], ring], 0.16),
      colour: '#b5523b',
      castsNoShadow: true,
    })),
    ...anchorsAt.flatMap(lyingAnchor).map((part) => ({ ...part, castsNoShadow: true })),
  ],
  words: [
    { text: 'Küste', at: [22, 120] },
    { text: 'Bug', at: [430, 300], to: [13.6, 7, 0.6] },
    { text: 'Heck', at: [880, 230], to: [-13.6, 8, 0.8] },
    { text: 'vier Anker', at: [1130, 960] },
  ],
} satisfies Scene;
