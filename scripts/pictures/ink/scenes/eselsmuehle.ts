import { noise } from '../noise.ts';
import { floor, type Part, type Scene } from '../scene.ts';
import { join, rod } from '../solids.ts';
import { beast } from '../things/beasts.ts';
import { greatMill } from '../things/mills.ts';
import type { Vector } from '../vector.ts';

const radius = 1.9;
/** A place on the donkey's way round the mill, as an angle from the right towards the viewer. */
const onWay = (degrees: number, out = radius, height = 0): Vector => {
  const angle = (degrees * Math.PI) / 180;
  return [out * Math.cos(angle), height, out * Math.sin(angle)];
};
const beamAt = 24;
const donkeyAt = 50;

const trodden: Part = {
  ground: true,
  colour: '#e6d3ab',
  solid: (x, y, z) => {
    const loose = 0.05 * noise(x * 2.1, z * 2.1) + 0.02 * noise(x * 8, z * 8);
    return Math.max(y - 0.006, (Math.abs(Math.hypot(x, z) - radius) - 0.34 + loose) * 0.7);
  },
};

/** From the collar past the flank to the end of the beam. */
const trace = (side: 1 | -1) => {
  const angle = (donkeyAt * Math.PI) / 180;
  const beside = (ahead: number, height: number, aside = 0.27): Vector => {
    const [x, , z] = onWay(donkeyAt, radius + aside * side);
    return [x - ahead * Math.sin(angle), height, z + ahead * Math.cos(angle)];
  };
  return rod(
    [
      beside(0.54, 0.95, 0.2),
      beside(0.28, 0.94, 0.29),
      beside(-0.1, 0.95),
      beside(-0.45, 0.98),
      onWay(beamAt, 1.66, 1.05),
    ],
    0.016,
  );
};

export default {
  title: 'Ein Esel geht im Kreis um eine große Mühle und dreht am Balken ihren Oberstein',
  camera: { eye: [0.2, 4.2, 8.2], at: [0.12, 0.52, 0.2], width: 5.1 },
  parts: [
    floor,
    trodden,
    ...greatMill([0, 0, 0], -beamAt, 0.1),
    ...beast('donkey', onWay(donkeyAt, radius), -donkeyAt, {
      step: 0.13,
      collar: true,
      coat: '#a08a72',
    }),
    { solid: join(trace(1), trace(-1)), colour: '#6f4a33' },
  ],
  words: [
    { text: 'Oberstein', at: [60, 110], to: [-0.14, 1.45, 0.3] },
    { text: 'Unterstein', at: [40, 385], to: [-0.28, 0.56, 0.36] },
    { text: 'Balken', at: [1130, 170], to: onWay(beamAt, 1.1, 1.24) },
  ],
} satisfies Scene;
