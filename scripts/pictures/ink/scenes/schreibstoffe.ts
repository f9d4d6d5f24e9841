import { floor, reshaped, type Scene } from '../scene.ts';
import { moved, spun } from '../solids.ts';
import { psalm, script } from '../things/script.ts';
import { deskLight, fibres, fibresRound, parchment, writingSheet } from '../things/writing.ts';

const column = [-0.8, -1.05, 0.85, 0.55] as const;
const text = script({ column, line: 0.2, text: psalm.slice(0, psalm.indexOf('ΩΔΗΓΗΣΕΝ')) });
const crossed = fibresRound(column, (across, down) =>
  Math.min(fibres(across, down), fibres(down + 4, across)),
);

const papyrusSheet = writingSheet(2.1, 2.6, {
  drawn: (across, down) => Math.min(text(across, down), crossed(across, down)),
});
const parchmentSheet = writingSheet(2.1, 2.6, {
  colour: parchment,
  curl: 0.34,
  drawn: text,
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
