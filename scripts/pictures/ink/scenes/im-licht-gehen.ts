import { noise } from '../noise.ts';
import { dyes, greyHair, skins } from '../people/person.ts';
import { walking } from '../people/postures.ts';
import type { Scene } from '../scene.ts';
import type { Solid } from '../solids.ts';

/** A strip of ground along the path, `half` as wide on both sides. */
const strip = (half: number, height: number): Solid => {
  return (x, y, z) => {
    const middle = 0.9 * Math.sin(z * 0.16 + 0.1) + 0.02;
    const aside = Math.abs(x - middle) - half + 0.12 * noise(z * 1.1, x > middle ? 1 : 6, half);
    return Math.max(y - height, aside) * 0.8;
  };
};

export default {
  title: 'Vier Menschen gehen zusammen auf einem hellen Weg, daneben ist es dunkel',
  camera: { eye: [0.4, 4.3, 10.5], at: [0.05, 0.82, 0], width: 4.8 },
  parts: [
    { ground: true, solid: (_x, y) => y, colour: '#453f4d' },
    { ground: true, solid: strip(2.05, 0.006), colour: '#8d7863' },
    { ground: true, solid: strip(1.75, 0.012), colour: '#f8e6b2' },
    ...walking([-1.02, 0, 0.1], 14, { dress: dyes.blue, hem: 0.6, beard: 1, turn: 22 }),
    ...walking([-0.35, 0, 0.4], 4, {
      size: 1.6,
      dress: dyes.madder,
      hem: 0.7,
      veil: dyes.natural,
      skin: skins[2],
      turn: -24,
    }),
    ...walking([0.36, 0, 0.3], -6, { dress: dyes.sand, hem: 0.2, skin: skins[1], turn: 22 }),
    ...walking([1.0, 0, 0], -14, {
      size: 1.62,
      dress: dyes.olive,
      hair: greyHair,
      beard: 1.4,
      turn: -22,
    }),
  ],
} satisfies Scene;
