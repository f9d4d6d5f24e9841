import { lensOf } from '../camera.ts';
import { magnifier } from '../magnifier.ts';
import { noise } from '../noise.ts';
import { type Camera, floor, type Part, reshaped, type Scene } from '../scene.ts';
import { both, cut, larger, moved, type Solid, spun, thicker } from '../solids.ts';
import { foldedCloth } from '../things/folded-cloth.ts';
import { clothesMoth, mothLarva } from '../things/moth.ts';
import type { Vector } from '../vector.ts';

const holes = [
  [-0.13, -0.07, 0.036],
  [-0.085, -0.045, 0.024],
  [0.05, 0.04, 0.03],
  [0.12, -0.09, 0.018],
  [-0.04, 0.075, 0.014],
  [0.15, 0.05, 0.022],
  [-0.17, 0.06, 0.02],
  [0.02, -0.1, 0.012],
  [0.09, 0.165, 0.03],
  [-0.12, 0.17, 0.022],
] as const;

/** Eaten through the uppermost layer, with ragged edges. */
const bites: Solid = (x, _y, z) => {
  const ragged = 0.005 * noise(x * 130, z * 130) + 0.006 * noise(x * 40, z * 40, 3);
  return (
    Math.min(...holes.map(([hx, hz, size]) => Math.hypot((x - hx) / 1.15, z - hz) - size)) + ragged
  );
};

const pile = foldedCloth([0, 0, 0], {
  size: [0.46, 0.34],
  folds: 3,
  thick: 0.042,
  colour: '#71889a',
}).flatMap((part, index): Part[] => {
  if (index < 2) return [part];
  const upper = both(thicker(part.solid, 0.006), (_x, y) => 0.095 - y);
  return [
    { ...part, solid: cut(upper, bites) },
    { ...part, marks: undefined, colour: '#46545f', crease: -1 },
  ];
});

const placed = (parts: Part[], at: Vector, size: number, turn: number) =>
  reshaped(parts, (solid) => moved(spun(larger(solid, size), 'y', turn), at));

const camera: Camera = { eye: [0.05, 1.7, 1.35], at: [0.05, 0.04, 0], width: 1.06 };
const moth: Vector = [0.375, 0, -0.3];
const larva: Vector = [0.345, 0, 0.16];
const smallMoth: Vector = [-0.06, 0.13, -0.11];
const smallLarva: Vector = [-0.06, 0.13, 0.03];
const seen = (from: Vector, at: Vector) => {
  const { project } = lensOf({ camera });
  return magnifier({ from: project(from), at: project(at), radius: 178 });
};

export default {
  title: 'Ein gefaltetes Tuch aus Wolle mit Löchern, daneben groß eine Larve und eine Motte',
  camera,
  light: { sun: [-0.5, 0.9, 0.5], nearness: 0.03 },
  pen: { parting: 0.012 },
  parts: [
    floor,
    ...placed(pile, [-0.2, 0, 0], 0.94, 7),
    ...placed(clothesMoth(), moth, 0.158, -78),
    ...placed(mothLarva(), larva, 0.19, -14),
    ...placed(clothesMoth(), smallMoth, 0.022, -60),
    ...placed(mothLarva(), smallLarva, 0.03, 30),
  ],
  front: seen(smallMoth, moth) + seen(smallLarva, larva),
  words: [
    { text: 'Motte', at: [1197, 470], centred: true },
    { text: 'Larve', at: [1205, 968], centred: true },
    { text: 'Fraßstellen', at: [70, 120], to: [-0.32, 0.13, -0.04] },
  ],
} satisfies Scene;
