import { noise } from '../noise.ts';
import { floor, oneThing, reshaped, type Scene } from '../scene.ts';
import { join, limb, moved } from '../solids.ts';
import { deskLight, type Pattern, papyrus, parchment, writingSheet } from '../things/writing.ts';

const { floor: down, hypot } = Math;

/** Fibres side by side, each a little unlike its neighbours; the upper layer ends earlier. */
const fibre = (index: number) => 0.046 + 0.008 * noise(index * 2.7, 1);
const places = Array.from({ length: 25 }, (_, index) => (index - 12) * 0.086);
const lower = places.map((z, index) =>
  limb([-2.3, 0.05, z], [-0.25 + 0.1 * noise(index * 3.3, 4), 0.05, z], fibre(index)),
);
const upper = places
  .slice(0, 15)
  .map((x, index) =>
    limb(
      [x - 1.25, 0.13, -1.08],
      [x - 1.25, 0.13, 1.04 + 0.08 * noise(index * 2.9, 7)],
      fibre(index + 20),
    ),
  );

/** Small pits at irregular places, here and there in groups. */
const pores: Pattern = (across, along) => {
  const [column, row] = [down(across / 0.13), down(along / 0.13)];
  const middleX = (column + 0.5 + 0.3 * noise(column, row, 3)) * 0.13;
  const middleZ = (row + 0.5 + 0.3 * noise(column, row, 8)) * 0.13;
  const shown = noise(column * 0.3, row * 0.3, 5) + 0.4 * noise(column, row, 9);
  return shown > 0.05 ? hypot(across - middleX, along - middleZ) - 0.004 : 1;
};
const skin = writingSheet(2.1, 2.2, { colour: parchment, curl: 0.42, drawn: pores, markWidth: 1 });

export default {
  title: 'Links gekreuzte Pflanzenfasern, rechts glatte Tierhaut mit Poren, beide aus der Nähe',
  camera: { eye: [0, 7, 6.2], at: [0, 0.1, 0.1], width: 5.5 },
  light: deskLight,
  parts: [
    floor,
    ...oneThing([
      { solid: join(...lower), colour: '#cfb47c', hatch: [0, 1, 0] },
      { solid: join(...upper), colour: papyrus, hatch: [0, 1, 0] },
    ]),
    ...reshaped([skin], (solid) => moved(solid, [1.25, 0, 0])),
  ],
  words: [
    { text: 'Pflanzenfasern', at: [405, 960], centred: true },
    { text: 'Tierhaut', at: [1130, 960], centred: true },
  ],
} satisfies Scene;
