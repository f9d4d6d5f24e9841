import { dyes } from '../people/person.ts';
import { walking } from '../people/postures.ts';
import { oneThing, type Part, type Scene } from '../scene.ts';
import { both, box, egg, half, limb, melt, moved, nothing, thicker } from '../solids.ts';
import { wood } from '../things/materials.ts';
import { milestone, pavedRoad } from '../things/road.ts';

const messenger = walking([-0.3, 0.02, 0.1], 80, {
  beard: 1,
  dress: dyes.natural,
  hem: 0.2,
  sleeve: 0.92,
  right: { hand: [0.12, 1.1, 0.34], curl: 0.95 },
});

const staff: Part = {
  solid: limb([0.3, 0.03, 0.33], [0.157, 1.62, 0.3], 0.019, 0.015),
  colour: wood,
};

/** The bag hangs at his hip; its strap goes round him and over the other shoulder. */
const dress = messenger.find(({ colour }) => colour === dyes.natural)?.solid ?? nothing;
const acrossChest = half([0, 0.55, 0.835], 0.75);
const strap = both(thicker(dress, 0.014), (x, y, z) =>
  Math.max(Math.abs(acrossChest(x, y, z)) - 0.015, 0.95 - y, 0.08 - Math.abs(x + 0.29)),
);
const leather = '#b5523b';
const bag = oneThing([
  {
    solid: moved(
      melt(
        0.05,
        box([0, 0, 0], [0.15, 0.12, 0.05], 0.05),
        egg([0, -0.05, 0.01], [0.17, 0.11, 0.075]),
      ),
      [-0.37, 0.83, 0.36],
    ),
    colour: leather,
  },
  {
    solid: moved(box([0, 0, 0], [0.165, 0.065, 0.075], 0.04), [-0.37, 0.905, 0.365]),
    colour: '#9c4733',
  },
  { solid: strap, colour: '#9c4733' },
]);

const flask: Part[] = oneThing([
  {
    solid: melt(
      0.03,
      egg([-0.1, 0.8, 0.34], [0.06, 0.085, 0.05]),
      limb([-0.1, 0.86, 0.34], [-0.1, 0.93, 0.33], 0.02),
    ),
    colour: '#c98e5e',
  },
  { solid: limb([-0.1, 0.92, 0.34], [-0.12, 1.04, 0.25], 0.009), colour: '#7a583c' },
]);

export default {
  title: 'Ein Mann mit Stab, Tasche und Wasserflasche geht an einem Meilenstein vorbei',
  camera: { eye: [0.5, 3, 7.2], at: [0.06, 0.76, 0], width: 3.5 },
  parts: [
    { ground: true, solid: (_x, y) => y + 0.05 },
    ...pavedRoad(1.45, 0.62),
    ...messenger,
    staff,
    ...bag,
    ...flask,
    ...milestone([1.1, 0, -1]),
  ],
} satisfies Scene;
