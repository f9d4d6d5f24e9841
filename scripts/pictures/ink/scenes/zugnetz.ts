import { lensOf } from '../camera.ts';
import { noise } from '../noise.ts';
import { dyes, person, skins } from '../people/person.ts';
import type { Camera, Part, Scene } from '../scene.ts';
import { rod } from '../solids.ts';
import { dragNet } from '../things/drag-net.ts';
import { fish } from '../things/fish.ts';
import { rope } from '../things/materials.ts';
import type { Vector } from '../vector.ts';

const camera: Camera = { eye: [0, 10, 13.5], at: [0, 0, -0.1], width: 10.5 };

/** The beach runs down under the water, which stands at height 0. */
const shore = 0.3;
const depth = 1.05;
const groundAt = (x: number) => {
  const share = Math.min(1, Math.max(0, (x + 2.2) / 3.2));
  return shore - (shore + depth) * share * share * (3 - 2 * share);
};
/** Where the water begins on the beach. */
const waterAt = (z: number) => -1.18 + 0.16 * noise(z * 0.7, 2) + 0.05 * noise(z * 2.3, 5);
const ground = (colour: string, side: 1 | -1): Part => ({
  open: true,
  glows: side > 0,
  colour,
  crease: -1,
  // Counted where the eye sees the place through the surface of the water.
  edge: (x, y, z) => 2 - 2 * ((x - 0.1) / 5.05) ** 4 - 2 * ((z - 1.35 * y + 0.3) / 4.2) ** 4,
  grain: 3,
  solid: (x, y, z) => Math.max((y - groundAt(x)) * 0.8, (waterAt(z) - x) * side),
});

const radius = 2.3;
const netEnd = -0.5;

/** He stands behind the rope and leans back. */
const puller = (x: number, z: number, height: number, look: Parameters<typeof person>[0]) =>
  person({
    face: 62,
    hip: [x, shore + 0.83, z - 0.2],
    lean: -14,
    nod: 8,
    turn: 24,
    hem: 0.05,
    left: {
      hand: [x + 0.22, height, z - 0.02],
      foot: [x + 0.12, shore + 0.07, z - 0.32],
      curl: 0.9,
    },
    right: { hand: [x + 0.06, height, z], foot: [x + 0.42, shore + 0.07, z - 0.1], curl: 0.9 },
    ...look,
  });

const pullingRope = (z: number): Part => ({
  solid: rod(
    [
      [netEnd, 0.05, z],
      [-2.1, 1.18, z],
      [-2.4, 1.22, z],
      [-3.25, 1.24, z],
      [-3.5, 1.22, z],
      [-3.85, 0.6, z + 0.1],
      [-4.05, shore + 0.03, z + 0.25],
    ] as Vector[],
    0.028,
  ),
  colour: rope,
});

const lens = lensOf({ camera });
const pixels = (places: Vector[]) =>
  places.map((place) => lens.project(place).slice(0, 2).map(Math.round).join(' ')).join('L');
/** Foam on the beach and a few small waves outside the net. */
const foam = [0.05, 0.3].map((away) =>
  pixels(
    Array.from({ length: 49 }, (_, index) => {
      const z = -3.9 + index * 0.152;
      return [waterAt(z) + away + 0.05 * noise(z * 2, away * 9), 0, z];
    }),
  ),
);
const ripple = (x: number, z: number, long: number) =>
  pixels(
    Array.from({ length: 9 }, (_, index) => [
      x + (long * index) / 8,
      0,
      z + 0.045 * Math.sin(index * 1.6 + x),
    ]),
  );
const ripples = [
  [0.2, -3.2, 0.9],
  [2.3, -3.5, 0.7],
  [3.2, -2.9, 0.7],
  [3.9, -2.2, 0.5],
  [3.95, 2.2, 0.4],
  [0.1, 1.2, 0.5],
  [2.9, 0.3, 0.5],
].map(([x = 0, z = 0, long = 0]) => ripple(x, z, long));

export default {
  title: 'Männer ziehen ein Netz, das die Fische im Halbkreis umschließt, an beiden Enden ans Ufer',
  camera,
  parts: [
    ground('#e0cb9c', -1),
    ground('#b4cccb', 1),
    ...dragNet({ from: netEnd, bend: 1.9, radius, bedAt: groundAt }),
    ...[-radius, radius].map(pullingRope),
    ...puller(-2.45, -radius, 1.2, { dress: dyes.blue, beard: 1 }),
    ...puller(-3.5, -radius, 1.22, { dress: dyes.sand, skin: skins[1], size: 1.72 }),
    ...puller(-2.45, radius, 1.2, { dress: dyes.rust, skin: skins[1] }),
    ...puller(-3.5, radius, 1.22, { dress: dyes.olive, beard: 1, size: 1.72 }),
    ...fish([1.2, -0.45, 0.6], 70, 0.75),
    ...fish([2.6, -0.4, -0.5], 110, 0.8, '#a3a58e'),
    ...fish([1.1, -0.5, -1], -70, 0.65, '#a3a58e'),
    ...fish([2.4, -0.5, 0.9], -110, 0.7),
    ...fish([0.2, -0.3, -0.1], 95, 0.55),
  ],
  front: `<g fill="none" stroke-linecap="round"><path d="M${foam.join('M')}" stroke="#f7f1e6" stroke-width="6"/><path d="M${ripples.join('M')}" stroke="#6f9296" stroke-width="3.5"/></g>`,
  words: [
    { text: 'Schwimmer', at: [1130, 110], to: [1.9, 0.09, -2.3] },
    { text: 'Gewichte', at: [1130, 985], to: [1.93, -0.97, 2.38] },
    { text: 'Ufer', at: [225, 815] },
  ],
} satisfies Scene;
