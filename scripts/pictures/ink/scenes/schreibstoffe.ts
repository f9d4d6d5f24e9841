import { floor, reshaped, type Scene } from '../scene.ts';
import { moved, spun } from '../solids.ts';
import { deskLight, fibres, parchment, script, writingSheet } from '../things/writing.ts';

const text = (seed: number) =>
  script({ column: [-0.8, -1.05, 0.85, 0.35], line: 0.2, size: 0.5, seed });
const [onPapyrus, onParchment] = [text(4), text(11)];

const papyrusSheet = writingSheet(2.1, 2.6, {
  drawn: (across, down) =>
    Math.min(onPapyrus(across, down), fibres(across, down), fibres(down + 4, across)),
});
const parchmentSheet = writingSheet(2.1, 2.6, {
  colour: parchment,
  curl: 0.34,
  drawn: onParchment,
});

export default {
  title: 'Zwei Schreibblätter: links faseriger Papyrus, rechts glattes, helles Pergament',
  camera: { eye: [0, 8.6, 6.2], at: [0, 0, 0.15], width: 5.4 },
  light: deskLight,
  parts: [
    floor,
    ...reshaped([papyrusSheet], (solid) => moved(spun(solid, 'y', 4), [-1.25, 0, 0])),
    ...reshaped([parchmentSheet], (solid) => moved(spun(solid, 'y', -4), [1.25, 0, 0])),
  ],
  words: [
    { text: 'Papyrus', at: [412, 980], centred: true },
    { text: 'Pergament', at: [1124, 980], centred: true },
  ],
} satisfies Scene;
