import { noise } from '../noise.ts';
import { type Part, reshaped } from '../scene.ts';
import { box, every, join, limb, moved, type Solid, spun } from '../solids.ts';
import { add, minus, type Vector } from '../vector.ts';
import { masonry } from './masonry.ts';
import { stone } from './materials.ts';

const { abs, max, min } = Math;

const height = 0.85;
const halfThickness = 0.2;

/** Fieldstones without mortar: their courses are never quite level. */
const fieldstones: Solid = (x, y, z) => {
  const sway = 0.05 * noise(x * 1.7, y * 2, z * 1.7);
  return masonry(0.235, 0.47)(x + sway * 2, y + sway, z);
};

/** A bare twig with a few thorns, within one metre of the wall. */
function twig(from: Vector, to: Vector): Solid {
  const thorn = (share: number, up: number, aside: number) => {
    const [x, y, z] = add(from, minus(to, from), share);
    return limb([x, y, z], [x + 0.05, y + up, z + aside], 0.014, 0.004);
  };
  return join(limb(from, to, 0.02, 0.012), thorn(0.3, 0.11, 0.05), thorn(0.8, 0.12, 0.04));
}

const twigs = join(
  twig([-0.5, -0.05, 0.12], [0.1, 0.12, -0.1]),
  twig([-0.35, 0.1, -0.14], [0.42, -0.04, 0.12]),
  twig([-0.1, -0.06, -0.12], [0.5, 0.13, 0.02]),
);

/** Cut thorns, laid on the wall between two places of its length. */
function thorns(from: number, to: number): Solid {
  const middle = (from + to) / 2;
  const around = box([middle, 0, 0], [abs(to - from) / 2, 0.24, 0.27]);
  return (x, y, z) => {
    const outside = around(x, y, z);
    if (outside > 0.1) return outside;
    const metre = Math.round(x);
    const turned = metre % 2 === 0 ? 1 : -1;
    const toNext = 0.53 - abs(x - metre);
    return max(outside, min(twigs((x - metre) * turned, y, z * turned), toNext));
  };
}

interface Yard {
  /** Half its length and half its depth, measured at the middle of the walls. */
  half: readonly [x: number, z: number];
  /** Where the gate begins and ends in the front wall. */
  gate: readonly [from: number, to: number];
}

/** A yard with walls of fieldstones, thorns on them and one gate, which stands ajar. */
export function sheepfold({ half: [long, deep], gate: [from, to] }: Yard): Part[] {
  const wall = (a: number, b: number, z: number) =>
    box([(a + b) / 2, height / 2, z], [(b - a) / 2, height / 2, halfThickness], 0.04);
  const side = (x: number) =>
    box([x, height / 2, 0], [halfThickness, height / 2, deep + halfThickness], 0.04);
  const end = long + halfThickness;
  const onTop = (solid: Solid, place: Vector) => moved(solid, [place[0], height + 0.1, place[2]]);
  const across = spun(thorns(-deep, deep), 'y', 90);
  return [
    { ground: true, colour: '#e3d2ab', solid: box([0, 0, 0], [long, 0.012, deep]) },
    {
      solid: join(
        wall(-end, from, deep),
        wall(to, end, deep),
        wall(-end, end, -deep),
        side(-long),
        side(long),
      ),
      colour: stone,
      marks: fieldstones,
      markWidth: 1.5,
    },
    {
      solid: join(
        onTop(thorns(-end, from - 0.15), [0, 0, deep]),
        onTop(thorns(to + 0.15, end), [0, 0, deep]),
        onTop(thorns(-end, end), [0, 0, -deep]),
        onTop(across, [-long, 0, 0]),
        onTop(across, [long, 0, 0]),
      ),
      colour: '#7d6a45',
      castsNoShadow: true,
      crease: -1,
    },
    ...gate(to - from, [from, 0, deep]),
  ];
}

function gate(width: number, at: Vector): Part[] {
  const post = (x: number) => box([x, 0.62, 0], [0.08, 0.62, 0.1], 0.02);
  const leaf: Part[] = [
    {
      solid: box([width / 2, 0.53, 0], [width / 2 - 0.08, 0.45, 0.03]),
      colour: '#b5523b',
      marks: (x) => every(0.17, x),
    },
    {
      solid: join(
        box([width / 2, 0.78, 0.05], [width / 2 - 0.08, 0.05, 0.03]),
        box([width / 2, 0.28, 0.05], [width / 2 - 0.08, 0.05, 0.03]),
      ),
      colour: '#b5523b',
    },
  ];
  const ajar = reshaped(leaf, (solid) => moved(spun(solid, 'y', -48), [0, 0, 0.12]));
  const posts: Part = { solid: join(post(0), post(width)), colour: '#94745a' };
  return reshaped([posts, ...ajar], (solid) => moved(solid, at));
}
