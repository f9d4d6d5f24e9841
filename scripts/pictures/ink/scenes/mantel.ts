import { folded } from '../people/cloth.ts';
import { dyes, person } from '../people/person.ts';
import { floor, oneThing, type Part, type Scene } from '../scene.ts';
import { cut, egg, limb, melt, moved, type Solid, spun, turned } from '../solids.ts';

/** The hood that lies on the cloak is a little darker, so that it stands out. */
const wool = ['#8b6f55', '#775c45'];

/** Thick cloth that falls from the shoulders to the shins like a bell. */
const bell = turned([
  [0, 0.4],
  [0.46, 0.4],
  [0.42, 0.7],
  [0.35, 1.05],
  [0.25, 1.36],
  [0.1, 1.5],
  [0, 1.52],
]);

const face = egg([0, 1.58, 0.13], [0.075, 0.115, 0.12]);
const hoodUp = melt(
  0.05,
  egg([0, 1.62, -0.03], [0.125, 0.155, 0.14]),
  limb([0, 1.72, -0.1], [0, 1.66, -0.2], 0.06, 0.03),
);
/** Thrown back, it hangs between the shoulders and ends in a tip. */
const hoodDown = melt(
  0.06,
  limb([-0.12, 1.47, -0.05], [0.12, 1.47, -0.05], 0.06),
  egg([0, 1.39, -0.2], [0.16, 0.12, 0.1]),
  limb([0, 1.32, -0.26], [0, 1.04, -0.37], 0.1, 0.03),
);

/** Hangs in folds down to a straight hem. */
const hanging = (cloth: Solid, seed: number) =>
  cut(folded(cloth, { depth: 0.016, seed, perMetre: 11, from: [0, 1.4, 0] }), (_x, y) => y - 0.42);

function wearer(x: number, turn: number, cloth: Solid[]): Part[] {
  const placed = (solid: Solid) => moved(spun(solid, 'y', turn), [x, 0, 0]);
  return [
    ...person({ hip: [x, 0.89, 0], face: turn, beard: 1, dress: dyes.natural, hem: 0.4 }),
    ...oneThing(
      cloth.map((solid, index) => ({
        solid: placed(solid),
        colour: wool[index],
        crease: 0.6,
        // The seam in front.
        marks: placed((across, _y, z) => (z > 0 ? Math.abs(across) : 1)),
        markWidth: 1.6,
      })),
    ),
  ];
}

export default {
  title: 'Ein schwerer, runder Reisemantel mit Kapuze, von vorn und von hinten',
  camera: { eye: [0.1, 2, 7], at: [0.1, 0.86, 0], width: 3.05 },
  parts: [
    floor,
    ...wearer(-0.6, 14, [hanging(cut(melt(0.07, bell, hoodUp), face, 0.02), 3)]),
    ...wearer(0.72, 152, [hanging(bell, 8), hoodDown]),
  ],
} satisfies Scene;
