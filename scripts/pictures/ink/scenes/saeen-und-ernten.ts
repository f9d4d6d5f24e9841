import { noise } from '../noise.ts';
import { dyes } from '../people/person.ts';
import { stooping, walking } from '../people/postures.ts';
import { floor, type Part, type Scene } from '../scene.ts';
import { block, egg, every, limb, melt } from '../solids.ts';
import { sheaf } from '../things/sheaf.ts';
import { sickle } from '../things/sickle.ts';
import { standingCorn } from '../things/standing-corn.ts';
import { strewn } from '../things/winnowing.ts';

const bed = (from: number, to: number) => block([from, -0.12, -1.1], [to, 0, 0.9]);

/** Furrows run away from the viewer. */
const ploughed: Part = {
  solid: (x, y, z) =>
    bare(x, y + 0.022 * (1 - Math.cos((x + 0.03 * noise(x * 2, z * 2)) * 31)), z) * 0.7,
  colour: '#94745a',
  crease: 0.4,
};
const bare = bed(-2.15, -0.03);

/** The sickle left short stalks standing in rows. */
const stubble: Part = {
  solid: bed(0.03, 2.15),
  colour: '#c9a878',
  marks: (x, y, z) => {
    if (y < -0.03) return 9;
    const across = every(0.13, x + 0.025 * noise(x * 2, z * 7));
    return Math.hypot(across, Math.max(0, every(0.17, z + 0.5 * noise(x * 7.7, 3)) - 0.025));
  },
  markWidth: 1.5,
};

const seed = strewn({
  from: [530, 440],
  to: [650, 740],
  spread: [16, 75],
  count: 60,
  length: 8,
  colour: '#a8701f',
  width: 7,
});

export default {
  title: 'Ein Feld zu zwei Zeiten: links sät ein Mann, rechts schneidet eine Frau das reife Korn',
  camera: { eye: [0, 2.7, 8.6], at: [0, 0.72, -0.1], width: 4.5 },
  parts: [
    { ...floor, solid: (_x, y) => y + 0.12 },
    ploughed,
    stubble,
    ...walking([-1.35, 0, 0.05], 80, {
      dress: dyes.natural,
      beard: 1,
      nod: 8,
      right: { hand: [-0.84, 1.08, 0.22], curl: 0.25, palm: [0.4, -1, 0] },
      left: { hand: [-1.12, 0.98, 0.02], curl: 0.9 },
    }),
    {
      solid: melt(
        0.05,
        egg([-1.16, 0.86, 0.06], [0.15, 0.17, 0.12]),
        limb([-1.2, 0.98, 0.05], [-1.36, 1.36, 0.02], 0.02),
      ),
      colour: dyes.sand,
    },
    ...standingCorn({ x: [1.25, 2.1], z: [-0.95, 0.25], height: 0.95 }),
    ...stooping([0.68, 0, 0.25], 90, {
      dress: dyes.blue,
      veil: dyes.natural,
      hem: 0.5,
      left: { hand: [1.27, 0.56, 0.14], curl: 0.9 },
      right: { hand: [1.08, 0.42, 0.42], curl: 0.9 },
    }),
    ...sickle([1.1, 0.38, 0.43], [1, 0, 0.2], [0, 0, -1]),
    ...sheaf([0.35, 0, -0.75], { size: 0.9 }),
  ],
  front: seed,
  words: [
    { text: 'Saat', at: [400, 985], centred: true },
    { text: 'Ernte', at: [1130, 985], centred: true },
  ],
} satisfies Scene;
