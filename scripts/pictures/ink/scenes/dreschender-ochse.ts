import { lensOf } from '../camera.ts';
import { noise } from '../noise.ts';
import { type Camera, floor, type Scene } from '../scene.ts';
import { limb, rod } from '../solids.ts';
import { beast } from '../things/beasts.ts';
import { rope, wood } from '../things/materials.ts';
import { sheaf } from '../things/sheaf.ts';
import { threshingFloor } from '../things/threshing.ts';

const camera: Camera = { eye: [0.3, 3.7, 9.4], at: [0.05, 0.58, 0], width: 4.8 };

/** Some stalks hang out of its mouth. */
function mouthful(): string {
  const [x, y] = lensOf({ camera }).project([1.13, 0.53, 1.06]).map(Math.round);
  const path = [-52, -31, -9, 15, 36, 57]
    .map(
      (aside, index) =>
        `M${x} ${y}m${Math.round(aside / 3)} 2q${Math.round(aside / 4)} 14 ${Math.round(aside * 0.7)} ${48 + 9 * (index % 2)}`,
    )
    .join('');
  return `<g fill="none" stroke-linecap="round"><path d="${path}" stroke="#6b4d1f" stroke-width="9"/><path d="${path}" stroke="#e2b95f" stroke-width="5"/></g>`;
}

/** Loose stalks on the floor, as far as the ox doesn't stand before them. */
function stalks(): string {
  const { project } = lensOf({ camera });
  const pieces = Array.from({ length: 210 }, (_, index) => {
    const around = 2 * Math.PI * ((index * 0.7549) % 1);
    const out = 0.92 + 0.76 * ((index * 0.5698) % 1);
    const [x, z] = [Math.cos(around) * out, Math.sin(around) * out];
    if (z < 1.12 && x > -1.27) return '';
    const turn = noise(index * 5.7, 2.1) * 5;
    const [from, to] = [
      project([x, 0.1, z]),
      project([x + Math.cos(turn) * 0.16, 0.1, z + Math.sin(turn) * 0.16]),
    ];
    return `M${from.map(Math.round).join(' ')}L${to.map(Math.round).join(' ')}`;
  });
  return `<path d="${pieces.join('')}" fill="none" stroke="#a87a2e" stroke-width="3.5" stroke-linecap="round"/>`;
}

export default {
  title: 'Ein Ochse tritt auf einer Tenne Garben aus und frisst dabei',
  camera,
  parts: [
    floor,
    ...threshingFloor([0, 0, 0], 2),
    { solid: limb([0, 0, -0.1], [0, 1.5, -0.1], 0.06, 0.05), colour: wood },
    {
      solid: rod(
        [
          [0, 1.38, -0.1],
          [0.5, 1.2, 0.35],
          [0.96, 1.06, 0.8],
        ],
        0.017,
      ),
      colour: rope,
    },
    ...beast('ox', [-0.2, 0.08, 0.85], 90, { step: 0.14, grazing: true }),
    ...sheaf([1.78, 0.2, 0.5], { tip: 80, face: 8, size: 0.8 }),
    ...sheaf([-1.75, 0, -1.5], { size: 1.1 }),
    ...sheaf([-1.3, 0, -1.85], { size: 1.15, face: 50, tip: 6 }),
  ],
  front: stalks() + mouthful(),
  words: [
    { text: 'Garben', at: [90, 110], to: [-1.75, 0.85, -1.4] },
    { text: 'Tenne', at: [1290, 330], to: [1.7, 0.1, -1.25] },
  ],
} satisfies Scene;
