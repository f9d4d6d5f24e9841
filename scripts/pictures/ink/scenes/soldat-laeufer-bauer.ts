import { gripOf } from '../people/grip.ts';
import { dyes, person, skins } from '../people/person.ts';
import { skeletonOf } from '../people/skeleton.ts';
import { floor, reshaped, type Scene } from '../scene.ts';
import { ball, both, cut, half, larger, moved, spun } from '../solids.ts';
import { soil } from '../things/ears.ts';
import { hoe } from '../things/hoe.ts';
import { shield } from '../things/shield.ts';
import { spear, wornArmour } from '../things/worn-armour.ts';
import { add, between, dot, minus, unit } from '../vector.ts';

const pitch = 1.32;

const runner = {
  hip: [-0.02, 0.87, 0],
  face: 86,
  lean: 16,
  girth: 0.9,
  nod: -10,
  dress: dyes.natural,
  hem: -0.3,
  sleeve: 0.4,
  barefoot: true,
  skin: skins[1],
  left: { hand: [0.36, 1.26, -0.1], curl: 0.8, foot: [0.34, 0.36, -0.08], toes: [1, 0.1, 0] },
  right: {
    hand: [-0.22, 0.96, 0.26],
    curl: 0.8,
    foot: [-0.52, 0.2, 0.08],
    toes: [0.55, -0.85, 0],
  },
} satisfies Parameters<typeof person>[0];

const { hip, knee } = skeletonOf(runner).left;
/** His dress ends above the raised knee. */
const overKnee = both(
  half(minus(hip, knee), dot(unit(minus(hip, knee)), between(hip, knee, 0.6))),
  ball(knee, 0.24),
);
const running = person(runner).map((part) =>
  part.colour === runner.dress ? { ...part, solid: cut(part.solid, overKnee) } : part,
);

const farmer = {
  hip: [pitch - 0.33, 0.84, 0],
  face: 84,
  lean: 38,
  nod: 12,
  dress: dyes.olive,
  hem: 0.05,
  beard: 1,
  skin: skins[2],
  left: { hand: [pitch + 0.11, 0.68, 0.1], curl: 0.95, foot: [pitch - 0.08, 0.07, -0.1] },
  right: { hand: [pitch - 0.05, 0.92, 0.16], curl: 0.95, foot: [pitch - 0.47, 0.07, 0.1] },
} satisfies Parameters<typeof person>[0];

const grip = { left: gripOf(farmer, 'left'), right: gripOf(farmer, 'right') };
const handle = unit(minus(grip.left, grip.right));

export default {
  title: 'Drei Bilder: ein Soldat, ein Läufer, ein Bauer',
  camera: { eye: [0, 1.9, 13], at: [0, 0.84, 0], width: 3 * pitch },
  parts: [
    floor,
    ...person({
      hip: [-pitch - 0.1, 0.9, 0],
      face: 28,
      dress: dyes.madder,
      hem: -0.05,
      belt: null,
      turn: 14,
      left: { hand: [-pitch + 0.2, 1.01, 0.22], curl: 0.8 },
      right: { hand: [-pitch - 0.43, 1.15, 0.22], curl: 0.95, palm: [1, 0, 0.2] },
    }),
    ...wornArmour([-pitch - 0.1, 0, 0], 28, 42),
    ...spear([-pitch - 0.38, 0, 0.3]),
    ...reshaped(shield('#b5523b'), (solid) =>
      moved(spun(larger(solid, 0.42), 'y', 18), [-pitch + 0.3, 0, 0.34]),
    ),
    ...running,
    ...person(farmer),
    ...hoe(add(grip.right, handle, -0.2), add(grip.right, handle, 0.85)),
    soil(pitch + 0.36, 0.2),
  ],
  front:
    '<path d="M512 60V964M1024 60V964" fill="none" stroke="#3d3022" stroke-width="3" stroke-opacity=".55"/>',
  words: [
    { text: 'Soldat', at: [256, 975], centred: true },
    { text: 'Wettkämpfer', at: [768, 975], centred: true },
    { text: 'Bauer', at: [1280, 975], centred: true },
  ],
} satisfies Scene;
