import { noise } from '../noise.ts';
import { floor, oneThing, reshaped, type Scene } from '../scene.ts';
import { every, join, limb, moved } from '../solids.ts';
import { type Pattern, script } from '../things/script.ts';
import { deskLight, papyrus, parchment, writingSheet } from '../things/writing.ts';

const { floor: down, hypot, min } = Math;

/** A few letters, so that one sees how near the eye is. */
const letters = (right: number) =>
  script({ column: [-0.78, -0.78, right, 0.84], line: 0.54, size: 0.6, weight: 0.5 });
/** They end with the layer that carries them. */
const torn = letters(1.5);
const whole = letters(0.86);

/** Fibres of the pith, closer together than in a sheet seen from further away. */
const pith: Pattern = (across, along) => {
  const gap = 0.038;
  const line = every(gap, along + 0.016 * noise(across * 1.1, along * 2.5));
  return line + (noise(across * 1.9, Math.round(along / gap) * 3.1) > -0.1 ? -0.002 : 1);
};
const lower = writingSheet(2.25, 2.2, {
  colour: '#c9ac72',
  curl: 0,
  drawn: (across, along) => pith(along, across),
});
const upper = writingSheet(1.75, 2.2, {
  curl: 0,
  drawn: (across, along) => min(pith(across, along), across > 0.87 ? 1 : torn(across, along)),
});
/** Where the upper layer is torn off, single fibres stand out. */
const frayed = Array.from({ length: 34 }, (_, index) => {
  const z = (index - 16.5) * 0.064;
  const reach = 0.08 + 0.09 * noise(index * 2.3, 4);
  return limb([0.8, 0.035, z], [0.87 + reach, 0.02, z + 0.03 * noise(index * 1.7, 9)], 0.02, 0.006);
});

/** Small pits at irregular places, here and there in groups. */
const pores: Pattern = (across, along) => {
  const row = down(along / 0.085);
  const column = down(across / 0.085 + (row % 2) / 2);
  const middleX = (column + 0.5 - (row % 2) / 2 + 0.45 * noise(column * 1.7, row * 2.3, 3)) * 0.085;
  const middleZ = (row + 0.5 + 0.45 * noise(column * 2.1, row * 1.3, 8)) * 0.085;
  const shown = noise(column * 0.14, row * 0.14, 5) + 0.5 * noise(column * 1.9, row * 1.3, 9);
  return shown > 0.02 ? hypot(across - middleX, along - middleZ) - 0.008 : 1;
};
const skin = writingSheet(2.2, 2.2, {
  colour: parchment,
  curl: 0.42,
  drawn: (across, along) => min(pores(across, along), whole(across, along)),
});

export default {
  title: 'Links gekreuzte Pflanzenfasern, rechts glatte Tierhaut mit Poren, beide aus der Nähe',
  camera: { eye: [0, 8.6, 5], at: [0, 0.1, 0.12], width: 5.45 },
  light: deskLight,
  parts: [
    floor,
    ...reshaped([lower], (solid) => moved(solid, [-1.27, 0, 0])),
    ...oneThing(
      reshaped([upper, { solid: join(...frayed), colour: papyrus }], (solid) =>
        moved(solid, [-1.52, 0.05, 0]),
      ),
    ),
    ...reshaped([skin], (solid) => moved(solid, [1.27, 0, 0])),
  ],
  words: [
    { text: 'Pflanzenfasern', at: [405, 970], centred: true },
    { text: 'Tierhaut', at: [1130, 970], centred: true },
  ],
} satisfies Scene;
